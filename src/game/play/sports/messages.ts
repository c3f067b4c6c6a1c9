import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgCliStage, MsgSrvClassic, MsgSrvPoint } from '#game/base/msg/MsgDef'
import type { PlayerSnapshot } from '#game/play/battle/record'

export type PlayerBase = PlayerSnapshot['base']

/** The function id of the division race, which has no lock of its own. */
export const DIVISION_RACE = 1092
export const MOST_STARS = 5

export interface RaceRecord {
  /** From 1. */
  division: number
  stars: number
  /** Races left today that need no coupon. */
  free: number
  opponent: { uid: string; base: PlayerBase } | null
  endTime: number
}

/** The player's season in the arena. */
export interface PointRecord {
  points: number
  /** 0 before the first fight. */
  rank: number
  seasonChallengeTimes: number
  wins: number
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

/** Where the elite tournament is. */
export interface ClassicStep {
  /** 1: groups, 2: the last eight, 3: the final, 0: it is over. */
  period: number
  /** 1: the next round can be guessed, 2: there is none. */
  step: number
  /** Rounds that were fought. */
  round: number
  /** The next midnight. */
  endTime: number
}

export interface ClassicRecord extends ClassicStep {
  number: number
  /** When the tournament, or the next one, begins. */
  matchTime: number
  /** 0 for who doesn't take part. */
  rank: number
  group: number
}

export interface ClassicFight {
  uid: string
  round: number
  /** A place that stayed free is null. */
  sides: [PlayerBase | null, PlayerBase | null]
  /** Absent before it was fought. */
  winner?: 1 | 2
  /** Whether it can be watched. */
  replay: boolean
}

export interface ClassicGuess {
  fight: ClassicFight
  side: 1 | 2
  right: boolean
}

/** The champion's red packet. */
export interface ClassicGift {
  uid: string
  base: PlayerBase
  taken: { base: PlayerBase; num: number }[]
  /** What the player took; 0 before. */
  mine: number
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
    [MsgSrvPoint.GetpsRec]: RaceRecord
    [MsgSrvPoint.OkamiReq]: { uid: string }
    [MsgSrvPoint.OkamiRep]: { win: boolean; reward: { items: ItemRecord[] } }
    [MsgCliStage.SeeDivision]: { division: number }
    [MsgSrvClassic.ClassicDataRec]: { data: ClassicRecord }
    [MsgSrvClassic.ClassicStep]: ClassicStep
    /** The player's place in the arena's last season; 0 for who isn't invited. */
    [MsgSrvClassic.ClassicInvitation]: { rank: number }
    [MsgSrvClassic.ClassicGroupReq]: { group: number }
    [MsgSrvClassic.ClassicGroupRec]: { group: number; fights: ClassicFight[] }
    [MsgSrvClassic.MyRecordRec]: { list: ClassicFight[] }
    [MsgSrvClassic.ClassicGuessRoundRec]: { round: number; fights: ClassicFight[] }
    /** By the uid of the fight. */
    [MsgSrvClassic.ClassicGuessDataRec]: { round: number; guesses: Record<string, 1 | 2> }
    [MsgSrvClassic.ClassicGuessReq]: { uid: string; side: 1 | 2 }
    [MsgSrvClassic.ClassicGuessRecordReq]: { uid: string }
    [MsgSrvClassic.ClassicGuessRecordRec]: { uid: string; votes: [number, number] }
    [MsgSrvClassic.GuessRecordRec]: { list: ClassicGuess[] }
    [MsgSrvClassic.ClassicGiftReq]: { take: boolean }
    [MsgSrvClassic.ClassicGiftRec]: { gift: ClassicGift | null }
    [MsgSrvClassic.ClassicDotRec]: { guess: boolean; gift: boolean }
  }
}
