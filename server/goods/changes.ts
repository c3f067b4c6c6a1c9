/*
 * Sorts things by kind and sends the client one message for each kind present, so an empty list
 * sends nothing. The bag itself is changed by the callers, such as give and remove.
 */
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import type { Player } from '../feature'
import { type Kind, kinds } from './kinds'
import type { OwnedHero, OwnedItem } from './owned'

export type Owned = OwnedItem | OwnedHero

function byKind<T extends Owned>(things: readonly T[]): Map<Kind, T[]> {
  const groups = new Map<Kind, T[]>()
  for (const thing of things) {
    const type = thing.type as Kind
    const group = groups.get(type)
    if (group) group.push(thing)
    else groups.set(type, [thing])
  }
  return groups
}

/** New things, by one message a kind. */
export function tellAdded({ send }: Player, things: readonly Owned[]): void {
  // The clone keeps the message apart from the live records, which give changes in place when a
  // pile grows.
  for (const [type, list] of byKind(things)) send(kinds[type].added, { list: structuredClone(list) })
}

/** Piles that became larger or smaller. */
export function tellNumbers({ send }: Player, piles: readonly OwnedItem[]): void {
  for (const [type, list] of byKind(piles)) {
    // Here num is the new total, not the difference: a pile of 5 that gained 3 goes out as 8.
    const changes = list.map(({ uid, num = 0 }) => ({ uid, num }))
    send(MsgSrvBag.ChangeNumRec, { type, changes })
  }
}

export function tellRemoved({ send }: Player, things: readonly Owned[]): void {
  for (const [type, list] of byKind(things)) send(MsgSrvBag.DeleteRec, { type, uidList: list.map(({ uid }) => uid) })
}

export const isHero = (thing: Owned): thing is OwnedHero => thing.type === ItemType.Hero
