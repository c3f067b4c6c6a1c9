import type { ItemRecord } from '#game/base/data/bag/records'
import type { CallPrice } from '#game/base/data/heroCall/rows'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import type { Summoned } from '#game/play/heroCall/messages'
import { summonRefusals, TWINS } from '../../../content/tables/summon'
import type { Dice } from '../../battle/dice'
import type { Player } from '../../feature'
import { parseItems } from '../../goods/items'
import { heroRoom } from '../../goods/leader'
import { canPay, pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { rowOf } from '../../rows'
import { RARE } from './draws'

/** Whether the player has room for as many heroes as a call brings. */
export const hasRoom = (player: Player, { count }: CallPrice): boolean =>
  heroRoom(player.role) >= count || refuse(player, summonRefusals.noRoom)

/** Takes the ticket, or what stands in for it. Answers how it was paid; null when it wasn't. */
export function payCall(player: Player, price: CallPrice, mayPayDiamonds: () => boolean = () => true) {
  const { costId: tid, costCount: num, costDia, costFS } = price
  const ticket = tid && num ? [{ type: ItemType.Prop, tid, num }] : null
  if (ticket && (!costDia || canPay(player.role, ticket))) return pay(player, ticket) ? 'ticket' : null
  if (!costDia) return pay(player, costFS) ? 'friendship' : null
  return mayPayDiamonds() && pay(player, costDia) ? 'diamonds' : null
}

const starOf = (tid: number) => rowOf(TplType.Hero, tid).star

/** Draws a call's heroes. Some bring their twin, the rarest get a page of their own, and the best come last. */
export const summonHeroes = (dice: Dice, count: number, draw: () => number): Summoned[] =>
  Array.from({ length: count }, draw)
    .sort((a, b) => starOf(a) - starOf(b))
    .map(tid => ({ tid, dup: dice.chance(TWINS), focus: starOf(tid) >= RARE }))

/** The heroes of a call, and the experience that comes with diamonds. */
export const bringing = (result: readonly Summoned[], price?: CallPrice): ItemRecord[] => [
  ...result.map(({ tid, dup }) => ({ type: ItemType.Hero, tid, num: dup ? 2 : 1 })),
  ...parseItems(price?.getExp),
]
