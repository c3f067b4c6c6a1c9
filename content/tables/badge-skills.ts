import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../goods'
import type { Icon } from '../looks'
import { tellAttrs } from '../moves/tell'
import { defineTable, text } from '../table'

/** Skills that a badge can carry, each in four tiers; the id of a tier is the id before it plus 1, and its name has one "+" more. */
const tricks: [name: string, flavour: string, type: number, value: number, icon: Icon, rare: boolean][] = [
  ['颠勺手腕', '锅越重，手越稳。', 16, 300, 'biceps_red', false],
  ['铁胃', '什么都吃过，什么都不怕。', 17, 400, 'stomach_green', false],
  ['老茧', '端过滚汤的手，不怕疼。', 18, 500, 'hand_brown', false],
  ['小跑传菜', '“借过借过！烫烫烫！”', 19, 250, 'run_orange', false],
  ['一口入魂', '第一口就定了胜负。', 5, 400, 'lips_pink', true],
  ['秘方', '写在纸上的那份是假的。', 8, 300, 'scroll-unfurled_gold', true],
  ['狗鼻子', '隔着三条街，知道谁家糊了锅。', 10, 400, 'nose-front_brown', false],
  ['泥鳅身法', '想抓住我？先把手擦干。', 11, 300, 'acrobatic_cyan', false],
  ['锅盖在手', '挡油星，也挡催单。', 7, 400, 'shield-reflect_grey', false],
  ['不困', '后厨的人，凌晨三点最精神。', 14, 500, 'eyeball_blue', false],
  ['越烫越香', '火候到了，一下见真章。', 30, 1000, 'noodles_red', true],
  ['小火慢炖', '急什么，汤还没好。', 9, 300, 'heart-beats_purple', true],
]
const TIERS = [1, 2, 3, 4]

const trickId = (index: number, tier: number) => 20000001 + index * 100 + tier - 1

defineTable(
  TplType.Skill,
  tricks.flatMap(([name, flavour, type, value, icon], index) =>
    TIERS.map(level => ({
      id: trickId(index, level),
      protoId: trickId(index, 1),
      level,
      name: text(`${name}${'+'.repeat(level - 1)}`),
      icon,
      desc: text(`${flavour}<br/>${tellAttrs(`${type}:${value * level}`)}。`),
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
    TIERS.map(level => ({
      id: trickId(index, level),
      level,
      score: 100 * level + (rare ? 80 : 0),
      rare: rare ? 1 : 0,
    })),
  ),
  { id: TplType.Skill },
)
/** A group for each tier. */
defineTable(
  TplType.BadgeSkill,
  TIERS.flatMap(tier =>
    tricks.map((_, index) => ({ id: (tier - 1) * 100 + index + 1, skillid: trickId(index, tier), group: tier })),
  ),
  { skillid: TplType.Skill },
)

/** What it takes to recast two skills of these tiers. Who is lucky may choose from the tier above the lower one. */
defineTable(
  TplType.BadgeSkillSpecial,
  TIERS.flatMap(low =>
    TIERS.filter(high => high >= low).map(high => ({
      id: low * 10 + high,
      com: `${low}#${high}`,
      cost: gain({ gold: 5000 * (low + high) }, prop.badgePolish(4 * (low + high))),
      group2: String(Math.min(low + 1, 4)),
    })),
  ),
  { cost: 'items' },
)
