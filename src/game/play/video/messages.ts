import type { MsgCliBattle, MsgSrvBattle, MsgSrvVideo } from '#game/base/msg/MsgDef'
import type { SnapshotBackground } from '#game/base/util/tool/hero/lineups'
import type { BattleRecord, BattleStory, PlayerSnapshot, Side } from '../battle/record'
import type { HeroDisplay } from '../hero/ob/snapshot'

/** A hero of a listed replay; `pos` is its cell of the formation, from 1. */
export interface ReplayHero {
  pos: number
  tid: number
  level: number
}

export interface ReplaySide {
  snapshot: PlayerSnapshot['base']
  positionTid: number
  hs: ReplayHero[]
  /** Set by the client. */
  win?: boolean
}

export interface ReplayProfile {
  replayUid: string
  winner: Side
  round: number
  roundMax: number
  /** In the tournament `level` is the tournament round. */
  story: BattleStory
  /** In milliseconds. */
  createDate: number
  side1: ReplaySide
  side2: ReplaySide
}

/** One replay in a list of the hall. */
export interface ReplayEntry {
  replayProfile: ReplayProfile
  playedTimes: number
  sharedTimes: number
  admiredTimes: number
  collect: boolean
  /** The group in whose list it was shown last; set by the client. */
  group?: number
}

/** A hero as it fought, with everything it wore. */
export interface HeroSnapshot {
  hero: HeroDisplay
  attr: NonNullable<HeroDisplay['attr']>
  power: number
  /** What raised it from outside. */
  bg: SnapshotBackground
}

interface Replay {
  group: number
  replayUid: string
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvBattle.VideoReq]: { replayUid: string }
    [MsgSrvBattle.VideoRec]: { play: BattleRecord }
    [MsgSrvBattle.BattleReportReq]: { replayUid: string }
    [MsgSrvBattle.BattleReportRec]: { play: BattleRecord }
    [MsgCliBattle.HttpVideoRec]: HttpReplay
    [MsgCliBattle.HttpStatisticsRec]: HttpReplay
    [MsgSrvVideo.GroupDataReq]: { group: number }
    [MsgSrvVideo.GroupDataRes]: { group: { group: number; list: ReplayEntry[] } }
    [MsgSrvVideo.AdmireReq]: Replay
    [MsgSrvVideo.AdmireRes]: Replay
    [MsgSrvVideo.AdmireUpdateRes]: { admireUids: string[] }
    [MsgSrvVideo.CancelCollectReq]: Replay
    [MsgSrvVideo.CancelCollectRes]: { replayUid: string }
    [MsgSrvVideo.CollectReq]: Replay
    [MsgSrvVideo.CollectRes]: { replayUid: string }
    [MsgSrvVideo.PlayReq]: Replay
    [MsgSrvVideo.PlayRes]: Replay
    [MsgSrvVideo.ShareReq]: Replay
    [MsgSrvVideo.ShareRes]: Replay
    [MsgSrvVideo.HeroReq]: Replay & { team: Side; pos: number }
    [MsgSrvVideo.HeroRes]: { hero: HeroSnapshot }
  }
}

/** A record from the replay service that all servers share, and its number there. */
export interface HttpReplay {
  play: BattleRecord
  id: number
}
