import { HeroData } from '#game/base/data/bag/HeroData'
import type { AttrStep } from '#game/base/util/cell/AttrCell'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import type { HeroSkill } from '#game/base/util/tool/hero/templates'
import { BASE_ATTRS } from '../growth'

/** The same hero at another grade, all else shared. */
function atGrade(hero: HeroData, grade: number): HeroData {
  return Object.assign(Object.create(HeroData.prototype) as HeroData, hero, { grade })
}

export interface GradeStep {
  cp: [before: number, after: number]
  attrs: AttrStep[]
  /** The skill that the new grade opens. */
  skill?: HeroSkill
}

/** What lies between two grades of a hero. */
export function gradeStep(hero: HeroData, from: number, to: number): GradeStep {
  const { protoId } = hero.tpl
  const [before, after] = [atGrade(hero, from), atGrade(hero, to)]
  const [old, next] = [HeroTool.getAttrCP(before), HeroTool.getAttrCP(after)]
  const [had, has] = [from, to].map(grade => HeroTool.getHeroGradeTpl(protoId, grade)?.skillNum ?? 0) as [
    number,
    number,
  ]
  return {
    cp: [old.cp, next.cp],
    attrs: BASE_ATTRS.map(type => ({ type, value: old.attr[type] ?? 0, next: next.attr[type] ?? 0 })),
    // The list leaves the plain blow out.
    skill: has > had ? HeroTool.getHeroAllBaseSkills(after)[has - 2] : undefined,
  }
}
