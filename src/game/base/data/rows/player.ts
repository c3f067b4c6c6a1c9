import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from './items'

export interface AttrRow {
  id: number
  name: TextCell
  /** The value is in 1/10000. */
  percent?: number | null
  /** Combat power of one unit. */
  cp?: number | null
  /** The type that this one raises, in 1/10000. */
  additionTarget?: number | null
  special?: number | null
  sort?: number | null
}

/** One leader level. */
export interface MasterUpGradeRow {
  id: number
  upAttr?: AttrsCell
  /** To the next level; negative at the last. */
  exp: number
  upRwd?: ItemsCell
}

export interface MasterGradeRow {
  id: number
  name?: TextCell | null
  upAttr?: AttrsCell
  /** The highest level while at this grade. */
  nextLV: number
  needLv?: number | null
  cost?: ItemsCell
  reward?: ItemsCell
}

/** What one VIP level brings. */
export interface VipRow {
  id: number
  exp: number
  /** Factors: 1.1 is a tenth more. */
  protagonistExpUp: number
  coinUp: number
  heroExpUp: number
  battlePlayRate3?: number | null
  matchJump?: number | null
  dungeonNum?: number | null
  offlineTime?: number | null
  manorTime?: number | null
  PVPTicketNum?: number | null
  assoBossNum?: number | null
  associationCreate?: number | null
  backpackCapacity?: number | null
  cbgRefresh?: number | null
  goldPointingAdd?: number | null
  wishCall?: number | null
  wordScore?: number | null
  spAwardType?: number | null
  welfare?: ItemsCell
  gift?: ItemsCell
  giftName?: TextCell | null
  giftPic?: ItemsCell
  giftPrice?: ItemsCell
  giftPriceReal?: ItemsCell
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

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Attr]: AttrRow
    [TplType.AttrSpDesc]: { id: number; desc: TextCell }
    [TplType.MasterUpGrade]: MasterUpGradeRow
    [TplType.MasterGrade]: MasterGradeRow
    [TplType.VipPrivilege]: VipRow
    [TplType.PositionSet]: PositionSetRow
    /** `task` is the main-story stage to pass. */
    [TplType.PositionUnlock]: { id: number; task: number }
    [TplType.PositionBinding]: PositionBindingRow
    [TplType.BuyNumToFinction]: { id: number; funId: number; freeNum: number; buyNum?: number | null }
  }
}
