import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell } from '../rows/cells'

export interface SweetChapterRow {
  id: number
  /** The server's open day from which it exists. */
  day: number
  /** Below "img/wild/findSweetMap/". */
  bg: string
  /** Stars to collect here before the next chapter opens. */
  nextStar: number
}

export interface SweetChestRow {
  id: number
  chapter: number
  star: number
  reward: ItemsCell
}

export interface SweetCheckpointRow {
  id: number
  chapter: number
  /** From 1 within the chapter. */
  layer: number
  /** Three conditions, joined by ":". */
  challengeID: string
  /** Recommended. */
  power: number
  /** Of the first victory. */
  reward: ItemsCell
  /** The leader, the layout and the line-up, in this order. */
  monster: string
  bg: string
  /** What a sweep pays for a checkpoint with so many stars. */
  one: ItemsCell
  two: ItemsCell
  three: ItemsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.FindSweetMapChapter]: SweetChapterRow
    [TplType.FindSweetMapChest]: SweetChestRow
    [TplType.FindSweetMapChapterCheckpoint]: SweetCheckpointRow
  }
}
