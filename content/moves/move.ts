import { type BuffKind, type BuffName, type BuffPlan, buffs } from './buffs'

/** Whom a move reaches. "front" and "back" are the nearest and the farthest column of the other side that still stands. */
export type Aim =
  | 'nearest'
  | 'front'
  | 'back'
  | 'random'
  | 'weakest'
  | 'strongest'
  | 'all'
  | 'self'
  | 'hurtFriend'
  | 'strongestFriend'
  | 'friends'

/** A state of so many rounds ends with the fight. */
export const FOREVER = 9

export interface BuffChance {
  buff: BuffName
  rounds: number
  /** In percent; absent: always. */
  chance?: number
  /** In place of the buff's own value. */
  value?: number
}

export const worthOf = ({ buff, value }: BuffChance): number => value ?? (buffs[buff] as BuffPlan).value ?? 0

/** What happens, in terms that the server fights with; the sentence of the skill's text is made from it too. */
export interface Deed {
  aim: Aim
  /** How many of those at most; absent: all that "aim" names, or one. */
  count?: number
  /** Damage in percent of the attack. */
  power?: number
  /** Damage of a number that whoever acts brings along, whatever the target's defence. */
  fixed?: boolean
  /** Healing in percent of the attack. */
  heal?: number
  buffs?: BuffChance[]
  /** Buffs for whoever acts. */
  own?: BuffChance[]
  /** The first target is thrown onto another free slot of its side. */
  toss?: boolean
}

/** When a passive skill acts by itself. */
export type Moment = 'start' | 'afterHit' | 'whenHit' | 'roundEnd' | 'onKill' | 'onDeath'

export interface Move {
  name: string
  /** The sentence with the soul; the numbers follow by themselves. */
  flavour: string
  /** Active moves: rounds between two uses, and the first round. */
  cd?: number
  from?: number
  deed?: Deed
  /** Passive moves: attributes held all the time, or a moment and its deed, in percent of the time. */
  attr?: string
  when?: Moment
  chance?: number
}

/** What one spirit can do: its plain blow, its great dish, and three habits. */
export interface Kit {
  protoId: number
  blow: string
  dish: Move
  habits: [Move, Move, Move]
}

/** Moves grow with their level: 1, 2, 3 … */
const growth = (level: number) => 1 + 0.2 * (level - 1)

/** A move as it is on a level. Its text and the fight both take their numbers from here. */
export function moveAt(move: Move, level: number): Move {
  const { attr, deed } = move
  if (attr) return { ...move, attr: raised(attr, growth(level)) }
  if (!deed) return move
  const { power, heal } = deed
  if (!power && !heal) return moreOften(move, deed, level)
  const grown = growth(level)
  return { ...move, deed: { ...deed, power: power && power * grown, heal: heal && heal * grown } }
}

const raised = (attr: string, times: number) =>
  attr
    .split('#')
    .map(pair => {
      const [type, value] = pair.split(':')
      return `${type}:${Math.round(Number(value) * times)}`
    })
    .join('#')

/** These are used up before they end: staying for longer would make them no better. */
const usedUp = new Set<BuffKind>(['shield', 'rise'])

/** What only gives states gives them more often, or stronger or for longer when they never fail. */
function moreOften(move: Move, deed: Deed, level: number): Move {
  const likelier = (chance: number) => Math.min(100, chance * growth(level))
  if (move.chance && move.chance < 100) return { ...move, chance: likelier(move.chance) }
  const grow = (state: BuffChance): BuffChance => {
    if (state.chance) return { ...state, chance: likelier(state.chance) }
    if (usedUp.has(buffs[state.buff].kind)) return { ...state, value: worthOf(state) * growth(level) }
    return { ...state, rounds: state.rounds + level - 1 }
  }
  return { ...move, deed: { ...deed, buffs: deed.buffs?.map(grow), own: deed.own?.map(grow) } }
}

export const dish = (name: string, flavour: string, deed: Deed, cd = 3, from = 2): Move => ({
  name,
  flavour,
  deed,
  cd,
  from,
})
export const trait = (name: string, flavour: string, attr: string): Move => ({ name, flavour, attr })
export const reflex = (name: string, flavour: string, when: Moment, deed: Deed, chance = 100): Move => ({
  name,
  flavour,
  when,
  deed,
  chance,
})
export const buff = (name: BuffName, rounds = 2, chance?: number): BuffChance => ({ buff: name, rounds, chance })
