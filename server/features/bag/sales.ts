/*
 * Sells props and fragments by the pile and takes badges apart, giving what the sell column of
 * their table names. Piles are paid like any price, while badges are removed by uid, and the gains
 * follow in both cases.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { MsgSrvBag, MsgSrvHero } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/messages'
import type { Feature, Player } from '../../feature'
import { recordsIn, uidsIn } from '../../given'
import { remove, reward } from '../../goods/bag'
import { isCount, parseItems, sumItems } from '../../goods/items'
import { type Kind, kinds } from '../../goods/kinds'
import { itemsOf } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow } from '../../rows'

/** What one piece brings; nothing for what can't be sold. */
function priceOf(type: Kind, tid: number): ItemRecord[] {
  // The tables differ by kind, and a row may lack the sell column.
  const row = findRow(kinds[type].table, tid) as { sell?: ItemsCell } | undefined
  return parseItems(row?.sell)
}

/** Sells piles, all or nothing. */
function sell(player: Player, type: Kind, items: readonly { tid: number; num: number }[]): void {
  const gains: ItemRecord[] = []
  const chosen = recordsIn(items)
  for (const { tid, num } of chosen) {
    const price = priceOf(type, tid)
    // One bad pile refuses the whole sale, as nothing has been taken yet.
    if (!isCount(num) || !price.length) return void refuse(player)
    // If one piece brings 5 gold, a pile of 3 adds 15.
    gains.push(...parseItems(price, num))
  }
  const sold = chosen.map(({ tid, num }) => ({ type, tid, num }))
  if (!sold.length) refuse(player)
  else if (pay(player, sold)) reward(player, sumItems(gains))
}

/** Takes badges apart: those in the bag that aren't locked. */
function meltBadges(player: Player, uids: readonly string[]): void {
  const chosen = uidsIn(uids)
  // Unlike in a sale of piles, badges that are locked or bring nothing are just passed over, and
  // the others still go.
  const badges = itemsOf(player.role, ItemType.Badge).filter(
    ({ uid, lock, tid }) => chosen?.includes(uid) && !lock && priceOf(ItemType.Badge, tid).length,
  )
  if (!badges.length) return void refuse(player)
  remove(
    player,
    badges.map(({ uid }) => uid),
  )
  // Reads the tids from the list made before the removal.
  reward(player, sumItems(badges.flatMap(({ tid }) => priceOf(ItemType.Badge, tid))))
}

/** Turns things that nobody needs into money and materials. */
export const sales: Feature = {
  handlers: {
    [MsgSrvBag.PropSellReq]: (player, { items }) => sell(player, ItemType.Prop, items),
    [MsgSrvBag.FragFenJieReq]: (player, { items }) => sell(player, ItemType.Frag, items),
    [MsgSrvHero.BadgeDecompositionReq]: (player, { runeUids }) => meltBadges(player, runeUids),
  },
}
