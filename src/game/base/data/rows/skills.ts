import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, TextCell } from './cells'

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

export interface SkillRow extends SkillShow {
  id: number
  protoId: number
  level: number
  attr?: AttrsCell
  cp?: number | null
  name?: TextCell | null
  icon?: TextCell | null
  desc?: TextCell | null
  /** What the next level changes. */
  descUp?: TextCell | null
  activeDesc?: TextCell | null
  /** A short label below the icon. */
  jnjb?: TextCell | null
  /** 1 active, 2 passive. */
  type?: number | null
  /** 2, 100 leader, 101 halo: where it comes from. */
  srcType?: number | null
  cd?: number | null
  unlockRound?: number | null
  showBuff?: TextCell | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Skill]: SkillRow
    /** Columns "level1", "level2" … hold the skill id of that level. */
    [TplType.SkillProtoLevel]: { id: number; [level: `level${number}`]: number | null | undefined }
  }
}
