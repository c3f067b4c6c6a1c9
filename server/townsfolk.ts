import { townsfolk as neighbours } from '../content/townsfolk'
import { Dice } from './battle/dice'
import { DAY } from './calendar'
import type { Role } from './feature'
import { features } from './registry'
import type { Roles } from './roles'

const TOP_LEVEL = 190

/** Players who aren't: from beginners to old hands, always the same. Features give them what players of their level have. */
export function townsfolk(roles: Roles): Role[] {
  return neighbours.map(({ name, sex }, index) => {
    const role = roles.build({ account: '', srvId: 1, name, sex }, `town-${index + 1}`, roles.now() - DAY)
    role.player.level = Math.round(4 + (TOP_LEVEL - 4) * (index / (neighbours.length - 1)) ** 1.6)
    // Dice of its own for each feature: new features change nobody.
    for (const { grow } of features) grow?.(role, new Dice(index + 1))
    return role
  })
}
