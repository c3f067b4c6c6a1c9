/*
 * Keeps the state of a team's fighters as a battle goes on. A Team turns its record into heroes
 * and, where the record has one, a leader. From then on a result goes through apply, which chooses
 * the operation by the result's class; the operation writes health, shield, buffs or the dead
 * flag. Buffs are kept twice, in a flat list by order of arrival and in groups by tid, and adding,
 * updating and removing must touch both or the two drift apart.
 */
import type { SkinRow } from '#game/base/data/master/rows'
import type { HeroRow } from '#game/base/data/rows/heroes'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { FighterRecord, LeaderGear, Side, TeamRecord } from './record'
import {
  type Buff,
  BuffAddResult,
  BuffRemoveResult,
  BuffUpdateResult,
  DeadResult,
  HPChangeResult,
  HPMaxChangeResult,
  type Result,
  ResurrectResult,
  ShieldChangeResult,
} from './results'
import type { BuffRow } from './rows'

export abstract class PidData {
  constructor(
    readonly team: Side,
    readonly pid: number,
  ) {}
}

/** All instances of one kind of buff on a fighter. */
export interface BuffGroup {
  tpl: BuffRow
  buffs: Buff[]
}

/** How a fighter stands at one moment. Playback and the rebuilding of a round change it by the same operations. */
export class Hero extends PidData {
  readonly tid: number
  readonly level: number
  /** The slot. */
  pos: number
  hp: number
  hpm: number
  /** Maximum health at the start of the fight. */
  readonly startHpm: number
  /** The shield. */
  hdHp = 0
  /** Damage taken so far. */
  hpc = 0
  dead = false
  /** In the order in which they were put on. */
  readonly buffs: Buff[] = []
  /** By buff tid. */
  readonly buffDic = new Map<number, BuffGroup>()
  /** Null for a character that no table knows. */
  readonly tpl: HeroRow | null
  readonly modelConfig: TplRow<typeof TplType.HeroModelConfig> | null

  /**
   * The recorded maximum fills both hpm and startHpm; later changes move hpm alone, so the
   * starting value stays available. A hero without a row ends up without a model config too.
   */
  constructor(team: Side, { pid, tid, level, pos, hp, hpm }: FighterRecord) {
    super(team, pid)
    this.tid = tid
    this.level = level
    this.pos = pos
    this.hp = hp
    this.hpm = this.startHpm = hpm
    this.tpl = Game.tpl.getInfo(TplType.Hero, tid)
    const config = this.tpl?.modelConfig
    this.modelConfig = config ? Game.tpl.getInfo(TplType.HeroModelConfig, config) : null
  }

  /** Changes the state by any result; those that only show something change nothing. */
  apply(result: Result): void {
    if (result instanceof HPChangeResult) this.hpChange(result)
    else if (result instanceof HPMaxChangeResult) this.hpMaxChange(result)
    else if (result instanceof ShieldChangeResult) this.shieldChange(result)
    else if (result instanceof BuffAddResult) this.buffAdd(result)
    else if (result instanceof BuffUpdateResult) this.buffUpdate(result)
    else if (result instanceof BuffRemoveResult) this.buffRemove(result)
    else if (result instanceof ResurrectResult) this.resurrect(result)
    else if (result instanceof DeadResult) this.die()
  }

  /**
   * The result brings the new health as a finished value, so it is set and not added; hpc is the
   * signed change. With hp 70 and hpc -30 health becomes 70 and the damage taken grows by 30,
   * while a positive hpc leaves that total alone.
   */
  hpChange({ hp, hpc }: HPChangeResult): void {
    this.hp = hp
    if (hpc < 0) this.addHpc(-hpc)
  }

  addHpc(amount: number): void {
    this.hpc += amount
  }

  hpMaxChange({ hpm }: HPMaxChangeResult): void {
    this.hpm = hpm
  }

  shieldChange({ hp }: ShieldChangeResult): void {
    this.hdHp = hp
  }

  buffAdd({ buff }: BuffAddResult): void {
    // A buff without a table row enters neither the list nor a group, which is why the tpl of a
    // group can't be null.
    if (!buff.tpl) return
    this.buffs.push(buff)
    const group = this.buffDic.get(buff.tid)
    if (group) group.buffs.push(buff)
    else this.buffDic.set(buff.tid, { tpl: buff.tpl, buffs: [buff] })
  }

  /**
   * Puts the new object at the index of the old one with the same pid, so the order of arrival
   * survives. A buff that the fighter doesn't have is not added.
   */
  buffUpdate({ buff }: BuffUpdateResult): void {
    if (!buff.tpl) return
    for (const list of [this.buffs, this.buffDic.get(buff.tid)?.buffs]) {
      // Without a group the list is undefined and the index becomes -1, so the write below needs a
      // list that exists.
      const index = list?.findIndex(({ pid }) => pid === buff.pid) ?? -1
      if (index >= 0) list![index] = buff
    }
  }

  /**
   * Hands back the buff that was taken from the flat list, or undefined if no buff there has this
   * pid.
   */
  buffRemove({ buffPid, buffTid }: BuffRemoveResult): Buff | undefined {
    const group = this.buffDic.get(buffTid)
    if (group) take(group.buffs, buffPid)
    // An emptied group leaves the map, so that a tid found in buffDic stands for at least one
    // buff.
    if (!group?.buffs.length) this.buffDic.delete(buffTid)
    return take(this.buffs, buffPid)
  }

  resurrect({ hp }: ResurrectResult): void {
    this.dead = false
    this.hp = hp
  }

  die(): void {
    this.dead = true
    this.hp = 0
  }
}

/**
 * Removes in place, because the hero's list and the group's list must remain the same arrays.
 */
function take(buffs: Buff[], pid: number): Buff | undefined {
  const index = buffs.findIndex(buff => buff.pid === pid)
  return index < 0 ? undefined : buffs.splice(index, 1)[0]
}

/** The player behind a side: acts, but takes no results. */
export class Leader extends PidData {
  sex = 0
  hallow: LeaderGear | null = null
  halo: LeaderGear | null = null
  tpl: SkinRow | null = null
  hallowTpl: TplRow<typeof TplType.Hallow> | null = null
  haloTpl: TplRow<typeof TplType.Halo> | null = null

  /**
   * Gear that is left out is reset to null together with its row, and gear whose type is 0 gets no
   * row either.
   */
  updateSideData(sex: number, hallow: LeaderGear | null = null, halo: LeaderGear | null = null): void {
    this.sex = sex
    this.hallow = hallow
    this.halo = halo
    this.tpl = Game.tpl.getInfo(TplType.skin, null, { gender: sex, default: 1 })[0] ?? null
    this.hallowTpl = hallow?.type ? Game.tpl.getInfo(TplType.Hallow, hallow.type) : null
    this.haloTpl = halo?.type ? Game.tpl.getInfo(TplType.Halo, halo.type) : null
  }
}

export class Team {
  readonly team: Side
  readonly heros: Hero[]
  readonly leader?: Leader

  constructor({ team, heros, leader }: TeamRecord) {
    this.team = team
    this.heros = heros.map(hero => new Hero(team, hero))
    if (leader) this.leader = new Leader(team, leader.pid)
  }
}
