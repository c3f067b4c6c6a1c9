/*
 * Finds the template rows that belong to a hero's star, grade, level, skills and gear, and tells
 * when a hero has reached a limit. The functions hold no state beyond the grouped hero rows. The
 * skill functions combine rows with the hero's condition: its shown grade opens the base skills,
 * its worn spices the XL skill.
 */
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { HeroGradeRow, HeroRow } from '#game/base/data/rows/heroes'
import type { SkillRow } from '#game/base/data/rows/skills'
import { gradeRow, skillOfLevel } from '#game/base/rules/hero'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { getSpicesSuitTpl } from './spices'

export interface HeroSkill {
  tid: number
  tpl: SkillRow
  active: boolean
}

const formsOf = rowsBy(TplType.Hero, 'protoId')

/** A character as it is first met. Its number, a `protoId`, is that of no row. */
export const firstForm = (protoId: number): HeroRow | undefined => formsOf(protoId)[0]

export function getHeroGradeTpl(protoId: number, grade: number): HeroGradeRow | undefined {
  return gradeRow(Game.tpl, protoId, grade)
}

export function getSkillTplByLevel(protoId: number, level: number): SkillRow | null {
  return skillOfLevel(Game.tpl, protoId, level)
}

/**
 * The hero has no influence on the result.
 */
export function getHeroBaseSkillTpl(skillId: number, _hero?: HeroData): SkillRow | null {
  return Game.tpl.getInfo(TplType.Skill, skillId)
}

function skillIdsOf({ tpl }: HeroData): number[] {
  // String also covers a skill cell that holds a single number instead of a "#" list.
  return tpl.skill ? String(tpl.skill).split('#').map(Number) : []
}

/** What the skill list shows: all but the normal attack. */
export function getHeroAllBaseSkills(hero: HeroData): HeroSkill[] {
  const open = getHeroGradeTpl(hero.tpl.protoId, hero.showGrade)?.skillNum ?? 0
  return skillIdsOf(hero)
    .slice(1)
    .map((tid, index) => ({ tid, tpl: getHeroBaseSkillTpl(tid, hero)!, active: index + 1 < open }))
}

/** The skill that worn spices wake; shown at its first level while they don't. */
export function getHeroXLSkillTpl(hero: HeroData): HeroSkill | undefined {
  const { xlSkill } = hero.tpl
  if (!xlSkill) return undefined
  const suit = getSpicesSuitTpl(hero)
  // Without a suit the row of level 1 is still returned, with active false.
  const tpl = getSkillTplByLevel(xlSkill, suit?.skillLv ?? 1)
  return tpl ? { tid: tpl.id, tpl, active: !!suit } : undefined
}

export function getEquipLevelTpl(tid: number, level: number) {
  // Row ids join both numbers: item 12 at level 5 is row 1205. Levels need to stay below 100, or
  // they run into the rows of the next item. Grades work the same way.
  return Game.tpl.getInfo(TplType.EquipLevel, 100 * tid + level)
}

export function getEquipGradeTpl(tid: number, grade: number) {
  return Game.tpl.getInfo(TplType.EquipGrade, 100 * tid + grade)
}

export function isMaxStar({ tpl }: HeroData): boolean {
  // The row of the last star names no next one.
  return !tpl.nextId
}

export function isMaxGrade({ grade, tpl }: HeroData): boolean {
  return grade >= tpl.maxGrade
}

export function isMaxLevel({ level, tpl }: HeroData): boolean {
  return level >= tpl.maxLevel
}
