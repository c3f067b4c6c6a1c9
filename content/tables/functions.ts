import type { FuncOpenRow } from '#game/base/data/rows/shell'
import { TplType } from '#game/base/tpl/TplType'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'

/** Features open one after the other; what isn't listed here is open from the start. */
type Needs = Pick<FuncOpenRow, 'serverDay' | 'level' | 'vip' | 'zhuXianId'>

const open = (id: number, name: string, needs: Needs, icon: Icon, actionId?: number): FuncOpenRow => ({
  id,
  name: text(name),
  ...needs,
  /** Those that a level opens are announced when it is reached. */
  isShow: needs.level ? 1 : null,
  icon,
  actionId: actionId ?? null,
})
const stage = (zhuXianId: number): Needs => ({ zhuXianId })
const level = (value: number): Needs => ({ level: value })

/** Nobody is led to a door before there is something behind it. A feature that is built moves up into the table. */
const unbuilt: [id: number, name: string, icon: Icon, actionId?: number][] = [
  [1090, '试味台', 'knife-fork_red', 1200],
  [1091, '试味台防守', 'shield_brown', 1200],
  [5300, '排行榜', 'podium_gold'],
  [1080, '美食神殿', 'greek-temple_gold', 1000],
  [2600, '协会', 'hanging-sign_green', 501],
  [2601, '协会首领', 'fanged-skull_red', 500],
  [5200, '寻香之旅', 'treasure-map_brown', 1801],
  [2110, '时光屋', 'hourglass_cyan', 2400],
  [3500, '庄园', 'farmer_green', 700],
  [1600, '单人试炼', 'stairs-goal_red', 600],
  [1610, '团队试炼', 'team-idea_red', 601],
  [1200, '世界之树', 'fruit-tree_green', 2700],
  [3000, '世界首领', 'fanged-skull_purple', 1803],
  [5600, '元素圣殿', 'greek-temple_cyan', 5001],
  [1081, '神殿四塔', 'tower-flag_gold', 1000],
  [4100, '王者试味', 'crown_gold', 1201],
  [5700, '切磋', 'crossed-swords_red'],
  [100000, '战令', 'scroll-unfurled_gold', 3800],
]

defineTable(
  TplType.FuncOpen,
  [
    open(880, '集市', stage(4), 'shop_gold', 3300),
    open(881, '藏宝阁', level(25), 'locked-chest_gold', 1400),
    open(100600, '本周贵客', stage(10), 'envelope_purple', 403),
    open(100700, '回头贵客', stage(20), 'envelope_purple', 403),
    open(5500, '日常任务', stage(6), 'notebook_brown', 3100),
    open(5501, '周常任务', stage(20), 'calendar_brown', 3101),
    open(5502, '成就', stage(6), 'trophy_gold', 3102),
    open(860, '邮箱', stage(3), 'envelope_cream'),
    open(900, '好友', level(5), 'coffee-mug_pink', 300),
    open(1003, '加速补给', stage(8), 'stopwatch_orange', 200),
    open(5400, '日常副本', level(8), 'hot-meal_orange', 900),
    open(110000, '奇味远征', level(13), 'treasure-map_brown', 4309),
    open(1300, '圣器', level(10), 'cooking-pot_gold', 1600),
    open(890, '占星屋', level(18), 'moon_purple', 1300),
    open(891, '高级占星', level(30), 'moon_gold', 1301),
    open(1400, '光环', level(24), 'rolling-energy_gold', 1602),
    open(2400, '族徽', level(26), 'shield-reflect_purple', 5002),
    open(1500, '载具', level(35), 'wheelbarrow_brown', 1601),
    open(4000, '香料', level(40), 'cool-spices_orange', 1900),
    open(3100, '香料制坊', level(40), 'mortar_orange', 1900),
    open(7000, '食神之路', stage(5), 'path-distance_gold', 1603),
    open(21900, '食灵羁绊', level(12), 'two-shadows_purple'),
    ...unbuilt.map(([id, name, icon, actionId], index) => ({
      ...open(id, name, level(60 + index), icon, actionId),
      isShow: null,
    })),
  ],
  { name: 'text' },
)

/** Icons of the city, by the group they stand in: 1 below the store on the right, 2 below the top bar. */
defineTable(
  TplType.EnterBase,
  [
    [1, 101100, 'coins_gold', '每日充值'],
    [1, 100000, 'scroll-unfurled_gold', '战令'],
    [2, 100200, 'calendar_orange', '七日之约'],
    [2, 2000, 'party-popper_red', '开服活动'],
    [2, 5000, 'hourglass_cyan', '限时活动'],
    [2, 101000, 'star-medal_purple', '升星豪礼'],
    [2, 110000, 'treasure-map_brown', '奇味远征'],
  ].map(([mode, funcId, icon, name], index) => ({
    id: index + 1,
    mode: mode as number,
    funcId: funcId as number,
    soft: index + 1,
    icon: icon as string,
    nameID: text(name as string),
    /** Offers and events come and go. */
    isDisappear: 1,
  })),
  { nameID: 'text' },
)

defineTable(
  TplType.Billboard,
  [
    {
      id: 1,
      openType: 1,
      title: text('新店开张'),
      desc: '锅已热，碗已洗，就等你了',
      color: '#8a4a1e',
      pic: 'welcome',
      actionId: 200,
    },
    {
      id: 2,
      openLv: 3,
      openType: 1,
      title: text('火锅配请柬'),
      desc: '红姐说：来都来了，多请几位',
      color: '#7a1f1f',
      pic: 'summon',
      actionId: 401,
    },
    {
      id: 3,
      openLv: 8,
      openType: 1,
      title: text('今日特供'),
      desc: '每天两份，卖完不补，请早',
      color: '#7a4a1e',
      pic: 'arena',
      actionId: 900,
    },
    {
      id: 4,
      openLv: 13,
      openType: 1,
      title: text('奇味远征'),
      desc: '地图只画了一半，另一半归你',
      color: '#2f5f7a',
      pic: 'story',
      actionId: 4309,
    },
  ],
  { title: 'text' },
)

/** What a fight of each mode stands before and sounds like. */
defineTable(
  TplType.zhandouCof,
  [1090, 4100, 5700].map(id => ({ id, isPvp: 1 })),
)
defineTable(TplType.sports, [
  { id: 1, funcId: 1090, backGround: 'arena' },
  { id: 2, funcId: 4100, backGround: 'arena' },
])
