/*
 * Declares the columns of the mail text table within TplRows.
 */
import type { TextCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.MailText]: { id: number; title: TextCell; con: TextCell }
  }
}
