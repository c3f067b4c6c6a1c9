import type { SkillRow } from '#game/base/data/rows/skills'
import { Handler } from '#game/base/util/Handler'
import { BattleDef } from '../BattleDef'
import type { Action } from '../BattlePlay'
import { BattleTween } from '../BattleTween'
import type { BattleField } from '../field/BattleField'
import type { BattleHero } from '../player/BattleHero'
import type { BattleLeader } from '../player/BattleLeader'
import type { BattleRecord, Side } from '../record'
import { movePoint } from './movePoint'
import { Settling } from './Settling'
import { BANNER_MS, type BannerSource, type SkillBanner } from './SkillBanner'
import { skillCastSound, skillStartSound } from './sounds'

/** What the playback of an action needs of the fight around it. */
export interface Fight {
  record: BattleRecord
  /** The mode's. */
  funcId: number
  field: BattleField
  /** By side, then by the skill's `jnbb`: 1 wide, 2 slim. */
  banners: Readonly<Record<Side, Readonly<Record<number, SkillBanner>>>>
}

const REST_AFTER_BACK = 300
/** Time to read what an unknown skill did. */
const UNKNOWN_SKILL_MS = 600
const ABOVE_ALL = 999
/** Where a leader's banner takes its head from. */
const Source = { Skin: 100, Halo: 101 } as const
/** How the results of an attack come. */
const AttackType = { Bullets: 1, InLine: 2 } as const
const DarkPhase = { Start: 1, Attack: 2 } as const

/** Plays one action of a fight from its first step to the moment at which the next one may begin. */
export class ActionPlay {
  private ended = false
  private readonly settling: Settling

  constructor(
    private readonly fight: Fight,
    private readonly action: Action,
    /** Called once, whatever happens. */
    private readonly next: () => void,
  ) {
    this.settling = new Settling(fight, step => this.safely(step))
  }

  /** A fault in a record or a table may spoil one action, but never stops the fight. */
  private safely(step: () => void): void {
    try {
      step()
    } catch (error) {
      console.error('战斗动作播放错误', this.action, error)
      this.end()
    }
  }

  private end(): void {
    if (this.ended) return
    this.ended = true
    this.next()
  }

  private wait(ms: number | null | undefined, then: () => void): void {
    BattleTween.to(this as object, ms ?? 0, { complete: new Handler(() => this.safely(then)) })
  }

  back(): void {
    this.safely(() => {
      const hero = this.fight.field.hero(this.action.pid)
      const away = hero && (hero.x !== hero.originX || hero.y !== hero.originY)
      const rest = () => {
        this.fight.field.sortActorIndex()
        this.wait(REST_AFTER_BACK, () => this.end())
      }
      if (away) this.go(hero, hero.originX, hero.originY, rest)
      else rest()
    })
  }

  /** What needs no showing: habits, buffs and the passing of time. */
  atOnce(): void {
    this.safely(() => {
      this.settling.byDelay(this.action, { min: 0, max: 0 })
      this.end()
    })
  }

  skill(): void {
    this.safely(() => {
      const { action, fight } = this
      const { tpl, pid } = action
      const hero = fight.field.hero(pid)
      const leader = fight.field.leader(pid)
      if (!hero && !leader) this.end()
      else if (!tpl) this.unknownSkill()
      else if (hero) this.heroSkill(hero, tpl)
      else if (leader) this.leaderSkill(leader, tpl)
    })
  }

  private unknownSkill(): void {
    this.settling.byDelay(this.action, { min: 0, max: 0 })
    this.wait(UNKNOWN_SKILL_MS, () => this.end())
  }

  private heroSkill(hero: BattleHero, skill: SkillRow): void {
    const { team, tpl } = hero.data
    this.wait(this.announce(team, skill, tpl ?? {}), () => {
      this.move(hero, skill)
      this.darken(skill, DarkPhase.Start)
      skillStartSound(skill)
    })
  }

  private leaderSkill(leader: BattleLeader, skill: SkillRow): void {
    const { team, tpl, haloTpl } = leader.data
    const { srcType } = skill
    const source = srcType === Source.Skin ? tpl : srcType === Source.Halo ? (haloTpl as BannerSource | null) : null
    this.wait(source && this.announce(team, skill, source), () => {
      leader.attack(skill)
      this.settling.cast(this.action, leader)
      if (skill.attackType === AttackType.Bullets) this.settling.byBullets(leader, this.action, skill.actionTime ?? 0)
      else this.settling.byDelay(this.action, { min: 0, max: skill.actionTime ?? 0 })
      this.wait(skill.actionTime, () => this.end())
      this.darken(skill, DarkPhase.Start)
      skillStartSound(skill, tpl?.gender)
      skillCastSound(skill, tpl?.gender)
    })
  }

  /** Shows the skill's banner, if it has one, and answers how long the fight waits for it. */
  private announce(side: Side, { jnbb, name }: SkillRow, source: BannerSource): number {
    const banner = this.fight.banners[side][jnbb ?? 0]
    banner?.play(name, source)
    return banner ? BANNER_MS : 0
  }

  private move(hero: BattleHero, skill: SkillRow): void {
    const { moveType, moveOffX } = skill
    const strike = () => this.attack(hero, skill)
    // A skill that names nobody at all is done in the middle of the field.
    const offset = this.action.targets ? (moveOffX ?? 0) : 0
    const point = moveType ? movePoint(moveType, offset, this.targetSpots(moveType), hero.data.team) : null
    if (!moveType) strike()
    else if (point) this.go(hero, point.x, point.y, strike)
    else this.end()
  }

  private go(hero: BattleHero, x: number, y: number, then: () => void): void {
    BattleTween.to<BattleHero>(hero, BattleDef.MOVE_TIME, { x, y, complete: new Handler(() => this.safely(then)) })
  }

  private targetSpots(moveType: number) {
    return (this.action.targets ?? []).flatMap(({ pid }) => {
      const target = this.fight.field.hero(pid)
      if (!target) console.log(`getMovePos${moveType}，目标不是个存在的人`, pid)
      return target ? [{ x: target.originX, y: target.originY, side: target.data.team }] : []
    })
  }

  private attack(hero: BattleHero, skill: SkillRow): void {
    const { attackType, actionTime } = skill
    if (attackType !== AttackType.Bullets && attackType !== AttackType.InLine) hero.zIndex = ABOVE_ALL
    hero.attack(skill)
    this.settling.cast(this.action, hero)
    if (attackType === AttackType.Bullets) this.settling.byBullets(hero, this.action, actionTime ?? 0)
    else this.settling.byDelay(this.action, { min: 0, max: actionTime ?? 0 })
    this.wait(actionTime, () => this.end())
    this.darken(skill, DarkPhase.Attack)
    skillCastSound(skill)
  }

  /** `dark` holds a phase and milliseconds. */
  private darken({ dark }: SkillRow, phase: number): void {
    const [when, ms] = String(dark ?? '')
      .split('#')
      .map(part => Number.parseInt(part, 10) || 0)
    if (when !== phase) return
    const { pid, targets = [] } = this.action
    this.fight.field.darken(new Set([pid, ...targets.map(target => target.pid)]), ms ?? 0)
  }
}
