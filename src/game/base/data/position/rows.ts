import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, TextCell } from '../rows/cells'

/** A layout: which cells of the board a team may use. */
export interface PositionBaseRow {
  id: number
  nameId: TextCell
  icon: number
  /** Cells joined by "#", in the order in which heroes come. */
  positions: TextCell
}

/** One team of one function. */
export interface PositionSetRow {
  id: number
  funcId: number
  /** 1 attack, 2 defence. */
  type: number
  preset: number
  battlePreset: number
  /** The row whose team a new team is copied from. */
  default?: number | null
  /** The team's number. */
  groupId: number
  unlock: number
  name: TextCell
}

export interface PositionBindingRow {
  id: number
  group: number
  name?: TextCell | null
  rule?: number | null
  parameter?: TextCell | null
  ruleDesc?: TextCell | null
  isMix?: number | null
  extraTitle?: number | null
  attr?: AttrsCell
  skill?: number | null
  leafEffect?: TextCell | null
  circleEffect?: TextCell | null
}

/** What a stage asks for beside a victory. */
export interface MissionChallengeRow {
  id: number
  type: number
  /** A layout, a job or a camp, as the type says. */
  param?: number | null
  target?: number | null
  /** 0 exactly, 1 at most, 2 at least. */
  detection?: number | null
  tip: TextCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.PositionBase]: PositionBaseRow
    [TplType.PositionSet]: PositionSetRow
    /** `task` is the main-story stage to pass. */
    [TplType.PositionUnlock]: { id: number; task: number }
    /** `order`: the jobs that like to stand in the cell, joined by "#". */
    [TplType.PositionOrder]: { id: number; order: TextCell }
    [TplType.PositionBinding]: PositionBindingRow
    /** A group without `show` isn't listed. */
    [TplType.PositionBindingGroup]: { id: number; show: number; sort: number; desc: TextCell }
    [TplType.MissionChallenge]: MissionChallengeRow
  }
}
