import type { SkillRow } from '#game/base/data/rows/skills'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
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

const kinds: Record<number, string> = { 1: '主动技能', 2: '被动技能' }

export const skillKind = (type: number | null | undefined): string => kinds[type ?? 0] ?? '未知类型'

/** `cd`: rounds. */
export const coolDown = (cd: number | null | undefined): string =>
  cd ? LangTool.getStr('冷却<color=#138A7F>{s0}</c>回合', [cd]) : '无冷却'

export const skillIcon = ({ icon }: Pick<SkillRow, 'icon'>): string => `img/icon/skill${icon}`
