import type { TplType } from '#game/base/tpl/TplType'

/** A rank list. */
export interface RankListRow {
  /** The `rankId` of all messages about it. */
  id: number
  /** The entry of the hall that it belongs to, whose window shows it. */
  rankBigId: number
  name: string
  /** It counts for the hall's dots while this feature is open. */
  funcId: number
  /** Whether milestones of the list are rewarded. */
  prize?: number | null
  /** Whether the first three can be liked. */
  dianZan?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.RankOneAll]: RankListRow
  }
}
