import type { TplType } from '#game/base/tpl/TplType'
import type { TextCell } from './items'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    /** Every treasure that exists: `id` is the row that stands for it while nobody has it. */
    [TplType.TreasureList]: { id: number; proId: number; yid: TextCell }
  }
}
