/*
 * Sets up the shops and fills their shelves. `shop` writes a shop's row, while `wares` keeps its
 * goods under the same shop id as short tuples, which the goods table at the end flattens into
 * rows with ids, names and sort order. The spice shelves are added to `wares` by a loop, so that
 * loop has to run before the flattening. The bare imports are there for their effect: those tables
 * are run before anything here is.
 */
import { TplType } from '#game/base/tpl/TplType'
import type { ShopGoodsRow, ShopRow } from '#game/play/shop/rows'
import { heroes } from '../cast'
import { badge, essence, fragment, gain, prop } from '../goods'
import { nameOf } from '../links'
import { defineTable, text } from '../table'
import { skinCard } from './decorations'
import './badges'
import './choices'
import './crates'
import { emblem } from './halos'
import './heroes'
import './money'
import './passing'
import './props'
import { level, opens, stage } from '../opening'
import { spiritTids, treasureTids } from './relics'
import { spiceTid } from './spices'
import { WISH_MALL } from './summon'

opens(880, '集市', stage(4), 'shop_gold', 3300)
opens(881, '藏宝阁', level(25), 'locked-chest_gold', 1400)

/** What a shop that can be refreshed shows of all that it sells. */
export const SHOWN_GOODS = 9

/**
 * Registers every line as a text of its own and joins the results with `#`, so a shopkeeper can
 * have one line or several.
 */
const lines = (...words: string[]) => words.map(line => text(line)).join('#')

/** Two free refreshes at most, one every four hours; the rest costs a little. */
const refreshed = (refreshCost: string): Partial<ShopRow> => ({
  freeRefreshPeriod: '1:4',
  freeRefreshLimit: 2,
  payRefreshPeriod: '2:1:0',
  refreshCost,
})

/**
 * `more` is spread last and so wins over the defaults; that is how the shops opened by other
 * windows turn `isOpen` back to 0.
 */
const shop = (id: number, type1: number, name: string, cash: string, more: Partial<ShopRow> = {}): ShopRow => ({
  id,
  type1,
  isOpen: 1,
  name,
  cash,
  ...more,
})

/**
 * `cash` names the currency of a shop, written as an item with an amount of one. What a ware
 * really costs stands in `wares`, and may be in another currency: the general store takes gold,
 * yet sells some goods for shards.
 */
const gold = gain({ gold: 1 })
const shards = gain({ shards: 1 })

// The ids are the keys under which `wares` lists the goods, so renumbering a shop means moving its
// shelf too. Shops 31 and 60 are the two that spread `refreshed`, at 20 and 50 shards a refresh.
defineTable(
  TplType.Shop,
  [
    shop(10, 1, '杂货铺', gold, {
      shopText: lines('葱姜蒜，样样有。情怀？也有，在最底下。', '看看不要钱，摸坏了要。'),
    }),
    shop(11, 1, '五金摊', gold, {
      shopText: lines('锅漏了找我，心漏了找隔壁卖汤的。', '磨刀石，越磨越薄，跟钱包一样。'),
    }),
    shop(12, 1, '食灵铺', gain({ soul: 1 }), {
      shopText: lines('这些碎片都等着回家呢。', '攒够一整位，记得给人家留副碗筷。'),
    }),
    shop(13, 1, '坊主铺', shards, { shopText: lines('当老板的，也该对自己好一点。', '换块招牌，生意就活了。') }),
    shop(31, 2, '神秘小摊', shards, {
      ...refreshed(gain({ shards: 20 })),
      shopText: lines('嘘，小声点，货是刚到的。', '不喜欢？我再翻翻箱底。'),
    }),
    shop(32, 2, '试味铺', gain({ arena: 1 }), {
      shopText: lines('评委的牌子，到我这儿就是钱。', '输了也有一枚，安慰奖。'),
    }),
    shop(50, 2, '神殿铺', gain({ larder: 1 }), {
      shopText: lines('楼爬得越高，挑的越好。', '台阶上捡的印记，别嫌灰。'),
    }),
    shop(20, 3, '雅品', gold, { shopText: lines('论斤称，不讲价，多送一颗八角。', '闻一闻，打个喷嚏就成交。') }),
    shop(21, 3, '幽品', gold, { shopText: lines('手挑的，挑到我眼都花了。') }),
    shop(22, 3, '御品', shards, { shopText: lines('这一罐，隔着三条街都有人来问。') }),
    shop(23, 3, '沁品', gain({ diamonds: 1 }), { shopText: lines('以前只有御膳房买得起，现在你也行。') }),
    shop(60, 6, '藏宝阁', shards, {
      ...refreshed(gain({ shards: 50 })),
      shopText: lines('门槛高，东西更高。慢慢挑。', '这件镇店之宝，昨天还是那件。'),
    }),
    // Opened by other windows only.
    shop(110, 0, '磨坊小卖部', gold, { isOpen: 0 }),
    shop(WISH_MALL, 0, '同乡会', gain({ soul: 1 }), { isOpen: 0 }),
  ],
  { cash: 'items', refreshCost: 'items', refreshItem: 'items' },
)

/**
 * The first number of `resetPeriod` picks the unit: 2 for days, 3 for weeks, 4 for months. The
 * paid refreshes in `refreshed` are counted with the same daily `2:1:0`.
 */
const daily = (limit: number): Partial<ShopGoodsRow> => ({ limit, resetPeriod: '2:1:0' })
const weekly = (limit: number): Partial<ShopGoodsRow> => ({ limit, resetPeriod: '3:1:1' })
const monthly = (limit: number): Partial<ShopGoodsRow> => ({ limit, resetPeriod: '4:1:1' })
/**
 * A limit without `resetPeriod`, so no calendar renews it. Every ware in the refreshable shops 31
 * and 60 has this kind.
 */
const once = (limit = 1): Partial<ShopGoodsRow> => ({ limit })

/**
 * The third part holds further columns of the goods row. Without it a ware has no limit at all, as
 * with the rename card.
 */
type Ware = readonly [goods: string, cost: string, more?: Partial<ShopGoodsRow>]

/**
 * A ware's place in its list becomes both its sort order and its id: the third in shop 10 is
 * 10003. Inserting one in the middle therefore renumbers those behind it, so add new wares at the
 * end if the old ids must last. Lists built from `heroes` shift in the same way when the cast
 * changes.
 */
const wares: Record<number, readonly Ware[]> = {
  10: [
    [prop.expBento(2), gain({ gold: 3000 }), daily(5)],
    [prop.invitation(1), gain({ gold: 20000 }), { ...daily(2), super: 1 }],
    [gain({ gold: 50000 }), gain({ shards: 50 }), daily(5)],
    [prop.flame(10), gain({ gold: 5000 }), daily(5)],
    [prop.surpriseGift(1), gain({ gold: 8000 }), daily(3)],
    [prop.starSand(1), gain({ shards: 80 }), weekly(5)],
    [prop.campInvitation(1), gain({ shards: 240 }), { ...weekly(3), discount: '8' }],
    [prop.grandInvitation(1), gain({ shards: 180 }), { ...weekly(2), vip: 2 }],
    [prop.chooseGift(1), gain({ shards: 1200 }), { ...monthly(1), minLevel: 20, super: 1 }],
    [prop.skillBook(1), gain({ shards: 40 }), { ...daily(2), guildLV: 2 }],
    [prop.dinnerGong(1), gain({ shards: 50 }), daily(2)],
    [prop.freshBento(1), gain({ gold: 6000 }), daily(2)],
  ],
  11: [
    [prop.whetstone(10), gain({ gold: 4000 }), daily(5)],
    [prop.badgePolish(5), gain({ gold: 6000 }), daily(3)],
    [prop.spicePaste(5), gain({ gold: 6000 }), daily(3)],
    [prop.oldAsh(10), gain({ gold: 5000 }), daily(5)],
    [prop.recipePage(2), gain({ gold: 12000 }), daily(3)],
    [prop.wheelNut(10), gain({ gold: 8000 }), daily(5)],
    [prop.equipCrateRandom(1), gain({ gold: 15000 }), daily(2)],
    [prop.equipCrate(1), gain({ shards: 350 }), { ...weekly(1), discount: '7' }],
    [badge(2), gain({ gold: 12000 }), daily(3)],
    [badge(4), gain({ shards: 150 }), weekly(3)],
    [prop.luckyClover(1), gain({ shards: 300 }), { ...weekly(2), minLevel: 30 }],
    [prop.stewBadgeBox(1), gain({ shards: 900 }), { ...monthly(1), minLevel: 30 }],
    [badge(1), gain({ gold: 4000 }), daily(5)],
  ],
  12: [
    ...heroes
      .filter(({ bornStar }) => bornStar < 5)
      .toSorted((a, b) => b.bornStar - a.bornStar)
      .map(({ protoId, bornStar }): Ware => {
        // Ten fragments a purchase. A four-star hero needs 50, so five purchases and 300 soul,
        // which at three a week takes until the second week; a three-star one needs 20, so two
        // purchases and 60 soul. The sort puts higher stars first and, being stable, keeps the
        // order of the cast among equals.
        return [fragment(protoId, 10), gain({ soul: bornStar === 4 ? 60 : 30 }), weekly(3)]
      }),
    // For any spirit of three stars.
    ['4:300003:10', gain({ soul: 40 }), weekly(3)],
  ],
  13: [
    [prop.renameCard(1), gain({ shards: 200 })],
    [prop.titleCard(1), gain({ shards: 1500 }), once()],
    ...[0, 1, 2].map(halo => [emblem(halo), gain({ shards: 300 }), once()] as const),
    [prop.shareStamp(1), gain({ shards: 100 }), weekly(3)],
    [prop.openingGift(1), gain({ shards: 188 }), { ...once(), maxLevel: 40, super: 1 }],
    [prop.newsTicket(2), gain({ shards: 30 }), daily(3)],
    [prop.starCandy(1), gain({ shards: 500 }), { ...weekly(1), openDay: 7 }],
    [skinCard('加奶不加糖'), gain({ shards: 1200 }), once()],
  ],
  31: [
    ...[1, 2, 3, 4].map(camp => [essence(camp, 5), gain({ shards: 120 }), once()] as const),
    [prop.flame(30), gain({ shards: 60 }), once()],
    [prop.invitation(2), gain({ shards: 180 }), { ...once(), discount: '6' }],
    [prop.expBento(50), gain({ shards: 50 }), once()],
    [prop.goldJar(50), gain({ shards: 50 }), once()],
    [prop.whetstone(20), gain({ gold: 6000 }), once()],
    [prop.starSand(2), gain({ shards: 120 }), once()],
    [prop.badgePolish(10), gain({ gold: 9000 }), once()],
    [prop.spicePaste(10), gain({ gold: 9000 }), once()],
    [prop.surpriseGift(2), gain({ gold: 12000 }), once()],
    [prop.grandInvitation(1), gain({ shards: 160 }), { ...once(), discount: '8' }],
  ],
  32: [
    [prop.invitation(2), gain({ arena: 100 }), daily(1)],
    [prop.tastingTicket(1), gain({ arena: 30 }), daily(3)],
    [prop.raceCoupon(1), gain({ arena: 30 }), daily(3)],
    [prop.flame(20), gain({ arena: 60 }), daily(3)],
    [prop.whetstone(15), gain({ arena: 50 }), daily(3)],
    [prop.grandInvitation(1), gain({ arena: 400 }), weekly(2)],
    [essence(5, 5), gain({ arena: 600 }), weekly(1)],
    [essence(6, 5), gain({ arena: 600 }), weekly(1)],
    [skinCard('除夕红袄'), gain({ arena: 2000 }), once()],
  ],
  50: [
    [prop.starSand(1), gain({ larder: 80 }), daily(1)],
    [prop.badgePolish(10), gain({ larder: 40 }), daily(3)],
    [prop.equipCrateRandom(1), gain({ larder: 60 }), daily(2)],
    [prop.equipCrate(1), gain({ larder: 500 }), weekly(1)],
    [prop.starCandy(1), gain({ larder: 600 }), weekly(1)],
    // There is one of each in the world.
    ...treasureTids.map(tid => [`14:${tid}:1`, gain({ larder: 1000 }), once()] as const),
    [skinCard('桂花月色'), gain({ larder: 1500 }), once()],
  ],
  60: [
    [prop.grandInvitation(3), gain({ shards: 480 }), { ...once(), discount: '8' }],
    [prop.chooseGift(1), gain({ shards: 1000 }), { ...once(), super: 1 }],
    [prop.stewBadgeBox(1), gain({ shards: 800 }), once()],
    [prop.equipCrate(1), gain({ shards: 400 }), { ...once(), discount: '8' }],
    [prop.starCandy(2), gain({ diamonds: 160 }), once()],
    [prop.starSand(10), gain({ diamonds: 100 }), once()],
    ...spiritTids.map(tid => [`7:${tid}:1`, gain({ shards: 600 }), once()] as const),
    ...[1, 2, 3, 4, 5, 6].map(camp => [essence(camp, 20), gain({ diamonds: camp > 4 ? 240 : 120 }), once()] as const),
    ...heroes
      .filter(({ bornStar }) => bornStar === 5)
      .map(({ protoId }) => [fragment(protoId, 10), gain({ diamonds: 200 }), once()] as const),
    [prop.luckyBadgeBox(1), gain({ shards: 600 }), once()],
    [prop.equipSet(1), gain({ shards: 700 }), once()],
  ],
  110: [[prop.spicePaste(10), gain({ gold: 12000 }), daily(5)]],
}

/** The rack of spices, a shop for each quality. */
const spicePrices = [gain({ gold: 4000 }), gain({ gold: 15000 }), gain({ shards: 200 }), gain({ diamonds: 120 })]
// One position in the list settles everything: index 2 is shop 22, quality 4, at 200 shards. Each
// shelf has the eight spice positions of that quality. Assigning by key replaces whatever `wares`
// had under 20 to 23.
spicePrices.forEach((price, index) => {
  // Runs parallel to `spicePrices`: five a day, two a day, two a week, one a week. A fifth price
  // would need a limit here and a shop 24 in the table above.
  const limit = [daily(5), daily(2), weekly(2), weekly(1)][index]
  wares[20 + index] = Array.from({ length: 8 }, (_, pos) => [`6:${spiceTid(pos + 1, index + 2)}:1`, price, limit])
})

// Ids leave room for 999 wares a shop. The name is derived from the goods string, so a ware needs
// none of its own. `more` may be undefined, which spreads to nothing. Integer keys come out in
// ascending order, so the spice shops land between 13 and 31 although they were added last.
defineTable(
  TplType.ShopGoods,
  Object.entries(wares).flatMap(([shopId, list]) =>
    list.map(([goods, cost, more], index) => ({
      id: Number(shopId) * 1000 + index + 1,
      name: nameOf(goods),
      shopId: Number(shopId),
      sort: index + 1,
      goods,
      cost,
      ...more,
    })),
  ),
)

/**
 * The numbers are fixed and must stay free of other texts. From 903013 to 903018 the limits come
 * in pairs, one wording for a single day, week or month and one with the count of them in `{s0}`;
 * 903020 names no period. The free refreshes told in 750024 repeat the figures of `refreshed`, so
 * change both.
 */
const words: Record<number, string> = {
  750023: '杂货天天换新，限购的货到了点会补上。<br/>价钱都写在牌子上，童叟无欺。',
  750024: '藏宝阁的货可以请掌柜重新摆一次：<br/>免费次数每4小时攒1次，最多攒2次；花碎钻的次数看VIP等级，每天0点重算。',
  903002: '这件还没上架，再等几天',
  903003: '这件留给老主顾，先去升升VIP等级',
  903004: '这件归协会管，协会等级还不够',
  903005: '这件有点沉，升升级再来拿',
  903006: '你已经用不上它了',
  903007: '{s0}折',
  903008: '开服第{s0}天上架',
  903009: 'VIP{s0}',
  903010: '协会{s0}级可买',
  903011: '{s0}级可买',
  903012: '每{s0}小时 {s1}/{s2}',
  903013: '今日 {s0}/{s1}',
  903014: '每{s0}天 {s1}/{s2}',
  903015: '本周 {s0}/{s1}',
  903016: '每{s0}周 {s1}/{s2}',
  903017: '本月 {s0}/{s1}',
  903018: '每{s0}月 {s1}/{s2}',
  903019: '卖完了，等补货吧',
  903020: '限购 {s0}/{s1}',
}
// `Object.entries` hands the keys back as strings, hence `Number`.
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))
