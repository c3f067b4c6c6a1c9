import type { TplType } from '#game/base/tpl/TplType'
import type { TextCell } from './cells'

/** When a feature opens; a condition that is left out is met. */
export interface FuncOpenRow {
  id: number
  name: TextCell
  serverDay?: number | null
  level?: number | null
  vip?: number | null
  zhuXianId?: number | null
  /** Listed when the leader reaches its level. */
  isShow?: number | null
  icon?: TextCell | null
  actionId?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.FuncOpen]: FuncOpenRow
    [TplType.BuyNumToFinction]: { id: number; funId: number; freeNum: number; buyNum?: number | null }
  }
}
