import { TplType } from '#game/base/tpl/TplType'
import { defineTable, text } from '../table'
import { skillFamily } from './skills'

/** Which cells a team may use: 1 to 3 stand in front, 4 to 7 in the middle, 8 to 10 behind. */
defineTable(
  TplType.PositionBase,
  [
    { id: 1, nameId: text('家常便饭'), icon: 1, positions: '1#2#3#8#9#10' },
    { id: 2, nameId: text('流水席'), icon: 2, positions: '1#3#4#7#8#10' },
    { id: 3, nameId: text('大圆桌'), icon: 3, positions: '2#4#5#6#7#9' },
    { id: 4, nameId: text('一个人吃饭'), icon: 4, positions: '2' },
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

defineTable(
  TplType.PositionSet,
  [
    {
      id: 1001,
      funcId: 1000,
      type: attack,
      preset: 1,
      battlePreset: 1,
      default: 0,
      groupId: 1,
      unlock: 0,
      name: text('主线剧情'),
    },
    {
      id: 1002,
      funcId: 1000,
      type: attack,
      preset: 1,
      battlePreset: 1,
      default: 0,
      groupId: 2,
      unlock: 1,
      name: text('主线剧情'),
    },
    {
      id: 1003,
      funcId: 1000,
      type: attack,
      preset: 1,
      battlePreset: 1,
      default: 0,
      groupId: 3,
      unlock: 2,
      name: text('主线剧情'),
    },
    {
      id: 1101,
      funcId: 1090,
      type: attack,
      preset: 0,
      battlePreset: 1,
      default: 1001,
      groupId: 1,
      unlock: 0,
      name: text('试味台'),
    },
    {
      id: 1102,
      funcId: 1091,
      type: defence,
      preset: 1,
      battlePreset: 0,
      default: 1001,
      groupId: 1,
      unlock: 0,
      name: text('试味台防守'),
    },
    {
      id: 1201,
      funcId: 5400,
      type: attack,
      preset: 0,
      battlePreset: 1,
      default: 1001,
      groupId: 1,
      unlock: 0,
      name: text('日常副本'),
    },
    {
      id: 1301,
      funcId: 1080,
      type: attack,
      preset: 0,
      battlePreset: 1,
      default: 1001,
      groupId: 1,
      unlock: 0,
      name: text('美食神殿'),
    },
    {
      id: 1401,
      funcId: 5700,
      type: attack,
      preset: 0,
      battlePreset: 1,
      default: 1001,
      groupId: 1,
      unlock: 0,
      name: text('切磋'),
    },
    {
      id: 1501,
      funcId: 3000,
      type: attack,
      preset: 0,
      battlePreset: 1,
      default: 1001,
      groupId: 1,
      unlock: 0,
      name: text('世界首领'),
    },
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

/** A pair, a trio or a full table of one camp fights better. */
defineTable(
  TplType.PositionBinding,
  [
    { id: 1, group: 1, rule: 2, parameter: '3', isMix: 0, attr: '16:500#17:500', ruleDesc: text('上阵3名同系食灵') },
    { id: 2, group: 1, rule: 2, parameter: '4', isMix: 0, attr: '16:800#17:800', ruleDesc: text('上阵4名同系食灵') },
    { id: 3, group: 1, rule: 2, parameter: '6', isMix: 1, attr: '16:1500#17:1500', ruleDesc: text('上阵6名同系食灵') },
    {
      id: 4,
      group: 2,
      rule: 3,
      parameter: '1:2#2:2#3:2',
      isMix: 0,
      attr: '16:1000#17:1000',
      ruleDesc: text('三个阵营各2名食灵'),
    },
    {
      id: 5,
      group: 3,
      rule: 1,
      parameter: '1:1#2:1#3:1#4:1',
      isMix: 0,
      skill: skillFamily(40400, 4),
      extraTitle: 1,
      ruleDesc: text('水火木土各1名食灵，团圆饭开席'),
    },
  ],
  { attr: 'attrs', ruleDesc: 'text', skill: TplType.Skill },
)
defineTable(
  TplType.PositionBindingGroup,
  [
    { id: 1, show: 1, sort: 1, desc: text('老乡见老乡') },
    { id: 2, show: 1, sort: 2, desc: text('三桌合一桌') },
    { id: 3, show: 1, sort: 3, desc: text('一桌团圆饭') },
  ],
  { desc: 'text' },
)
