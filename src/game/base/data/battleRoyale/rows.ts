import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** One run of the chapter event. */
export interface BattleRoyaleRow {
  id: number
  /** Selects its chapters and levels. */
  group: number
  /** Of its entrance. */
  icon: string
  name: TextCell
  bg: string
  /** For whoever gets to its end. */
  rwd: ItemsCell
}

export interface BattleRoyaleChapterRow {
  id: number
  group: number
  chapter: number
  name: TextCell
  /** Of the way into it. */
  cost: ItemsCell
}

export interface BattleRoyaleMissionRow {
  id: number
  group: number
  chapter: number
  level: number
  /** "protoId:…", the boss. */
  showHero: TextCell
  recCP: number
  /** Line-ups of up to three teams. */
  enemy: string
  enemy2?: string | null
  enemy3?: string | null
  rwd: ItemsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.BattleRoyale]: BattleRoyaleRow
    [TplType.BattleRoyaleChapter]: BattleRoyaleChapterRow
    [TplType.BattleRoyaleMission]: BattleRoyaleMissionRow
  }
}
