import { TplType } from '#game/base/tpl/TplType'
import { defineTable, text } from '../table'

/**
 * Which cells a team may use: 1 to 3 stand in front, 4 to 7 in the middle, 8 to 10 behind. Heroes come in this order:
 * front and back by turns, so that few heroes have both.
 */
defineTable(
  TplType.PositionBase,
  [
    { id: 1, nameId: text('家常便饭'), icon: 1, positions: '2#8#1#9#3#10' },
    { id: 2, nameId: text('流水席'), icon: 2, positions: '1#8#3#10#4#7' },
    { id: 3, nameId: text('大圆桌'), icon: 3, positions: '2#9#5#6#4#7' },
    { id: 4, nameId: text('一个人吃饭'), icon: 4, positions: '1' },
  ],
  { nameId: 'text' },
)

/** Who likes to stand where. */
defineTable(
  TplType.PositionOrder,
  Array.from({ length: 10 }, (_, index) => ({
    id: index + 1,
    order: index < 3 ? '4#1#5#6#2#3' : index < 7 ? '1#5#6#2#3#4' : '3#2#6#5#1#4',
  })),
)

const attack = 1
const defence = 2

/** The teams of a mode. A kept formation is one that the player finds again in the overview, and its heroes are held. */
function teams(
  id: number,
  funcId: number,
  name: string,
  { count = 1, type = attack, kept = false }: { count?: number; type?: number; kept?: boolean } = {},
) {
  return Array.from({ length: count }, (_, index) => ({
    id: id + index,
    funcId,
    type,
    preset: kept ? 1 : 0,
    battlePreset: type === attack ? 1 : 0,
    // All others begin as the teams of the main story.
    default: funcId === 1000 ? 0 : 1001 + index,
    groupId: index + 1,
    unlock: index,
    name: text(name),
  }))
}

defineTable(
  TplType.PositionSet,
  [
    ...teams(1001, 1000, '主线剧情', { count: 3, kept: true }),
    ...teams(1101, 1090, '资格赛'),
    ...teams(1111, 1091, '资格赛防守', { type: defence, kept: true }),
    ...teams(1121, 4100, '王者赛', { kept: true }),
    ...teams(1201, 5400, '日常副本'),
    ...[1080, 1082, 1083, 1084, 1085, 1086, 1087].flatMap((funcId, index) =>
      // Some floors of the first tower ask for two teams.
      teams(1301 + index * 10, funcId, '美食神殿', { count: index ? 1 : 2 }),
    ),
    ...teams(1401, 5700, '切磋'),
    ...teams(1501, 3000, '世界首领'),
    ...teams(1511, 2601, '协会BOSS'),
    ...teams(1601, 5200, '寻香之旅'),
    ...teams(1701, 1600, '单人试炼'),
    ...teams(1711, 1610, '团队试炼'),
    ...[1, 2, 3, 4, 5, 6].flatMap(camp => teams(1801 + camp * 10, 5600 + camp, '元素圣殿')),
    ...teams(1901, 110000, '奇味远征', { count: 3 }),
  ],
  { name: 'text', default: TplType.PositionSet, unlock: TplType.PositionUnlock },
)
defineTable(
  TplType.PositionUnlock,
  [
    /** Open from the start. */
    { id: 0, task: 0 },
    { id: 1, task: 120 },
    { id: 2, task: 200 },
  ],
  { task: TplType.ZhuXian },
)
