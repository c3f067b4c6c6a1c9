import type { HeroRecord } from '#game/base/data/bag/records'
import { gradeRow, heroPower, heroState } from '#game/base/rules/hero'
import type { SnapshotBackground } from '#game/base/util/tool/hero/lineups'
import type { FighterStat, Side } from '#game/play/battle/record'
import { heroes, monsters } from '../../content/cast'
import { kitOf } from '../../content/moves'
import type { BuffPlan } from '../../content/moves/buffs'
import { type Moment, type Move, moveAt } from '../../content/moves/move'
import { heroTid, skillLevel, starsOf } from '../../content/stars'
import { worldTables } from '../../content/table'
import '../../content/tables/attributes'
import '../../content/tables/heroes'
import { skillId } from '../../content/tables/skills'

/** Attribute types of the tables. Percentages are in 1/10000; the last group raises the first four. */
export const Attr = {
  Attack: 1,
  Health: 2,
  Defence: 3,
  Speed: 4,
  Critical: 5,
  Toughness: 6,
  Block: 7,
  Damage: 8,
  Armour: 9,
  Hit: 10,
  Dodge: 11,
  Healing: 12,
  Control: 13,
  Will: 14,
  MoreAttack: 16,
  MoreHealth: 17,
  MoreDefence: 18,
  MoreSpeed: 19,
  CriticalDamage: 30,
} as const

const RAISED_BY: Record<number, number> = {
  [Attr.Attack]: Attr.MoreAttack,
  [Attr.Health]: Attr.MoreHealth,
  [Attr.Defence]: Attr.MoreDefence,
  [Attr.Speed]: Attr.MoreSpeed,
}

type Attrs = Record<number, number>

export interface FighterSetup {
  hero: Omit<HeroRecord, 'type'> & { uid: string }
  /** The slot, 1 to 10. */
  pos: number
  /** With all that its player has for it; absent: those of a hero that nobody stands behind. */
  attrs?: Attrs
  /** What raised it from outside at that time. */
  bg?: SnapshotBackground
}

export interface LiveBuff {
  pid: number
  plan: BuffPlan
  casterPid: number
  added: number
  /** The last round in which it works; 0 for ever. */
  last: number
  /** In percent, of what the kind says. */
  value: number
  /** What a tick takes or gives, or what is left of a shield. */
  amount: number
}

export interface Skill {
  move: Move
  tid: number
  /** Of moves with a fixed damage. */
  damage?: number
}

/** Who has a hero id, and the star that it stands for. */
export const byTid = new Map(
  [...heroes, ...monsters].flatMap(member => starsOf(member).map(star => [heroTid(member, star), { member, star }])),
)

export function attrsOf(text: string | undefined): Attrs {
  return Object.fromEntries(
    (text ?? '').split('#').flatMap(pair => {
      const [type, value] = pair.split(':').map(Number)
      return value === undefined ? [] : [[type, value]]
    }),
  )
}

/** One fighter while the fight is computed. */
export class Fighter {
  readonly tid: number
  readonly level: number
  readonly camp: number
  readonly blow: Skill
  readonly dish: Skill
  readonly reflexes: Skill[]
  readonly stat: FighterStat
  readonly buffs: LiveBuff[] = []
  private readonly attrs: Attrs
  pos: number
  hp: number
  hpm: number
  /** Whether it had its turn in this round. */
  acted = false
  /** The first round in which the dish is ready. */
  dishRound: number

  constructor(
    readonly side: Side,
    readonly pid: number,
    readonly setup: FighterSetup,
  ) {
    const { hero, pos, attrs } = setup
    const known = byTid.get(hero.tid)
    if (!known) throw new Error(`Nobody has the hero id ${hero.tid}`)
    const { member, star } = known
    const kit = kitOf(member.protoId)
    const skill = (move: Move, index: number): Skill => {
      const level = skillLevel(star, index)
      return { move: moveAt(move, level), tid: skillId(member.protoId, index, level) }
    }
    this.tid = hero.tid
    this.level = heroState(hero).showLevel
    this.pos = pos
    this.camp = member.camp
    this.blow = skill({ name: kit.blow, flavour: '', deed: { aim: 'nearest', power: 100 } }, 0)
    this.dish = skill(kit.dish, 1)
    const state = heroState(hero)
    const open = gradeRow(worldTables, member.protoId, state.showGrade)?.skillNum ?? 0
    this.reflexes = kit.habits.flatMap((habit, index) =>
      habit.when && index + 2 < open ? skill(habit, index + 2) : [],
    )
    this.attrs = attrs ?? heroPower(worldTables, state).attr
    this.hp = this.hpm = Math.round(this.get(Attr.Health))
    this.dishRound = kit.dish.from ?? 1
    this.stat = { pid, damage: 0, heal: 0, hurt: 0 }
  }

  get alive(): boolean {
    return this.hp > 0
  }

  get shield(): number {
    return this.buffs.reduce((sum, { plan, amount }) => sum + (plan.kind === 'shield' ? amount : 0), 0)
  }

  /** An attribute as it is now, with all buffs. */
  get(type: number): number {
    let value = this.attrs[type] ?? 0
    for (const { plan } of this.buffs) if (plan.attr) value += attrsOf(plan.attr)[type] ?? 0
    const more = RAISED_BY[type]
    return more ? value * Math.max(0.1, 1 + this.get(more) / 10000) : value
  }

  has(kind: BuffPlan['kind']): LiveBuff | undefined {
    return this.buffs.find(({ plan }) => plan.kind === kind)
  }

  reflex(moment: Moment): Skill | undefined {
    return this.reflexes.find(({ move }) => move.when === moment)
  }
}
