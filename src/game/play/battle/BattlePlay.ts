/*
 * Turns a battle record into rounds, actions and results that can be played and searched.
 * BattlePlay.parse must run before anything else, since it stores the record and builds the
 * rounds; each Round builds its actions, and each Action its children and results. From these,
 * BattlePlay works out which round belongs to a moment, how the fighters stand when a round
 * begins, and which effects are needed. What concerns a side, such as its name or camps, is read
 * straight from the record.
 */
import { HeroData } from '#game/base/data/bag/HeroData'
import type { SkillRow } from '#game/base/data/rows/skills'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { effectRows } from './effect/effectRows'
import { type Hero, Team } from './fighters'
import { type ActionRecord, ActionType, type BattleRecord, type RoundRecord, type Side } from './record'
import { AimResult, type Result, readResult } from './results'

/** One fighter that an active skill aims at, with all that befalls it. */
export class Target {
  readonly results: Result[] = []

  constructor(readonly pid: number) {}
}

export class Action {
  /** Who acts. */
  readonly pid: number
  readonly type: number
  readonly tid?: number
  readonly playTime: number
  /**
   * Missing when the record has no results for the action; the same holds for targets, which stays
   * empty for actions other than active skills.
   */
  readonly results?: Result[]
  readonly targets?: Target[]
  /** What befalls somebody before the first target of an active skill. */
  readonly noneTargetResults?: Result[]
  readonly children: Action[]
  /** Of active skills alone; null when no table knows the skill. */
  readonly tpl: SkillRow | null = null

  constructor(
    readonly roundIndex: number,
    { actorPid, type, tid, playTime, results, children }: ActionRecord,
  ) {
    this.pid = actorPid
    this.type = type
    this.tid = tid
    this.playTime = playTime || 0
    if (type === ActionType.SKILL_ACTIVE && tid) this.tpl = Game.tpl.getInfo(TplType.Skill, tid)
    if (results) {
      // Results that readResult can't turn into an object are dropped, so later code needn't check
      // for null.
      this.results = results.map(readResult).filter(result => result !== null)
      this.targets = []
      if (type === ActionType.SKILL_ACTIVE) {
        const before: Result[] = []
        // Order matters: an AimResult opens a new target, and what follows belongs to it until the
        // next one. From A, aim at 3, B, C, aim at 5, D, target 3 gets B and C, target 5 gets D,
        // and A ends up in noneTargetResults. The flat results keep the aims too.
        for (const result of this.results) {
          if (result instanceof AimResult) this.targets.push(new Target(result.pid))
          else (this.targets.at(-1)?.results ?? before).push(result)
        }
        if (before.length) this.noneTargetResults = before
      }
    }
    // Children are built in the same way to any depth, and belong to the round of their parent.
    this.children = (children ?? []).map(child => new Action(roundIndex, child))
  }
}

export class Round {
  readonly actions: Action[]
  readonly playTime: number

  constructor(
    readonly roundIndex: number,
    { actions }: RoundRecord,
  ) {
    this.actions = actions.map(action => new Action(roundIndex, action))
    // Adds up the actions at the top level; the times of their children aren't counted.
    this.playTime = this.actions.reduce((sum, action) => sum + action.playTime, 0)
  }

  getAct(index: number): Action | undefined {
    return this.actions[index]
  }
}

const SIDES: Side[] = [1, 2]
const withEffects = new Set<number>([ActionType.SKILL_ACTIVE, ActionType.SKILL_POSITIVE, ActionType.SKILL_CHAOS])
const effectColumns = ['startEffect', 'flyEffect', 'castSingleEffect', 'castRangeEffect', 'settleEffect'] as const

/** A battle record in the form in which it is played. */
export class BattlePlay {
  origin!: BattleRecord
  rounds: Round[] = []

  parse(record: BattleRecord): void {
    this.origin = record
    this.rounds = record.rounds.map((round, index) => new Round(index, round))
  }

  getRound(index: number): Round | undefined {
    return this.rounds[index]
  }

  /** The round that plays after so many milliseconds of play time. */
  getStartRoundIndex(elapsed: number): number {
    let total = 0
    // The sum grows inside the test. With rounds of 1000 and 2000 ms, 999 gives index 0, while
    // exactly 1000 gives index 1.
    const index = this.rounds.findIndex(({ playTime }) => (total += playTime) > elapsed)
    // Time beyond the last round stays on that round, and a record without rounds gives 0.
    return index < 0 ? Math.max(0, this.rounds.length - 1) : index
  }

  /** Every fighter as it stands when a round begins, on the slot where it started the fight. */
  getStartTeamData(roundIndex: number): Team[] {
    const { teamBegin } = this.origin
    // The teams are built anew on every call, because the results below are applied to their
    // heroes. A side missing from teamBegin is left out.
    const teams = SIDES.flatMap(side => (teamBegin[side] ? [new Team(teamBegin[side])] : []))
    const heroes = new Map(teams.flatMap(({ heros }) => heros.map(hero => [hero.pid, hero])))
    // Replays what came before the round, not the round itself: index 2 applies rounds 0 and 1,
    // and index 0 or less leaves the teams as they began.
    for (const { actions } of this.rounds.slice(0, Math.max(0, roundIndex)))
      for (const action of actions) this.handleActionResult(heroes, action)
    return teams
  }

  handleActionResult(heroes: ReadonlyMap<number, Hero>, action: Action): void {
    // An action's own results come before those of its children, and results for a pid that isn't
    // on the map are skipped.
    for (const result of action.results ?? []) heroes.get(result.pid)?.apply(result)
    for (const child of action.children) this.handleActionResult(heroes, child)
  }

  private side(side: Side) {
    return side === 1 ? this.origin.side1 : this.origin.side2
  }

  getTeamName(side: Side): string {
    return this.side(side).snapshot.base.name
  }

  getTeamSex(side: Side): number {
    return this.side(side).snapshot.base.sex
  }

  /** Combat power. */
  getCP(side: Side): number {
    return this.side(side).snapshot.base.power
  }

  getTeamCamps(side: Side): number[] {
    // A hero that the table doesn't know, or one without a camp, adds nothing, so the list can be
    // shorter than the team.
    return this.side(side).hs.flatMap(({ hero }) => Game.tpl.getInfo(TplType.Hero, hero.tid)?.camp ?? [])
  }

  getTeamHeroData(side: Side): HeroData[] {
    // The type is written onto the record's own hero object, which is then passed to HeroData.
    return this.side(side).hs.map(({ hero }) => new HeroData(Object.assign(hero, { type: ItemType.Hero })))
  }

  getLeaderData(side: Side) {
    const { hallow, halo, snapshot } = this.side(side)
    return { hallow, halo, sex: snapshot.base.sex }
  }

  /** The skeletons of all skill effects, in the order in which they appear. */
  getEffectArr(): string[] {
    // The set drops repeated paths and keeps the order in which each was first added.
    const paths = new Set<string>()
    for (const { type, tpl } of this.rounds.flatMap(({ actions }) => actions)) {
      // Passes over actions without a skill row, which have no effect columns to read.
      if (!tpl || !withEffects.has(type)) continue
      for (const column of effectColumns) for (const { url } of effectRows(tpl[column])) paths.add(`spine/${url}`)
    }
    return [...paths]
  }
}
