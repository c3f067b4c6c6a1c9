/*
 * Draws a bowl and a wisp of steam and animates them as one two-second loop for the loading
 * screens. The bowl rocks and breathes while three copies of the wisp rise one after another.
 */
import { box, disc, down, oval, picture, shape, stroke } from '../pictures/draw'
import { animation } from './motion'
import type { Skeleton, SkeletonRecipe } from './recipe'

/**
 * Later shapes cover earlier ones: shadow and foot first, then the body, the soup and what floats
 * on it.
 */
const bowl = () =>
  [
    oval(130, 168, 84, 12, '#5b2a10', { opacity: 0.25 }),
    box(88, 146, 84, 22, 8, '#b8442c'),
    shape('M18 66 H242 C240 118 196 152 130 152 S20 118 18 66 Z', down('#fffaf0', '#f2d9b0')),
    shape('M24 84 H236 C235 92 233 99 230 106 H30 C27 99 25 92 24 84 Z', '#e0563a'),
    oval(130, 66, 112, 26, '#fff3dc'),
    oval(130, 67, 99, 20, down('#f7a83c', '#ffcf6e')),
    stroke('M60 68 Q80 56 100 68 T140 68 T180 66', '#ffe9ac', 8),
    disc(176, 64, 14, '#fffdf4'),
    disc(176, 64, 7, '#ff9d2e'),
  ].join('')
const steam = () => stroke('M24 112 C-6 84 50 66 24 40 C8 24 24 12 30 8', '#fffaf0', 12)

/** What moves on the loading screens: a bowl that steams. */
function bowlSkeleton(): Skeleton {
  // The names must match the steam0 to steam2 tracks below. At rest a wisp is invisible; its track
  // alone brings it up. Its base at 104, its height of 120 and the climb of 46 add up to the
  // skeleton's height of 270.
  const wisps = [-58, 0, 58].map((x, i) => ({
    name: `steam${i}`,
    picture: 'img/steam',
    x,
    y: 104,
    pivotX: 0.5,
    pivotY: 0,
    opacity: 0,
  }))
  // A climb takes 1.1 seconds, so the last one, begun at 0.8, is over at 1.9, before the loop
  // restarts.
  const rise = (begin: number) => ({
    y: [[begin, 0], [begin + 1.1, 46]] as [number, number][],
    opacity: [[begin, 0], [begin + 0.4, 0.9], [begin + 1.1, 0]] as [number, number][],
  }) // biome-ignore format: one glance
  return {
    pictures: new Map([
      ['img/bowl', picture(260, 184, bowl)],
      ['img/steam', picture(50, 120, steam)],
    ]),
    data: {
      width: 260,
      height: 270,
      parts: [...wisps, { name: 'bowl', picture: 'img/bowl', x: 0, y: 0, pivotX: 0.5, pivotY: 0 }],
      animations: {
        default: animation(2, {
          bowl: {
            angle: [
              [0, -2],
              [1, 2],
              [2, -2],
            ],
            scaleY: [
              [0, 0],
              [0.5, 0.02],
              [1, 0],
              [1.5, 0.02],
              [2, 0],
            ],
          },
          steam0: rise(0),
          steam1: rise(0.4),
          steam2: rise(0.8),
        }),
      },
    },
  }
}

export const bowlRecipe: SkeletonRecipe = {
  paths: ['ui'],
  make: path => (path === 'ui' ? bowlSkeleton() : null),
}
