import type { TplType } from '#game/base/tpl/TplType'
import type { TextCell } from './items'

/** How a skill is shown; ids of effects are joined by "#", times are milliseconds. */
export interface SkillShow {
  /** The banner: 0 none, 1 wide, 2 narrow. */
  jnbb?: number | null
  /** Where the fighter goes first, 0 to 4. */
  moveType?: number | null
  moveOffX?: number | null
  /** 1: by bullets. */
  attackType?: number | null
  motion?: string | null
  actionTime?: number | null
  settleDelay?: number | null
  startEffect?: TextCell | null
  castRangeEffect?: TextCell | null
  castSingleEffect?: TextCell | null
  settleEffect?: TextCell | null
  flyEffect?: number | null
  flyType?: number | null
  /** Field units a second. */
  flySpeed?: number | null
  beatenMotion?: number | null
  shake?: number | null
  /** "phase#ms" */
  dark?: string | null
  startSound?: string | null
  castSound?: string | null
  settleSound?: string | null
  skillSound?: string | null
  skillSoundType?: number | null
  triggerFlyWord?: TextCell | null
}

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

/** A look of the leader. */
export interface SkinRow {
  id: number
  name: TextCell
  gender: number
  default?: number | null
  model: string
  modelPos?: string | null
  shadePos?: string | null
  attr?: string | null
  bbd?: string | null
  bbx?: string | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.SkillEffect]: SkillEffectRow
    [TplType.Buff]: BuffRow
    [TplType.HeroModelConfig]: { id: number; hpHeight: number; beatenY?: number | null }
    [TplType.skin]: SkinRow
    [TplType.zhandouCof]: { id: number; isPvp?: number | null }
    [TplType.sports]: { id: number; funcId: number; backGround: string }
    [TplType.BattleTest]: { id: number; name: string }
  }
}
