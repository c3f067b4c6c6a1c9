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

/** An entry of the hall, with the lists that belong to it. */
export interface RankHallRow {
  id: number
  /** Its tab, from 1. */
  type: number
  name: string
  pic: string
  funcId: number
  /** The list whose first place the card shows. */
  rankId: number
}

/** A value of a rank list that is rewarded once somebody reaches it. */
export interface MilestoneRow {
  id: number
  level: number
  /** One item. */
  reward: string
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Rank]: RankHallRow
    [TplType.RankOneAll]: RankListRow
    [TplType.RankRwdZXJQ]: MilestoneRow
    [TplType.RankRwdFLZT]: MilestoneRow
    [TplType.RankRwdXLZT]: MilestoneRow
    [TplType.RankRwdZLPM]: MilestoneRow
    [TplType.RankRwdSXPF]: MilestoneRow
    [TplType.RankRwdHXPF]: MilestoneRow
    [TplType.RankRwdMXPF]: MilestoneRow
    [TplType.RankRwdTXPF]: MilestoneRow
    [TplType.RankRwdGXPF]: MilestoneRow
    [TplType.RankRwdAXPF]: MilestoneRow
    [TplType.RankRwdJFSBF]: MilestoneRow
  }
}
