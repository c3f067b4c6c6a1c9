/*
 * Makes the pictures for the modes outside the city: cards with a place and sometimes a host,
 * tower and room backgrounds, doors, dishes, stars and a map with a winding road. Small tables say
 * which place, glyph or color belongs to which name or number. The recipes at the end build image
 * names from those tables or from number ranges, and the part of a name that varies comes back as
 * a string to look up its row.
 */
import { campColors, campNames } from '../../assets/res/kit/theme'
import { type PlaceName, places } from '../looks'
import { sweetChapters } from '../sweetMap'
import { field } from './backgrounds'
import {
  box,
  darker,
  disc,
  down,
  group,
  lighter,
  outwards,
  oval,
  type Picture,
  picture,
  shape,
  star,
  stroke,
} from './draw'
import { solidGlyph } from './glyphs'
import { scenicCard, slip } from './marks'
import { type Recipe, recipe } from './recipe'

/** What waits outside the city, and who. */
const modes: Record<string, [place: PlaceName, host: number]> = {
  larder: ['larder', 90400],
  findSweetMap: ['teahill', 40070],
  trial: ['arena', 50200],
  elementTemple: ['icelake', 20200],
  worldBoss: ['ember', 90500],
}

/** Where players measure themselves, and who waits there. */
const competitions: Record<string, [place: PlaceName, host: number]> = {
  arena: ['kitchen', 50200],
  tournament: ['arena', 20200],
  race: ['lantern', 40070],
}

/** What smells so good at each checkpoint. */
const dishes: [glyph: string, color: string][] = [
  ['dumpling', '#f2b56a'],
  ['teapot', '#6fb0a0'],
  ['noodles', '#e9a03c'],
  ['honey-jar', '#f0b73c'],
  ['chili-pepper', '#e0503a'],
  ['mushroom', '#c98a5a'],
  ['sushis', '#f08a7a'],
  ['cooking-pot', '#a8704a'],
  ['fried-eggs', '#f6c44e'],
  ['roast-chicken', '#d9742e'],
]

/** A dish on a hummock of grass. */
const hummock = (glyph: string, color: string): Picture =>
  picture(
    260,
    240,
    () =>
      oval(130, 204, 118, 28, '#3a2410', { opacity: 0.25 }) +
      oval(130, 188, 116, 36, down('#b98a52', '#8a5a30')) +
      oval(130, 174, 116, 34, down('#b4d36e', '#7fae48')) +
      oval(130, 166, 74, 19, '#f6e6c2') +
      oval(130, 162, 74, 19, down('#fffdf4', '#f3e2c4')) +
      solidGlyph(glyph, 130, 98, 134, color),
  )

/** The place where scents lead, with the path that the checkpoints stand on. */
const road = (): Picture =>
  picture(
    1080,
    2400,
    () => {
      // Each S continues the bend before it by mirroring its control point, so moving one point
      // also changes the curve after it. The same way is stroked three times, as a wide faint
      // edge, the pale road and a row of small marks, 2 long with gaps of 46.
      const way = 'M20 1900C80 1640 760 1640 720 1460S180 1330 340 1170S800 1080 690 950S500 850 540 700'
      return (
        field(places.teahill, 1080, 2400, 640) +
        stroke(way, '#9a7444', 92, { opacity: 0.35 }) +
        stroke(way, '#f0dcae', 74) +
        stroke(way, '#d9bd84', 8, { 'stroke-dasharray': '2 46' })
      )
    },
    { quality: 78 },
  )

/**
 * Without a lit color the star gets a flat dull fill and no gleam; the edge is drawn in both
 * cases.
 */
const starPicture = (lit: string | null, edge: string): Picture =>
  picture(64, 64, () =>
    group(
      {},
      shape(star(32, 34, 28, 13), lit ? down(lighter(lit, 0.5), lit) : '#c8b49a', {
        stroke: edge,
        'stroke-width': 4,
        'stroke-linejoin': 'round',
      }),
      lit ? disc(24, 26, 4, '#ffffff', { opacity: 0.8 }) : '',
    ),
  )

/** On light ground and on dark, met and not. */
const stars: Record<string, [lit: string | null, edge: string]> = {
  xing: ['#ffb52e', '#b8641a'],
  xing5: [null, '#9a8468'],
  xing7: ['#ffd24e', '#5a3210'],
  xing6: [null, '#3a2a1e'],
}

/**
 * Row 0 belongs to number 1. The room backgrounds take the place from here, the doors take only
 * the glyph.
 */
const rooms: readonly [place: PlaceName, glyph: string][] = [
  ['lake', 'drop'],
  ['chili', 'flame'],
  ['bamboo', 'oak-leaf'],
  ['dough', 'mountains'],
  ['lantern', 'sun'],
  ['night', 'moon'],
]

/** A door of stone with the light of a camp behind it; the last is walled up. */
function door(number: number): Picture {
  // Rooms are looked up by number minus 1, camp colors by the number itself. Door 3 thus takes the
  // leaf of row 2 and camp color 3, while door 7 finds no row and falls back to the linked rings.
  // The gray-brown steps in only if the number has no camp color.
  const [glyph, color] = [rooms[number - 1]?.[1] ?? 'linked-rings', campColors[number] ?? '#a99883']
  // The right side mirrors the left around 150, the middle of the 300 wide picture. With x 8 and
  // top 4, the left wall rises to 114, bends over to the crown at 150 4 and comes down at 292. A
  // larger x gives a narrower arch, so the opening fits inside the frame.
  const arch = (x: number, top: number, foot: number) =>
    `M${x} ${foot}V${top + 110}C${x} ${top + 20} ${140 - x / 4} ${top} 150 ${top}S${300 - x} ${top + 20} ${300 - x} ${top + 110}V${foot}Z`
  // The step is painted last, from 290 to 314, to cover the feet of both arches at 306.
  return picture(300, 330, () =>
    [
      oval(150, 308, 144, 18, '#1c0e06', { opacity: 0.4 }),
      shape(arch(8, 4, 306), down('#f4e6cd', '#b79a78'), { stroke: '#5a3a20', 'stroke-width': 5 }),
      shape(arch(36, 32, 306), down(lighter(color, 0.35), darker(color, 0.3)), {
        stroke: '#5a3a20',
        'stroke-width': 4,
      }),
      disc(150, 150, 96, outwards([0.5, 0.5, 0.5], '#fffbe6 0 0.7', '#fffbe6 1 0')),
      solidGlyph(glyph, 150, 150, 118, lighter(color, 0.1)),
      box(0, 290, 300, 24, 8, down('#e2cda9', '#a5835c')),
    ].join(''),
  )
}

/** Where each tower of the larder temple stands. */
const towerPlaces: PlaceName[] = ['larder', 'ember', 'lake', 'bamboo', 'dough', 'lantern', 'night']

/**
 * A range in a name must not run past the list it reads, since the lookups assume that a row is
 * there: bg3 of the larder reads place 2, the lake, and chapter10 reads dish 9, the last one. The
 * two hub recipes share one folder, so a key may stand in only one of their tables. A new row in
 * one of the named tables adds its picture by itself.
 */
export const wildRecipes: Recipe[] = [
  recipe('img/wild/trial/alone', () => scenicCard(1080, 280, 'arena', 50200)),
  recipe('img/wild/larder/bg{1-7}', tower => scenicCard(1080, 440, towerPlaces[Number(tower) - 1]!)),
  recipe('img/wild/larder/gear', () => picture(72, 72, () => solidGlyph('gears', 36, 36, 64, '#c98a3a'))),
  recipe('img/wild/elementTemple/bg{1-6}', type => scenicCard(1080, 520, rooms[Number(type) - 1]![0])),
  recipe('img/wild/elementTemple/atlas/wz{1-6}', type =>
    slip(`${campNames[Number(type) as 1]}之间`, campColors[Number(type)]!, 152, 56),
  ),
  recipe('img/wild/elementTemple/door{1-7}', number => door(Number(number))),
  recipe(`img/wild/hub/{${Object.keys(modes).join(',')}}`, name => scenicCard(968, 240, ...modes[name!]!)),
  recipe(`img/wild/hub/{${Object.keys(competitions).join(',')}}`, name =>
    scenicCard(968, 388, ...competitions[name!]!),
  ),
  recipe('img/sports/race', () => scenicCard(1080, 900, 'lantern')),
  recipe('img/sports/stage', () => scenicCard(1080, 900, 'arena')),
  recipe('img/wild/findSweetMap/map', road),
  recipe('img/wild/findSweetMap/chapter{1-10}', number => hummock(...dishes[Number(number) - 1]!)),
  recipe(`img/wild/findSweetMap/atlas/{${Object.keys(stars).join(',')}}`, name => starPicture(...stars[name!]!)),
  recipe(`img/wild/findSweetMap/{${sweetChapters.map(({ place }) => place).join(',')}}`, name => {
    // The name was built from this same list, so a chapter is always found. If two chapters had
    // the same place, the first one's host would be drawn.
    const { place, host } = sweetChapters.find(chapter => chapter.place === name)!
    return scenicCard(968, 260, place, host)
  }),
]
