import type {
  BadgeRecord,
  EquipRecord,
  FurnitureRecord,
  HeroRecord,
  ItemRecord,
  PropRecord,
  SpicesRecord,
  TreasureRecord,
  VehicleRecord,
} from '#game/base/data/bag/records'
import { ItemType } from '#game/base/util/def/Type'
import type { Role } from '../feature'
import type {} from '../features/hero/heroes'
import { rowOf } from '../rows'
import { kinds } from './kinds'

type Details = EquipRecord &
  BadgeRecord &
  SpicesRecord &
  FurnitureRecord &
  TreasureRecord &
  VehicleRecord &
  Omit<PropRecord, 'type'>

/** A thing in the bag, with the fields of its kind. */
export type OwnedItem = Required<ItemRecord> & Omit<Details, keyof ItemRecord>
export type OwnedHero = Role['heroes'][number]

declare module '../feature' {
  interface Role {
    /** Everything but heroes and what they wear. */
    items: OwnedItem[]
  }
}

/** Where heroes keep what they wear, by kind. */
const places: Record<number, readonly [place: keyof HeroRecord, map: string]> = {
  [ItemType.Equip]: ['equipsOn', 'equipMap'],
  [ItemType.Spirit]: ['fairiesOn', 'fairyMap'],
  [ItemType.Treasure]: ['treasuresOn', 'treasureMap'],
  [ItemType.Badge]: ['runesOn', 'runeMap'],
  [ItemType.Spices]: ['spicesOn', 'spiceMap'],
}
export const gearKinds = Object.keys(places).map(Number)

/** What a hero wears of a kind, by slot; to be changed in place. Treasures stay in the bag as well. */
export function wornBy(hero: HeroRecord, type: number): Record<string, OwnedItem> {
  const [place, map] = places[type]!
  const holder = ((hero as unknown as Record<string, object>)[place] ??= {}) as Record<
    string,
    Record<string, OwnedItem>
  >
  return (holder[map] ??= {})
}

export interface Found {
  item: OwnedItem
  /** Who wears it, and in which slot; absent while it lies in the bag. */
  hero?: OwnedHero
  pos?: number
}

/** The player's thing with that uid and of that kind, wherever it is. */
export function findItem(role: Role, type: number, uid: string): Found | null {
  const item = role.items.find(item => item.uid === uid && item.type === type)
  if (item) return { item }
  if (!places[type]) return null
  for (const hero of role.heroes.filter(hero => hero[places[type]![0]]))
    for (const [pos, worn] of Object.entries(wornBy(hero, type)))
      if (worn.uid === uid) return { item: worn, hero, pos: Number(pos) }
  return null
}

export const findHero = (role: Role, uid: string): OwnedHero | null =>
  role.heroes.find(hero => hero.uid === uid) ?? null

export const itemsOf = (role: Role, type: number): OwnedItem[] => role.items.filter(item => item.type === type)

const everyCamp = [1, 2, 3, 4, 5, 6]
const fourCamps = [1, 2, 3, 4]

/** Prices such as "any hero of star 5": which star and camps a kind and its number mean. */
export function wanted(type: number, tid: number): { star: number; camps: number[] } | null {
  if (type === 11) return { star: tid, camps: everyCamp }
  if (type === 12) return { star: Math.floor(tid / 10), camps: [tid % 10] }
  if (type === 15) return { star: tid, camps: [5, 6] }
  if (type === 17 || type === 18) return { star: tid, camps: fourCamps }
  return null
}

/** How many the player has. What heroes wear doesn't count. */
export function countOf(role: Role, type: number, tid: number): number {
  const want = wanted(type, tid)
  const fits = (table: 'Hero' | 'Prop', tid: number) => {
    const row = rowOf(kinds[ItemType[table]].table, tid) as { star?: number | null; camp?: number | null }
    return row.star === want!.star && want!.camps.includes(row.camp ?? 0)
  }
  if (want && type !== 18) return role.heroes.filter(hero => fits('Hero', hero.tid)).length
  if (type === ItemType.Hero) return role.heroes.filter(hero => hero.tid === tid).length
  const same = want
    ? itemsOf(role, ItemType.Prop).filter(item => fits('Prop', item.tid))
    : itemsOf(role, type).filter(item => item.tid === tid)
  return same.reduce((sum, { num }) => sum + num, 0)
}
