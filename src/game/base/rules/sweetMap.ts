/*
 * Works out progress through chapters of ten numbered checkpoints from the player's records and
 * the tables: which chapter a number falls in, whether a chest can be opened, and what a sweep
 * yields. Nothing here changes a record.
 */
import type { ItemsCell } from '#game/base/data/rows/cells'
import { TplType } from '#game/base/tpl/TplType'
import { rowsBy, type Tables } from './tables'

/** A checkpoint that the player passed. */
export interface SweetCheckpoint {
  /**
   * Key of the checkpoint's table row, by which `sweepPrizes` finds its prizes.
   */
  level: number
  /** The conditions met; each is a star. */
  challenge: number[]
}

export interface SweetChapter {
  chapter: number
  star: number
  levelMap: Record<string, SweetCheckpoint>
  /** The chests that were opened. */
  boxMap: Record<string, boolean>
}

export const CHECKPOINTS = 10
/** Three for each checkpoint. */
export const CHAPTER_STARS = 30

export const newChapter = (chapter: number): SweetChapter => ({ chapter, star: 0, levelMap: {}, boxMap: {} })

/**
 * Numbers start at 1: 10 is still in chapter 1, 11 opens chapter 2.
 */
export const chapterOf = (checkpoint: number): number => Math.ceil(checkpoint / CHECKPOINTS)
/**
 * 0 for chapter 1, 10 for chapter 2, so adding 1 gives the chapter's first checkpoint.
 */
export const firstBefore = (chapter: number): number => CHECKPOINTS * (chapter - 1)
export const passedIn = (chapter: SweetChapter | undefined): number => Object.keys(chapter?.levelMap ?? {}).length

export const chestsOf = rowsBy(TplType.FindSweetMapChest, 'chapter')
export const checkpointsOf = rowsBy(TplType.FindSweetMapChapterCheckpoint, 'chapter')

export const canOpenChest = (tables: Tables, chapter: SweetChapter): boolean =>
  chestsOf(tables, chapter.chapter).some(({ id, star }) => !chapter.boxMap[id] && chapter.star >= star)

/** What one sweep brings: something from each checkpoint, by its stars. */
export function sweepPrizes(tables: Tables, chapters: Readonly<Record<string, SweetChapter>>): ItemsCell[] {
  return Object.values(chapters).flatMap(({ levelMap }) =>
    Object.values(levelMap).flatMap(({ level, challenge }) => {
      const row = tables.getInfo(TplType.FindSweetMapChapterCheckpoint, level)
      // Only the number of conditions met counts, not which; with none the index is -1, and the
      // checkpoint brings nothing.
      const column = (['one', 'two', 'three'] as const)[challenge.length - 1]
      return row && column ? [row[column]] : []
    }),
  )
}
