import type { ItemRecord } from '#game/base/data/bag/records'
import type { CallPrice } from '#game/base/data/heroCall/rows'
import { FuncId } from '#game/base/util/def/FuncId'
import { HeroCallType } from '#game/base/util/def/HeroCallDef'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'

/** One way to pay for a call. */
export interface Offer {
  price: ItemRecord | null
  /** Shown also when the player has too little; a press then tells where to get it. */
  marked: boolean
  diamonds?: boolean
}

/** In the order in which they are tried. */
export type Offers = (row: CallPrice) => Offer[]

const one = (items: CallPrice['costDia']) => (items ? ItemTool.parseItemStr(String(items)) : null)

export const ticketOf = ({ costId, costCount }: CallPrice): ItemRecord | null =>
  costId && costCount ? { type: ItemType.Prop, tid: costId, num: costCount } : null

export const friendshipOf = ({ costFS }: CallPrice): ItemRecord | null => one(costFS)

export const ticketsOrDiamonds: Offers = row => [
  { price: ticketOf(row), marked: false },
  { price: one(row.costDia), marked: true, diamonds: true },
]
export const friendshipPoints: Offers = row => [{ price: friendshipOf(row), marked: true }]
export const ticketsOnly: Offers = row => [{ price: ticketOf(row), marked: true }]

const upCalls: readonly number[] = [FuncId.HeroUpHeroCall, FuncId.HeroUpHeroCallEx]

/** Whether a function id means a call for the hero of the week. */
export const isUpCall = (funcId: number | null): boolean => upCalls.includes(funcId ?? 0)

/** How the pool of a call is paid. */
export function offersOf(funcId: number, callType: number): Offers {
  if (isUpCall(funcId) || callType === HeroCallType.Super1 || callType === HeroCallType.Super10)
    return ticketsOrDiamonds
  if (callType === HeroCallType.Friendship1 || callType === HeroCallType.Friendship10) return friendshipPoints
  return ticketsOnly
}
