/*
 * Sells limited gifts in groups, some of which close a number of days after the role was created.
 * Both ways of buying, by money through `sells` and by the request, check `isSold` and turn the
 * row into an `Offer` for the shared limits. `tell` sends the groups with the counts that
 * `boughtIn` finds under SHOP.
 */
import type { SupplyItemRow } from '#game/base/data/store/rows'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { supplyGroups } from '../../../content/tables/store/supplies'
import { refusals } from '../../../content/tables/texts'
import { dayOf, startOfDay } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { isCount } from '../../goods/items'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import { boughtIn, buy, type Offer, soldLimited } from '../shop/limits'

/**
 * Must be the same in the offers and in `boughtIn`, or the counts shown wouldn't be those of the
 * purchases.
 */
const SHOP = 'supplies'
const MONEY = 2

/** When a group closes for a player; 0: never. */
function endOf(role: Role, groupId: number): number {
  const group = supplyGroups.find(({ id }) => id === groupId)
  // The day of creation counts: created on day 50 with 7 days, a group is open through day 56 and
  // closes as day 57 starts.
  return group && 'days' in group ? startOfDay(dayOf(role.createTime) + group.days) : 0
}

const isSold = (role: Role, { tid, vip }: SupplyItemRow, now: number) => {
  const end = endOf(role, tid)
  return (!end || now < end) && role.player.vip >= (vip ?? 0)
}

const offerOf = ({ id, tid, reward, cost, count }: SupplyItemRow): Offer => ({
  shop: SHOP,
  id,
  goods: reward,
  price: cost,
  limit: count,
  period: supplyGroups.find(group => group.id === tid)!.period,
})

function tell({ role, send, now }: Player): void {
  const supplyItems = boughtIn(role, SHOP)
  const activeSupplies = supplyGroups.map(({ id }) => {
    const endTime = endOf(role, id)
    return [id, { supplyTId: id, active: !endTime || now() < endTime, endTime, supplyItems }]
  })
  send(MsgSrvStore.SpreeInfoRec, { activeSupplies: Object.fromEntries(activeSupplies) })
}

/** Gifts for the day, the week, the month, and for those who have just begun. */
export const supplies: Feature = {
  // The counts of the day are forgotten by `limits`; the client hears of it.
  sentAtMidnight: true,
  enter: tell,
  sells: (itemTid, role, now) => {
    const row = rowsOf(TplType.StoreActivitiesGiftBagItem).find(({ pay }) => pay === itemTid)
    return row && isSold(role, row, now) ? soldLimited(offerOf(row), tell) : undefined
  },
  handlers: {
    [MsgSrvStore.SpreeBuyReq]: (player, { itemTid, num }) => {
      const row = findRow(TplType.StoreActivitiesGiftBagItem, itemTid)
      // Rows sold for money are turned down here, as they are delivered through `sells`. `num`
      // comes from the client, so it is checked before it reaches `buy`.
      if (!row || row.buyType === MONEY || !isCount(num)) return void refuse(player, refusals.soldOut)
      if (!isSold(player.role, row, player.now())) return void refuse(player, refusals.notForYou)
      if (buy(player, offerOf(row), num)) tell(player)
    },
  },
}
