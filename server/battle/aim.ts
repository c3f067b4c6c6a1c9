/*
 * Picks the targets of a deed from the fighters still standing. Positions are turned into columns
 * and heights, by which the aims for near, front and back choose; the others go by health, attack
 * or dice. The lists passed in aren't reordered.
 */
import type { Deed } from '../../content/moves/move'
import type { Dice } from './dice'
import { Attr, type Fighter } from './fighter'

/** 0 stands nearest to the other side. */
const column = ({ pos }: Fighter) => (pos === 0 ? 1 : pos <= 3 ? 0 : pos <= 7 ? 1 : 2)
/** From the top of the field downwards. */
const height = ({ pos }: Pick<Fighter, 'pos'>) => [2, 1, 2, 3, 0.5, 1.5, 2.5, 3.5, 1, 2, 3][pos] ?? 2

const single = new Set<Deed['aim']>(['nearest', 'weakest', 'strongest'])
/**
 * Sorts a copy. Equal values keep their order in the list, so ties fall to whoever stands first
 * there.
 */
const least = (list: Fighter[], value: (fighter: Fighter) => number) => [...list].sort((a, b) => value(a) - value(b))
const share = ({ hp, hpm }: Fighter) => hp / hpm

/** Whom a deed reaches, of those who still stand. */
export function aimAt(
  deed: Deed,
  actor: Pick<Fighter, 'pos'>,
  friends: Fighter[],
  enemies: Fighter[],
  dice: Dice,
): Fighter[] {
  const { aim, count } = deed
  const taunting = enemies.filter(enemy => enemy.has('taunt'))
  // A taunt overrides just the aims in `single`; with several taunting, the first in the list
  // takes it.
  if (single.has(aim) && taunting.length) return taunting.slice(0, 1)
  const line = (columns: number[]) => enemies.filter(enemy => columns.includes(column(enemy)))
  // The first column in this order that has anybody in it, or an empty list when no enemy is left.
  const firstOf = (order: number[]) => order.map(c => line([c])).find(found => found.length) ?? []
  switch (aim) {
    case 'nearest':
      return least(firstOf([0, 1, 2]), enemy => Math.abs(height(enemy) - height(actor))).slice(0, 1)
    case 'front':
      return firstOf([0, 1, 2])
    case 'back':
      return firstOf([2, 1, 0])
    case 'random':
      return dice.pick(enemies, count ?? 1)
    case 'weakest':
      return least(enemies, share).slice(0, 1)
    case 'strongest':
      // Negated, so that the least value is the highest attack.
      return least(enemies, enemy => -enemy.get(Attr.Attack)).slice(0, 1)
    case 'all':
      return enemies
    case 'self':
      // Empty for an actor that isn't among the standing friends, such as a leader.
      return friends.filter(friend => friend === actor)
    case 'hurtFriend':
      return least(friends, share).slice(0, count ?? 1)
    case 'strongestFriend':
      return least(friends, friend => -friend.get(Attr.Attack)).slice(0, 1)
    case 'friends':
      return count ? dice.pick(friends, count) : friends
  }
}
