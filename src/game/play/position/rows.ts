import type { TextCell } from '#game/base/data/rows/items'
import type { TplType } from '#game/base/tpl/TplType'

/** A layout: which cells of the board a team may use. */
export interface PositionBaseRow {
  id: number
  nameId: TextCell
  icon: number
  /** Cells joined by "#", in the order in which heroes come. */
  positions: TextCell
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
    /** `order`: the jobs that like to stand in the cell, joined by "#". */
    [TplType.PositionOrder]: { id: number; order: TextCell }
    /** A group without `show` isn't listed. */
    [TplType.PositionBindingGroup]: { id: number; show: number; sort: number; desc: TextCell }
    [TplType.MissionChallenge]: MissionChallengeRow
  }
}
