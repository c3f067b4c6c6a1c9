import type { GuildRankEntry } from '#game/base/data/guild/records'
import type { Decoration } from '#game/base/data/player/PlayerData'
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

/** Who reached a milestone first. */
export interface Achiever {
  uid?: string
  name: string
  level?: number
  headIcon?: Decoration
  headFrame?: Decoration
  /** When that was. */
  time: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvRank.RankDataRec]: { data: Record<string, RankEntry | GuildRankEntry> }
    [MsgSrvRank.RankOneDataReq]: { rankId: number; limit: number }
    [MsgSrvRank.RankOneDataRec]: RankList
    [MsgSrvRank.RankRedDotDataRec]: { data: number[] }
    [MsgSrvRank.RankGiveLikeReq]: { rankId: number; rank: number }
    [MsgSrvRank.RankGiveLikeRec]: { rankId: number; rank: number; admireTimes: number }
    [MsgSrvRank.RankRewardDataReq]: { rankId: number }
    [MsgSrvRank.RankRewardDataRec]: {
      rankId: number
      /** What the player has claimed, by reward. */
      rewardMap: Record<string, boolean>
      /** What somebody has reached. */
      recordMap: Record<string, { record: Achiever }>
    }
    [MsgSrvRank.RankRewardReceiveReq]: { rankId: number; rewardId: number }
    [MsgSrvRank.RankRewardReceiveRec]: { rankId: number; rewardId: number }
  }
}
