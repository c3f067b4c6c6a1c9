import { TplType } from '#game/base/tpl/TplType'
import { gain, prop, propIds, round } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'

/** Skills that a badge can carry, each in four tiers; the id of a tier is the id before it plus 1. */
const tricks: [name: string, flavour: string, type: number, value: number, icon: Icon, rare: boolean][] = [
  ['颠勺手腕', '锅越重，手越稳。', 16, 300, 'biceps_red', false],
  ['铁胃', '什么都吃过，什么都不怕。', 17, 400, 'stomach_green', false],
  ['老茧', '端过滚汤的手，不怕疼。', 18, 500, 'hand_brown', false],
  ['小跑传菜', '“借过借过！烫烫烫！”', 19, 250, 'run_orange', false],
  ['一口入魂', '第一口就定了胜负。', 5, 400, 'lips_pink', true],
  ['秘方', '写在纸上的那份是假的。', 8, 300, 'scroll-unfurled_gold', true],
]

const trickId = (index: number, level: number) => 20000001 + index * 100 + level - 1

defineTable(
  TplType.Skill,
  tricks.flatMap(([name, flavour, type, value, icon], index) =>
    [1, 2, 3, 4].map(level => ({
      id: trickId(index, level),
      protoId: trickId(index, 1),
      level,
      name: text(name),
      icon,
      desc: text(`${flavour}<br/>属性提高<color=#138A7F>${(value * level) / 100}%</color>。`),
      type: 2,
      srcType: 1,
      attr: `${type}:${value * level}`,
      cp: 60 * level,
    })),
  ),
)
defineTable(
  TplType.SkillProtoLevel,
  tricks.map((_, index) => ({
    id: trickId(index, 1),
    level1: trickId(index, 1),
    level2: trickId(index, 2),
    level3: trickId(index, 3),
    level4: trickId(index, 4),
  })),
)
defineTable(
  TplType.BadgeSkillScore,
  tricks.flatMap(([, , , , , rare], index) =>
    [1, 2, 3, 4].map(level => ({
      id: trickId(index, level),
      level,
      score: 100 * level + (rare ? 80 : 0),
      rare: rare ? 1 : 0,
    })),
  ),
  { id: TplType.Skill },
)
defineTable(
  TplType.BadgeSkill,
  tricks.map((_, index) => ({ id: index + 1, skillid: trickId(index, 1), group: 1 })),
  { skillid: TplType.Skill },
)

/** Groups 1 to 5 grow with the basic badges, 11 is the pool of the great ones. */
const bases: [type: number, value: number][] = [
  [1, 30],
  [2, 320],
  [3, 10],
  [4, 3],
]
const attributeRow = (group: number, index: number, factor: number) => {
  const [type, value] = bases[index]!
  return {
    id: group * 10 + index + 1,
    attr: `${type}:${Math.round(value * factor)}`,
    score: Math.round(50 * factor),
    protoId: index + 1,
    group,
  }
}
defineTable(
  TplType.BadgeAtt,
  [1, 2, 3, 4, 5, 11].flatMap(group => bases.map((_, index) => attributeRow(group, index, group === 11 ? 6 : group))),
  { attr: 'attrs' },
)

const names = ['见习徽章', '帮厨徽章', '掌勺徽章', '主厨徽章', '总厨徽章']
const common = {
  typeDesc: text('徽章'),
  templateAttrDesc: text('随机获得基础属性'),
  templateSkillDesc: text('品质越高，手艺越多'),
  attrGroup: '1,2',
  resetCost: prop.badgePolish(5),
  attrResetCost: prop.badgePolish(3),
  levelResetCost: prop.badgePolish(3),
  skillResetCost: prop.badgePolish(8),
}

defineTable(
  TplType.Badge,
  [
    ...names.map((name, index) => ({
      id: index + 1,
      ...common,
      name: text(name),
      workDesc: text('别在胸口，站姿都不一样了。'),
      desc: text(`厨房里的${index + 1}级手艺证明。`),
      icon: `medal_${['grey', 'green', 'blue', 'purple', 'gold'][index]}`,
      quality: index + 1,
      level: 0,
      nextid: null,
      swallow: round(20 * 2 ** index),
      sell: gain({ gold: round(300 * 2 ** index) }),
    })),
    ...Array.from({ length: 11 }, (_, level) => ({
      id: 10001 + level,
      ...common,
      name: text('食神徽章'),
      workDesc: text('据说戴久了，洗碗机会自己动。'),
      desc: text('整条街只有一枚，但每个人都说在自己那儿。'),
      icon: 'star-medal_gold',
      quality: 6,
      level,
      nextid: level < 10 ? 10002 + level : null,
      intensifyExp: level < 10 ? round(100 * 1.5 ** level) : null,
      swallow: round(400 * 1.3 ** level),
      isSkillLevelUp: level > 0 && level % 5 === 0 ? 1 : null,
      resetid: 1,
      luckResetTimes: 20,
      luckyItem: prop.badgePolish(20),
      luckSkillGroup1: '1',
    })),
  ],
  {
    name: 'text',
    desc: 'text',
    typeDesc: 'text',
    workDesc: 'text',
    sell: 'items',
    resetCost: 'items',
    attrResetCost: 'items',
    levelResetCost: 'items',
    skillResetCost: 'items',
    luckyItem: 'items',
    nextid: TplType.Badge,
  },
)

defineTable(TplType.BadgeOpen, [
  { id: 1, level: 60, star: 5 },
  { id: 2, level: 100, star: 6 },
])
defineTable(TplType.BadgeLevelProp, [{ id: propIds.badgePolish, exp: 50 }], { id: TplType.Prop })
defineTable(TplType.BadgeCustom, [{ id: propIds.stewBadgeBox, badgeid: 10001, group: 1, number: 2, random: null }], {
  id: TplType.Prop,
  badgeid: TplType.Badge,
})
