import { MsgSrvBuy } from '#game/base/msg/MsgDef'
import { type AttemptPriceRow, attemptCost } from '#game/base/rules/attempts'
import { TplType } from '#game/base/tpl/TplType'
import type { Attempts } from '#game/play/buyNumToFunction/messages'
import '../../content/tables/attempts'
import { refusals } from '../../content/tables/texts'
import type { Feature, Player, Role } from '../feature'
import { parseItems } from '../goods/items'
import { pay } from '../goods/pay'
import { refuse } from '../refuse'
import { features } from '../registry'
import { rowsOf } from '../rows'

declare module '../feature' {
  interface Role {
    /** By the function id of a mode. */
    attempts: Record<number, Attempts>
  }
}

export interface AttemptLimits {
  free: number
  buy: number
}

/** The count stands under this key. */
const KEY = 1

export const attemptsOf = (role: Role, funcId: number): Attempts =>
  (role.attempts[funcId] ??= { freeTimes: {}, buyTimes: {}, balance: 0 })

export function limitsOf(role: Role, funcId: number): AttemptLimits {
  const row = rowsOf(TplType.BuyNumToFinction).find(({ funId }) => funId === funcId)
  const own = features.map(({ attempts }) => attempts?.[funcId]?.(role))
  return Object.assign({ free: row?.freeNum ?? 0, buy: row?.buyNum ?? 0 }, ...own)
}

/** Attempts left without buying any. */
export function attemptsLeft(role: Role, funcId: number): number {
  const { freeTimes, balance } = attemptsOf(role, funcId)
  return Math.max(0, limitsOf(role, funcId).free - (freeTimes[KEY] ?? 0)) + balance
}

function tellAttempts({ role, send }: Player, funcId: number): void {
  send(MsgSrvBuy.butNumToFinctionRec, { funcId, playTimes: attemptsOf(role, funcId) })
}

/** Uses one attempt, a free one first, and answers whether there was one; who has none is told so. */
export function useAttempt(player: Player, funcId: number): boolean {
  const used = attemptsOf(player.role, funcId)
  if (!attemptsLeft(player.role, funcId)) return refuse(player, refusals.noAttempts)
  if ((used.freeTimes[KEY] ?? 0) < limitsOf(player.role, funcId).free)
    used.freeTimes[KEY] = (used.freeTimes[KEY] ?? 0) + 1
  else used.balance--
  tellAttempts(player, funcId)
  return true
}

/** Pays for one more attempt, without keeping it. */
function buy(player: Player, funcId: number): boolean {
  const { buyTimes } = attemptsOf(player.role, funcId)
  const bought = buyTimes[KEY] ?? 0
  if (bought >= limitsOf(player.role, funcId).buy) return refuse(player, refusals.noAttempts)
  const rows: AttemptPriceRow[] = rowsOf(TplType.BuyCostToFinction).filter(({ funId }) => funId === funcId)
  const [price] = parseItems(rows[0]?.cost)
  if (!price) throw new Error(`nobody knows what attempts at ${funcId} cost`)
  if (!pay(player, [{ ...price, num: attemptCost(rows, bought) }])) return false
  buyTimes[KEY] = bought + 1
  return true
}

/** Uses an attempt; when none is left, one is bought and used at once. */
export function useOrBuyAttempt(player: Player, funcId: number): boolean {
  if (attemptsLeft(player.role, funcId)) return useAttempt(player, funcId)
  if (!buy(player, funcId)) return false
  tellAttempts(player, funcId)
  return true
}

/** How often a player may try each mode in a day. What was bought and not used stays. */
export const attempts: Feature = {
  newRole: role => {
    role.attempts = {}
  },
  newDay: role => {
    for (const counts of Object.values(role.attempts)) Object.assign(counts, { freeTimes: {}, buyTimes: {} })
  },
  handlers: {
    [MsgSrvBuy.butNumToFinctionReq]: (player, { funcId, num }) => {
      if (num !== 1 || !rowsOf(TplType.BuyCostToFinction).some(({ funId }) => funId === funcId)) return
      if (!buy(player, funcId)) return
      attemptsOf(player.role, funcId).balance++
      tellAttempts(player, funcId)
    },
  },
}
