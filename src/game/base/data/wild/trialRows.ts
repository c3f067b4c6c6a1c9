import type { TplType } from '#game/base/tpl/TplType'
import type { AttrsCell, ItemsCell, TextCell } from '../rows/cells'

/** A bout for a single hero. */
export interface TrialOneSessionRow {
  id: number
  /** The level that the player's best hero needs. */
  openLv: number
  firstReward: ItemsCell
  sweepReward: ItemsCell
  /** Recommended characters joined by "#", and why. */
  hero: string
  des: TextCell
}

interface TrialWaveRow {
  id: number
  bg: string
  /** Whom the server sends. */
  enemy: string
}

export interface TrialOneWaveRow extends TrialWaveRow {
  /** The bout. */
  sessionId: number
  /** The wave, from 1. */
  checkpoint: number
}

/** Where teams of one camp are tried. */
export interface TrialCopyRow {
  /** The camp. */
  id: number
  name: TextCell
  /** So many heroes of the camp have to fight. */
  heroNum: number
  /** Which one opens afterwards. */
  nextId: number
}

export interface TrialAllSessionRow {
  id: number
  comp: number
  session: number
  /** The character whose picture stands for the bout. */
  proid: number
}

export interface TrialAllWaveRow extends TrialWaveRow {
  comp: number
  session: number
  monsterWave: number
  /** One item, or nothing. */
  reward?: ItemsCell
}

export interface TrialBuffRow {
  id: number
  name: TextCell
  att: AttrsCell
}

/** What places in a rank list bring. */
export interface PlacePrizeRow {
  id: number
  begin: number
  end: number
  reward: ItemsCell
}

export interface TrialRankRewardRow extends PlacePrizeRow {
  comp: number
  /** Days since the servers opened, from which on it counts. */
  minDay: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.TrialOneSession]: TrialOneSessionRow
    [TplType.TrialOneCheckpoint]: TrialOneWaveRow
    [TplType.TrialAllCopy]: TrialCopyRow
    [TplType.TrialAllSession]: TrialAllSessionRow
    [TplType.TrialAllCheckpoint]: TrialAllWaveRow
    [TplType.TrialBuffSet]: TrialBuffRow
    [TplType.TrialRankReward]: TrialRankRewardRow
    [TplType.ElementTempleRankReward]: PlacePrizeRow
  }
}
