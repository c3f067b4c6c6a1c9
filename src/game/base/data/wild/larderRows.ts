import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from '../rows/cells'

/** A floor of a tower. */
export interface LarderFloorRow {
  level: number
  /** The number that is shown. */
  id: number
  bg: string
  /** For the first pass, beside the reward. */
  addReward: ItemsCell
  reward: ItemsCell
  /** Who waits there, a line-up a wave. */
  monsterId1: string
  monsterId2?: string | null
  monsterId3?: string | null
}

export interface LarderTowerRow {
  id: number
  name: TextCell
  maxLayer: number
  /** The floor of the first tower that opens it. */
  mainLayer: number
  /** Whose heroes may enter; 0 for all. */
  camps: number
}

export interface LarderRewardRow {
  id: number
  /** The tower. */
  type: number
  /** The floor to reach. */
  layer: number
  reward: ItemsCell
  /** 1: shown to newcomers. */
  show?: number | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Larder]: LarderFloorRow
    [TplType.LarderFire]: LarderFloorRow
    [TplType.LarderWater]: LarderFloorRow
    [TplType.LarderWood]: LarderFloorRow
    [TplType.LarderSoil]: LarderFloorRow
    [TplType.LarderLight]: LarderFloorRow
    [TplType.LarderDark]: LarderFloorRow
    [TplType.LarderConfig]: LarderTowerRow
    [TplType.LarderReward]: LarderRewardRow
  }
}
