import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgCliWild, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { Attempts } from '../../buyNumToFunction/messages'

/** A run: waves fought one after the other, with something chosen in between. */
export interface TrialRun {
  /** The buffs on offer. */
  optionIds: number[]
  /** What was chosen of them; 0 while nothing is. */
  curChoseId: number
  allChoseIds: number[]
  /** Waves passed in this run. */
  levelPass: number
}

export interface TrialBout {
  round: number
  /** The most waves passed in a run. */
  levelPassMax: number
}

export interface TrialTeamBout extends TrialBout {
  /** The waves whose reward was claimed. */
  rewardGot: number[]
}

/** How far a single hero has got. */
export interface TrialOneRecord {
  /** Bouts passed. */
  roundPass: number
  /** By bout. */
  roundInfos: Record<number, TrialBout>
  playTimes: Attempts
  battle: TrialRun
}

/** How far teams of one camp have got. */
export interface TrialCopyRecord {
  camp: number
  roundPass: number
  roundInfos: Record<number, TrialTeamBout>
  uid: string
}

export interface TrialAllRecord {
  /** By camp. */
  fbInfos: Record<number, TrialCopyRecord>
  battle: TrialRun
}

export interface TrialGlobalRecord {
  /** The copy that is open. */
  camp: number
  endTime: number
  /** Nobody begins a run after that. */
  stopChallengeTime: number
}

export interface TrialResult {
  /** The run has ended. */
  over: boolean
  win: boolean
  reward: { items?: ItemRecord[] }
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvWild.TrialOneDataRec]: { data: TrialOneRecord }
    [MsgSrvWild.TrialOneChallengeReq]: { heroUid: string }
    [MsgSrvWild.TrialOneChallengesSateRec]: { battle: TrialRun }
    [MsgSrvWild.TrialOneChallengeRec]: TrialResult
    [MsgSrvWild.TrialOneChangeBuffReq]: { index: number }
    [MsgSrvWild.TrialOneSweepReq]: { round: number }
    [MsgSrvWild.TrialAllGlobalDataRec]: { data: TrialGlobalRecord }
    [MsgSrvWild.TrialAllDataRec]: { data: TrialAllRecord }
    [MsgSrvWild.TrialAllChallengesSateRec]: { battle: TrialRun }
    [MsgSrvWild.TrialAllChallengeRec]: TrialResult
    [MsgSrvWild.TrialAllSessionDataRec]: { camp: number; round: TrialTeamBout }
    [MsgSrvWild.TrialAllChangeBuffReq]: { index: number }
    [MsgSrvWild.TrialAllOneCopyRec]: { fb: TrialCopyRecord }
    [MsgSrvWild.TrialAllRewardReq]: { camp: number; round: number; level: number }
    /** The wave that is about to begin. */
    [MsgCliWild.TrialLevelUpdate]: number
    [MsgCliWild.TrialdateRec]: TrialRun
    [MsgCliWild.TrialAllupdateRewardList]: { round: TrialTeamBout }
  }
}
