/*
 * Makes skeletons for a food cart and for the hallows out of single pictures, with no limbs to
 * animate. Two scenes are built for each thing, a calm one and a lively one, and then handed out
 * under the full set of motion names, so that a caller can ask for any of those. The table links
 * paths to functions that draw the picture and pass it on with its tint and placing. It is filled
 * by a loop over the hallows before its keys are published as paths.
 */
import { type HallowName, hallows, type Tint, tints } from '../looks'
import { disc, picture, stroke } from '../pictures/draw'
import { ball, form, shine, slab } from '../pictures/figure/form'
import { hallowLight, hallowPicture } from '../pictures/hallows'
import type { Picture } from '../pictures/recipe'
import { type Bit, effect, rising, type Scene } from './effect'
import type { Keys } from './motion'
import type { Skeleton, SkeletonRecipe } from './recipe'

/**
 * A motion listed here but not in the calm set below gets the attack animation.
 */
const motions = ['idle', 'idle1', 'move', 'attack', 'throw', 'cast', 'smash', 'beaten', 'dead', 'default', 'default1']

/**
 * Placing of a thing; what is left out falls back to standing on the ground at full size, in the
 * middle, with no light.
 */
interface ThingLook {
  /**
   * Height of the picture's foot above the ground. A value above 0 also gives the idle scene a
   * larger bob and sparks.
   */
  float?: number
  /**
   * Factor on the picture; the squash, the spread of the sparks and the height of the light follow
   * it.
   */
  size?: number
  /**
   * Sideways shift of the picture and the light behind it.
   */
  x?: number
  /** Shines behind it. */
  light?: Picture
}

/** Things that stand or float on the field: they sway, and hop when their owner strikes. */
function thing(name: string, art: Picture, tint: Tint, { float = 0, size = 1, x = 0, light }: ThingLook): Skeleton {
  const shown: Keys = [[0, 1]]
  // Hides the imported shine within this function. The light is centred on the middle of the
  // scaled picture, hence half the height added to float, and swells from 1.5 to 1.62 and back.
  // Without a light the list is empty.
  const shine = (seconds: number): Bit[] =>
    light
      ? [
          {
            spark: light,
            size: 1.5,
            x,
            y: float + (art.height * size) / 2,
            tracks: {
              opacity: shown,
              scale: [
                [0, 0],
                [seconds / 2, 0.12],
                [seconds, 0],
              ],
            },
          },
        ]
      : []
  // One hop: up to lift at 45% of the time and down again, with a squash before and a stretch near
  // the top. The foot is the pivot, so the squash does not lift it off the ground. Scale offsets
  // add to size, so they are multiplied by it: at size 0.8 the squash is -0.04, which is 5% of the
  // drawn height.
  const scene = (seconds: number, lift: number, sparkle: boolean): Scene => ({
    seconds,
    bits: [
      ...shine(seconds),
      {
        spark: art,
        size,
        x,
        y: float,
        pivot: [0.5, 0],
        tracks: {
          y: [
            [0, 0],
            [seconds * 0.45, lift],
            [seconds, 0],
          ],
          scaleY: [
            [0, 0],
            [seconds * 0.2, -0.05 * size],
            [seconds * 0.5, 0.04 * size],
            [seconds, 0],
          ],
          opacity: shown,
        },
      },
      ...(sparkle
        ? rising('spark', 5, {
            width: art.width * size * 0.6,
            height: art.height * size * 0.5,
            y: float,
            seconds,
            size: 0.5,
          })
        : []),
    ],
  })
  const skeleton = effect(tint, { idle: scene(2, float ? 10 : 2, float > 0), attack: scene(0.7, 34, true) }, name)
  // Only these two scenes were built; they are taken out before the animations are replaced.
  const { idle, attack } = skeleton.data.animations
  const calm = new Set(['idle', 'idle1', 'move', 'default', 'default1'])
  // Five names get idle and the other six, beaten and dead among them, get attack. The names share
  // the same two objects, so changing one animation in place would change its namesakes too.
  skeleton.data.animations = Object.fromEntries(motions.map(motion => [motion, calm.has(motion) ? idle! : attack!]))
  return skeleton
}

/**
 * Later shapes cover earlier ones: posts, awning, body, counter, pot, bowl, then wheels. The
 * wheels reach down to 240 of 250, close to the lower edge on which the cart stands and is
 * squashed.
 */
const cart = () =>
  picture(300, 250, () =>
    [
      stroke('M52 110 V20 M250 110 V20', '#6b3a1c', 12),
      stroke('M52 110 V20 M250 110 V20', '#b3713a', 6),
      form(
        'M22 40 Q150 -18 280 40 L270 66 Q246 82 222 62 Q196 82 174 62 Q150 82 128 62 Q104 82 80 62 Q56 82 32 66 Z',
        '#f2643d',
        { line: 5, light: [-5, -8], on: [80, 174, 268].map(x => stroke(`M${x - 24} -10 V90`, '#fff3dc', 40)).join('') },
      ),
      form(slab(26, 108, 250, 84, 12), '#d9935a', {
        line: 5,
        light: [-8, -8],
        on: stroke('M20 150 H290', '#a8652f', 4),
      }),
      form(slab(14, 96, 274, 22, 9), '#f0b97c', { line: 5 }),
      form('M96 58 H168 C170 96 156 100 132 100 C108 100 94 96 96 58 Z', '#59636e', { line: 4 }),
      form(ball(132, 59, 38, 9), '#f0a03a', { line: 4 }),
      form(ball(214, 84, 22, 18), '#fff6e4', { line: 4 }),
      ...[84, 222].map(
        x =>
          form(ball(x, 206, 34), '#8a5230', { line: 6 }) +
          disc(x, 206, 22, '#f0c48c') +
          stroke(`M${x - 22} 206 H${x + 22} M${x} 184 V228`, '#8a5230', 5) +
          disc(x, 206, 7, '#6b3a1c'),
      ),
      shine('M40 128 H110', 5, 0.5),
    ].join(''),
  )

const made: Record<string, () => Skeleton | null> = {
  '40000/battle': () => thing('cart', cart(), 'orange', { size: 0.8 }),
}
// The cast is needed because Object.entries gives the keys as plain strings.
for (const [name, tint] of Object.entries(hallows) as [HallowName, Tint][]) {
  // Drawn at the picture's usual size, shrunk to 0.42 and hung 150 above the ground, to the left
  // of the middle.
  made[`${name}/battle`] = () => thing(name, hallowPicture(name), tint, { float: 150, size: 0.42, x: -110 })
  // Seen close up: drawn twice as fine.
  made[`${name}/ui`] = made[`ui/master/hallow/${name}`] = () =>
    thing(`${name}-ui`, hallowPicture(name, 480, 500), tint, { float: 20, size: 0.7, light: hallowLight(tints[tint]) })
}

export const thingSkeletons: SkeletonRecipe = {
  paths: Object.keys(made),
  // Only own keys count, so an inherited name such as 'toString' gives null like any other unknown
  // path.
  make: path => (Object.hasOwn(made, path) ? made[path]!() : null),
}
