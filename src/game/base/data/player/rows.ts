/*
 * Describes the VIP table's rows and registers them under TplType.VipPrivilege, so that looking up
 * that table yields typed rows.
 */
import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** What one VIP level brings. */
export interface VipRow {
  /**
   * The VIP level itself: PlayerData looks the row up by it.
   */
  id: number
  exp: number
  /** Factors: 1.1 is a tenth more. */
  protagonistExpUp: number
  coinUp: number
  heroExpUp: number
  /**
   * From here on the columns may be null or absent, so readers need a fallback.
   */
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

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.VipPrivilege]: VipRow
  }
}
