/*
 * Sends the player's belongings kind by kind on entering, and sells room in the hero bag. Heroes
 * come from a list of their own and carry a capacity, while the other kinds are picked from the
 * role's items and report none. The number of expansions bought decides the next price.
 */
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type { Feature, Player } from '../../feature'
import { kinds } from '../../goods/kinds'
import { heroCapacity, tellHeroCapacity } from '../../goods/leader'
import { itemsOf } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { globalNumber } from '../../rows'

/** The first expansions of the hero bag are the cheapest. */
function expandHeroBag(player: Player): void {
  const { role } = player
  const [first, rise, each] = [421, 422, 424].map(globalNumber) as [number, number, number]
  // The price rises in steps. With a first price of 100, a rise of 50 and steps of 5, expansions 1
  // to 5 cost 100 and the next five 150; after 12 bought, the price is 200.
  const num = first + Math.floor(role.heroExpansions / each) * rise
  if (!pay(player, [{ type: ItemType.Wealth, tid: WealthType.W1, num }])) return
  // The count goes up only after payment, and before the new capacity is told.
  role.heroExpansions++
  tellHeroCapacity(player)
}

function sendAll({ role, send }: Player, type: keyof typeof kinds): void {
  const { heroes, heroExpansions } = role
  const data =
    type === ItemType.Hero
      ? { capacity: heroCapacity(role), expandTimes: heroExpansions, list: heroes }
      : { capacity: 0, expandTimes: 0, list: itemsOf(role, type) }
  send(kinds[type].all, { data })
}

/** What the player owns. */
export const bag: Feature = {
  newRole: role => {
    role.items = []
    role.heroExpansions = 0
  },
  enter: player => {
    // Keys of an object are strings, while sendAll compares the type with numbers.
    for (const type of Object.keys(kinds)) sendAll(player, Number(type) as keyof typeof kinds)
  },
  handlers: {
    // Heroes are the one kind that can be expanded; other types are refused.
    [MsgSrvBag.KuoRongReq]: (player, { type }) => {
      if (type === ItemType.Hero) expandHeroBag(player)
      else refuse(player)
    },
    [MsgSrvBag.FurInitReq]: player => sendAll(player, ItemType.Furniture),
  },
}
