import { ManorBuildingId as Id } from '#game/base/util/def/ManorBuildingId'
import { gain, money, propIds } from './goods'

/** The land comes with the first chapter's end; from here on people bring news. */
export const MANOR_STAGE = 20
export const MANOR_LEVEL = 18

interface Building {
  id: number
  name: string
  /** What it makes, as an item without a count. */
  makes: string
  /** Its output waits in the warehouse. */
  stored?: boolean
  /** The player opens it, from that manor level on. */
  opening?: { lv: number; cost: string }
  /** What its sign says when somebody asks. */
  desc: string
}

const coin = (name: keyof typeof money) => `0:${money[name]}`
/** Nobody has moved in yet: there is nothing to open. */
const later = { lv: 99, cost: gain({ capital: 1 }) }

export const buildings: readonly Building[] = [
  {
    id: Id.Lounge,
    name: '会客厅',
    makes: coin('leaderExp'),
    opening: { lv: 1, cost: gain({ gold: 5000 }) },
    desc: '客人聊着聊着，坊主就长了见识。<br/>请食灵来当值，主线挂机的<color=#A24F19>主角经验</color>更多。',
  },
  {
    id: Id.Tower,
    name: '瞭望塔',
    makes: coin('heroExp'),
    desc: '站得高，闻得远。<br/>庄园等级越高，主线挂机的<color=#A24F19>食灵经验</color>越多。',
  },
  {
    id: Id.Restaurant,
    name: '餐厅',
    makes: coin('capital'),
    stored: true,
    desc: '庄园的进账全靠它，账本放在仓库。<br/>赚到的<color=#A24F19>庄园资本</color>可以给庄园升级。',
  },
  {
    id: Id.Teahouse,
    name: '茶楼',
    makes: coin('news'),
    opening: { lv: 2, cost: gain({ capital: 2000 }) },
    desc: '一壶茶，三个消息，四个是假的。<br/>请食灵来当值，主线挂机的<color=#A24F19>情报</color>更多。',
  },
  {
    id: Id.Farm,
    name: '农场',
    makes: coin('gold'),
    desc: '种什么都行，反正最后都换成了钱。<br/>庄园等级越高，主线挂机的<color=#A24F19>金币</color>越多。',
  },
  {
    id: Id.Ranch,
    name: '果园',
    makes: coin('treeDew'),
    stored: true,
    desc: '世界之树的远房亲戚们，住在这里出汗。<br/>接到的<color=#A24F19>涓流之息</color>存在仓库。',
  },
  {
    id: Id.Institute,
    name: '研究院',
    makes: `3:${propIds.copperDust}`,
    opening: { lv: 4, cost: gain({ capital: 8000 }) },
    desc: '研究徽章，顺便研究午饭。<br/>开张以后，主线挂机时会扫出<color=#A24F19>铜屑</color>；请食灵来当值，扫得更多。',
  },
  { id: Id.BakingHouse, name: '烘焙坊', makes: coin('gold'), opening: later, desc: '炉子还没到货。' },
  { id: Id.Caravan, name: '商队', makes: coin('gold'), opening: later, desc: '骆驼还在路上。' },
  {
    id: Id.Hall,
    name: '庄园大厅',
    makes: coin('capital'),
    desc: '在这里给庄园升级、改名，看看每栋楼产出多少。<br/>庄园升级后，所有建筑都会产出更多，还会多开几个当值的座位。',
  },
  { id: Id.Ranking, name: '排行榜', makes: coin('capital'), desc: '看看谁家的庄园最气派。' },
  { id: Id.Apartment, name: '公寓', makes: coin('gold'), opening: later, desc: '油漆还没干。' },
  { id: Id.WareHouse, name: '仓库', makes: coin('capital'), desc: '餐厅和果园的产出都堆在这里，满了就堆不下了。' },
]

/** Who feels at home in a building, and what it opens for heroes on duty. */
export const keepers: Readonly<Record<number, readonly number[]>> = {
  [Id.Lounge]: [20100, 50100, 30200, 10100],
  [Id.Teahouse]: [10400, 10500, 20500, 60300],
  [Id.Institute]: [40300, 40500, 50300, 60200],
}

/** The manor levels that open a building's seats. */
export const seatLevels = [1, 2, 4, 7, 10, 14]

interface Condition {
  id: number
  name: string
  text: string
}

/** What raises the output of buildings beside heroes and levels. The client knows where each is worked for. */
export const conditions: readonly Condition[] = [
  { id: 1, name: '走南闯北', text: '通过主线关卡({s0})' },
  { id: 2, name: '登堂入室', text: '美食神殿到达层数({s0})' },
  { id: 3, name: '天天见面', text: '登录天数({s0})' },
  { id: 4, name: '千锤百炼', text: '合成徽章({s0})' },
  { id: 5, name: '高朋满座', text: '好友人数({s0})' },
]

/** By building and condition: the counts that raise its output, each by as much again. */
export const raises: readonly [building: number, condition: number, counts: number[]][] = [
  [Id.Lounge, 3, [3, 7, 15, 30, 60]],
  [Id.Lounge, 5, [3, 8, 15, 25]],
  [Id.Teahouse, 1, [40, 80, 140, 220, 320]],
  [Id.Teahouse, 5, [5, 10, 20, 30]],
  [Id.Institute, 4, [1, 5, 15, 40, 100]],
  [Id.Institute, 2, [10, 25, 40, 60]],
]
