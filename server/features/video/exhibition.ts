import { FuncId } from '#game/base/util/def/FuncId'
import { Dice } from '../../battle/dice'
import type { FightSetup } from '../../battle/fight'
import { sideOf } from '../../battle/sides'
import { DAY } from '../../calendar'
import type { Role } from '../../feature'

const FIGHTS = 44
/** Rounds of the tournament, the final last. */
const ROUNDS = 12
const kinds = [FuncId.QieCuo, FuncId.SportClassic, FuncId.Integral, FuncId.SportClassic]

/** Fights of townsfolk, so that a new server has something to watch. The same ones each time. */
export function exhibition(openTime: number, townsfolk: readonly Role[]): FightSetup[] {
  const dice = new Dice(7)
  const ranked = townsfolk.toSorted((a, b) => a.player.power - b.player.power)
  return Array.from({ length: FIGHTS }, (_, index) => {
    const funcId = kinds[index % kinds.length]!
    // Whoever meets is about as strong as the other.
    const place = Math.floor(dice.roll() * (ranked.length - 4))
    const [one, two] = dice.pick(ranked.slice(place, place + 4), 2)
    return {
      uid: `exhibition-${index + 1}`,
      story: funcId === FuncId.SportClassic ? { funcId, level: (Math.floor(index / 2) % ROUNDS) + 1 } : { funcId },
      sides: [sideOf(one!, funcId), sideOf(two!, funcId)],
      seed: index,
      now: openTime + Math.round((DAY * index) / FIGHTS),
    }
  })
}
