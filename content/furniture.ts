import { BUILDINGS, FLOORS, type Furnishing } from '#game/base/rules/rooms'
import { heroes } from './cast'
import { attrs } from './goods'
import type { Icon } from './looks'

/** Furniture and rooms: what rows are written from, and a server asks too. */

/** How many rooms a player of that level may have. */
export const roomsAt = (level: number): number => Math.min(BUILDINGS * FLOORS, 2 + Math.floor(level / 10))

/** A piece for each place: three large ones, three of middle size, three small ones. */
export const pieces: [name: string, glyph: string][] = [
  ['冰柜', 'fridge'],
  ['碗柜', 'lockers'],
  ['酱菜桶', 'barrel'],
  ['菜谱书桌', 'desk'],
  ['书架', 'bookshelf'],
  ['靠背椅', 'wooden-chair'],
  ['床头灯', 'bed-lamp'],
  ['窗台花', 'flower-pot'],
  ['布谷钟', 'cuckoo-clock'],
]

/** From the plainest on: quality 3, 4 and 5. */
export const makes = [
  { name: '松木', tint: 'brown' },
  { name: '青瓷', tint: 'cyan' },
  { name: '描金', tint: 'gold' },
] as const

export const furnitureTid = (make: number, place: number): number => 6001 + make * 100 + place
export const makeOf = (tid: number): number => Math.floor((tid - 6001) / 100)
const placeOf = (tid: number): number => (tid - 6001) % 100

export const iconOf = (make: number, place: number): Icon => `${pieces[place]![1]}_${makes[make]!.tint}` as Icon

const FULL: Record<number, number> = { 1: 110, 2: 1100, 3: 60 }
const strength = [1, 1.6, 2.4]
const give = (make: number, type: number, part: number) => attrs({ [type]: FULL[type]! * strength[make]! * part })

/** What a piece gives to a hero of its camp, to one of its job, and to the one hero that it was made for. */
export function bonusesOf(tid: number): Required<Pick<Furnishing, 'campAttrStr' | 'jobAttrStr' | 'heroAttrStr'>> {
  const [make, place] = [makeOf(tid), placeOf(tid)]
  return {
    campAttrStr: give(make, 1 + (place % 3), 1),
    jobAttrStr: give(make, 1 + ((place + 1) % 3), 1),
    heroAttrStr: give(make, 1 + ((place + 2) % 3), 1.5),
  }
}

/** The best make is carved for one hero, whose star may rise high enough for a room. */
export const carvedFor = heroes.filter(({ bornStar }) => bornStar >= 4).map(({ protoId }) => protoId)
export const CARVED_MAKE = 2

/** How many of a hundred pieces are of each make; ten at once hold one of the better ones for sure. */
export const shares = [80, 16, 4]
