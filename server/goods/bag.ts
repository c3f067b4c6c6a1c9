import { randomUUID } from 'node:crypto'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvHero, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type {} from '#game/play/hero/messages'
import type {} from '#game/play/notice/messages'
import { goodFor } from '../../content/tables/passing'
import { HOUR } from '../calendar'
import type { Player } from '../feature'
import { features } from '../registry'
import { isHero, type Owned, tellAdded, tellNumbers, tellRemoved } from './changes'
import { type Items, parseItems, sumItems } from './items'
import { inPiles, isKind } from './kinds'
import { gainExp, gainVipPoints } from './leader'
import { gearKinds, type OwnedHero, type OwnedItem, wornBy } from './owned'

/** Money that works at once instead of lying in the bag. */
const atOnce: Record<number, (player: Player, num: number) => void> = {
  [WealthType.W3]: gainExp,
  [WealthType.W16]: gainVipPoints,
}

/** When a new thing spoils, if it does. What comes within the same hour lies in one pile. */
export function endOf(now: number, type: number, tid: number): number | undefined {
  const hours = type === ItemType.Prop ? goodFor[tid] : undefined
  return hours && (Math.floor(now / HOUR) + hours) * HOUR
}

/** A new piece as its feature makes it. */
function make({ role }: Player, type: number, tid: number, chosen?: object): Owned {
  const base = { type, tid, uid: randomUUID() }
  if (type === ItemType.Hero) return { ...base, level: 1, grade: 0 }
  const details = features.map(({ born }) => born?.[type]?.(tid, role))
  return Object.assign({ ...base, num: 1 }, ...details, chosen)
}

/**
 * Puts items into the player's bag and answers the new pieces. Experience and the like count at once.
 * Nothing is lost for want of room: whoever offers heroes asks `heroRoom` first. `chosen`: what the player decided
 * about new pieces, such as a camp mark.
 */
export function give(player: Player, items: Items, chosen?: object): Owned[] {
  const { role } = player
  const grown: OwnedItem[] = []
  const fresh: Owned[] = []
  const now: (() => void)[] = []
  for (const { type, tid, num } of sumItems(parseItems(items))) {
    const effect = type === ItemType.Wealth ? atOnce[tid] : undefined
    if (num <= 0) continue
    if (effect) now.push(() => effect(player, num))
    else if (!isKind(type)) throw new Error(`nobody can own items of kind ${type}`)
    else if (inPiles(type)) {
      const end = endOf(player.now(), type, tid)
      const pile = role.items.find(item => item.type === type && item.tid === tid && item.expireTime === end)
      if (pile) {
        pile.num += num
        grown.push(pile)
      } else fresh.push({ type, tid, num, uid: randomUUID(), ...(end && { expireTime: end }) })
    } else for (let i = 0; i < num; i++) fresh.push(make(player, type, tid, chosen))
  }
  tellNumbers(player, grown)
  put(player, fresh)
  for (const { gained } of features) if (fresh.length) gained?.(player, fresh)
  for (const effect of now) effect()
  return fresh
}

/** The same, with a window that shows what came. */
export function reward(player: Player, items: Items, chosen?: object): Owned[] {
  const records = parseItems(items)
  if (!records.length) return []
  // Pieces that differ from each other are shown as they are; they must be there by then.
  const unlike = ({ type }: ItemRecord) => !inPiles(type) && (!!chosen || features.some(({ born }) => born?.[type]))
  const pieces = give(player, records.filter(unlike), chosen)
  const instanceMap: Record<number, string[]> = {}
  for (const { type, uid } of pieces) (instanceMap[type] ??= []).push(uid)
  const plain = records.filter(item => !unlike(item))
  player.send(MsgSrvNotice.RwdRec, { instanceMap, reward: { items: plain } })
  return [...pieces, ...give(player, plain)]
}

/** Puts pieces that exist already into the bag: gear that was taken off, for instance. */
export function put(player: Player, things: readonly Owned[]): void {
  for (const thing of things) {
    if (isHero(thing)) player.role.heroes.push(thing)
    else player.role.items.push(thing)
  }
  tellAdded(player, things)
}

/**
 * Takes pieces out of the bag by their uids, and answers them; uids that aren't there are passed over.
 * What a hero wore goes back into the bag.
 */
export function remove(player: Player, uids: readonly string[]): Owned[] {
  const { role } = player
  const gone = new Set(uids)
  const leaving = [...role.heroes, ...role.items].filter(({ uid }) => gone.has(uid))
  if (!leaving.length) return []
  put(
    player,
    leaving.filter(isHero).flatMap(hero => undress(player, hero)),
  )
  role.heroes = role.heroes.filter(({ uid }) => !gone.has(uid))
  role.items = role.items.filter(({ uid }) => !gone.has(uid))
  tellRemoved(player, leaving)
  return leaving
}

/** Takes everything off a hero and answers what belongs into the bag; a treasure never left it. */
function undress({ role, send }: Player, hero: OwnedHero): OwnedItem[] {
  return gearKinds.flatMap(type => {
    const worn = wornBy(hero, type)
    const pieces = Object.values(worn)
    for (const slot of Object.keys(worn)) delete worn[slot]
    if (type !== ItemType.Treasure) return pieces
    for (const item of role.items) {
      if (!item.herosOn?.includes(hero.uid)) continue
      item.herosOn = item.herosOn.filter(uid => uid !== hero.uid)
      send(MsgSrvHero.TreasureOffRec, { heroUid: hero.uid, treasure: structuredClone(item) })
    }
    return []
  })
}

/** Puts all that a hero wears into the bag. Whoever asks tells the client how the hero looks now. */
export const strip = (player: Player, hero: OwnedHero): void => put(player, undress(player, hero))
