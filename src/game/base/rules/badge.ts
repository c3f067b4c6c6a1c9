import type { BadgeAttrs } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import type { BadgeRow } from '#game/base/data/rows/items'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import { climb } from './strengthen'
import { rowsBy, type Tables } from './tables'

/** Up to this template badges are basic; the last of them can break through. */
export const LAST_BASIC = 5
/** The group of attributes that come with levels. */
export const LEVEL_ATTRS = 11

/** Parts of a badge that can be recast, as requests name them. */
export const Recast = { All: 0, Skills: 1, Attrs: 2, LevelAttrs: 3, GreatSkills: 4 } as const

const badgeRow = (tables: Tables, tid: number) => tables.getInfo(TplType.Badge, tid) as BadgeRow
const attrsOf = rowsBy(TplType.BadgeAtt, 'protoId', 'group')
const skillRows = rowsBy(TplType.BadgeSkill, 'skillid')
const specials = rowsBy(TplType.BadgeSkillSpecial)

/** Numbers joined by ",". */
export const groupsIn = (cell: string | number | null | undefined): number[] =>
  isSet(cell) ? String(cell).split(',').map(Number) : []

/** Where so much experience leads. `missing` is null once a badge has reached the end of its line. */
export function feedBadge(tables: Tables, tid: number, exp: number) {
  const { steps, rest, next } = climb(exp, step =>
    tables.getInfo(TplType.Badge, tid + step) ? badgeRow(tables, tid + step - 1).intensifyExp || 0 : null,
  )
  return { levels: steps, exp: rest, missing: next === null ? null : next - rest }
}

/** What a base attribute becomes in a badge of another template; the place says which of its groups counts. */
export function attrIn(tables: Tables, attrId: number, place: number, tid: number): number {
  const protoId = tables.getInfo(TplType.BadgeAtt, attrId)?.protoId ?? 0
  const group = groupsIn(badgeRow(tables, tid).attrGroup)[place] ?? 0
  return attrsOf(tables, protoId, group)[0]?.id ?? attrId
}

const tierOf = (tables: Tables, skillId: number) => tables.getInfo(TplType.BadgeSkillScore, skillId)?.level ?? 0

/** The skill so many steps on, or the last one that there is before it. */
function stepUp(skillId: number, steps: number, exists: (id: number) => boolean): number {
  let id = skillId + steps
  while (id > skillId && !exists(id)) id--
  return id
}

/** Each raise goes to the skill of the lower tier, to the first of equal ones. */
export function raiseSkills(tables: Tables, skillIds: readonly number[], raises: number): number[] {
  const steps = skillIds.map(() => 0)
  const after = (exists: (id: number) => boolean) => skillIds.map((id, slot) => stepUp(id, steps[slot]!, exists))
  for (let i = 0; i < raises && steps.length; i++) {
    const reached = after(id => !!tables.getInfo(TplType.BadgeSkillScore, id))
    const [first = 0, second = Number.POSITIVE_INFINITY] = reached.map(id => tierOf(tables, id))
    steps[first > second ? 1 : 0]!++
  }
  return after(id => skillRows(tables, id).length > 0)
}

/** Attributes and skills of a badge after some levels. */
export function grownBadge(tables: Tables, tid: number, levels: number, { attrIds, skillIds }: BadgeAttrs): BadgeAttrs {
  const rows = Array.from({ length: levels }, (_, step) => badgeRow(tables, tid + step + 1))
  return {
    attrIds: attrIds?.map((id, place) => attrIn(tables, id, place, tid + levels)),
    skillIds: skillIds && raiseSkills(tables, skillIds, rows.filter(row => row.isSkillLevelUp === 1).length),
  }
}

/** The row that prices skills by their tiers. */
function specialOf(tables: Tables, skillIds: readonly number[] = []) {
  const tiers = skillIds.map(id => tierOf(tables, id)).sort((a, b) => a - b)
  return tiers.length > 1 ? specials(tables).find(({ com }) => com === `${tiers[0]}#${tiers[1]}`) : undefined
}

interface Skilled {
  tid: number
  skillIds?: readonly number[]
}

/** What a recast of the skills costs; nothing when no row knows their tiers. */
export function skillPrice(tables: Tables, { tid, skillIds }: Skilled): ItemsCell {
  const { luckSkillGroup1, skillResetCost } = badgeRow(tables, tid)
  return (isSet(luckSkillGroup1) ? skillResetCost : specialOf(tables, skillIds)?.cost) ?? null
}

export const skillRecast = (tables: Tables, tid: number) =>
  isSet(badgeRow(tables, tid).luckSkillGroup) ? Recast.Skills : Recast.GreatSkills

/** The groups of skills that a lucky recast offers. */
export function luckyGroups(tables: Tables, { tid, skillIds }: Skilled): number[] {
  const { luckSkillGroup1 } = badgeRow(tables, tid)
  return groupsIn(isSet(luckSkillGroup1) ? luckSkillGroup1 : specialOf(tables, skillIds)?.group2)
}
