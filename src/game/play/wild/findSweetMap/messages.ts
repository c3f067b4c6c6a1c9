import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgCliWild, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { SweetChapter } from '#game/base/rules/sweetMap'

export interface SweetMapRecord {
  /** By chapter, as far as the player has got. */
  chapterMap: Record<string, SweetChapter>
  /** The furthest one that the player may enter, once its day has come. */
  chapterOpen: number
  /** Sweeps used today. */
  todayMopTimes: number
  todayPassed: number
  /** 0 while no checkpoint is passed. */
  combatNumPass: number
}

export interface SweetMapResult extends Pick<SweetMapRecord, 'chapterOpen' | 'todayPassed' | 'combatNumPass'> {
  win: boolean
  /** Empty when the checkpoint was passed before. */
  reward: { items?: ItemRecord[] }
  /** The conditions met so far. */
  challenge: number[]
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvWild.FsmAllDataRec]: { data: SweetMapRecord }
    [MsgSrvWild.FsmChapterDataRec]: { data: SweetChapter }
    [MsgSrvWild.FsmLevelsChallengeReq]: { combatNum: number }
    [MsgSrvWild.FsmLevelsChallengeRec]: SweetMapResult
    [MsgSrvWild.FsmSweepingRec]: { todayMopTimes: number }
    [MsgSrvWild.FsmBoxReceiveReq]: { tid: number }
    [MsgCliWild.FMSUpdateOneData]: { data: SweetChapter }
  }
}
