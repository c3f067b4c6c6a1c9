import { MsgSrvBuy } from '#game/base/msg/MsgDef'
import { type AttemptPriceRow, attemptCost } from '#game/base/rules/attempts'
import { TplType } from '#game/base/tpl/TplType'
import type { Attempts } from '#game/play/buyNumToFunction/messages'
import '../../../content/tables/attempts'
import type { ItemRecord } from '#game/base/data/bag/records'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { type Items, parseItems } from '../../goods/items'
import { canPay, pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { features } from '../../registry'
import { rowsOf } from '../../rows'

declare module '../../feature' {
  interface Role {
    /** By the function id of a mode. */
    attempts: Record<number, Attempts>
  }
}

export interface AttemptLimits {
  free: number
  buy: number
  /** What one more costs, for a mode that the table of prices doesn't know. */
  price?: Items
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

/** Whether a player may try a mode where a ticket takes the place of an attempt; whoever has neither is told. */
export const mayTry = (player: Player, funcId: number, ticket: Items): boolean =>
  attemptsLeft(player.role, funcId) > 0 || canPay(player.role, ticket) || pay(player, ticket)

/** Takes the attempt, or else the ticket. */
export const useAttemptOr = (player: Player, funcId: number, ticket: Items): boolean =>
  attemptsLeft(player.role, funcId) ? useAttempt(player, funcId) : pay(player, ticket)

function priceOf(role: Role, funcId: number, bought: number): ItemRecord[] {
  const { price: own } = limitsOf(role, funcId)
  if (own) return parseItems(own)
  const rows: AttemptPriceRow[] = rowsOf(TplType.BuyCostToFinction).filter(({ funId }) => funId === funcId)
  const [price] = parseItems(rows[0]?.cost)
  if (!price) throw new Error(`nobody knows what attempts at ${funcId} cost`)
  return [{ ...price, num: attemptCost(rows, bought) }]
}

/** Attempts that can still be bought today. */
const buyable = (role: Role, funcId: number) =>
  Math.max(0, limitsOf(role, funcId).buy - (attemptsOf(role, funcId).buyTimes[KEY] ?? 0))

/** Pays for more attempts, without keeping them. */
function buy(player: Player, funcId: number, times = 1): boolean {
  const { role } = player
  const { buyTimes } = attemptsOf(role, funcId)
  const bought = buyTimes[KEY] ?? 0
  if (buyable(role, funcId) < times) return refuse(player, refusals.noAttempts)
  const price = Array.from({ length: times }, (_, more) => priceOf(role, funcId, bought + more)).flat()
  if (!pay(player, price)) return false
  buyTimes[KEY] = bought + times
  return true
}

/** Uses an attempt; when none is left, one is bought and used at once. */
export function useOrBuyAttempt(player: Player, funcId: number): boolean {
  if (attemptsLeft(player.role, funcId)) return useAttempt(player, funcId)
  if (!buy(player, funcId)) return false
  tellAttempts(player, funcId)
  return true
}

/** Uses all attempts that are left, with `paid` also all that can be bought, and answers how many; 0 after a refusal. */
export function useAllAttempts(player: Player, funcId: number, paid: boolean): number {
  const { role } = player
  const free = attemptsLeft(role, funcId)
  const bought = paid ? buyable(role, funcId) : 0
  if (!free && !bought) refuse(player, refusals.noAttempts)
  if (bought && !buy(player, funcId, bought)) return 0
  for (let used = 0; used < free; used++) useAttempt(player, funcId)
  return free + bought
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
      if (num !== 1 || !rowsOf(TplType.BuyCostToFinction).some(({ funId }) => funId === funcId))
        return void refuse(player)
      if (!buy(player, funcId)) return
      attemptsOf(player.role, funcId).balance++
      tellAttempts(player, funcId)
    },
  },
}
