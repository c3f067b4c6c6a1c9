/*
 * Defines a battle pass that comes in two editions, each about one hero, with its levels, tasks,
 * shop and payments. Each edition has its own levels, since the great prizes depend on its hero,
 * but the task and shop groups are shared. Tasks pay pass experience, levels pay prizes and pass
 * tokens, and the shop takes prices against its own level thresholds. The WarOrder rows at the end
 * tie these groups and payments together by their ids.
 */
import { TplType } from '#game/base/tpl/TplType'
import { essence, fragment, gain, heroItem, money, prop, propIds } from '../goods'
import { level, opens } from '../opening'
import { payment } from '../payments'
import { defineTable, text } from '../table'
import { propRow } from './props'
import { from } from './sources'
import { type TaskLine, tasks } from './story/tasks'

opens(100000, '战令', level(12), 'scroll-unfurled_gold', 3800)

export const PASS_DAYS = 14
const LEVELS = 30
/**
 * Experience for one level. It is used for the thresholds in the level table and again as
 * `expPerLevel`, so the two agree.
 */
const EXP = 100
/** Which spirit an edition is about. */
const editions = [
  { id: 1, title: '炉火战令', hero: 20200 },
  { id: 2, title: '湖风战令', hero: 10200 },
]
export const passConfigs = editions.map(({ id }) => id)

// The token's own row in the general prop table, under the id that the rewards and `tokenId` use.
defineTable(TplType.Prop, [
  propRow(propIds.passToken, 'material', '战令币', 4, 'token_gold', '战令商城只认这个。掉地上会自己滚回来。', {
    getWay: from('pass'),
  }),
])

// ---- levels --------------------------------------------------------------------------------------

const MILESTONE = 5
/** More of it with each round. */
const free: ((round: number) => string)[] = [
  round => gain({ gold: 10000 * round }),
  round => prop.flame(20 * round),
  round => gain({ passFame: 10 * round }),
  round => prop.expBento(3 * round),
  round => prop.invitation(2 * round),
]
/**
 * One fewer than `free`, because at the fifth place of each round the great prize stands instead.
 * Each entry includes 20 tokens, so with 40 at each round's end the paid column gives 24 * 20 + 6
 * * 40 = 720.
 */
const paid: ((round: number) => string)[] = [
  round => `${prop.passToken(20)}#${gain({ shards: 50 * round })}`,
  round => `${prop.passToken(20)}#${prop.starSand(2 * round)}`,
  round => `${prop.passToken(20)}#${prop.grandInvitation(round)}`,
  round => `${prop.passToken(20)}#${gain({ passFame: 15 * round })}`,
]
/** What waits at the end of each round. */
const great = (hero: number): string[] => [
  fragment(hero, 20),
  prop.chooseGift(1),
  fragment(hero, 30),
  prop.starCandy(10),
  prop.chooseGift(2),
  heroItem(hero + 1),
]

// Edition 1 has rows 101 to 130, edition 2 has 201 to 230. The first level needs no experience and
// the last needs 29 * 100 = 2900.
defineTable(
  TplType.WarOrderLevel,
  editions.flatMap(({ id: group, hero }) =>
    Array.from({ length: LEVELS }, (_, index) => {
      // Counts from 0 to 5, and picks the great prize as it is; the other prizes take it plus 1,
      // so that the first round isn't multiplied by zero. `great` must have an entry for every
      // round that LEVELS makes.
      const round = Math.floor(index / MILESTONE)
      const place = index % MILESTONE
      // True for levels 5, 10 and so on to 30. Level 30 has index 29, hence round 5 and place 4,
      // and gives the sixth great prize.
      const last = place === MILESTONE - 1
      return {
        id: group * 100 + index + 1,
        group,
        level: index + 1,
        totalExp: index * EXP,
        baseRwd: free[place]!(round + 1),
        adReward: last ? `${great(hero)[round]}#${prop.passToken(40)}` : paid[place]!(round + 1),
        UpRwd: last ? 1 : null,
        scale: '0.56:0.56',
        pos: '0:0',
      }
    }),
  ),
  { baseRwd: 'items', adReward: 'items' },
)

// ---- tasks ---------------------------------------------------------------------------------------

const exp = (count: number) => gain({ passExp: count })
/**
 * A line holds title, sentence, event, target and prize, and sometimes a further number. The count
 * in the sentence is written by hand and must match the target. All five together give 130
 * experience, more than one level.
 */
const daily: TaskLine[] = [
  ['开门', '登录1次', { on: 'login' }, 1, exp(20)],
  ['颠勺', '挑战3次主线', { on: 'fight' }, 3, exp(20), 200],
  ['功课', '完成2次日常副本', { on: 'dungeon' }, 2, exp(30), 900],
  ['请客', '请2位食灵', { on: 'summon' }, 2, exp(30), 401],
  ['开灶', '食灵升级5次', { on: 'heroLevelUp' }, 5, exp(30), 2600],
]
/**
 * These add up to 1300 experience, as much as thirteen levels.
 */
const once: TaskLine[] = [
  ['常客', '登录7天', { on: 'login' }, 7, exp(200)],
  ['收工', '领取20次挂机收益', { on: 'idleReward' }, 20, exp(150), 200],
  ['满座', '请40位食灵', { on: 'summon' }, 40, exp(200), 401],
  ['升星', '食灵升星5次', { on: 'heroStarUp' }, 5, exp(150), 2600],
  ['磨刀', '强化装备30次', { on: 'equipLevelUp' }, 30, exp(150), 1703],
  ['采购', '在集市买10件东西', { on: 'buy' }, 10, exp(100), 3300],
  ['望星', '占星10次', { on: 'astrology' }, 10, exp(150), 1300],
  ['破费', '花费1000碎钻', { on: 'spendShards' }, 1000, exp(200), 3300],
]

/**
 * The one task group, named by both editions.
 */
const TASKS = 1
/**
 * Writes the tasks and wraps their ids in pass rows. The two types start 100 apart, so a list must
 * stay well under a hundred lines. The row's id is the task's id without the 10000000.
 */
const rowsOf = (type: number, lines: TaskLine[]) =>
  tasks(10000000 + type * 100, 1, lines).map(taskId => ({ id: taskId - 10000000, group: TASKS, type, taskId }))
defineTable(TplType.WarOrderTask, [...rowsOf(1, daily), ...rowsOf(2, once)], { taskId: TplType.Task })

// ---- shop ----------------------------------------------------------------------------------------

defineTable(
  TplType.WarOrderShopLevel,
  [0, 30, 80, 160, 300, 500].map((totalExp, index) => ({ id: index + 1, totalExp })),
)

// The ids come from the order of the names and must match HEROES, MATERIALS and SUNDRIES below.
defineTable(
  TplType.WarOrderTag,
  ['食灵', '材料', '杂货'].map((name, index) => ({ id: index + 1, name: text(name) })),
  { name: 'text' },
)

const SHOP = 1
const [HEROES, MATERIALS, SUNDRIES] = [1, 2, 3]
/**
 * `shopLevel` runs from 1 to 6, the ids of the six thresholds above. The trailing 1 marks goods
 * with a daily limit; without it the column becomes null.
 */
const goods: [type: number, goods: string, price: number, limit: number, shopLevel: number, daily?: 1][] = [
  [MATERIALS, prop.flame(50), 10, 3, 1, 1],
  [MATERIALS, prop.whetstone(30), 10, 3, 1, 1],
  [SUNDRIES, gain({ gold: 20000 }), 5, 5, 1, 1],
  [SUNDRIES, prop.invitation(5), 20, 10, 1],
  [HEROES, fragment(10100, 10), 40, 5, 2],
  [MATERIALS, prop.starSand(5), 30, 10, 2],
  [HEROES, prop.surpriseGift(1), 60, 5, 3],
  [SUNDRIES, prop.grandInvitation(1), 30, 20, 3],
  [MATERIALS, essence(5, 10), 40, 5, 4],
  [HEROES, fragment(20200, 10), 80, 5, 5],
  [SUNDRIES, prop.starCandy(2), 50, 10, 5],
  [HEROES, prop.chooseGift(1), 200, 2, 6],
]
// The position is the id, so new goods belong at the end if the existing ids are to stay.
defineTable(
  TplType.WarOrderShop,
  goods.map(([goodsType, goods, price, limit, shopLevel, isDaily], index) => ({
    id: index + 1,
    group: SHOP,
    goodsType,
    goods,
    price,
    limit,
    isDaily: isDaily ?? null,
    shopLevel,
  })),
  { goods: 'items', goodsType: TplType.WarOrderTag },
)

// ---- the passes ----------------------------------------------------------------------------------

const charges = [
  { id: 8001, price: 30, title: text('普通战令') },
  { id: 8002, price: 98, exp: 1000, title: text('豪华战令'), rwd: gain({ diamonds: 300 }, prop.grandInvitation(10)) },
  { id: 8003, price: 68, exp: 1000, title: text('豪华战令'), rwd: gain({ diamonds: 300 }, prop.grandInvitation(10)) },
]
// A charge uses the same id as its payment, which is what lets the table below refer to StorePay.
// The third costs 98 - 30 = 68: it leads from the first pass to the second and brings the same
// experience and goods.
for (const { id, price } of charges) payment(id, price)
defineTable(TplType.WarOrderCharge, charges, { id: TplType.StorePay, title: 'text', rwd: 'items' })

/**
 * The three days named here are `limitBuyDay` below; change them together.
 */
const TIP =
  '完成任务得战令经验，每升一级都有奖励；解锁战令后，右边那一列也归你。<br/>满级之后多出来的经验，会攒成额外的宝箱。<br/>活动最后3天可以直接购买等级。<br/>没端走的奖励，结束时由信差送到邮箱。'
// `levelGroup` is the edition's own id, matching `group` in the level table. `basePayId`,
// `adPayId` and `balanceId` are the cheap pass, the dear one and the step between them.
defineTable(
  TplType.WarOrder,
  editions.map(({ id, title, hero }) => ({
    id,
    levelGroup: id,
    taskGroup: TASKS,
    shopGroup: SHOP,
    expPerLevel: EXP,
    extraExp: 200,
    extraRwd: `${prop.passToken(10)}#${prop.grandInvitation(1)}`,
    shopExpItem: money.passFame,
    tokenId: propIds.passToken,
    mainTitle: text(title),
    tabTitle: text('战令'),
    tipId: text(TIP),
    limitBuyDay: 3,
    levelCost: gain({ diamonds: 50 }),
    model: String(hero),
    scale: '0.56:0.56',
    pos: '0:0',
    basePayId: 8001,
    adPayId: 8002,
    balanceId: 8003,
    showRwd: '1',
  })),
  {
    mainTitle: 'text',
    tabTitle: 'text',
    tipId: 'text',
    extraRwd: 'items',
    levelCost: 'items',
    shopExpItem: TplType.Wealth,
    tokenId: TplType.Prop,
    basePayId: TplType.WarOrderCharge,
    adPayId: TplType.WarOrderCharge,
    balanceId: TplType.WarOrderCharge,
  },
)
