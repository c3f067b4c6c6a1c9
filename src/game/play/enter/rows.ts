import type { TextCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

/** An icon of the city. */
export interface EnterBaseRow {
  id: number
  /** The group of icons it stands in. */
  mode: number
  funcId: number
  /** Its place in the group. */
  soft: number
  icon: string
  nameID: TextCell
  isSpecial?: number | null
  /** "name:x:y:scale" */
  effect?: string | null
  opt?: TextCell | null
  isDisappear?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.EnterBase]: EnterBaseRow
  }
}
