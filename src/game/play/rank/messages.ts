import type { MsgSrvRank } from '#game/base/msg/MsgDef'
import type { PlayerSnapshot } from '#game/play/battle/record'

/** A player's place in a rank list. */
export interface RankEntry {
  owner: { uid: string; base: PlayerSnapshot['base'] }
  value: number
  extraValue?: number
  /** Likes that it got. */
  admireNum: number
  /** The fight that earned it. */
  replayUid?: string
}

export interface RankList {
  rankId: number
  /** From the first place on. */
  list: RankEntry[]
  my?: RankEntry
  /** From 1; 0 for who isn't ranked. */
  myRank: number
  /** Likes that the player gave here today. */
  admireTimes: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvRank.RankDataRec]: { data: Record<string, RankEntry> }
    [MsgSrvRank.RankOneDataReq]: { rankId: number; limit: number }
    [MsgSrvRank.RankOneDataRec]: RankList
    [MsgSrvRank.RankRedDotDataRec]: { data: number[] }
    [MsgSrvRank.RankGiveLikeReq]: { rankId: number; rank: number }
    [MsgSrvRank.RankGiveLikeRec]: { rankId: number; rank: number; admireTimes: number }
  }
}
