/*
 * Sells goods to guild members and reports how much of each a role has bought. A purchase goes
 * through sell, which checks guild, goods, count and level before buy handles price and limit. The
 * counts are kept per role under the name from listOf, which contains no guild, and shopRecord
 * reads them back through the same name. The client gets the whole shop record again after a
 * purchase.
 */
import { GuildRoom, type GuildShopRecord } from '#game/base/data/guild/records'
import type { GuildShopGoodsRow } from '#game/base/data/guild/rows'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import '../../../content/tables/guildShop'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { isCount } from '../../goods/items'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { buy, type Period, takenOf } from '../shop/limits'
import { guildWith, levelOf } from './membership'

const MOST_AT_ONCE = 99
const periods: Readonly<Record<string, Period>> = { 0: 'ever', 2: 'day', 3: 'week', 4: 'month' }

/** What a player bought counts in every guild. */
const listOf = (shopId: number) => `guildShop${shopId}`

/**
 * The part before the colon picks the period: "2:5" gives "2", so 'day', and a missing limitType
 * counts as 0, so 'ever'. Every kind used in the rows needs an entry in periods.
 */
const periodOf = ({ limitType }: GuildShopGoodsRow) => periods[String(limitType ?? 0).split(':')[0]!]!

const shopRecord = (role: Role, id: number): GuildShopRecord => ({
  id,
  itemList: rowsOf(TplType.GuildShopInfo)
    .filter(({ shopId }) => shopId === id)
    .map(row => ({ uid: String(row.id), tid: row.id, purchaseNum: takenOf(role, listOf(id), row.id) })),
})

function sell(player: Player, mallId: number, uid: string, count: number): void {
  const guild = guildWith(player, GuildRoom.Shop)
  if (!guild) return
  const shop = findRow(TplType.GuildShop, mallId)
  const row = rowsOf(TplType.GuildShopInfo).find(({ id, shopId }) => shopId === mallId && String(id) === uid)
  if (!shop || !row || !isCount(count) || count > MOST_AT_ONCE) return void refuse(player)
  // The stricter of two levels decides: a shop open from 2 with goods from guildLv 4 needs a guild
  // of level 4.
  if (levelOf(guild) < Math.max(shop.openLevel, row.guildLv ?? 0)) return void refuse(player, refusals.notForYou)
  const { id, rwd: goods, cost: price, limitTimes: limit } = row
  if (!buy(player, { shop: listOf(mallId), id, goods, price, limit, period: periodOf(row) }, count)) return
  countDeed(player.role, 'buy', count)
  player.send(MsgSrvGuild.ShopOneRes, { mallDetail: shopRecord(player.role, mallId) })
}

/** The guild's treasury, where members spend what they earned by their work. */
export const guildShop: Feature = {
  guildRecord: ({ role }) => ({ mall: { list: rowsOf(TplType.GuildShop).map(({ id }) => shopRecord(role, id)) } }),
  handlers: {
    [MsgSrvGuild.ShopBuyReq]: (player, { mallId, uid, count }) => sell(player, mallId, uid, count),
  },
}
