/*
 * Lays out six rooms, one for each camp, with their opening days, the heroes who guard them and
 * fifteen stages of enemies and rewards. The place of a room in the list is its camp's number less
 * one, and the tables build their ids and essences from it. Its prey decides who guards it, so
 * that heroes of the room's own camp have the upper hand.
 */
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../../cast'
import { crowd, lineUp } from '../../enemies'
import { attrs, essence, gain, prop } from '../../goods'
import type { PlaceName } from '../../looks'
import { level, opens } from '../../opening'
import { defineTable, text } from '../../table'

opens(5600, '元素圣殿', level(24), 'greek-temple_cyan', 5001)

const STAGES = 15
/** Enemies of the first stage, and what each further one adds. */
const [FIRST, STEP] = [30, 28]

interface Room {
  name: string
  place: PlaceName
  days: string
  /** Whom its own camp beats. */
  prey: number
}

/** In the order of the camps. On Sundays all are open. */
const rooms: Room[] = [
  { name: '水族禁地', place: 'lake', days: '1#4#7', prey: 2 },
  { name: '火族禁地', place: 'chili', days: '2#5#7', prey: 3 },
  { name: '木族禁地', place: 'bamboo', days: '3#6#7', prey: 4 },
  { name: '土族禁地', place: 'dough', days: '1#4#7', prey: 1 },
  { name: '光族禁地', place: 'lantern', days: '2#5#7', prey: 6 },
  { name: '暗族禁地', place: 'night', days: '3#6#7', prey: 5 },
]
/**
 * The empty first entry makes the camp number usable as an index, so camps[1] is the first camp.
 */
const camps = ['', '水', '火', '木', '土', '光', '暗']

/** Guests who sit there for a week each: those whom the room's own camp can deal with. */
const bossesOf = ({ prey }: Room) => heroes.filter(({ camp, bornStar }) => camp === prey && bornStar >= 4).slice(0, 2)

/**
 * Turns count from 0, so the second guest of room 3 is 32. The boss table takes its ids from here,
 * and whoever looks up a row has to use the same function.
 */
export const templePlan = (type: number, turn: number): number => type * 10 + turn + 1

defineTable(
  TplType.ElementTemple,
  rooms.map(({ name, days, prey }, index) => ({
    id: index + 1,
    name: text(name),
    openTime: days,
    restraint: [`${camps[index + 1]}系克制${camps[prey]}系`, `守殿的是${camps[prey]}系`].join('#'),
  })),
  { name: 'text' },
)

// At most two guests for each room, taken in the order of the cast. A newcomer placed earlier in
// the cast can push one out. The second guest gets twice the value for attribute 16.
defineTable(
  TplType.ElementTempleBoss,
  rooms.flatMap((room, index) =>
    bossesOf(room).map(({ protoId }, turn) => ({
      id: templePlan(index + 1, turn),
      proId: protoId,
      posx: 250,
      posy: -40,
      scalex: 0.56,
      scaley: 0.56,
      att: attrs({ 17: 2000, 16: 500 * (turn + 1) }),
    })),
  ),
  { att: 'attrs' },
)

defineTable(
  TplType.ElementTempleLayer,
  rooms.flatMap(({ place }, index) =>
    Array.from({ length: STAGES }, (_, at) => {
      const [type, layer] = [index + 1, at + 1]
      const marks = 4 + 2 * layer
      // Stage 6 of room 2 is row 206. It has four enemies of level 170, drawn from kinds 90100 and
      // 90300. The first win brings 32 marks and 8 essences, later ones 16 and 3.
      return {
        id: type * 100 + layer,
        type,
        layer,
        num: 1 + Math.floor(at / 5),
        camp: type,
        firstReward: [gain({ shards: 30 + 5 * layer }), prop.templeMark(2 * marks), essence(type, 2 + layer)].join('#'),
        reward: [prop.templeMark(marks), essence(type, 1 + Math.floor(layer / 3))].join('#'),
        bg: place,
        enemy: lineUp(
          crowd([90100 + 100 * (at % 5), 90100 + 100 * ((at + 2) % 5)], 3 + Math.floor(at / 5), FIRST + STEP * at, at),
        ),
      }
    }),
  ),
  { type: TplType.ElementTemple, firstReward: 'items', reward: 'items' },
)
