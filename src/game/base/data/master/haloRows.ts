import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from '../rows/cells'

export interface HaloRow {
  id: number
  name: TextCell
  desc: TextCell
  sort?: number | null
  /** Its pictures on the banners of battles. */
  bbd?: string | null
  bbx?: string | null
}

/** One level of a halo: what it adds to those before it, and what it costs. */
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
    [TplType.Halo]: HaloRow
    [TplType.MasterHalo]: MasterHaloRow
    /** What all halos add together, from a sum of their levels on. */
    [TplType.HaloYoke]: { id: number; upAttr?: AttrsCell }
  }
}
