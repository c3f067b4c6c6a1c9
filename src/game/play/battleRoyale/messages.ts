import type { MsgCliBattleRoyale, MsgSrvBattleRoyale } from '#game/base/msg/MsgDef'
import type { ActivityBase } from '../activity/messages'
import type { BattleRecord } from '../battle/record'
import type { StageRecords } from '../zhuXian/messages'

export interface LevelRecord {
  level: number
  passed: boolean
  rewardGot: boolean
}

/** How far a player is in the event. */
export interface EventRecord {
  base: ActivityBase
  /** 0: none is open. */
  chapter: number
  over: boolean
  /** Those of the chapter that the player has got to. */
  levels: LevelRecord[]
  /** Server time at which the chapter ends. */
  nextRefreshTime: number
}

/** A level of the event, as requests name it. */
interface LevelRequest {
  funcId: number
  chapter: number
  level: number
}

/** Who beat a level first, quickest and with the least. */
export type LevelFame = StageRecords['record'] & LevelRequest

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvBattleRoyale.AllBattleRoyaleDataResp]: { data: EventRecord[] }
    [MsgSrvBattleRoyale.BattleRoyaleDataResp]: { data: EventRecord; expire: boolean }
    [MsgSrvBattleRoyale.BattleRoyaleLevelDataResp]: { data: LevelRecord }
    [MsgSrvBattleRoyale.BattleRoyaleChallengeReq]: LevelRequest
    [MsgSrvBattleRoyale.BattleRoyaleChallengeResultResp]: {
      /** False when the next team fights on. */
      over: boolean
      win: boolean
      combatId: number
      reports?: BattleRecord[]
    }
    [MsgSrvBattleRoyale.BattleRoyaleGetRewardReq]: LevelRequest
    [MsgSrvBattleRoyale.BattleRoyaleRecordReq]: LevelRequest
    [MsgSrvBattleRoyale.BattleRoyaleRecordResp]: { record: LevelFame }
    [MsgSrvBattleRoyale.UnlockChapterReq]: { funcId: number }
    [MsgSrvBattleRoyale.OneKeyGetRwdReq]: { funcId: number; chapter: number }
    [MsgCliBattleRoyale.LevelDataUpdate]: LevelRecord
    [MsgCliBattleRoyale.AllLevelFinishNotice]: boolean
  }
}
