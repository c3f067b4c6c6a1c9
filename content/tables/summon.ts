import type { HeroCallRow } from '#game/base/data/heroCall/rows'
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { fragmentId, gain, money, prop, propIds } from '../goods'
import { opens, stage } from '../opening'
import { defineTable, text } from '../table'

opens(100600, '本周贵客', stage(10), 'envelope_purple', 403)
opens(100700, '回头贵客', stage(20), 'envelope_purple', 403)

/** Shares of the stars in percent, the rarest first. They are what comes out in the long run, guarantees included. */
const shares = { super: '5:5#4:25#3:70', friendship: '5:1#4:14#3:85', camp: '5:8#4:27#3:65' }

/** Whoever waited so long gets a hero of five stars with the next call. */
export const SUPER_GUARANTEE = 30
/** A new player's first ten calls bring one. */
export const FIRST_GUARANTEE = 10
/** Of a hundred heroes, so many bring their twin. */
export const TWINS = 2
/** Of the heroes with five stars, so many are a wish. */
export const WISHES = 30
/** What each camp call brings besides the hero. */
export const CAMP_FRAGMENTS = 3
export const CAMP_SOULS = 10

const call = (id: number, count: number, starGroup: string, price: Partial<HeroCallRow>): HeroCallRow => ({
  id,
  count,
  starGroup,
  ...price,
})
const ticket = (costId: number, costCount: number) => ({ costId, costCount })

defineTable(
  TplType.HeroCall,
  [
    call(1, 1, shares.super, {
      ...ticket(propIds.invitation, 1),
      costDia: gain({ shards: 150 }),
      getExp: gain({ heroExp: 200 }),
    }),
    call(2, 10, shares.super, {
      ...ticket(propIds.invitation, 10),
      costDia: gain({ shards: 1350 }),
      getExp: gain({ heroExp: 2000 }),
    }),
    call(3, 1, shares.friendship, { costFS: gain({ friendship: 10 }) }),
    call(4, 10, shares.friendship, { costFS: gain({ friendship: 100 }) }),
    ...[201, 211, 221, 231].flatMap(id => [
      call(id, 1, shares.camp, ticket(propIds.campInvitation, 1)),
      call(id + 1, 5, shares.camp, ticket(propIds.campInvitation, 5)),
    ]),
  ],
  { costId: TplType.Prop, costDia: 'items', costFS: 'items', getExp: 'items' },
)

defineTable(
  TplType.HeroCallProbability,
  heroes.map(({ protoId, bornStar }, index) => ({
    id: index + 1,
    star: bornStar,
    tid: protoId + 1,
    initialWeight: 10,
  })),
  { tid: TplType.Hero },
)

const rarest = heroes.filter(({ bornStar }) => bornStar === 5)

defineTable(
  TplType.HeroCallWish,
  rarest.map(({ protoId }, index) => ({ id: index + 1, tid: protoId + 1, wish: 1, superwish: 1 })),
  { tid: TplType.Hero },
)

// ---- the hero of the week --------------------------------------------------------------------------

/** Guests of honour, one week after the other; the configurations have these numbers from 1 on. */
export const guests = [20200, 10400, 60200, 50100, 30400, 50500, 40400, 60500]
export const upConfigs = guests.map((_, index) => index + 1)

export const UP_STARS = shares.super
/** A first hero of five stars is the guest with this chance; else the next one surely is. */
export const UP_GUEST = 50

defineTable(
  TplType.heroUpHeroCall,
  guests.flatMap((protoId, index) =>
    [1, 10].map((count, place) => ({
      id: (index + 1) * 10 + place + 1,
      cid: index + 1,
      type: place + 1,
      heroId: protoId + 1,
      diaCallTime: 50,
      progressGroup: 1,
      count,
      ...ticket(propIds.grandInvitation, count),
      costDia: gain({ shards: count === 1 ? 200 : 1800 }),
      getExp: gain({ heroExp: 300 * count }),
    })),
  ),
  { heroId: TplType.Hero, costId: TplType.Prop, costDia: 'items', getExp: 'items' },
)
defineTable(
  TplType.heroUpGuarantee,
  upConfigs.map(id => ({ id, up: 60, star: 30 })),
)
defineTable(
  TplType.heroUpProgressGift,
  [
    [20, gain({ shards: 100 }, prop.flame(20))],
    [50, gain({ shards: 200 }, prop.starSand(10))],
    [80, prop.grandInvitation(5)],
    [100, prop.chooseGift(1)],
  ].map(([count, reward], index) => ({ id: index + 1, group: 1, count: count as number, reward: reward as string })),
  { reward: 'items' },
)

// ---- whom souls call -------------------------------------------------------------------------------

/** The shop behind the wish of the camp pools: as many fragments as make the hero. */
export const WISH_MALL = 80

defineTable(
  TplType.ShopGoods,
  heroes
    .filter(({ camp, bornStar }) => camp <= 4 && bornStar >= 4)
    .map(({ protoId, bornStar, name }, index) => ({
      id: WISH_MALL * 1000 + index + 1,
      name: text(name),
      shopId: WISH_MALL,
      sort: (5 - bornStar) * 100 + index,
      goods: `4:${fragmentId(protoId)}:${bornStar === 5 ? 100 : 50}`,
      cost: `0:${money.soul}:${bornStar === 5 ? 1000 : 300}`,
    })),
  { name: 'text', goods: 'items', cost: 'items' },
)

// ---- what the windows explain ----------------------------------------------------------------------

const words: Record<number, string> = {
  750026: `请过的食灵够多以后，就可以许愿啦：选三位不同系的5星食灵，5星到场时，更可能是他们。<br/>选满三位，每请一位还会攒1点<color=#ffb04a>祝福值</color>。`,
  750027: `<color=#ffb04a>同乡会请柬</color>只请得动一系的食灵：先选系，再发请柬。<br/>5星 8%　4星 27%　3星 65%，同星的机会一样大。<br/>每请一位，还会收到${CAMP_FRAGMENTS}片老乡的碎片和${CAMP_SOULS}份<color=#ffb04a>食灵之魄</color>。<br/>攒够食灵之魄，点名请谁就来谁。`,
  750146: `本期贵客：<color=#ffb04a>{s0}</color><br/>5星食灵的总概率为5%，平均三位里有两位是贵客。<br/>再请<color=#ffb04a>{s2}</color>次必来一位5星，再请<color=#ffb04a>{s1}</color>次贵客必到。<br/>第一位5星不是贵客，下一位就一定是。<br/>每天可以用碎钻请<color=#ffb04a>{s3}</color>次。每请满100次，进度从头来过。`,
}
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))

export const summonRefusals = {
  noRoom: text('厨房坐满了，先给新来的腾个位子'),
  closed: text('灶还没热，晚点再来'),
  wrongWish: text('愿望写得太花了，许愿签退了回来'),
  noDiamonds: text('今天的碎钻请客次数用完了'),
}
