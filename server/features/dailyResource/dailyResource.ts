/*
 * Sells daily packs and runs an exchange, both through the shop's limits with counts per day.
 * Packs are bought by request or, when they cost real money, through `sells`; either way `tell`
 * then sends the client both lists of counts.
 */
import type { DailyResourceRow } from '#game/base/data/dailyResource/rows'
import { MsgSrvDailyResource } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/dailyResource/messages'
import '../../../content/tables/store/dailyResource'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { isCount, parseItems } from '../../goods/items'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import { boughtIn, buy, type Offer, soldLimited } from '../shop/limits'

/**
 * The names under which purchases are counted. They differ because a pack and an exchange row may
 * have the same id.
 */
const [PACKS, EXCHANGE] = ['dailyPacks', 'dailyExchange']
/**
 * The `buyType` of packs that the buy request must not hand out.
 */
const MONEY = 2

/**
 * The score given back is part of the goods, so it arrives together with the pack.
 */
const offerOf = ({ id, reward, backScore, cost, count }: DailyResourceRow): Offer => ({
  shop: PACKS,
  id,
  goods: [...parseItems(reward), ...parseItems(backScore)],
  price: cost,
  limit: count,
  period: 'day',
})

function tell({ role, send }: Player): void {
  send(MsgSrvDailyResource.DailyResourceDataResp, {
    data: {
      resMall: { supplyItems: boughtIn(role, PACKS) },
      changeMall: { supplyItems: boughtIn(role, EXCHANGE) },
    },
  })
}

/** Supply packs for each day, and an exchange for the score that they give back. */
export const dailyResource: Feature = {
  // The counts of the day are forgotten by `limits`; the client hears of it.
  sentAtMidnight: true,
  enter: tell,
  // Finds the pack by its payment item; the answer is undefined if no pack has it.
  sells: itemTid => {
    const row = rowsOf(TplType.DailyResource).find(({ pay }) => pay === itemTid)
    return row && soldLimited(offerOf(row), tell)
  },
  handlers: {
    [MsgSrvDailyResource.DailyResourceBuyReq]: (player, { itemTid, num }) => {
      const row = findRow(TplType.DailyResource, itemTid)
      if (!row || row.buyType === MONEY || !isCount(num)) return void refuse(player, refusals.soldOut)
      if (buy(player, offerOf(row), num)) tell(player)
    },
    [MsgSrvDailyResource.DailyResourceExchangeReq]: (player, { itemTid, num }) => {
      const row = findRow(TplType.DailyResourceShop, itemTid)
      if (!row || !isCount(num)) return void refuse(player, refusals.soldOut)
      const offer = { shop: EXCHANGE, id: row.id, goods: row.reward, price: row.cost, limit: row.count }
      if (buy(player, { ...offer, period: 'day' }, num)) tell(player)
    },
  },
}
