/*
 * Lists the recipes for the pictures of activities: ready-made banners, coloured backgrounds for a
 * hero, and a set of four pictures for each fair. A recipe pairs a path with a function that draws
 * on demand, and the alternative in braces that was asked for reaches that function as its name.
 * The fairs and camp colours are tables looked up by that name, so the paths and the tables have
 * to agree.
 */
import { tints } from '../looks'
import { across, box, darker, disc, down, lighter, oval, picture, shape } from './draw'
import { solidGlyph } from './glyphs'
import { type Recipe, recipe } from './recipe'
import { banner } from './store'

/** The events at which a material is gathered: its picture, and where it takes place. */
const fairs = {
  sugar: { glyph: 'candy-canes', color: tints.red, place: 'lantern', hero: 50500 },
  melon: { glyph: 'watermelon', color: tints.green, place: 'lake', hero: 10200 },
} as const
type Fair = keyof typeof fairs
/**
 * Becomes 'sugar,melon' and goes into the braces of the four fair recipes below, so a new fair
 * gets its paths by its entry alone.
 */
const names = Object.keys(fairs).join(',')

const tabPicture = (name: string | undefined, size: number) => {
  const { glyph, color } = fairs[name as Fair]
  return picture(100, 100, () => solidGlyph(glyph, 50, 50, size, color))
}

/** Behind a hero, by the camp's colour: rays from the middle of the right side. */
const colors = { hong: tints.red, huang: tints.gold, lan: tints.blue, zi: tints.purple, lv: tints.green } as const
type Ground = keyof typeof colors

const ground = (name: Ground) =>
  picture(1080, 620, () => {
    const color = colors[name]
    // Eighteen rays at steps of 20 degrees close the circle around (790, 330). Each is 1230 long,
    // while the farthest corner lies about 856 away, so no ray ends inside the picture.
    const rays = Array.from({ length: 18 }, (_, index) =>
      shape('M790 330L760 -900H820Z', lighter(color, 0.7), {
        transform: `rotate(${index * 20} 790 330)`,
        opacity: 0.25,
      }),
    )
    // Painted from back to front: the dark layer on the left must come after the rays and the disc
    // to calm them under the words. It fades to nothing at x = 620.
    return [
      box(0, 0, 1080, 620, 0, down(darker(color, 0.25), color, lighter(color, 0.35))),
      ...rays,
      disc(790, 330, 300, lighter(color, 0.6), { opacity: 0.35 }),
      // Words stand here.
      box(0, 0, 620, 620, 0, across(`${darker(color, 0.6)} 0 0.6`, `${darker(color, 0.6)} 1 0`)),
    ].join('')
  })

export const activityRecipes: Recipe[] = [
  recipe('img/activity/sign', () => banner(1080, 420, 'kitchen', 30100)),
  recipe('img/activity/recharge', () => banner(1080, 420, 'dough', 40070)),
  recipe('img/activity/storage', () => banner(1080, 420, 'bamboo', 10200)),
  recipe('img/activity/exchange', () => banner(1080, 360, 'lantern', 20200)),
  recipe('img/activity/calls', () => banner(1080, 700, 'lantern', 20100)),
  recipe('img/activity/training', () => banner(1080, 420, 'kitchen', 30200)),
  recipe('img/activity/sevenlogin/free', () => banner(880, 300, 'lake', 30200)),
  recipe('img/activity/sevenlogin/paid', () => banner(880, 300, 'night', 50500)),
  recipe('img/activity/poster', () => banner(1080, 1684, 'lantern')),
  recipe('img/activity/upstar/bg/{hong,huang,lan,zi,lv}', name => ground(name as Ground)),
  recipe('img/warorder/pass', () => banner(1080, 520, 'lantern')),
  recipe('img/activity/gold', () => banner(1080, 420, 'night', 50500)),
  recipe(`img/activity/icon/{${names}}0`, name => tabPicture(name, 78)),
  recipe(`img/activity/icon/{${names}}1`, name => tabPicture(name, 88)),
  recipe(`img/activity/icon/{${names}}Bg`, name => {
    const { place, hero } = fairs[name as Fair]
    return banner(1080, 900, place, hero)
  }),
  recipe(`img/activity/icon/{${names}}Di`, name => {
    // The blot under a tab picture takes its fair's colour, lightened, with a paler oval on top.
    const { color } = fairs[name as Fair]
    return picture(
      640,
      180,
      () =>
        shape('M18 92 Q120 18 330 30 Q560 18 624 84 Q560 164 320 152 Q110 168 18 92Z', lighter(color, 0.15), {
          opacity: 0.55,
        }) + oval(320, 92, 250, 46, lighter(color, 0.5), { opacity: 0.35 }),
    )
  }),
]
