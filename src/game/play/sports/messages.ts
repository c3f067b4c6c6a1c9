import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvPoint } from '#game/base/msg/MsgDef'
import type { PlayerSnapshot } from '#game/play/battle/record'

export type PlayerBase = PlayerSnapshot['base']

/** The player's season in the arena. */
export interface PointRecord {
  points: number
  /** 0 before the first fight. */
  rank: number
  seasonChallengeTimes: number
  /** Fights left today that need no ticket. */
  free: number
  /** Tickets bought today. */
  bought: number
  /** Boxes that were opened, by their ids. */
  boxes: number[]
  endTime: number
}

export interface PointRival {
  uid: string
  base: PlayerBase
  points: number
}

/** A fight that the player began. */
export interface PointFight {
  replayUid: string
  base: PlayerBase
  win: boolean
  /** Points won, or lost. */
  add: number
  time: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvPoint.myPointDataRep]: PointRecord
    [MsgSrvPoint.GetOpponentRep]: { list: PointRival[] }
    [MsgSrvPoint.Challenge]: { uid: string }
    [MsgSrvPoint.ChallengeRes]: { win: boolean; add: number; points: number; reward: { items: ItemRecord[] } }
    [MsgSrvPoint.seasonBoxReq]: { id: number }
    [MsgSrvPoint.seasonBoxRep]: { boxes: number[] }
    [MsgSrvPoint.RecordDataRep]: { list: PointFight[] }
    [MsgSrvPoint.BuyVolumeReq]: { num: number }
    [MsgSrvPoint.BuyVolmeRep]: { bought: number }
    /** Whether a box waits. */
    [MsgSrvPoint.dotRec]: { box: boolean }
    [MsgSrvPoint.rankRec]: { rank: number }
  }
}
