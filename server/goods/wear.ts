import type { Player } from '../feature'
import { put, remove } from './bag'
import { type OwnedHero, type OwnedItem, wornBy } from './owned'

/** Moves a piece of the bag to a hero; what the slot held goes into the bag. */
export function putOn(player: Player, hero: OwnedHero, type: number, slot: number, uid: string): OwnedItem {
  const worn = wornBy(hero, type)
  const [piece] = remove(player, [uid]) as OwnedItem[]
  if (worn[slot]) put(player, [worn[slot]])
  worn[slot] = piece!
  return piece!
}

/** Moves what is in these slots, which differ, into the bag, and answers the slots that held something. */
export function takeOff(player: Player, hero: OwnedHero, type: number, slots: readonly number[]): number[] {
  const worn = wornBy(hero, type)
  const held = slots.filter(slot => Object.hasOwn(worn, slot))
  const pieces = held.map(slot => worn[slot]!)
  for (const slot of held) delete worn[slot]
  if (pieces.length) put(player, pieces)
  return held
}
