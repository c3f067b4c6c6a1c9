import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** A blueprint; its id is that of the vehicle's first star, which names the line. */
export interface VehicleForgeRow {
  id: number
  /** The smith's level that it takes. */
  lv: number
  cost?: ItemsCell
  /** What the smith learns, and what the collection gains from the first one of its line. */
  exp: number
  wikiExp: number
  desc: TextCell
}

/** One enhancement level of a line, from 0 on. */
export interface VehicleUpgradeRow {
  id: number
  protoId: number
  lv: number
  /** The star that it takes to leave this level. */
  needStar?: number | null
  /** To the next level. */
  cost?: ItemsCell
  /** Told of levels that unlock something. */
  upDesc?: TextCell | null
  skill: number
  /** More damage, and more in 1/10000. */
  skillUp: number
  damagePer: number
  /** What comes back of the levels' prices. */
  splitOrBackGet?: ItemsCell
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.VehicleForge]: VehicleForgeRow
    [TplType.VehicleUpgrade]: VehicleUpgradeRow
    /** By the level of the collection: `up` is in 1/10000. */
    [TplType.VehicleYoke]: { id: number; up: number; needExp: number }
    /** By line. */
    [TplType.VehicleShow]: { id: number; quality: number; qName: TextCell }
    [TplType.MasterIronsmithLv]: { id: number; name: TextCell; icon: string; totalExp: number }
  }
}
