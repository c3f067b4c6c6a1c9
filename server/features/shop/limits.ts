import { nextRefresh } from '#game/base/rules/refresh'
import { refusals } from '../../../content/tables/texts'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { type Items, parseItems } from '../../goods/items'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import type { Sale } from '../pay/cashier'

/** How long what was bought counts against a limit. */
export type Period = 'day' | 'week' | 'month' | 'ever'

interface Taken {
  num: number
  period: Period
  /** Counts until the next refresh after `since`, by that rule, in place of the period. */
  rule?: string
  since?: number
}

declare module '../../feature' {
  interface Role {
    /** How many of each offer a player took, by shop. */
    taken: Record<string, Record<number, Taken>>
  }
}

export interface Offer {
  /** The shop's own name, and the offer's number there. */
  shop: string
  id: number
  goods: Items
  /** Nothing or "0": free. */
  price?: Items
  /** How many a player may take in the period; absent or 0: any number. */
  limit?: number | null
  period?: Period
  /** A refresh rule in place of the period, as in "2:1:5,20". Ask `renewTaken` before counts are read. */
  rule?: string | null
}

export const takenOf = (role: Role, shop: string, id: number): number => role.taken[shop]?.[id]?.num ?? 0

/** All that a player took in a shop, by the offers' numbers, as windows want it. */
export const allTaken = (role: Role, shop: string): Record<number, number> =>
  Object.fromEntries(Object.entries(role.taken[shop] ?? {}).map(([id, { num }]) => [id, num]))

export const mayTake = (role: Role, { shop, id, limit }: Omit<Offer, 'goods'>, num = 1): boolean =>
  Number.isSafeInteger(num) && num > 0 && (!limit || takenOf(role, shop, id) + num <= limit)

/** Counts an offer that was paid in another way, with real money for instance. */
export function countTaken(role: Role, { shop, id, period = 'day' }: Omit<Offer, 'goods'>, num = 1): void {
  const counts = (role.taken[shop] ??= {})
  counts[id] = { ...counts[id], num: takenOf(role, shop, id) + num, period }
}

/** Forgets what was taken before the last refresh of each offer that follows a rule. */
export function renewTaken(role: Role, shop: string, now: number): void {
  const counts = role.taken[shop] ?? {}
  for (const [id, { rule, since = 0 }] of Object.entries(counts))
    if (rule && now >= nextRefresh(rule, since)) delete counts[Number(id)]
}

/** From when on the next refresh of an offer is counted. */
export const takenSince = (role: Role, shop: string, id: number): number | undefined => role.taken[shop]?.[id]?.since

/** A shop that begins anew, as each run of an activity does. */
export const forgetTaken = (role: Role, shop: string): void => void delete role.taken[shop]

/** The one way to buy: within the limit, for the full price. Answers whether it was bought; a refusal says why. */
export function buy(player: Player, offer: Offer, num = 1): boolean {
  const { role } = player
  const { shop, id, rule } = offer
  renewTaken(role, shop, player.now())
  if (!mayTake(role, offer, num)) return refuse(player, refusals.soldOut)
  if (!pay(player, offer.price, num)) return false
  countTaken(role, { ...offer, period: rule ? 'ever' : offer.period }, num)
  const taken = role.taken[shop]![id]!
  if (rule) Object.assign(taken, { rule, since: taken.since ?? player.now() })
  reward(player, parseItems(offer.goods, num))
  return true
}

/** The same for real money: the cashier took the price. */
export const soldLimited = (offer: Offer, tell: (player: Player) => void): Sale => ({
  mayBuy: (role, num) => mayTake(role, offer, num),
  deliver: (player, num) => {
    countTaken(player.role, offer, num)
    reward(player, parseItems(offer.goods, num))
    tell(player)
  },
})

/** What was taken of each offer, as the store's windows want it. */
export const boughtIn = (role: Role, shop: string): Record<number, { buyNum: number }> =>
  Object.fromEntries(Object.entries(allTaken(role, shop)).map(([id, buyNum]) => [id, { buyNum }]))

/** Counts what players took of limited offers. */
export const limits: Feature = {
  newRole: role => {
    role.taken = {}
  },
  clockBack: ({ taken }, now) => noLater(now, 'since', Object.values(taken).flatMap(Object.values<Taken>)),
  newDay: (role, { week, month }) => {
    const over = { day: true, week, month, ever: false }
    for (const counts of Object.values(role.taken))
      for (const [id, { period }] of Object.entries(counts)) if (over[period]) delete counts[Number(id)]
  },
}
