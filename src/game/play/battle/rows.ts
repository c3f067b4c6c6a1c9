/*
 * Describes the template rows that battles read and ties them to their tables by merging them into
 * TplRows. It holds types alone, so nothing of it exists at run time.
 */
import type { TextCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

export interface SkillEffectRow {
  id: number
  url: string
  delay?: number | null
  offX?: number | null
  offY?: number | null
  /** 2: below the figure. */
  roleLayer?: number | null
  /** Nothing: on the fighter; else a layer of the battle window. */
  sceneLayer?: number | null
  flyEffectActionOver?: number | null
  flyEffectNoBeatenY?: number | null
}

export interface BuffRow {
  id: number
  name: string
  icon: TextCell
  desc: TextCell
  good?: number | null
  effect?: TextCell | null
  addEffect?: TextCell | null
  addFlyWord?: TextCell | null
  triggerFlyWord?: TextCell | null
}

/**
 * Merging adds to the interface and can't change it: a key that is declared elsewhere with a
 * different row type fails to compile.
 */
declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.SkillEffect]: SkillEffectRow
    [TplType.Buff]: BuffRow
    [TplType.HeroModelConfig]: { id: number; hpHeight: number; beatenY?: number | null }
    [TplType.zhandouCof]: { id: number; isPvp?: number | null }
    [TplType.sports]: { id: number; funcId: number; backGround: string }
  }
}
