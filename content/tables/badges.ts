/*
 * Defines badges from the plainest to the fully strengthened great one, along with their attribute
 * groups, forging and materials. Strength runs along a single scale of steps: 0 to 4 are the five
 * basic badges, 5 to 20 the great badge at levels 0 to 15. `factors` turns a step into a
 * multiplier, BadgeAtt writes a group for each step and place, and each badge names its two groups
 * through `groups`. Both sides must therefore count steps alike.
 */
import { TplType } from '#game/base/tpl/TplType'
import { attrs, gain, prop, propIds, round } from '../goods'
import { defineTable, text } from '../table'
import './badge-skills'

/** What the windows of badges say. */
const named: Record<number, string> = {
  750016:
    '把多余的徽章和铜油喂给它，它就变强。<br/>每次强化，基础属性都会提高；到<color=#008074>+5、+10、+15</color>，各多一条进阶属性，还会提升1条徽章技能的等级。<br/>上了锁的徽章不会出现在材料里。',
  750017:
    '重铸只换数值，不换徽章。<br/>新属性先放在右边给你看，<color=#A24F19>点“保存”才算数</color>；不满意就再来一次。<br/>强化到头的徽章，进阶属性也能重铸。',
  750018:
    '重铸会换掉两个技能，等级不变。<br/>攒够次数会触发<color=#A24F19>幸运重铸</color>：挑三个技能，必得其中一个，而且往往高出一级。',
  750019: '重铸会换掉基础属性和技能。<br/>新的先放在右边给你看，<color=#A24F19>点“保存”才算数</color>。',
  750022:
    '把同一种徽章放在一起熔，就能合成<color=#A24F19>高一级</color>的。<br/>三枚能试，四枚更稳，五枚必成；没成也会还你一枚。<br/>每次合成都会留下<color=#008074>熔炼值</color>，攒满可以换一枚总厨徽章。上了锁的不会出现在这里。',
  750020: '徽章技能分四等。带“稀有”的，平时可遇不可求。',
  750021:
    '两枚同样的神话徽章垫底，第三枚就能突破成食神徽章。<br/>技能保留，基础属性提高，从此可以一路强化到<color=#008074>+15</color>。',
}
for (const [id, words] of Object.entries(named)) text(words, Number(id))

/** The two places for base attributes, each with its own attributes: type and value of the plainest badge. */
const places: [type: number, value: number][][] = [
  [
    [1, 30],
    [5, 60],
    [8, 50],
  ],
  [
    [2, 320],
    [3, 24],
    [9, 50],
  ],
]
/** What badges gain at +5, +10 and +15. */
const gifts: [type: number, value: number][] = [
  [16, 400],
  [17, 500],
  [18, 600],
  [19, 300],
  [5, 400],
  [6, 400],
  [7, 400],
  [10, 400],
  [11, 300],
  [13, 400],
  [14, 400],
  [30, 900],
]
/**
 * The group for what comes at +5, +10 and +15. It stays clear of the base groups, which start at
 * 100, and its rows have ids 1101 to 1112, below the first base row, 10001.
 */
const GIFTS = 11
const MOST = 15

/** The groups of a badge's base attributes grow with it: basic badges have factors 1 to 5, the great one goes on. */
const groupOf = (place: number, step: number) => 100 * (place + 1) + step
/**
 * The basic badges get 1 to 5. The great badge starts at 6 and gains 0.6 a level, so step 20, its
 * level 15, reaches 15. The length is five basics plus levels 0 to MOST.
 */
const factors = Array.from({ length: 5 + MOST + 1 }, (_, step) => (step < 5 ? step + 1 : 6 + (step - 5) * 0.6))
/**
 * One group for each place: the plainest badge gets 100,200 and the great one at +15 gets 120,220.
 */
const groups = (step: number) => places.map((_, place) => groupOf(place, step)).join(',')

defineTable(
  TplType.BadgeAtt,
  [
    ...places.flatMap((pool, place) =>
      factors.flatMap((factor, step) =>
        pool.map(([type, value], index) => ({
          id: groupOf(place, step) * 100 + index + 1,
          attr: attrs({ [type]: value * factor }),
          score: Math.round(50 * factor),
          protoId: place * 10 + index + 1,
          group: groupOf(place, step),
        })),
      ),
    ),
    ...gifts.map(([type, value], index) => ({
      id: GIFTS * 100 + index + 1,
      attr: attrs({ [type]: value }),
      score: 250,
      protoId: GIFTS * 10 + index,
      group: GIFTS,
    })),
  ],
  { attr: 'attrs' },
)

/**
 * The position is the step, and plus 1 it is the id and quality. The lists of skill sentences and
 * icon colours below are read at the same index and need an entry for each name.
 */
const names = ['见习徽章', '帮厨徽章', '掌勺徽章', '主厨徽章', '总厨徽章']
const common = { typeDesc: text('胸前的手艺'), templateAttrDesc: text('随机获得两条基础属性') }
/**
 * Spread into the badges that can be lucky. The basic ones replace the skill group with 1, while
 * the great one below +5 keeps 2, so the order of spread and override matters.
 */
const luck = { luckyItem: prop.luckyClover(1), luckSkillGroup1: '2' }

// Basic badges have ids 1 to 5 and no `nextid`; the great badge has a row for each level, 10001 to
// 10016, chained by `nextid` until the last, which has null there and in `intensifyExp`. Where a
// condition before a spread is false, no columns are added. `isSkillLevelUp` is set at levels 5,
// 10 and 15, but not at 0, which also divides by 5.
defineTable(
  TplType.Badge,
  [
    ...names.map((name, index) => ({
      id: index + 1,
      ...common,
      name: text(name),
      templateSkillDesc: text(
        ['还没学会手艺', '还没学会手艺', '一到两个初级技能', '两个初级技能', '两个初级技能'][index]!,
      ),
      workDesc: text('别在胸口，站姿都不一样了。'),
      desc: text(`厨房里的${index + 1}级手艺证明。`),
      icon: `medal_${['grey', 'green', 'blue', 'purple', 'gold'][index]}`,
      quality: index + 1,
      level: 0,
      nextid: null,
      swallow: round(20 * 2 ** index),
      attrGroup: groups(index),
      sell: gain({ gold: round(300 * 2 ** index) }),
      resetCost: gain({ gold: round(500 * 2 ** index) }, prop.badgePolish(1 + index)),
      // Only what carries two skills can be lucky.
      ...(index > 2 && { ...luck, luckSkillGroup1: '1', resetid: 1, luckResetTimes: 10 }),
    })),
    ...Array.from({ length: MOST + 1 }, (_, level) => ({
      id: 10001 + level,
      ...common,
      name: text('食神徽章'),
      templateSkillDesc: text('两个技能，越戴越精'),
      workDesc: text('据说戴久了，洗碗机会自己动。'),
      desc: text('整条街只有一枚，但每个人都说在自己那儿。'),
      icon: 'star-medal_gold',
      quality: 6,
      level,
      nextid: level < MOST ? 10002 + level : null,
      intensifyExp: level < MOST ? round(100 * 1.35 ** level) : null,
      swallow: round(400 * 1.3 ** level),
      attrGroup: groups(5 + level),
      isSkillLevelUp: level > 0 && level % 5 === 0 ? 1 : null,
      resetid: 2,
      luckResetTimes: 20,
      luckyItem: luck.luckyItem,
      attrResetCost: gain({ gold: 5000 }, prop.badgePolish(5)),
      levelResetCost: gain({ gold: 20000 }, prop.badgePolish(15)),
      // Later the price follows from the tiers of its skills.
      ...(level < 5 && { ...luck, luckSkillGroup: '1', skillResetCost: gain({ gold: 10000 }, prop.badgePolish(8)) }),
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

/** Three may fail, five never do. */
const chances = [60, 80, 100]
// `index` stands for the badges put in beyond three: three of kind 2 make row 20 with 60, five
// make row 22 with 100. The gold doubles with each kind, from 2000 to 16000. Kind 5 has no row, so
// the great badge isn't reached by forging.
defineTable(
  TplType.BadgeForging,
  [1, 2, 3, 4].flatMap(otherid =>
    chances.map((success, index) => ({
      id: otherid * 10 + index,
      otherid,
      number: 3 + index,
      success,
      cost: gain({ gold: 1000 * 2 ** otherid }),
      targetid: otherid + 1,
    })),
  ),
  { otherid: TplType.Badge, targetid: TplType.Badge, cost: 'items' },
)

defineTable(TplType.BadgeOpen, [
  { id: 1, level: 60, star: 5 },
  { id: 2, level: 100, star: 6 },
])
// One badge polish counts as much as fifty copper dust.
defineTable(
  TplType.BadgeLevelProp,
  [
    { id: propIds.copperDust, exp: 1 },
    { id: propIds.badgePolish, exp: 50 },
  ],
  { id: TplType.Prop },
)
// The badge it refers to is the great one at level 0, the first row of its chain.
defineTable(TplType.BadgeCustom, [{ id: propIds.stewBadgeBox, badgeid: 10001, group: 1, number: 2, random: null }], {
  id: TplType.Prop,
  badgeid: TplType.Badge,
})
