import type { ItemsCell, TextCell } from '#game/base/data/rows/cells'
import type { TplType } from '#game/base/tpl/TplType'

/** Something that makes heroes stronger. */
export interface StrongerRow {
  id: number
  icon: string
  title: TextCell
  desc: TextCell
  /** What fills the bars. */
  score: number
}

/** A team that works. */
export interface LineupRecRow {
  id: number
  /** Joined by "#". */
  heroIds: string
  title: TextCell
  desc: TextCell
  recMatrix: number
  halo: number
  hallow: number
}

/** What growth needs, and where it comes from. */
export interface ResourceRow {
  id: number
  item: ItemsCell
  desc: TextCell
  /** Joined by "#". */
  getWay: string | number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.ZhuXianHeroStronger]: StrongerRow
    [TplType.ZhuXianHeroLineupRec]: LineupRecRow
    [TplType.ZhuXianHeroResource]: ResourceRow
  }
}
