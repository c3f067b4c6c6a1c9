import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { Attempts } from '#game/play/buyNumToFunction/messages'

/** Counts stand under this key. */
const TODAY = 1

/** A mode's attempts of a day: those that are free, those for sale, and what is left of both. */
export function attemptsOf(funId: number, times?: Attempts) {
  const [row] = Game.tpl.getInfo(TplType.BuyNumToFinction, null, { funId })
  const [free, forSale] = [Number(row?.freeNum ?? 0), Number(row?.buyNum ?? 0)]
  return {
    free,
    forSale,
    left: free - (times?.freeTimes[TODAY] ?? 0) + (times?.balance ?? 0),
    canBuy: forSale - (times?.buyTimes[TODAY] ?? 0),
  }
}
