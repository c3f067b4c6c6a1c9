/*
 * Turns the figures of cast members and skins into recipes for icons, heads, faces, cards and
 * full-length pictures, and adds the plain cards and backdrops that go behind them. The ids are
 * joined into one hole that the figure recipes share; an id comes back from the path as text, is
 * made a number, and picks the figure and, where there is a backdrop, its camp's colour. Strings
 * of shapes are joined back to front, so what comes later covers what came before.
 */
import { campColors, qualityColors } from '../../assets/res/kit/theme'
import { cast } from '../cast'
import { skins } from '../wardrobe'
import { at, box, clip, darker, disc, down, group, lighter, outwards, picture, shape, star, turned } from './draw'
import { figure, figureParts, memberOf } from './figure/figure'
import { type Recipe, recipe } from './recipe'

/** Where the chin of a standing figure is, feet at 0. */
const chinOf = (id: number) => {
  const parts = figureParts(id)
  // The three offsets add up to the chin's height: with -100, -40 and -60 it is -200, and bust
  // moves the figure by 200 to bring the chin to 0 before it scales. A figure that lacks one of
  // these parts throws here.
  return ['hips', 'torso', 'head'].reduce((sum, name) => sum + parts.find(part => part.name === name)!.y, 0)
}

/** The figure with its chin at x y. */
export const bust = (
  id: number,
  x: number,
  y: number,
  scale: number,
  pose?: Record<string, number>,
  leave?: string[],
) => turned(x, y, 0, scale, at(0, -chinOf(id), figure(id, pose, leave)))

/**
 * One hole of ids, such as {3,8}, which recipe spreads into one path for each id.
 */
const known = `{${[...cast.map(member => member.protoId), ...skins.map(({ id }) => id)].join(',')}}`
const unarmed = ['weapon']

/** Light and rays in a camp's colour. */
function aura(width: number, height: number, color: string): string {
  const [x, y] = [width / 2, height * 0.42]
  // The longer side, so that the rays pass the corners: at 420 by 640 the farthest corner is about
  // 426 from their centre.
  const reach = Math.max(width, height)
  // A ray is about 10 degrees wide and the next starts about 25.7 degrees on, which leaves the
  // backdrop visible between them.
  const rays = Array.from({ length: 14 }, (_, index) =>
    group(
      { transform: `rotate(${index * (360 / 14)} ${x} ${y})` },
      shape(`M${x} ${y} L${x - reach * 0.09} ${y - reach} H${x + reach * 0.09} Z`, '#ffffff', { opacity: 0.13 }),
    ),
  ).join('')
  return (
    box(0, 0, width, height, 0, down(lighter(color, 0.45), `${lighter(color, 0.1)} 0.6`, darker(color, 0.3))) +
    rays +
    disc(x, y, reach * 0.55, outwards([0.5, 0.5, 0.5], '#fffbe8 0 0.85', '#fffbe8 1 0')) +
    [
      [0.14, 0.16, 10],
      [0.86, 0.12, 14],
      [0.08, 0.6, 7],
      [0.92, 0.5, 9],
      [0.78, 0.78, 7],
    ]
      .map(([px, py, size]) =>
        shape(star(width * px!, height * py!, size!, size! * 0.3, 4), '#ffffff', { opacity: 0.75 }),
      )
      .join('')
  )
}

/**
 * The camp must be a key of campColors; the cast is for the type alone and checks nothing.
 */
const campOf = (id: number) => campColors[memberOf(id).camp as 1]
/**
 * A width of 186 with an inset of 13 leaves a window 160 wide. With inset and r at 0 it cuts only
 * at the picture's edges.
 */
const cut = (width: number, height: number, r: number, inset: number, ...inner: string[]) =>
  group({ 'clip-path': clip(box(inset, inset, width - 2 * inset, height - 2 * inset, r, '#000')) }, ...inner)

/**
 * Holes reach the drawer in their order, so forms with two of them take the id second and draw the
 * same picture under both prefixes. The empty pose in some calls is there to reach the argument
 * that leaves the weapon out.
 */
export const portraitRecipes: Recipe[] = [
  // For the frames of the hero grid, which shine through.
  recipe(`img/icon/${known}`, id =>
    picture(186, 186, () => cut(186, 186, 22, 13, bust(Number(id), 92, 160, 0.56, {}, unarmed))),
  ),
  // For round masks: filled to the edges.
  recipe(`img/icon/head${known}`, id =>
    picture(160, 160, () => aura(160, 160, campOf(Number(id))) + bust(Number(id), 79, 138, 0.53, {}, unarmed)),
  ),
  recipe(`img/hero/face${known}`, id =>
    picture(190, 240, () => cut(190, 240, 20, 9, bust(Number(id), 94, 192, 0.6, {}, unarmed))),
  ),
  recipe(`img/hero/{card,kapai/kp}${known}`, (_, id) =>
    picture(
      420,
      640,
      () =>
        aura(420, 640, campOf(Number(id))) +
        bust(Number(id), 204, 420, 1.22) +
        box(0, 480, 420, 160, 0, down('#3a1710 0 0', '#3a1710 1 0.55')),
      { quality: 86 },
    ),
  ),
  recipe(`img/hero/{full,fullimg/}${known}`, (_, id) =>
    picture(900, 1080, () => turned(440, 1050, 0, 1.86, figure(Number(id))), { quality: 84 }),
  ),
  recipe(`img/hero/bobao/wide${known}`, id =>
    picture(560, 240, () => cut(560, 240, 0, 0, bust(Number(id), 280, 216, 0.84)), { quality: 86 }),
  ),
  recipe(`img/hero/bobao/slim${known}`, id =>
    picture(300, 160, () => cut(300, 160, 0, 0, bust(Number(id), 150, 148, 0.56)), { quality: 86 }),
  ),

  // The card behind a face in lists of heroes.
  recipe('img/hero/atlas/bag/quality{0-8}', quality => {
    // The hole admits 0 to 8, so qualityColors needs an entry for each of these nine.
    const color = qualityColors[Number(quality) as 0]
    return picture(190, 240, () =>
      [
        box(2, 3, 186, 236, 24, '#4a2010', { opacity: 0.3 }),
        box(1, 0, 188, 237, 24, darker(color, 0.45)),
        box(3.5, 2.5, 183, 231, 22, down(lighter(color, 0.55), color)),
        box(9, 8, 172, 220, 17, down(lighter(color, 0.5), `${color} 0.75`, darker(color, 0.25))),
        box(9, 8, 172, 220, 17, outwards([0.5, 0.35, 0.6], '#fffdf0 0 0.9', '#fffdf0 1 0')),
        box(10.5, 9.5, 169, 217, 16, 'none', { stroke: '#ffffff', 'stroke-width': 2, opacity: 0.55 }),
      ].join(''),
    )
  }),
  recipe('img/{hero/develop/atlas/peiyang/quality,position/preview/atlas/tx}{0-8}', (_, quality) => {
    // Two prefixes and nine qualities give 18 paths, and the prefix does not change the picture.
    const color = qualityColors[Number(quality) as 0]
    return picture(
      140,
      140,
      () =>
        box(2, 2, 136, 136, 28, darker(color, 0.4)) +
        box(5, 5, 130, 129, 26, down(lighter(color, 0.5), color)) +
        box(12, 12, 116, 115, 20, down(lighter(color, 0.72), lighter(color, 0.25))),
    )
  }),
  recipe('img/hero/{develop,tujian}/bg_camp{1-6}', (_, camp) =>
    picture(
      540,
      1200,
      () =>
        aura(540, 1200, campColors[Number(camp) as 1]) + box(0, 760, 540, 440, 0, down('#2b1609 0 0', '#2b1609 1 0.5')),
      { quality: 76 },
    ),
  ),
]
