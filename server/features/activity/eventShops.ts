/*
 * Sells the goods of those activity plans that have a `goods` function: for items or for nothing
 * on the player's request, for real money through `sells`. Both ways first ask `openShop` for the
 * current run, then turn the chosen goods into an `Offer` that is counted under the plan's shop.
 * The client gets the shop with its counts on entering and again after a purchase.
 */
import type { ItemsCell } from '#game/base/data/rows/cells'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { allTaken, buy, type Offer, soldLimited } from '../shop/limits'
import { type ActivityPlan, activityPlans, runOf, shopOf } from './activities'

/** One of the goods that an activity sells. */
export interface EventGoods {
  id: number
  /** 0 free, 1 for items, 2 for real money. */
  type: number
  count: number
  reward: ItemsCell
  cost?: ItemsCell
  pay?: number | null
}

declare module './activities' {
  interface ActivityPlan {
    /** It is a shop that sells these, by the row of its configuration. */
    goods?(configTid: number): readonly EventGoods[]
  }
}

const FREE = 0
const MONEY = 2

/**
 * The counts have no period of their own: `runOf` empties them when the player comes into a new
 * run.
 */
const offerOf = (plan: ActivityPlan, { id, reward, cost, type, count }: EventGoods): Offer => ({
  shop: shopOf(plan),
  id,
  goods: reward,
  price: type === FREE ? null : cost,
  limit: count,
  period: 'ever',
})

/** The shop's run, and what it sells. */
function openShop(role: Role, { funcId, goods }: ActivityPlan, now: number) {
  // The shop keeps no state of its own, yet the call matters: `runOf` notices a new run and
  // forgets what was taken before.
  const run = goods && runOf(role, funcId, now, () => ({}))
  return run ? { base: run.base, goods: goods(run.base.configTid).filter(({ count }) => count > 0) } : null
}

function tell({ role, now, send }: Player, plan: ActivityPlan): void {
  // Must come before `allTaken`, or the counts sent could still be those of an earlier run.
  const shop = openShop(role, plan, now())
  if (!shop) return
  const activity = { base: shop.base, buyRecords: allTaken(role, shopOf(plan)) }
  send(MsgSrvActivity.NorShopActivityBaseRec, { activity })
}

function order(player: Player, funcId: number, tid: number, num: number): void {
  const plan = activityPlans().find(plan => plan.funcId === funcId)
  const shop = plan && isOpen(player, funcId) ? openShop(player.role, plan, player.now()) : null
  // Goods for real money are passed over here, so asking for them is refused just like an unknown
  // id.
  const goods = shop?.goods.find(({ id, type }) => id === tid && type !== MONEY)
  if (!goods) return void refuse(player, refusals.soldOut)
  if (buy(player, offerOf(plan!, goods), num)) tell(player, plan!)
}

/** All shops that are open while an activity runs. */
export const eventShops: Feature = {
  sentAtMidnight: true,
  enter: player => {
    for (const plan of activityPlans()) tell(player, plan)
  },
  sells: (itemTid, role, now) => {
    for (const plan of activityPlans()) {
      // The first plan whose current run sells this payment item gets the sale.
      const goods = openShop(role, plan, now)?.goods.find(({ type, pay }) => type === MONEY && pay === itemTid)
      if (goods) return soldLimited(offerOf(plan, goods), player => tell(player, plan))
    }
    return undefined
  },
  handlers: {
    [MsgSrvActivity.NorShopActivityBuyReq]: (player, { funcId, tid, num }) => order(player, funcId, tid, num),
  },
}
