/*
 * Works out what one action does to fighters and writes it into an `Outcome` in the order in which
 * it happens. Blows come through `strike`, which rolls for miss, critical and block, or through
 * `hit`, which doesn't; both end in `hurt`, which wears shields, then health, and notes who fell.
 * `putOn` and `takeOff` change a fighter's buffs, then let `follow` bring the maximum health in
 * line. Fighters are changed in place, and `round` must be current before a buff is put on.
 */
import { HPChangeReason, type ResultRecord, ResultType, ShieldChangeReason } from '#game/play/battle/record'
import { type BuffPlan, buffs } from '../../content/moves/buffs'
import { type BuffChance, FOREVER, worthOf } from '../../content/moves/move'
import { BLOCKED } from '../../content/tables/attributes'
import type { Dice } from './dice'
import { Attr, attrsOf, Fighter, type LiveBuff } from './fighter'

/** A spirit of this camp hits the named one harder. */
const BEATS: Record<number, number> = { 1: 2, 2: 3, 3: 4, 4: 1, 5: 6, 6: 5 }
/**
 * In 1/10000, like the Damage and Armour it is added to: alone it makes a blow 1.15 times as
 * strong.
 */
const ADVANTAGE = 1500
const controls = new Set(['stop', 'mute'])

/** Whoever deals blows: fighters, and leaders behind them. */
export type Striker = Pick<Fighter, 'alive' | 'camp' | 'pid' | 'stat' | 'get'>

/** Where the effects of one action are written: what befell whom, and who fell on the way. */
export class Outcome {
  readonly results: ResultRecord[] = []
  readonly fallen: Fighter[] = []
  /**
   * Whom a blow reached, even if shields took it all. A miss or damage from thorns enters nobody.
   */
  readonly hit = new Set<Fighter>()
}

/** All that one fighter can do to another. */
export class Harm {
  round = 0
  private nextBuff = 1000

  constructor(private readonly dice: Dice) {}

  /** A blow of `power` percent of the attack, that may miss or strike. */
  strike(
    out: Outcome,
    actor: Striker,
    target: Fighter,
    power: number,
    reason: number = HPChangeReason.SKILL_HURT,
  ): void {
    const { dice } = this
    // In percent: Hit 500 against Dodge 2500 leaves 98 - 20 = 78.
    if (!dice.chance(98 + (actor.get(Attr.Hit) - target.get(Attr.Dodge)) / 100)) {
      out.results.push({ type: ResultType.MISS, pid: target.pid })
      return
    }
    const strike = dice.chance(12 + (actor.get(Attr.Critical) - target.get(Attr.Toughness)) / 100)
    const advantage = BEATS[actor.camp] === target.camp
    const attack = actor.get(Attr.Attack)
    const bonus = actor.get(Attr.Damage) - target.get(Attr.Armour) + (advantage ? ADVANTAGE : 0)
    // Attack 1000 with power 100 against Defence 625 gives 2000 * 1000 / 2000 = 1000; advantage
    // makes that 1150, and a critical strike without CriticalDamage 1725, before block and spread.
    // However far Armour exceeds Damage, a fifth gets through.
    const amount =
      ((2 * attack * power) / 100) *
      (attack / (attack + 1.6 * target.get(Attr.Defence))) *
      Math.max(0.2, 1 + bonus / 10000) *
      (strike ? 1.5 + actor.get(Attr.CriticalDamage) / 10000 : 1) *
      (this.blocks(target) ? 1 - BLOCKED / 100 : 1) *
      (0.94 + dice.roll() * 0.12)
    out.hit.add(target)
    const taken = this.hurt(out, target, amount, { reason, strike, advantage }, actor)
    const thorns = target.has('thorns')
    // `taken` counts health alone, so a blow that shields swallow throws nothing back, while one
    // that kills still does. Leaders are no `Fighter` and stay unharmed. The answer goes through
    // `hurt`, not `strike`, so thorns can't set off thorns.
    if (!thorns || !taken || reason !== HPChangeReason.SKILL_HURT || !(actor instanceof Fighter) || !actor.alive) return
    this.hurt(out, actor, (taken * thorns.value) / 100, { reason: HPChangeReason.REBOUND }, target)
  }

  private blocks(target: Fighter): boolean {
    const chance = target.get(Attr.Block) / 100
    return chance > 0 && this.dice.chance(chance)
  }

  /** A blow that never misses and hurts just so much. */
  hit(out: Outcome, actor: Striker, target: Fighter, amount: number, reason: number = HPChangeReason.SKILL_HURT): void {
    out.hit.add(target)
    this.hurt(out, target, amount, { reason }, actor)
  }

  /** Shields take damage first. Answers what was taken from the health. */
  hurt(
    out: Outcome,
    target: Fighter,
    amount: number,
    how: { reason: number; strike?: boolean; advantage?: boolean },
    source?: Striker,
  ): number {
    if (!target.alive) return 0
    // Even an amount that rounds to 0 costs 1. With 120 against a shield of 50 and 60 health, the
    // shield takes 50, 70 are left, and 60 are taken, counted and returned.
    let left = Math.max(1, Math.round(amount))
    const absorbed = Math.min(left, target.shield)
    if (absorbed) {
      left -= absorbed
      this.wearShields(target, absorbed)
      const reason = ShieldChangeReason.ABSORB
      out.results.push({ type: ResultType.SHIELD_CHANGE, pid: target.pid, val: absorbed, hp: target.shield, reason })
    }
    if (!left) return 0
    left = Math.min(left, target.hp)
    target.hp -= left
    target.stat.hurt += left
    if (source) source.stat.damage += left
    out.results.push({ type: ResultType.HP_CHANGE, pid: target.pid, val: -left, hp: target.hp, ...how })
    if (!target.alive) {
      out.results.push({ type: ResultType.DEAD, pid: target.pid })
      out.fallen.push(target)
    }
    return left
  }

  /**
   * Shields earlier in the list wear first; an empty one stays there with amount 0 until its buff
   * is taken off.
   */
  private wearShields(target: Fighter, amount: number): void {
    for (const buff of target.buffs) {
      if (buff.plan.kind !== 'shield') continue
      const worn = Math.min(buff.amount, amount)
      buff.amount -= worn
      amount -= worn
    }
  }

  heal(out: Outcome, target: Fighter, amount: number, reason: number, source?: Striker): void {
    if (!target.alive) return
    const strike = !!source && reason === HPChangeReason.SKILL_HEAL && this.dice.chance(15)
    const val = Math.min(Math.round(amount * (strike ? 1.5 : 1)), target.hpm - target.hp)
    // Full health ends here, and so does the negative amount that `putOn` passes when a buff
    // lowered the maximum.
    if (val <= 0) return
    target.hp += val
    if (source) source.stat.heal += val
    out.results.push({ type: ResultType.HP_CHANGE, pid: target.pid, val, hp: target.hp, strike, reason })
  }

  putOn(out: Outcome, caster: Striker, target: Fighter, state: BuffChance): void {
    const { buff: name, rounds, chance = 100 } = state
    const plan: BuffPlan = buffs[name]
    const { pid } = target
    if (!target.alive) return
    // In percentage points, and it can also help the caster: Control 500 against Will 2500 takes
    // 20 off the chance.
    const resisted = controls.has(plan.kind) ? (caster.get(Attr.Control) - target.get(Attr.Will)) / 100 : 0
    if (!this.dice.chance(chance + resisted)) {
      out.results.push({ type: ResultType.BUFF_ADD_FAIL, pid })
      return
    }
    // Whoever had its turn already feels the buff from the next round on.
    const ticks = plan.kind === 'hurt' || plan.kind === 'heal'
    // Two rounds put on in round 3 last to round 4, or to 5 if the target has acted and the buff
    // doesn't tick.
    const last = rounds >= FOREVER ? 0 : this.round + rounds - (ticks || !target.acted ? 1 : 0)
    // Both are read before the list changes, since `follow` and the heal below need the
    // difference.
    const { shield, hpm } = target
    const known = target.buffs.find(buff => buff.plan === plan && buff.casterPid === caster.pid)
    const value = worthOf(state)
    // The same plan from the same caster is replaced under its old id, so a renewed shield starts
    // full instead of adding up; from another caster it stands beside the first. The amount is
    // fixed by the caster's attack at this moment.
    const fresh: LiveBuff = {
      pid: known?.pid ?? this.nextBuff++,
      plan,
      casterPid: caster.pid,
      added: this.round,
      last,
      value,
      amount: Math.round((caster.get(Attr.Attack) * value) / 100),
    }
    if (known) target.buffs[target.buffs.indexOf(known)] = fresh
    else target.buffs.push(fresh)
    const buff = { pid: fresh.pid, tid: plan.id, casterPid: caster.pid, ra: fresh.added, rr: last }
    out.results.push({ type: known ? ResultType.BUFF_UPDATE : ResultType.BUFF_ADD, pid, buff })
    this.follow(out, target, shield, plan.attr)
    // A higher maximum alone would help nobody who isn't healed.
    this.heal(out, target, target.hpm - hpm, HPChangeReason.BUFF)
  }

  takeOff(out: Outcome, target: Fighter, buff: LiveBuff): void {
    const before = target.shield
    // The buff must be in the list: for a missing one `indexOf` gives -1, and `splice` would drop
    // the last buff.
    target.buffs.splice(target.buffs.indexOf(buff), 1)
    out.results.push({ type: ResultType.BUFF_REMOVE, pid: target.pid, buffPid: buff.pid, buffTid: buff.plan.id })
    this.follow(out, target, before, buff.plan.attr)
  }

  /** What changes with a buff: the shield and the maximum health. */
  private follow(out: Outcome, target: Fighter, shieldBefore: number, attr?: string): void {
    const { pid, shield } = target
    if (shield !== shieldBefore) {
      const reason = ShieldChangeReason.BUFF_CHANGE
      out.results.push({ type: ResultType.SHIELD_CHANGE, pid, val: shield - shieldBefore, hp: shield, reason })
    }
    if (!attrsOf(attr)[Attr.MoreHealth]) return
    // Computed anew from the buffs as they now stand, so the list has to be changed before this
    // call. Health above a lowered maximum is cut off.
    target.hpm = Math.round(target.get(Attr.Health))
    target.hp = Math.min(target.hp, target.hpm)
    out.results.push({ type: ResultType.HP_MAX_CHANGE, pid, hp: target.hp, hpm: target.hpm })
  }
}
