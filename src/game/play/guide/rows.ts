/*
 * Describes the rows of the guide table and adds them, with the main task's guide fields, to the
 * table types that `Game.tpl` hands out.
 */
import type { TextCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

/** One step of a tutorial. */
export interface GuideRow {
  id: number
  group: number
  /** 1: a text to read; else a place to tap. */
  type: number
  openUIName?: string | null
  closeUIName?: string | null
  targetPanel?: string | null
  /**
   * Null means the window's root node, "custom" a node that a subclass picks.
   */
  targetComponent?: string | null
  /** "x#y#width#height" */
  targetRect?: string | null
  delayTime?: number | null
  descTip?: string | null
  descBubble?: TextCell | null
  bubbleDir?: number | null
  scriptCode?: number | null
  scriptParam?: number | null
  specialType?: number | null
  /**
   * If set, completing this step records the whole `group`, not the `id`.
   */
  recordComelte?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Guide]: GuideRow
    [TplType.ZhuXianTask]: { id: number; guideGroup?: number | null; isFinger?: number | null }
  }
}
