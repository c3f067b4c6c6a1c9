import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import type { BattleRecord, PlayerSnapshot } from '../battle/record'

/** Who passed a stage, and how. */
export interface PassRecord {
  roleBase: PlayerSnapshot['base']
  replayUids: string[]
  /** How long the fight took, in milliseconds. */
  costTime: number
  power: number
  passTime: number
}

/** The quickest pass of a stage, the one of the weakest team, and the first. */
export interface StageRecords {
  record: Partial<Record<'fast' | 'low' | 'early', PassRecord>>
}

/** What waiting brought. */
export interface IdleReward {
  reward: { items: ItemRecord[] }
  /** The leader's, afterwards. */
  exp: number
  level: number
  /** Minutes. */
  times: number
}

export interface StageResult {
  /** False when another fight of the same stage follows. */
  over: boolean
  win: boolean
  reward: { items: ItemRecord[] }
  /** The stage. */
  combatId: number
  reports?: BattleRecord[]
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvZhuXian.BattleResultRec]: StageResult
    [MsgSrvZhuXian.AdventureRecordReq]: { combatNum: number }
    [MsgSrvZhuXian.AdventureRecordResp]: StageRecords
    [MsgSrvZhuXian.AdventureHangResp]: IdleReward
    [MsgSrvZhuXian.AdventurePassRewardReq]: { id: number }
  }
}
