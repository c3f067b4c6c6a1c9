/*
 * Turns the raw result records of a fight into typed, read-only objects. readResult picks a class
 * by the record's type; the constructor hands the record up to Result, which keeps the pid and the
 * type, and then copies the fields of its own kind. Results that put on or update a buff also
 * build a Buff, which looks up its template row at that moment and keeps it.
 */
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { type BuffRecord, type ResultRecord, ResultType } from './record'
import type { BuffRow } from './rows'

/**
 * Picks out of the ResultRecord union the members whose type is T, so a constructor can read the
 * fields of its own kind without a cast. A union for T, as in BuffResult, gives the members of
 * both types.
 */
type RecordOf<T extends number> = Extract<ResultRecord, { type: T }>

/** One buff on one fighter. */
export class Buff {
  readonly pid: number
  readonly tid: number
  readonly casterPid: number
  /** The rounds in which it was put on and comes off. */
  readonly roundAdd: number
  readonly roundRemove: number
  readonly hp?: number
  readonly hd?: number
  readonly curStore: number
  readonly maxStore: number
  /**
   * Null when the tables hold no row for tid, so a reader has to check before using the name or
   * the icon.
   */
  readonly tpl: BuffRow | null

  /**
   * The defaults stand in only for a store that is undefined; a null would be kept as it is.
   */
  constructor({ pid, tid, casterPid, ra, rr, hp, hd, curStore = 0, maxStore = 0 }: BuffRecord) {
    this.pid = pid
    this.tid = tid
    this.casterPid = casterPid
    this.roundAdd = ra
    this.roundRemove = rr
    // A test for truth, so an hp or hd of 0 leaves the field undefined, just as a missing one
    // does.
    if (hp) this.hp = hp
    if (hd) this.hd = hd
    this.curStore = curStore
    this.maxStore = maxStore
    this.tpl = Game.tpl.getInfo(TplType.Buff, tid)
  }
}

/** Something that befalls one fighter. */
export abstract class Result {
  readonly pid: number
  readonly type: number

  constructor({ pid, type }: ResultRecord) {
    this.pid = pid
    this.type = type
  }
}

/**
 * These three add no fields and therefore have the same shape: the compiler accepts one in place
 * of another, and only instanceof or the type field tells them apart.
 */
export class AimResult extends Result {}
export class MissResult extends Result {}
export class DeadResult extends Result {}

export class HPChangeResult extends Result {
  readonly strike: boolean
  readonly advantage: boolean
  /** Above 0 heals. */
  readonly hpc: number
  /** Health after it. */
  readonly hp: number
  readonly reason: number

  constructor(record: RecordOf<typeof ResultType.HP_CHANGE>) {
    super(record)
    // Missing, 0 and false all become false, so readers get a real boolean.
    this.strike = !!record.strike
    this.advantage = !!record.advantage
    this.hpc = record.val
    this.hp = record.hp
    this.reason = record.reason
  }
}

export class HPMaxChangeResult extends Result {
  readonly hp: number
  readonly hpm: number

  constructor(record: RecordOf<typeof ResultType.HP_MAX_CHANGE>) {
    super(record)
    this.hp = record.hp
    this.hpm = record.hpm
  }
}

export class ShieldChangeResult extends Result {
  readonly val: number
  /** The shield after it. */
  readonly hp: number
  readonly reason: number

  constructor(record: RecordOf<typeof ResultType.SHIELD_CHANGE>) {
    super(record)
    this.val = record.val
    this.hp = record.hp
    this.reason = record.reason
  }
}

export class ResurrectResult extends Result {
  readonly hp: number
  readonly val: number
  /**
   * These three stay undefined when the record leaves them out.
   */
  readonly triggerType?: number
  readonly triggerId?: number
  readonly skinId?: number

  constructor(record: RecordOf<typeof ResultType.RESURRECT>) {
    super(record)
    this.hp = record.hp
    this.val = record.val
    this.triggerType = record.triggerType
    this.triggerId = record.triggerId
    this.skinId = record.skinId
  }
}

/**
 * Not exported, so other modules have to test for BuffAddResult and BuffUpdateResult one by one.
 */
abstract class BuffResult extends Result {
  readonly buff: Buff

  constructor(record: RecordOf<typeof ResultType.BUFF_ADD | typeof ResultType.BUFF_UPDATE>) {
    super(record)
    // An update builds a new Buff too and leaves the one from an earlier result untouched; whoever
    // keeps buffs has to replace the old object.
    this.buff = new Buff(record.buff)
  }
}

export class BuffAddResult extends BuffResult {}
export class BuffUpdateResult extends BuffResult {}

/**
 * Builds no Buff: the record names the buff by two ids, and no template row is looked up.
 */
export class BuffRemoveResult extends Result {
  readonly buffPid: number
  readonly buffTid: number

  constructor(record: RecordOf<typeof ResultType.BUFF_REMOVE>) {
    super(record)
    this.buffPid = record.buffPid
    this.buffTid = record.buffTid
  }
}

export class BuffAnnounceResult extends Result {
  readonly buffTid: number

  constructor(record: RecordOf<typeof ResultType.BUFF_ANNOUNCE>) {
    super(record)
    this.buffTid = record.buffTid
  }
}

export class SkillAnnounceResult extends Result {
  readonly skillTid: number

  constructor(record: RecordOf<typeof ResultType.SKILL_ANNOUNCE>) {
    super(record)
    this.skillTid = record.skillTid
  }
}

export class MoveResult extends Result {
  /** The new slot. */
  readonly pos: number

  constructor(record: RecordOf<typeof ResultType.MOVE>) {
    super(record)
    this.pos = record.pos
  }
}

/** Null for results that a playback doesn't show. */
export function readResult(record: ResultRecord): Result | null {
  // Each case narrows the record to one member of the union, which is what lets the constructors
  // ask for their own record shape.
  switch (record.type) {
    case ResultType.AIM:
      return new AimResult(record)
    case ResultType.HP_CHANGE:
      return new HPChangeResult(record)
    case ResultType.HP_MAX_CHANGE:
      return new HPMaxChangeResult(record)
    case ResultType.MISS:
      return new MissResult(record)
    case ResultType.SHIELD_CHANGE:
      return new ShieldChangeResult(record)
    case ResultType.RESURRECT:
      return new ResurrectResult(record)
    case ResultType.DEAD:
      return new DeadResult(record)
    case ResultType.BUFF_ADD:
      return new BuffAddResult(record)
    case ResultType.BUFF_UPDATE:
      return new BuffUpdateResult(record)
    case ResultType.BUFF_REMOVE:
      return new BuffRemoveResult(record)
    case ResultType.BUFF_ANNOUNCE:
      return new BuffAnnounceResult(record)
    case ResultType.SKILL_ANNOUNCE:
      return new SkillAnnounceResult(record)
    case ResultType.MOVE:
      return new MoveResult(record)
    // A type without a case of its own ends here without an error, so a new kind of result stays
    // unseen until it gets a case above.
    default:
      return null
  }
}
