/*
 * Plays a whole battle between two teams and returns it as a record for the client to show. Each
 * round runs through the leaders, the fighters by speed and the effects at its end; what happens
 * is gathered in an `Outcome`, noted in the script, and then the fallen are settled. `Harm` and
 * the aiming draw from one set of dice made from the seed, so the order of the rolls is part of
 * the result: one more roll changes everything after it.
 */
import type { AttrDic } from '#game/base/rules/attrs'
import { leaderLevelAttr } from '#game/base/rules/leader'
import {
  type ActionRecord,
  ActionType,
  type BattleRecord,
  type BattleStory,
  HPChangeReason,
  type LeaderGear,
  type PlayerSnapshot,
  ResultType,
  type Side,
  type SideRecord,
  type TeamRecord,
} from '#game/play/battle/record'
import type { Deed, Moment } from '../../content/moves/move'
import { worldTables } from '../../content/table'
import { aimAt } from './aim'
import { Dice } from './dice'
import { Attr, Fighter, type FighterSetup, type Skill } from './fighter'
import { Harm, Outcome } from './harm'
import { Leader, type LeaderSkill } from './leader'
import { Script } from './script'

export interface SideSetup {
  snapshot: PlayerSnapshot
  fighters: FighterSetup[]
  /** Whether the player stands behind the team and takes part. */
  leader?: boolean
  /** What the leader fights with; absent: what the player's level gives. */
  leaderAttrs?: AttrDic
  /** What the hallow, the halo and the vehicle let it do. */
  leaderSkills?: readonly LeaderSkill[]
  /**
   * This and the three fields below are only copied into the record; the fight itself doesn't read
   * them.
   */
  hallow?: LeaderGear
  halo?: LeaderGear
  positionTid?: number
  positionLevel?: number
}

export interface FightSetup {
  /** Names the replay. */
  uid: string
  story: BattleStory
  /** Side 1 attacks: it loses when time is up. */
  sides: [SideSetup, SideSetup]
  /**
   * Starts the dice. Replaying a fight takes the same seed and the same teams.
   */
  seed: number
  /** Server time. */
  now: number
  roundMax?: number
}

/**
 * Wherever both sides are gone through, side 1 comes first, which also settles ties in speed.
 */
const SIDES: Side[] = [1, 2]
/** What a client shows before the first round. */
const OPENING_MS = 4000

/** Computes a whole fight. The same setup always gives the same record. */
export function fight(setup: FightSetup): BattleRecord {
  return new Fight(setup).run()
}

/**
 * Good for one fight: `run` uses up the dice, the fighters and the script.
 */
class Fight {
  private readonly dice: Dice
  private readonly harm: Harm
  private readonly script = new Script()
  /**
   * The fallen stay in this list, since they may rise again; `standing` leaves them out.
   */
  private readonly fighters: Fighter[]
  private readonly leaders: Leader[]
  private readonly teamBegin: Record<Side, TeamRecord>
  private readonly roundMax: number
  private round = 0

  constructor(private readonly setup: FightSetup) {
    this.dice = new Dice(setup.seed)
    this.harm = new Harm(this.dice)
    this.roundMax = setup.roundMax ?? 15
    // The pid tells side and place in the setup: the third fighter of side 2 is 203.
    this.fighters = SIDES.flatMap(side =>
      setup.sides[side - 1]!.fighters.map((fighter, index) => new Fighter(side, side * 100 + index + 1, fighter)),
    )
    this.leaders = SIDES.flatMap(side => {
      const { leader, leaderAttrs, leaderSkills, snapshot } = setup.sides[side - 1]!
      if (!leader) return []
      return new Leader(side, leaderAttrs ?? leaderLevelAttr(worldTables, snapshot.base.level), leaderSkills)
    })
    // Taken before the first round, because `hp` and `pos` change during the fight. It reads
    // `fighters` and `leaders`, so both must be filled by then.
    this.teamBegin = { 1: this.begin(1), 2: this.begin(2) }
  }

  private begin(side: Side): TeamRecord {
    const leader = this.leaders.find(leader => leader.side === side)
    return {
      team: side,
      heros: this.of(side).map(({ pid, setup, tid, level, pos, hp, hpm }) => ({
        pid,
        uid: setup.hero.uid,
        tid,
        level,
        pos,
        hp,
        hpm,
      })),
      ...(leader && { leader: { pid: leader.pid } }),
    }
  }

  private of(side: Side): Fighter[] {
    return this.fighters.filter(fighter => fighter.side === side)
  }

  private standing(side: Side): Fighter[] {
    return this.of(side).filter(({ alive }) => alive)
  }

  private get over(): boolean {
    // True from the outset when a team is empty; then no round is played at all.
    return SIDES.some(side => !this.standing(side).length)
  }

  run(): BattleRecord {
    const { setup, script, roundMax } = this
    while (!this.over && this.round < roundMax) this.playRound()
    const [one, two] = setup.sides
    // Whoever comes late joins at the round that is due: the rounds begin when the teams have walked in.
    const startTime = setup.now + OPENING_MS
    // Side 2 wins as soon as one of its fighters still stands, which covers the end of time. If
    // both teams are down, side 1 wins.
    return {
      uid: setup.uid,
      story: setup.story,
      startTime,
      endTime: startTime + script.playTime,
      roundMax,
      round: script.rounds.length,
      winner: this.standing(2).length ? 2 : 1,
      teamBegin: this.teamBegin,
      side1: sideRecord(one),
      side2: sideRecord(two),
      rounds: script.rounds,
      stat: { 1: this.statOf(1), 2: this.statOf(2) },
    }
  }

  private statOf(side: Side) {
    const leaders = this.leaders.filter(leader => leader.side === side)
    return {
      fighters: [...this.of(side).map(({ stat }) => stat), ...leaders.map(({ stat }) => stat)],
    }
  }

  private playRound(): void {
    this.round++
    // `Harm` holds the round on its own and must be told before anything happens in it.
    this.harm.round = this.round
    this.script.beginRound()
    for (const fighter of this.fighters) fighter.acted = false
    // Habits for the start wake once, before the leaders and before any turn.
    if (this.round === 1) for (const fighter of this.fighters) this.reflex(fighter, 'start')
    for (const leader of this.leaders) this.leaderTurn(leader)
    // The next fighter is looked up anew after each turn, so changed speed and fresh losses count
    // at once. A fight decided in mid-round skips `endRound`.
    for (let next = this.next(); next && !this.over; next = this.next()) this.turn(next)
    if (!this.over) this.endRound()
  }

  /** The quickest who had no turn yet: buffs change the order within a round. */
  private next(): Fighter | undefined {
    // `filter` makes a new array, so the sorting leaves `fighters` in its order.
    return this.fighters
      .filter(({ alive, acted }) => alive && !acted)
      .sort((a, b) => b.get(Attr.Speed) - a.get(Attr.Speed))[0]
  }

  private turn(actor: Fighter): void {
    // Set before the check for a stop: a stopped fighter has used its turn too, and otherwise
    // `next` would return it without end.
    actor.acted = true
    const stopped = actor.has('stop')
    if (stopped) {
      this.script.note(ActionType.BUFF, [{ type: ResultType.BUFF_ANNOUNCE, pid: actor.pid, buffTid: stopped.plan.id }])
      return
    }
    // A dish with `cd` 3 served in round 2 is due again in round 5. A muted fighter strikes a
    // plain blow instead, and its dish stays due.
    const serves = this.round >= actor.dishRound && !actor.has('mute')
    if (serves) actor.dishRound = this.round + (actor.dish.move.cd ?? 1)
    this.useSkill(actor, serves ? actor.dish : actor.blow)
  }

  private useSkill(actor: Fighter, skill: Skill): void {
    const out = this.perform(actor, skill, true)
    const children: ActionRecord[] = []
    // Copied here, before a second blow adds its own fallen to `out.fallen`: `onKill` looks at
    // those of the first blow.
    const fallen = out.fallen.filter(({ side }) => side !== actor.side)
    // Rolls for its chance even when the blow hit nobody; whether it hit is asked below.
    const chase = this.wakes(actor, 'afterHit')
    // A second blow belongs to the first one: the actor strikes on from where it stands.
    if (chase?.move.deed?.power && out.hit.size) {
      const next = this.perform(actor, chase, true)
      next.results.unshift({ type: ResultType.SKILL_ANNOUNCE, pid: actor.pid, skillTid: chase.tid })
      children.push({ actorPid: actor.pid, type: ActionType.SKILL_ACTIVE, tid: actor.blow.tid, results: next.results })
      out.fallen.push(...next.fallen)
    }
    // The blow is recorded before the fallen are settled, so that the client shows it ahead of
    // deaths and last words. Only then come the habits of the actor and of those it hit.
    this.script.skill(actor.pid, skill.tid, out.results, children)
    this.settle(out.fallen)
    if (chase && !chase.move.deed?.power && out.hit.size) this.show(actor, chase)
    if (fallen.length) this.reflex(actor, 'onKill')
    for (const target of out.hit) if (target !== actor) this.reflex(target, 'whenHit')
  }

  /** Does the deed of a skill; with `aimed` each target is named before what befalls it. */
  private perform(actor: Fighter | Leader, { move, damage }: Skill, aimed: boolean, reason?: number): Outcome {
    const out = new Outcome()
    const deed = move.deed!
    const power = deed.power ?? 0
    // Chosen once for the whole deed: nobody takes the place of a target that falls on the way.
    const targets = this.aim(actor, deed)
    for (const target of targets) {
      if (aimed) out.results.push({ type: ResultType.AIM, pid: target.pid })
      if (power) this.harm.strike(out, actor, target, power, reason)
      if (deed.fixed && damage) this.harm.hit(out, actor, target, damage, reason)
      // `Attr.Healing` counts in ten-thousandths. With 2500 of it, an attack of 1000 and `heal`
      // 80, the target gets 80 * 1000 * 1.25 / 100 = 1000.
      const healing = 1 + actor.get(Attr.Healing) / 10000
      const heal = ((deed.heal ?? 0) * actor.get(Attr.Attack) * healing) / 100
      if (heal) this.harm.heal(out, target, heal, HPChangeReason.SKILL_HEAL, actor)
      // A deed that does damage puts its buffs only on those it hit; one without damage puts them
      // on all its targets.
      if (!(power || damage) || out.hit.has(target))
        for (const buff of deed.buffs ?? []) this.harm.putOn(out, actor, target, buff)
      if (deed.toss && target === targets[0]) this.toss(out, target)
    }
    // Leaders stop here, for only a fighter can carry buffs of its own.
    if (!deed.own?.length || actor instanceof Leader) return out
    // Results belong to whoever was named last, so the actor is named again unless it was the last
    // target.
    if (aimed && targets.at(-1) !== actor) out.results.push({ type: ResultType.AIM, pid: actor.pid })
    for (const buff of deed.own) this.harm.putOn(out, actor, actor, buff)
    return out
  }

  private aim(actor: Fighter | Leader, deed: Deed): Fighter[] {
    const other: Side = actor.side === 1 ? 2 : 1
    return aimAt(deed, actor, this.standing(actor.side), this.standing(other), this.dice)
  }

  private toss(out: Outcome, target: Fighter): void {
    if (!target.alive) return
    // Places of the fallen count as taken, so that one who rises doesn't share its place with
    // another.
    const taken = new Set(this.of(target.side).map(({ pos }) => pos))
    const free = Array.from({ length: 10 }, (_, index) => index + 1).filter(pos => !taken.has(pos))
    const [pos] = this.dice.pick(free, 1)
    // With all ten places taken the pick is empty, and the target stays where it is.
    if (!pos) return
    target.pos = pos
    out.results.push({ type: ResultType.MOVE, pid: target.pid, pos })
  }

  private wakes(fighter: Fighter, moment: Moment): Skill | undefined {
    const skill = fighter.reflex(moment)
    // Checked before the roll, so that a habit that can't wake costs no number from the dice. The
    // dead wake for `onDeath` alone.
    if (!skill || this.over || (!fighter.alive && moment !== 'onDeath')) return undefined
    return this.dice.chance(skill.move.chance ?? 100) ? skill : undefined
  }

  private reflex(fighter: Fighter, moment: Moment): void {
    const skill = this.wakes(fighter, moment)
    if (skill) this.show(fighter, skill)
  }

  /** A habit that does its deed without a turn. */
  private show(fighter: Fighter, skill: Skill): void {
    // Unlike `useSkill`, this wakes no `whenHit`, `afterHit` or `onKill`, so two fighters can't
    // answer each other's habits forever.
    const out = this.perform(fighter, skill, false, HPChangeReason.STRIKE_BACK)
    if (!out.results.length) return
    const announce = { type: ResultType.SKILL_ANNOUNCE, pid: fighter.pid, skillTid: skill.tid }
    this.script.note(ActionType.SKILL_POSITIVE, [announce, ...out.results], fighter.pid)
    this.settle(out.fallen)
  }

  /** Who fell loses all buffs, and rises again or has a last word. */
  private settle(fallen: readonly Fighter[]): void {
    for (const fighter of fallen) {
      const { pid } = fighter
      // Read before the buffs are taken off, as this one goes with them: it serves for one rise.
      const rise = fighter.has('rise')
      const out = new Outcome()
      if (rise) out.results.push({ type: ResultType.BUFF_ANNOUNCE, pid, buffTid: rise.plan.id })
      // Goes through a copy, so that removing a buff can't make the loop skip the next.
      for (const buff of [...fighter.buffs]) this.harm.takeOff(out, fighter, buff)
      if (rise) {
        // `value` is a percentage of full health: 30 of 2000 gives 600. At least 1 is left, or
        // rounding could raise somebody with no health.
        fighter.hp = Math.max(1, Math.round((fighter.hpm * rise.value) / 100))
        const { hp } = fighter
        out.results.push({ type: ResultType.RESURRECT, pid, hp, val: hp, triggerType: 1, triggerId: rise.plan.id })
      }
      this.script.note(ActionType.BUFF, out.results)
      if (!rise) this.reflex(fighter, 'onDeath')
    }
  }

  private leaderTurn(leader: Leader): void {
    for (const skill of leader.ready(this.round)) {
      // An earlier skill may have ended the fight, so this is asked before each one.
      if (this.over) return
      const out = this.perform(leader, skill, true, HPChangeReason.PVP)
      this.script.skill(leader.pid, skill.tid, out.results)
      this.settle(out.fallen)
    }
  }

  /**
   * The order matters: buffs hurt and heal first, then the fallen are settled, then habits for the
   * end of the round wake, and last the buffs run out. So a buff still works in its final round.
   */
  private endRound(): void {
    const out = new Outcome()
    for (const fighter of this.fighters) {
      for (const { plan, amount, casterPid } of [...fighter.buffs]) {
        // Stays undefined when the buff's caster isn't one of the fighters.
        const caster = this.fighters.find(({ pid }) => pid === casterPid)
        if (plan.kind === 'hurt') this.harm.hurt(out, fighter, amount, { reason: HPChangeReason.BUFF }, caster)
        else if (plan.kind === 'heal') this.harm.heal(out, fighter, amount, HPChangeReason.BUFF, caster)
      }
    }
    this.script.note(ActionType.BUFF, out.results)
    this.settle(out.fallen)
    for (const fighter of this.fighters) this.reflex(fighter, 'roundEnd')
    const ended = new Outcome()
    for (const fighter of this.fighters)
      for (const buff of [...fighter.buffs])
        if (buff.last && buff.last <= this.round) this.harm.takeOff(ended, fighter, buff)
    this.script.note(ActionType.TIME, ended.results)
  }
}

/**
 * Passes on just the `hero` of each fighter, not the rest of its setup.
 */
function sideRecord({ snapshot, fighters, hallow, halo, positionTid, positionLevel }: SideSetup): SideRecord {
  return { snapshot, hs: fighters.map(({ hero }) => ({ hero })), hallow, halo, positionTid, positionLevel }
}
