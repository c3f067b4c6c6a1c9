import { TplType } from '#game/base/tpl/TplType'
import { attrs, gain, prop, round } from '../goods'
import { pictureNames } from '../looks'
import { defineTable, text } from '../table'
import { effectId } from './skills'

const topLevel = 200

/** What each leader level brings, and what it costs to get past it. */
defineTable(
  TplType.MasterUpGrade,
  Array.from({ length: topLevel }, (_, index) => {
    const level = index + 1
    return {
      id: level,
      // Nobody begins as a weakling: the first level counts for many.
      upAttr: attrs(
        level > 1 ? { 1: 6 + level * 0.4, 2: 60 + level * 4, 3: 2 + level * 0.1 } : { 1: 90, 2: 900, 3: 30 },
      ),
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
  ['主厨', 95],
  ['一代宗师', 130],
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
