/*
 * Builds a fixed list of fight setups between invented players. The random choices come from one
 * dice with a constant seed, which exhibition hands on to guest, so the result depends on the
 * order of the rolls: one roll more or less changes the guests that follow. Only the times depend
 * on openTime.
 */
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/play/func/FuncId'
import { heroes } from '../../content/cast'
import { heroTid, topStar } from '../../content/stars'
import { tables } from '../../content/table'
import '../../content/tables/formation'
import '../../content/tables/names'
import { Dice } from '../battle/dice'
import type { FightSetup, SideSetup } from '../battle/fight'
import { rowOf } from '../rows'

const DAY = 86400000
const FIGHTS = 44
const FORMATIONS = 3
const TEAM = 6
/** Rounds of the tournament, the final last. */
const ROUNDS = 12
const kinds = [FuncId.QieCuo, FuncId.SportClassic, FuncId.Integral, FuncId.SportClassic]

/** Fights of players who live nowhere else, so that a new server has something to watch. The same ones each time. */
export function exhibition(openTime: number): FightSetup[] {
  const dice = new Dice(7)
  const names = (tables.get(TplType.WHOLE_NAME)?.rows ?? []).map(({ content }) => String(content))
  return Array.from({ length: FIGHTS }, (_, index) => {
    const funcId = kinds[index % kinds.length]!
    const level = 20 + Math.round(dice.roll() * 170)
    const [one, two] = dice.pick(names, 2)
    // Odd indexes are SportClassic, and halving them walks through the rounds: index 1 gives round
    // 1, index 23 gives 12, and index 25 starts again at 1. The times spread over one day: index
    // 22 of 44 falls twelve hours after openTime.
    return {
      uid: `exhibition-${index + 1}`,
      story: funcId === FuncId.SportClassic ? { funcId, level: (Math.floor(index / 2) % ROUNDS) + 1 } : { funcId },
      sides: [guest(dice, one!, level), guest(dice, two!, Math.round(level * (0.92 + dice.roll() * 0.16)))],
      seed: index,
      now: openTime + Math.round((DAY * index) / FIGHTS),
    }
  })
}

function guest(dice: Dice, name: string, level: number): SideSetup {
  const positionTid = 1 + Math.floor(dice.roll() * FORMATIONS)
  const cells = String(rowOf(TplType.PositionBase, positionTid).positions).split('#').map(Number)
  const sex = dice.chance(50) ? 1 : 0
  const fighters = dice.pick(heroes, TEAM).map((hero, seat) => {
    // One star more for every 25 levels, up to the hero's top: level 60 adds 2 to bornStar.
    const star = Math.min(topStar(hero), hero.bornStar + Math.floor(level / 25))
    return { hero: { uid: `${name}-${seat}`, tid: heroTid(hero, star), level, grade: 0 }, pos: cells[seat]! }
  })
  const power = fighters.reduce((sum, { hero }) => sum + 60 * hero.level + 20 * (hero.tid % 100), 0)
  const head = { headIcon: { tid: 1001 + sex }, headFrame: { tid: 1001 } }
  return { snapshot: { base: { name, sex, power, level, ...head }, unreal: true }, fighters, leader: true, positionTid }
}
