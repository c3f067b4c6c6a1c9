import { TplType } from '#game/base/tpl/TplType'
import '../content/tables/decorations'
import '../content/tables/names'
import { Dice } from './battle/dice'
import type { Role } from './feature'
import { teamOf } from './features/formations'
import { features } from './registry'
import type { Roles } from './roles'
import { rowsOf } from './rows'
import { powerOfTeam } from './strength'

const NUMBER = 60
const TOP_LEVEL = 190
const DAY = 86400000

/** Names as the dice of the first window makes them, each once. */
function names(dice: Dice): { name: string; sex: number }[] {
  const [surnames, given] = [rowsOf(TplType.SURNAME), rowsOf(TplType.NAME)]
  const whole = rowsOf(TplType.WHOLE_NAME).map(({ content, sex }) => ({ name: content, sex: sex === 2 ? 0 : sex }))
  const made = dice
    .pick(surnames, surnames.length)
    .flatMap(({ content }) => dice.pick(given, 2).map(({ content: name, sex }) => ({ name: content + name, sex })))
  return dice.pick([...whole, ...made.slice(0, NUMBER - whole.length)], NUMBER)
}

/** Players who aren't: from beginners to old hands, always the same. Features give them what players of their level have. */
export function townsfolk(roles: Roles): Role[] {
  return names(new Dice(2024)).map(({ name, sex }, index) => {
    const dice = new Dice(index + 1)
    const role = roles.build({ account: '', srvId: 1, name, sex }, `town-${index + 1}`, roles.now() - DAY)
    role.player.level = Math.round(4 + (TOP_LEVEL - 4) * (index / (NUMBER - 1)) ** 1.6)
    for (const { grow } of features) grow?.(role, dice)
    role.player.power = powerOfTeam(role, teamOf(role))
    return role
  })
}
