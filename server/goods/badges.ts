import type { BadgeAttrs } from '#game/base/data/bag/records'
import { groupsIn, LEVEL_ATTRS } from '#game/base/rules/badge'
import { TplType } from '#game/base/tpl/TplType'
import { type Dice, freshDice } from '../battle/dice'
import { rowOf, rowsOf } from '../rows'

/** Levels between two gifts. */
const GIFT_EVERY = 5
const PLAIN_TIER = 1

const attrsIn = (group: number) => rowsOf(TplType.BadgeAtt).filter(row => row.group === group)

/** One base attribute for each place. */
export const rollAttrs = (tid: number, dice: Dice): number[] =>
  groupsIn(rowOf(TplType.Badge, tid).attrGroup).map(group => dice.pick(attrsIn(group), 1)[0]!.id)

const familyOf = (skillId: number) => rowOf(TplType.Skill, skillId).protoId

/** Skills that differ from each other and from those `beside` them, one of each tier that is asked for. */
export function rollSkills(tiers: readonly number[], dice: Dice, beside: readonly number[] = []): number[] {
  const taken = new Set(beside.map(familyOf))
  return tiers.map(tier => {
    const free = rowsOf(TplType.BadgeSkill).filter(row => row.group === tier && !taken.has(familyOf(row.skillid)))
    const { skillid } = dice.pick(free, 1)[0]!
    taken.add(familyOf(skillid))
    return skillid
  })
}

/** Plain badges know nothing yet, those of the middle one or two things, all others two. */
export function plainTiers(tid: number, dice: Dice): number[] {
  const count = tid < 3 ? 0 : tid === 3 && dice.chance(50) ? 1 : 2
  return Array.from({ length: count }, () => PLAIN_TIER)
}

/** What a badge has gained by its level; gifts that it has already stay. */
export function giftsOf(tid: number, had: readonly number[], dice: Dice): number[] {
  const missing = Math.floor(rowOf(TplType.Badge, tid).level / GIFT_EVERY) - had.length
  const fresh = attrsIn(LEVEL_ATTRS).filter(({ id }) => !had.includes(id))
  return [...had, ...dice.pick(fresh, Math.max(0, missing)).map(({ id }) => id)]
}

export const nothingRecast = (): Required<BadgeAttrs> => ({ attrIds: [], levelAttrIds: [], skillIds: [] })

/** The chances that a new badge of that template is made with. */
export function newBadge(tid: number) {
  const dice = freshDice()
  return {
    attrIds: rollAttrs(tid, dice),
    skillIds: rollSkills(plainTiers(tid, dice), dice),
    levelAttrIds: giftsOf(tid, [], dice),
    reCast: nothingRecast(),
  }
}
