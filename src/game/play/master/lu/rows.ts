import type { ItemsCell, TextCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

/** One stage of the leader's road. */
export interface RoadStageRow {
  id: number
  title: TextCell
  rwd: ItemsCell
  /** The hallow that waits at its end. */
  activeSq?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.MasterLuPrize]: RoadStageRow
    /** A task of the road; `level` is its stage. */
    [TplType.MasterLu]: { id: number; level: number; sort?: number | null }
  }
}
