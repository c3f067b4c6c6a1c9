import { TplType } from '#game/base/tpl/TplType'
import { gain, prop, round } from '../goods'
import { defineTable, text } from '../table'

/** Regular guests: the more often you come, the nearer to the window your table stands. */
defineTable(
  TplType.VipPrivilege,
  Array.from({ length: 13 }, (_, id) => ({
    id,
    exp: id && round(60 * 2.1 ** (id - 1)),
    protagonistExpUp: 1 + id * 0.05,
    coinUp: 1 + id * 0.05,
    heroExpUp: 1 + id * 0.05,
    battlePlayRate3: id >= 1 ? 1 : 0,
    matchJump: id >= 3 ? 1 : 0,
    dungeonNum: 1 + Math.floor(id / 2),
    offlineTime: 480 + id * 60,
    manorTime: 480 + id * 60,
    PVPTicketNum: 2 + id,
    assoBossNum: Math.floor(id / 3),
    associationCreate: id >= 2 ? 1 : 0,
    backpackCapacity: 200 + id * 20,
    cbgRefresh: 2 + id,
    goldPointingAdd: id,
    wishCall: id >= 4 ? 1 : 0,
    wordScore: 1,
    spAwardType: 0,
    welfare: gain({ gold: 2000 * (id + 1) }),
    gift: gain({ shards: 100 * (id + 1) }, prop.invitation(id + 1)),
    giftName: text(`${id}级熟客礼盒`),
    giftPic: prop.openingGift(1),
    giftPrice: gain({ diamonds: 200 * (id + 1) }),
    giftPriceReal: gain({ diamonds: 60 * (id + 1) }),
  })),
  { welfare: 'items', gift: 'items', giftName: 'text', giftPic: 'items', giftPrice: 'items', giftPriceReal: 'items' },
)

/** Prices of real money, in fen. */
defineTable(
  TplType.StorePay,
  [600, 3000, 6800, 12800, 32800, 64800].map((price, index) => ({ id: index + 1, price })),
)
