import type { HeroRecord } from '#game/base/data/bag/records'
import type { PlayerRecord } from '#game/base/data/player/PlayerData'
import type { MsgSrvBattle } from '#game/base/msg/MsgDef'

/** What an action is; the numbers are the server's. */
export const ActionType = {
  /** The actor returns to its slot. */
  BACK: 0,
  SKILL_ACTIVE: 1,
  SKILL_POSITIVE: 2,
  BUFF: 3,
  TIME: 4,
  SKILL_CHAOS: 5,
} as const
export type ActionType = (typeof ActionType)[keyof typeof ActionType]

export const ResultType = {
  /** Opens a target: the results up to the next one befall it. */
  AIM: 0,
  HP_CHANGE: 1,
  HP_MAX_CHANGE: 2,
  MISS: 3,
  SHIELD_CHANGE: 4,
  RESURRECT: 11,
  DEAD: 12,
  BUFF_ADD: 21,
  BUFF_ADD_FAIL: 22,
  BUFF_UPDATE: 23,
  BUFF_REMOVE: 24,
  BUFF_ANNOUNCE: 25,
  SKILL_ANNOUNCE: 26,
  MOVE: 31,
} as const

export const HPChangeReason = {
  SKILL_HURT: 1,
  SKILL_HEAL: 2,
  BUFF: 3,
  SUCK: 4,
  REBOUND: 5,
  SKILL_SUCK: 6,
  SKILL_RESURRECT: 8,
  BUFF_SHARE_HURT: 9,
  STRIKE_BACK: 10,
  PVP: 11,
  BUFF_TRANSFER: 12,
} as const

export const ShieldChangeReason = { ABSORB: 0, BUFF_CHANGE: 1 } as const

/** Actors that are no fighters. */
export const Pid = { TIME: -1, BUFF: -2 } as const

export type Side = 1 | 2

export interface BuffRecord {
  /** Of this instance. */
  pid: number
  tid: number
  casterPid: number
  /** The rounds in which it was put on and comes off. */
  ra: number
  rr: number
  hp?: number
  hd?: number
  curStore?: number
  maxStore?: number
}

/** `pid` is whom it befalls. */
type On<T extends keyof typeof ResultType, Fields = unknown> = T extends unknown
  ? { type: (typeof ResultType)[T]; pid: number } & Fields
  : never

export type ResultRecord =
  | On<'AIM' | 'MISS' | 'DEAD' | 'BUFF_ADD_FAIL'>
  /** `val` is signed, `hp` the health after it. */
  | On<'HP_CHANGE', { val: number; hp: number; strike?: boolean; advantage?: boolean; reason: number }>
  | On<'HP_MAX_CHANGE', { hp: number; hpm: number }>
  /** `hp` is the shield after it. */
  | On<'SHIELD_CHANGE', { val: number; hp: number; reason: number }>
  | On<'RESURRECT', { hp: number; val: number; triggerType?: number; triggerId?: number; skinId?: number }>
  | On<'BUFF_ADD' | 'BUFF_UPDATE', { buff: BuffRecord }>
  | On<'BUFF_REMOVE', { buffPid: number; buffTid: number }>
  | On<'BUFF_ANNOUNCE', { buffTid: number }>
  | On<'SKILL_ANNOUNCE', { skillTid: number }>
  | On<'MOVE', { pos: number }>

export interface ActionRecord {
  actorPid: number
  type: ActionType
  /** The skill of an active action. */
  tid?: number
  /** Milliseconds that the server allots. */
  playTime?: number
  results?: ResultRecord[]
  /** Run inside this one. */
  children?: ActionRecord[]
}

export interface RoundRecord {
  actions: ActionRecord[]
}

export interface FighterRecord {
  pid: number
  uid: string
  tid: number
  level: number
  /** The slot, 0 to 10. */
  pos: number
  hp: number
  hpm: number
  skin?: number
}

export interface TeamRecord {
  team: Side
  heros: FighterRecord[]
  leader?: { pid: number }
}

/** What everybody may see of a player. `uid` is absent for nobody real. */
type PlayerBase = Pick<PlayerRecord, 'name' | 'sex' | 'power' | 'level'> &
  Partial<Omit<PlayerRecord, 'accountId' | 'grade' | 'exp' | 'vipPoint'>>

export interface PlayerSnapshot {
  base: PlayerBase
  unreal?: boolean
}

/** A row of the leader's gear tables. */
export interface LeaderGear {
  type?: number
}

export interface SideRecord {
  snapshot: PlayerSnapshot
  hs: { hero: Omit<HeroRecord, 'type'> & { type?: number } }[]
  hallow?: LeaderGear | null
  halo?: LeaderGear | null
  positionTid?: number
  positionLevel?: number
}

export interface FighterStat {
  pid: number
  damage: number
  heal: number
  hurt: number
}

export interface BattleStory {
  funcId: number
  /** Of the mode's stage table. */
  level?: number
  subType?: number
  /** A series: how many fights, which one this is (from 1), and who won the earlier ones. */
  playMax?: number
  playIndex?: number
  preWinner?: Side[]
}

/** One fight, as the server computed it. Modes and windows share the object; nobody copies it. */
export interface BattleRecord {
  /** Names the replay. */
  uid: string
  story: BattleStory
  /** Server time. */
  startTime: number
  endTime: number
  roundMax: number
  /** Rounds fought. */
  round?: number
  winner: Side
  teamBegin: Partial<Record<Side, TeamRecord>>
  side1: SideRecord
  side2: SideRecord
  rounds: RoundRecord[]
  stat: Record<Side, { fighters: FighterStat[] }>
  /** Counted by the battle window, never sent. */
  watchTimes?: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvBattle.PlayRec]: { funcId: number; play: BattleRecord }
    [MsgSrvBattle.TestBattleReq]: { idA: number; idB: number }
    [MsgSrvBattle.ResultReq]: { funcId: number; skip: boolean }
    [MsgSrvBattle.SetWatchReq]: { func: number; watching: boolean }
    [MsgSrvBattle.SetPlayRateReq]: { playRate: number }
    [MsgSrvBattle.SetPalyRateRec]: { playRate: number }
  }
}

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null
const isListOf = (value: unknown, test: (entry: Record<string, unknown>) => boolean) =>
  Array.isArray(value) && value.every(entry => isObject(entry) && test(entry))

const isAction = ({ results, children }: Record<string, unknown>): boolean =>
  (!results || isListOf(results, isResult)) && (!children || isListOf(children, isAction))
const isResult = ({ type, buff }: Record<string, unknown>): boolean =>
  (type !== ResultType.BUFF_ADD && type !== ResultType.BUFF_UPDATE) || isObject(buff)
const isSide = (side: unknown) =>
  isObject(side) &&
  isObject(side.snapshot) &&
  isObject(side.snapshot.base) &&
  isListOf(side.hs, ({ hero }) => isObject(hero))

/** Whether everything is there that a playback walks through; ids that no table knows do no harm. */
export function isBattleRecord(value: unknown): value is BattleRecord {
  return (
    isObject(value) &&
    isObject(value.story) &&
    isObject(value.teamBegin) &&
    isListOf(Object.values(value.teamBegin), ({ heros }) => isListOf(heros, () => true)) &&
    isSide(value.side1) &&
    isSide(value.side2) &&
    isListOf(value.rounds, ({ actions }) => isListOf(actions, isAction))
  )
}
