/*
 * Builds the tables of the hallows: what they are, how they are refined through the grades, and
 * which skills their layers bring. A hallow is known by its position throughout, so `hallows` and
 * the imported `hallowMoves` must list them in the same order. Both kinds of progress scale the
 * same `gains` by way of `times`.
 */
import { TplType } from '#game/base/tpl/TplType'
import { attrs, prop, round } from '../goods'
import { hallowMoves } from '../moves/leader'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'

opens(1300, '圣器', level(10), 'cooking-pot_gold', 1600)

const GRADES = 10

interface Hallow {
  name: string
  /** What it is good for, and what else. */
  type: string
  /**
   * Second trait, shown as `typeDesc1`; the first also forms the subtitle.
   */
  besides: string
  desc: string
  /** What a refining at the first grade gives the leader; in fights nobody feels but its attack. */
  gains: Record<number, number>
}

/** What a leader may carry into a fight. */
const hallows: Hallow[] = [
  {
    name: '千滚锅',
    type: '攻击',
    besides: '群伤',
    desc: '滚了一千回，汤还是那锅汤。谁从锅边走过，都要挨它一下。',
    gains: { 1: 8, 2: 40 },
  },
  {
    name: '万用铲',
    type: '防守',
    besides: '护盾',
    desc: '能炒菜，能铲雪，能讲道理。三件事它分得不太清楚。',
    gains: { 1: 5, 2: 60 },
  },
  {
    name: '流金壶',
    type: '治疗',
    besides: '复活',
    desc: '倒出来的第一杯，永远给别人。最后一杯，留给倒下的那位。',
    gains: { 1: 4, 2: 80 },
  },
  {
    name: '无名盐',
    type: '控制',
    besides: '削弱',
    desc: '少了它，什么都不对。多了它，对手什么都不对。',
    gains: { 1: 6, 3: 2 },
  },
]

// The icon and both models share one name made from the position, `hallow1` for the first.
defineTable(
  TplType.Hallow,
  hallows.map(({ name, type, besides, desc }, index) => ({
    id: index + 1,
    name: text(name),
    icon: `hallow${index + 1}`,
    typeDesc: text(type),
    typeDesc1: text(besides),
    model: `hallow${index + 1}`,
    sModel: `hallow${index + 1}`,
    subTitle: text(`${type}圣器`),
    desc: text(desc),
  })),
  { name: 'text', typeDesc: 'text', typeDesc1: 'text', subTitle: 'text', desc: 'text' },
)

/**
 * Multiplies each gain by the factor and leaves the types alone: `{ 1: 8, 2: 40 }` by 3 becomes 24
 * and 120.
 */
const times = (gains: Record<number, number>, factor: number) =>
  attrs(Object.fromEntries(Object.entries(gains).map(([type, value]) => [type, value * factor])))

// Grade 1 leaves the gains as they are, and each further grade adds half of them: grade 10
// multiplies by 5.5, so 8 and 40 become 44 and 220. With `per` at 250 the total of 1000 holds four
// steps, from grade 4 on, at 200, five.
defineTable(
  TplType.HallowUpgrade,
  hallows.flatMap(({ gains }, hallow) =>
    Array.from({ length: GRADES }, (_, step) => ({
      id: (hallow + 1) * 100 + step + 1,
      type: hallow + 1,
      grade: step + 1,
      total: 1000,
      per: step < 3 ? 250 : 200,
      upAttr: times(gains, 1 + 0.5 * step),
      cost: prop.oldAsh(round(4 * 1.35 ** step)),
    })),
  ),
  { type: TplType.Hallow, upAttr: 'attrs', cost: 'items' },
)

const layers = ['第一层 起锅', '第二层 入味', '第三层 上桌']

// Each layer must have at least one skill, as its first decides by its `cd` whether the layer is
// active; the second and third may be absent and become 0. There are names for three layers only.
// They cost 2, 5 and 8 pages and multiply the gains by 3, 6 and 9.
defineTable(
  TplType.HallowSkill,
  hallowMoves.flatMap((moves, hallow) =>
    moves.map((skills, layer) => ({
      id: (hallow + 1) * 100 + layer + 1,
      type: hallow + 1,
      hGrade: layer + 1,
      hGradeName: text(layers[layer]!),
      mGrade: layer + 2,
      isActive: skills[0]!.cd ? 1 : 0,
      skill1: skills[0]?.id ?? 0,
      skill2: skills[1]?.id ?? 0,
      skill3: skills[2]?.id ?? 0,
      cost: prop.recipePage(2 + layer * 3),
      upAttr: times(hallows[hallow]!.gains, 3 * (layer + 1)),
    })),
  ),
  {
    type: TplType.Hallow,
    hGradeName: 'text',
    mGrade: TplType.MasterGrade,
    skill1: TplType.Skill,
    skill2: TplType.Skill,
    skill3: TplType.Skill,
    cost: 'items',
    upAttr: 'attrs',
  },
)
