import { TplType } from '#game/base/tpl/TplType'
import { defineTable, text } from '../table'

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
      title: text('照常营业'),
      desc: '锅已热，碗已洗，\n就等你了',
      color: '#8a4a1e',
      pic: 'welcome',
      actionId: 200,
    },
    {
      id: 2,
      openLv: 3,
      openType: 1,
      title: text('火锅配请柬'),
      desc: '红姐说：来都来了，\n多请几位',
      color: '#7a1f1f',
      pic: 'summon',
      actionId: 401,
    },
    {
      id: 3,
      openLv: 8,
      openType: 1,
      title: text('今日特供'),
      desc: '每天两份，\n卖完不补，请早',
      color: '#7a4a1e',
      pic: 'arena',
      actionId: 900,
    },
    {
      id: 4,
      openLv: 13,
      openType: 1,
      title: text('奇味远征'),
      desc: '地图只画了一半，\n另一半归你',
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
  [1090, 1092, 4100, 5700].map(id => ({ id, isPvp: 1 })),
)
defineTable(TplType.sports, [
  { id: 1, funcId: 1090, backGround: 'arena' },
  { id: 2, funcId: 4100, backGround: 'arena' },
  { id: 3, funcId: 1092, backGround: 'lantern' },
])
