import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { attrs, gain, prop, round } from '../goods'
import { pictureNames } from '../looks'
import { defineTable, text } from '../table'
import { effectId, skillFamily } from './skills'

const topLevel = 120

/** What each leader level brings, and what it costs to get past it. */
defineTable(
  TplType.MasterUpGrade,
  Array.from({ length: topLevel }, (_, index) => {
    const level = index + 1
    return {
      id: level,
      upAttr: attrs({ 1: 6 + level * 0.4, 2: 60 + level * 4, 3: 2 + level * 0.1 }),
      exp: level < topLevel ? round(60 * level ** 1.75 + 40) : -1,
      upRwd: gain({ shards: level % 10 ? 10 : 100 }),
    }
  }),
  { upAttr: 'attrs', upRwd: 'items' },
)

/** A career in the kitchen: [title, level cap]. */
const careers: [string, number][] = [
  ['洗碗工', 20],
  ['切配学徒', 35],
  ['二灶', 50],
  ['掌勺', 70],
  ['主厨', 90],
  ['一代宗师', 105],
  ['食神', topLevel],
]
defineTable(
  TplType.MasterGrade,
  careers.map(([name, nextLV], index) => ({
    id: index + 1,
    name: text(name),
    nextLV,
    needLv: index ? careers[index - 1]![1] : 1,
    upAttr: index ? attrs({ 1: 50 * index, 2: 500 * index, 16: 200, 17: 200 }) : null,
    cost: index ? gain({ gold: round(20000 * 2.2 ** (index - 1)) }, prop.flame(50 * index)) : null,
    reward: index ? gain({ shards: 200 * index }, prop.grandInvitation(2 * index)) : null,
  })),
  { name: 'text', upAttr: 'attrs', cost: 'items', reward: 'items' },
)

const skinLine = (id: number, model: number, gender: number, name: string, first: boolean) => ({
  id,
  name: text(name),
  gender,
  default: first ? 1 : 0,
  model: pictureNames(model).model,
  bbd: pictureNames(model).bbd,
  bbx: pictureNames(model).bbx,
  modelPos: '0:0',
  shadePos: '0:0',
  attr: first ? null : '1:100#2:1000',
})

defineTable(
  TplType.skin,
  [
    skinLine(1001, 70100, 0, '开张围裙', true),
    skinLine(1002, 70200, 1, '开张围裙', true),
    skinLine(1003, 70300, 0, '夜市霓虹', false),
    skinLine(1004, 70400, 1, '夜市霓虹', false),
  ],
  { name: 'text', attr: 'attrs' },
)

/** Kinds of conditions that unlock a decoration. */
const byHero = 1
const byVip = 2
const byItem = 4
const always = 5

defineTable(
  TplType.Head,
  [
    { id: 1001, name: text('坊主'), icon: 70100, needType: always, needValue: 0, sort: 1 },
    { id: 1002, name: text('掌柜'), icon: 70200, needType: always, needValue: 0, sort: 2 },
    ...heroes.map(({ protoId, name }, index) => ({
      id: protoId,
      name: text(name),
      icon: protoId,
      needType: byHero,
      needValue: protoId,
      sort: 10 + index,
    })),
  ],
  { name: 'text' },
)

defineTable(
  TplType.Frame,
  [
    {
      id: 1001,
      name: text('素瓷边'),
      icon: 'frame1001',
      needType: always,
      needValue: 0,
      sort: 1,
      desc: text('刚出窑，还有点烫。'),
    },
    {
      id: 1002,
      name: text('金漆边'),
      icon: 'frame1002',
      needType: byVip,
      needValue: 3,
      sort: 2,
      desc: text('贵客三级获得。'),
    },
    {
      id: 1003,
      name: text('辣椒串'),
      icon: 'frame1003',
      needType: byItem,
      needValue: 1003,
      sort: 3,
      desc: text('挂在门口，又红又响。'),
    },
  ],
  { name: 'text', desc: 'text' },
)

defineTable(
  TplType.Avatar,
  [
    { id: 1001, name: text('坊主本人'), icon: 70100, needType: always, needValue: 0, sort: 1, model: '70100' },
    { id: 1002, name: text('夜市霓虹'), icon: 70300, needType: 3, needValue: 1003, sort: 2, model: '70300' },
  ],
  { name: 'text' },
)

defineTable(
  TplType.Title,
  [
    {
      id: 1001,
      name: text('深夜食客'),
      icon: 'title_purple',
      lineColor: '3b1f5c',
      needType: byItem,
      needValue: 1001,
      sort: 1,
      desc: text('凌晨一点，冰箱灯照亮了你的脸。'),
      attr: '2:500',
    },
    {
      id: 1002,
      name: text('盘子舔干净'),
      icon: 'title_gold',
      lineColor: '5c3a12',
      needType: byItem,
      needValue: 1002,
      sort: 2,
      desc: text('浪费可耻，光盘光荣。'),
      attr: '1:50',
    },
  ],
  { name: 'text', desc: 'text', attr: 'attrs' },
)
defineTable(TplType.DecorateActiveItem, [{ id: 103430, type: 4, itemId: 1001, returnRwd: gain({ shards: 100 }) }], {
  id: TplType.Prop,
  itemId: TplType.Title,
  returnRwd: 'items',
})

/** The four hallows that a leader may carry into a fight, and the auras around the team. */
const hallows: [name: string, type: string, desc: string][] = [
  ['千滚锅', '攻击', '滚了一千回，汤还是那锅汤。'],
  ['万用铲', '防守', '能炒菜，能铲雪，能讲道理。'],
  ['流金壶', '治疗', '倒出来的第一杯，永远给别人。'],
  ['无名盐', '控制', '少了它，什么都不对。'],
]
defineTable(
  TplType.Hallow,
  hallows.map(([name, type, desc], index) => ({
    id: index + 1,
    name: text(name),
    icon: `hallow${index + 1}`,
    typeDesc: text(type),
    typeDesc1: text('辅助'),
    model: `hallow${index + 1}`,
    subTitle: text(`${type}圣器`),
    desc: text(desc),
  })),
  { name: 'text', typeDesc: 'text', typeDesc1: 'text', subTitle: 'text', desc: 'text' },
)
defineTable(
  TplType.Halo,
  [
    ['灶火光环', '站得近一点，暖和。'],
    ['蒸汽光环', '看不清的时候，别人也看不清你。'],
    ['葱香光环', '人未到，香先到。'],
  ].map(([name, desc], index) => ({
    id: index + 1,
    name: text(name!),
    desc: text(desc!),
    sort: index + 1,
    bbd: `wide${[20200, 40070, 40200][index]}`,
    bbx: `slim${[20200, 40070, 40200][index]}`,
    cost: gain({ gold: 50000 * (index + 1) }),
  })),
  { name: 'text', desc: 'text', cost: 'items' },
)

/** What a leader does in battle, whoever owns it. */
export const leaderSkill = 70000000

defineTable(
  TplType.Skill,
  [
    {
      id: leaderSkill,
      protoId: leaderSkill,
      level: 1,
      name: text('开饭啦！'),
      icon: 'cook_gold',
      desc: text('敲一下锅盖，对全体敌人造成伤害。'),
      type: 1,
      srcType: 100,
      cd: 3,
      unlockRound: 2,
      jnbb: 1,
      motion: 'cast',
      attackType: 2,
      moveType: 0,
      actionTime: 1250,
      settleDelay: 600,
      castRangeEffect: effectId('rain', 'gold'),
      settleEffect: effectId('splash', 'gold'),
      beatenMotion: 1,
      shake: 1,
      castSound: 'boom',
    },
  ],
  { name: 'text', desc: 'text', castRangeEffect: TplType.SkillEffect, settleEffect: TplType.SkillEffect },
)
defineTable(TplType.SkillProtoLevel, [{ id: leaderSkill, level1: leaderSkill }])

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
