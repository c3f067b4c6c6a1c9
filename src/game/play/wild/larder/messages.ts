import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgCliWild, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { BattleRecord, PlayerSnapshot } from '../../battle/record'
import type { Attempts } from '../../buyNumToFunction/messages'

interface Reward {
  items: ItemRecord[]
}

/** How a run that goes on by itself stands. */
export interface LarderAutoStatus {
  /** The tower; 0 for none. */
  type: number
  autoing: boolean
  startFloor: number
  /** Floors passed since then. */
  passFloor: number
  currentFloor: number
  /** All that it brought so far. */
  reward: Reward
}

export interface LarderTower {
  type: number
  passedFloor: number
  todayPassed: number
  /** Sweeps of today. */
  mopTimes: number
  /** The tier rewards that were claimed, by row. */
  rewardGot: Record<number, boolean>
  autoStatus: LarderAutoStatus
}

/** How a run that went on by itself ended. */
export interface LarderAutoEnd {
  type: number
  startFloor: number
  passFloor: number
  reward: Reward
}

/** Somebody who passed a floor, with what is worth telling about it. */
export interface LarderPass {
  roleBase: PlayerSnapshot['base']
  replayUids: string[]
  power?: number
  /** Milliseconds. */
  costTime?: number
  passTime?: number
}

export interface LarderPasses {
  fast?: LarderPass
  low?: LarderPass
  early?: LarderPass
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvWild.LarderAllDataRec]: {
      towers: LarderTower[]
      /** By function id: the first tower's, and those that the others share. */
      playTimes: Record<number, Attempts>
      /** The player has seen what the first floors bring. */
      hasEntered: boolean
    }
    [MsgSrvWild.LarderOneTowerRec]: { tower: LarderTower }
    /** `mop` sweeps the floor, `auto` goes on by itself from there. */
    [MsgSrvWild.LarderChallengeReq]: { type: number; floor: number; mop: boolean; auto: boolean }
    [MsgSrvWild.LarderChallengeResultsRec]: { funcId: number; win: boolean; reward: Reward; reports: BattleRecord[] }
    [MsgSrvWild.LarderAutoChallengeResultsRec]: LarderAutoEnd
    [MsgSrvWild.LarderAutoChallengeUpdateRec]: { autoStatus: LarderAutoStatus }
    [MsgSrvWild.LarderCloseAutoChallengeReq]: { type: number }
    [MsgSrvWild.LarderGetTierBonusesReq]: { tid: number }
    [MsgSrvWild.LarderGetTierBonusesRec]: { tid: number }
    [MsgSrvWild.LarderWaveRec]: { posNum: number }
    [MsgSrvWild.LarderRecordReq]: { type: number; floor: number }
    [MsgSrvWild.LarderRecordRec]: { record?: LarderPasses }
    [MsgCliWild.AutoChallengeUpdateRec]: { autoStatus: LarderAutoStatus }
  }
}
