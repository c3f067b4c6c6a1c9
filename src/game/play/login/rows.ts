/*
 * Declares the columns of the three name tables by merging them into TplRows.
 */
import type { TplType } from '#game/base/tpl/TplType'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.SURNAME]: { id: number; content: string }
    [TplType.NAME]: { id: number; sex: number; content: string }
    [TplType.WHOLE_NAME]: { id: number; sex: number; content: string }
  }
}
