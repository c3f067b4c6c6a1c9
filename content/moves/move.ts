import type { BuffName } from './buffs'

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

export interface BuffChance {
  buff: BuffName
  rounds: number
  /** In percent; absent: always. */
  chance?: number
}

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
export const growth = (level: number) => 1 + 0.2 * (level - 1)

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
