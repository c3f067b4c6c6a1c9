import type { AttrsCell, ItemsCell } from '#game/base/data/rows/items'
import type { TplType } from '#game/base/tpl/TplType'

/** One level of a halo: what it adds to those before it. */
export interface MasterHaloRow {
  id: number
  type: number
  lv: number
  upAttr?: AttrsCell
  cost?: ItemsCell
  /** Comes with this level. */
  skill?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.MasterHalo]: MasterHaloRow
    /** What all halos add together, from a sum of their levels on. */
    [TplType.HaloYoke]: { id: number; upAttr?: AttrsCell }
  }
}
