import type { SkillRow } from '#game/base/data/rows/heroes'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** A skill that is to be shown. */
export interface SkillRef {
  tid: number
  tpl?: SkillRow | null
  /** In force; yes if nothing is said. */
  active?: boolean
  /** How to bring it into force, in plain words. */
  activeDesc?: string
}

/** Adds what the caller left out, to its own record. */
export function completeSkill(ref: SkillRef): SkillRef & { tpl: SkillRow } {
  ref.tpl ??= Game.tpl.getInfo(TplType.Skill, ref.tid)
  ref.active ??= true
  return ref as SkillRef & { tpl: SkillRow }
}

export const skillIcon = ({ icon }: Pick<SkillRow, 'icon'>): string => `img/icon/skill${icon}`
