import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** A dungeon: its id is the type that messages name. */
export interface DailyCopyFunRow {
  id: number
  name: TextCell
  /** Hides the dungeon's tab when empty. */
  isOpen?: number | null
  openLv: number
  /** Below "img/dailyCopy/". */
  icon: string
}

export interface DailyCopyRow {
  id: number
  type: number
  /** From 1 within the type. */
  layer: number
  name: TextCell
  /** 1 to 5. */
  difficulty: number
  /** What the first victory brings. */
  fiestReward: ItemsCell
  sweepingReward: ItemsCell
  /** Of one sweep beyond the free ones. */
  cost: ItemsCell
  openLv: number
  openPower: number
  bg: string
  monst: string
  /** Of the enemies. */
  nodeName: TextCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.DailyCopyFun]: DailyCopyFunRow
    [TplType.DailyCopy]: DailyCopyRow
  }
}
