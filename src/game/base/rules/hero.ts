import type { BadgeAttrs, HeroRecord } from '#game/base/data/bag/records'
import type { HeroGradeRow, HeroRow } from '#game/base/data/rows/heroes'
import type { SkillRow } from '#game/base/data/rows/skills'
import { TplType } from '#game/base/tpl/TplType'
import { type AttrDic, addAll, addText, applyRaises, powerOf, splitRaises } from './attrs'
import { type EquipState, equipsAttr, type SpiceState, spiceSuit, spicesAttr } from './gear'
import { rowsBy, type Tables } from './tables'

/** A hero with all that it wears, by slot. */
export interface HeroState {
  tid: number
  /** The lent ones while the world tree lends some. */
  showLevel: number
  showGrade: number
  equipDic: Readonly<Record<string, EquipState>>
  badgeDic: Readonly<Record<string, BadgeAttrs>>
  spicesDic: Readonly<Record<string, SpiceState>>
  talent?: { map: Readonly<Record<string, number>> }
}

export interface AttrCP {
  attr: AttrDic
  cp: number
}

/** What a hero gets from outside: from its player's guild, tree, honours … and from its formation. */
export interface Support {
  attrs?: readonly (AttrDic | null | undefined)[]
  /** Skill ids. */
  skills?: readonly number[]
}

/** Skills by family. */
export type SkillSet = Record<number, SkillRow>

const gradesOf = rowsBy(TplType.HeroGrade, 'protoId')

/** The rows of one character, in table order, are its grades 0, 1, 2 … */
export function gradeRow(tables: Tables, protoId: number, grade: number): HeroGradeRow | undefined {
  return gradesOf(tables, protoId)[grade]
}

export function skillOfLevel(tables: Tables, family: number, level: number): SkillRow | null {
  const id = tables.getInfo(TplType.SkillProtoLevel, family)?.[`level${level}`]
  return id ? tables.getInfo(TplType.Skill, id) : null
}

/** Of one family only the highest skill counts. */
export function learn(skills: SkillSet, row: SkillRow | null | undefined): void {
  if (row && !(skills[row.protoId]?.level >= row.level)) skills[row.protoId] = row
}

const rowOf = (tables: Tables, { tid }: HeroState) => tables.getInfo(TplType.Hero, tid) as HeroRow

/** What star, level and grade give. */
export function ownAttr(tables: Tables, hero: HeroState): AttrDic {
  const { baseAttr, growAttr, protoId } = rowOf(tables, hero)
  const attr: AttrDic = {}
  addText(attr, baseAttr)
  if (hero.showLevel) addText(attr, growAttr, hero.showLevel - 1)
  if (hero.showGrade) addText(attr, gradeRow(tables, protoId, hero.showGrade)?.attr)
  return attr
}

/** The skills whose attributes count: none before the first grade. */
export function openSkills(tables: Tables, hero: HeroState): (SkillRow | null)[] {
  const { protoId, skill } = rowOf(tables, hero)
  const open = hero.showGrade ? (gradeRow(tables, protoId, hero.showGrade)?.skillNum ?? 0) : 0
  return skill
    ? String(skill)
        .split('#')
        .slice(0, open)
        .map(id => tables.getInfo(TplType.Skill, id))
    : []
}

/** A hero's attributes and combat power, with all that it wears and gets. */
export function heroPower(tables: Tables, hero: HeroState, support: Support = {}): AttrCP {
  const { xlSkill } = rowOf(tables, hero)
  const skills: SkillSet = {}
  const others: AttrDic = {}
  const learnAll = (ids: readonly number[] = []) => {
    for (const id of ids) learn(skills, tables.getInfo(TplType.Skill, id))
  }

  for (const row of openSkills(tables, hero)) learn(skills, row)
  const suit = xlSkill ? spiceSuit(tables, hero.spicesDic) : undefined
  if (suit) learn(skills, skillOfLevel(tables, xlSkill!, suit.skillLv))

  addAll(others, equipsAttr(tables, hero.equipDic, hero))
  addAll(others, spicesAttr(tables, hero.spicesDic))
  for (const { attrIds = [], levelAttrIds = [], skillIds } of Object.values(hero.badgeDic)) {
    for (const id of [...attrIds, ...levelAttrIds]) addText(others, tables.getInfo(TplType.BadgeAtt, id)?.attr)
    learnAll(skillIds)
  }
  learnAll(Object.values(hero.talent?.map ?? {}))
  learnAll(support.skills)
  // Summed apart first, so that their order never changes the last digit.
  const given: AttrDic = {}
  for (const attrs of support.attrs ?? []) addAll(given, attrs)
  addAll(others, given)

  const learned = Object.values(skills)
  for (const { attr } of learned) addText(others, attr)
  return sumPower(tables, ownAttr(tables, hero), others, learned)
}

/** Percentages, from wherever they come, raise only what the hero has by itself. */
function sumPower(tables: Tables, own: AttrDic, others: AttrDic, skills: readonly SkillRow[]): AttrCP {
  const { add, base } = splitRaises(tables, others)
  const raised = { ...own }
  addAll(raised, add)
  const attr = applyRaises(tables, raised)
  addAll(attr, base)
  const skillCP = skills.reduce((sum, { cp }) => sum + (cp ?? 0), 0)
  return { attr, cp: Math.floor(powerOf(tables, attr) + skillCP) }
}

/** The level that counts wherever one is asked for: the world tree's for whoever sits below it. */
export const shownLevel = ({ level = 0, shareLevel }: Pick<HeroRecord, 'level' | 'shareLevel'>): number =>
  shareLevel || level

/** A server's record of a hero, as the rules take it. */
export function heroState(record: Omit<HeroRecord, 'type'>): HeroState {
  const { tid, level = 0, grade = 0, shareLevel, shareGrade, equipsOn, runesOn, spicesOn, talentOn } = record
  const each = <R, T>(map: Record<string, R> | undefined, change: (worn: R) => T) =>
    Object.fromEntries(Object.entries(map ?? {}).map(([slot, worn]) => [slot, change(worn)]))
  return {
    tid,
    showLevel: shownLevel({ level, shareLevel }),
    showGrade: shareGrade || grade,
    equipDic: each(equipsOn?.equipMap, ({ campMark, ...equip }) => ({ ...equip, camp: campMark })),
    badgeDic: runesOn?.runeMap ?? {},
    spicesDic: each(spicesOn?.spiceMap, spice => ({ ...spice, randomAttrs: Object.values(spice.randomAttrs ?? {}) })),
    talent: talentOn,
  }
}
