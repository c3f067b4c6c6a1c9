/*
 * Defines what a team gains from the camps of its heroes. Rows for several heroes of one camp hold
 * their attributes directly, while each dish of `menu` grants a skill that holds them. Both kinds
 * go into PositionBinding and are told apart by `group`. A dish's place in `menu` gives its row
 * and, through skillOf, its skill, so the two passes over the list fit together.
 */
import { TplType } from '#game/base/tpl/TplType'
import { attrs } from '../goods'
import type { Icon } from '../looks'
import { defineTable, text } from '../table'

/**
 * Says how `parameter` is written: for OneCamp it is a number of heroes, for the others a list of
 * camps with counts.
 */
const Rule = { Combination: 1, OneCamp: 2, ThreePairs: 3 } as const
/**
 * Group numbers, which are also the row ids of the group table at the end.
 */
const [SAME_CAMP, MENU, REUNION] = [1, 2, 3]

/** Heroes of one camp fight better together. Of several rows that fit, as for a table full of light, the first counts. */
defineTable(
  TplType.PositionBinding,
  [
    { id: 1, heroes: 5, share: 5000 },
    { id: 2, heroes: 4, share: 1800 },
    { id: 3, heroes: 3, share: 800 },
  ].map(({ id, heroes, share }) => ({
    id,
    group: SAME_CAMP,
    rule: Rule.OneCamp,
    parameter: String(heroes),
    isMix: 1,
    attr: attrs({ 16: share, 17: share }),
    ruleDesc: text(`${heroes}名同系食灵`),
    leafEffect: `leaf${heroes - 2}`,
  })),
  { attr: 'attrs', ruleDesc: 'text', skill: TplType.Skill },
)

interface Dish {
  name: string
  /**
   * Pairs of camp and count, joined with #: 1:3#2:3 asks for three heroes of camp 1 and three of
   * camp 2.
   */
  camps: string
  /**
   * Combination if left out. With ThreePairs the pairs stand for any three of the four camps, as
   * `when` says.
   */
  rule?: number
  /**
   * The same condition in words. It isn't derived from `camps`, so both must be changed together.
   */
  when: string
  /**
   * The percentage is written by hand and has to follow `attr`: 2400 there is 24% here.
   */
  desc: string
  icon: Icon
  /**
   * Attribute type to value, in 1/10000.
   */
  attr: Record<number, number>
  /** Which of the six glows it has. */
  glow: number
}

/** What a mixed team cooks. All of it counts for every hero. */
const menu: Dish[] = [
  {
    name: '鸳鸯锅',
    camps: '1:3#2:3',
    when: '水系、火系各3名',
    desc: '一半清汤一半红油，谁也不迁就谁，攻击提高<color=#138A7F>24%</color>。',
    icon: 'cauldron_red',
    attr: { 16: 2400 },
    glow: 2,
  },
  {
    name: '荷塘小炒',
    camps: '1:3#3:3',
    when: '水系、木系各3名',
    desc: '藕是脆的，心是静的，生命提高<color=#138A7F>28%</color>。',
    icon: 'lotus-flower_cyan',
    attr: { 17: 2800 },
    glow: 4,
  },
  {
    name: '砂锅煲',
    camps: '1:3#4:3',
    when: '水系、土系各3名',
    desc: '慢是慢了点，谁也掀不翻它，防御提高<color=#138A7F>40%</color>。',
    icon: 'cooking-pot_brown',
    attr: { 18: 4000 },
    glow: 1,
  },
  {
    name: '柴火饭',
    camps: '2:3#3:3',
    when: '火系、木系各3名',
    desc: '锅巴归跑得快的那个，速度提高<color=#138A7F>15%</color>。',
    icon: 'campfire_orange',
    attr: { 19: 1500 },
    glow: 6,
  },
  {
    name: '叫花鸡',
    camps: '2:3#4:3',
    when: '火系、土系各3名',
    desc: '敲开泥壳那一下最要紧，暴击率提高<color=#138A7F>20%</color>。',
    icon: 'chicken-leg_gold',
    attr: { 5: 2000 },
    glow: 1,
  },
  {
    name: '菜园子',
    camps: '3:3#4:3',
    when: '木系、土系各3名',
    desc: '刚拔的萝卜还带着泥，伤害减免提高<color=#138A7F>16%</color>。',
    icon: 'carrot_orange',
    attr: { 9: 1600 },
    glow: 3,
  },
  {
    name: '什锦大拼盘',
    camps: '1:2#2:2#3:2',
    rule: Rule.ThreePairs,
    when: '水火木土中任意三系各2名',
    desc: '每样都来两块，伤害加成提高<color=#138A7F>16%</color>。',
    icon: 'meal_gold',
    attr: { 8: 1600 },
    glow: 5,
  },
  {
    name: '团圆饭',
    camps: '1:1#2:1#3:1#4:1',
    when: '水火木土各1名',
    desc: '人齐了才动筷子，攻击、生命提高<color=#138A7F>5%</color>。',
    icon: 'table_red',
    attr: { 16: 500, 17: 500 },
    glow: 1,
  },
]
/**
 * The dishes get rows 11 to 18, clear of rows 1 to 3 that the same table already has.
 */
const FIRST = 11
/**
 * The first dish has skill 72000001, the second 72000101. Both the skill rows and the rows that
 * grant them use this, so they can't drift apart.
 */
const skillOf = (index: number) => 72000001 + index * 100

// Each skill has a single level, so its id is its `protoId` too.
defineTable(
  TplType.Skill,
  menu.map(({ name, desc, icon, attr }, index) => ({
    id: skillOf(index),
    protoId: skillOf(index),
    level: 1,
    name: text(name),
    icon,
    desc: text(desc),
    type: 2,
    srcType: 1,
    attr: attrs(attr),
  })),
)
// Adds to the table begun above. The reference from `skill` to the skill table is declared in that
// first call, whose own rows have attributes and no skill.
defineTable(
  TplType.PositionBinding,
  menu.map(({ camps, rule = Rule.Combination, when, glow }, index) => {
    // Told by position alone: the dish with one hero of each camp must stay at the end, and a new
    // dish goes before it.
    const last = index === menu.length - 1
    // `isMix` is 1 for the six dishes of two camps with three heroes each. It is 0 for the dish of
    // three pairs, because of its rule, and for the last one, although that is a Combination as
    // well.
    return {
      id: FIRST + index,
      group: last ? REUNION : MENU,
      rule,
      parameter: camps,
      isMix: rule === Rule.Combination && !last ? 1 : 0,
      skill: skillOf(index),
      extraTitle: last ? 1 : null,
      ruleDesc: text(when),
      leafEffect: `leaf${glow}`,
      circleEffect: `circle${glow}`,
    }
  }),
)
/** What grants a skill has a place of its own in the window. */
defineTable(
  TplType.PositionBindingGroup,
  [
    { id: SAME_CAMP, show: 1, sort: 1, desc: text('老乡见老乡') },
    { id: MENU, show: 0, sort: 2, desc: text('拿手菜') },
    { id: REUNION, show: 0, sort: 3, desc: text('一桌团圆饭') },
  ],
  { desc: 'text' },
)
