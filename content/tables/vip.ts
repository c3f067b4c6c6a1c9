/*
 * Computes the thirteen rows of the regular guests' privileges, ids 0 to 12, from the id alone,
 * and registers the sentences that describe them. Row 0 needs no exp; from there each row needs
 * 2.1 times as much as the one before, 60 and then 126 before rounding. Most perks grow evenly
 * with the id, while a few are switches that turn to 1 at a fixed row: triple speed at 1, founding
 * an association at 2, skipping matches at 3 and the wish at 4.
 */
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
    giftName: text(`VIP${id}礼盒`),
    giftPic: prop.openingGift(1),
    giftPrice: gain({ diamonds: 50 * (id + 1) }),
    giftPriceReal: gain({ diamonds: 20 * (id + 1) }),
  })),
  { welfare: 'items', gift: 'items', giftName: 'text', giftPic: 'items', giftPrice: 'items', giftPriceReal: 'items' },
)

const words: Record<number, string> = {
  6001: '可以<color=#e8640c>创建协会</color>',
  6002: '战斗可以开到<color=#e8640c>{s0}倍速</color>',
  6003: '一开始就能<color=#e8640c>许愿</color>请食灵',
  6004: '挂机的主角经验<color=#4ea72e>+{s0}</color>',
  6005: '挂机的金币<color=#4ea72e>+{s0}</color>',
  6006: '挂机的食灵经验<color=#4ea72e>+{s0}</color>',
  6007: '碎钻招财每天可多买<color=#4ea72e>{s0}</color>次',
  6008: '最多能留<color=#4ea72e>{s0}</color>位食灵',
  6009: '藏宝阁每天可以花钱刷新<color=#4ea72e>{s0}</color>次',
  6010: '挂机最多攒<color=#4ea72e>{s0}</color>分钟',
  6011: '每个日常副本每天可加购<color=#4ea72e>{s0}</color>次',
  6012: '资格赛的试味券每天可买<color=#4ea72e>{s0}</color>张',
  6013: '协会BOSS每天可加购<color=#4ea72e>{s0}</color>次',
  6014: '专属<color=#a865e6>称号</color>',
  6015: '专属<color=#a865e6>头像</color>',
  6016: '攻略热度<color=#4ea72e>+{s0}</color>',
  6017: '资格赛可以<color=#e8640c>跳过战斗</color>',
}
// These sentences hold no figures of their own, only {s0}. Changing a formula above therefore
// needs no new wording here, as long as the placeholder stays.
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))
