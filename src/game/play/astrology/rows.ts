import type { ItemsCell, TextCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

declare module '#game/base/tpl/rows' {
  interface TplRows {
    /** By the draw type. */
    [TplType.AstrologyType]: { id: number; cost: ItemsCell }
    /** By the board. */
    [TplType.AstrologyBasis]: { id: number; consumption: ItemsCell }
    [TplType.AstrologyOrdinaryItems]: {
      id: number
      /** Of its bubble's picture. */
      qut: number
      groupId: number
      items: ItemsCell
    }
    [TplType.AstrologyGrouping]: {
      id: number
      pos: number
      /** The board. */
      shopid: number
      type: TextCell
      /** While the wish is for one of the first four camps, and for one of the others. */
      weight1: number
      weight2: number
      /** Can be drawn once a deal. */
      only?: number | null
    }
    [TplType.AstrologyWishThings]: {
      id: number
      /** The wish power that it takes. */
      num: number
      groupId: number
      items: ItemsCell
      islord?: number | null
    }
    [TplType.AstrologyHunJing]: { id: number; camp: number; cost: ItemsCell; rwd: ItemsCell }
  }
}
