/*
 * Turns battle puppets into the figures around the pot by rearranging their existing moves. Each
 * maker first gets a puppet with a shadow, then replaces its animations: leaders rename two moves,
 * campers string blows and a rest together, thieves act out a whole visit. A table from path to
 * maker drives the recipe, and a skeleton is built when its path is asked for.
 */
import type { SkeletonAnimation } from '../../src/engine/assets/asset'
import { campers, thieves } from '../camp'
import { heroes } from '../cast'
import { disc, outwards, oval, picture } from '../pictures/draw'
import { ball, form } from '../pictures/figure/form'
import { figureSkeleton } from './figures'
import { animation, type Keys } from './motion'
import type { Skeleton, SkeletonRecipe } from './recipe'

/** The figures around the pot of the main story: ui/zhuxian/… They stir, fight and steal for ever, in one loop each. */

type Section = [move: SkeletonAnimation, start: number]

const shade = picture(230, 50, () =>
  oval(115, 25, 108, 20, outwards([0.5, 0.5, 0.5], '#2b1609 0 0.5', '#2b1609 0.6 0.32', '#2b1609 1 0')),
)

/** A puppet with its shadow, which stays on the ground. */
async function standing(id: number, parent?: string): Promise<Skeleton> {
  const skeleton = await figureSkeleton(id, 'camp')
  const path = 'spine/ui/zhuxian/atlas/shade'
  skeleton.pictures.set(path, shade)
  // The first part is taken as the root. It alone gets the new parent, since the others hang from
  // it.
  const [root, ...parts] = skeleton.data.parts
  // The shadow is a sibling of the root, so hops of the puppet do not lift it, yet it follows the
  // way when there is one.
  const ground = { name: 'ground', parent, picture: path, x: 0, y: 0, pivotX: 0.5, pivotY: 0.5, z: -100 }
  // A joint without a picture that carries puppet and shadow together. Its name is fixed, so a
  // parent passed in has to be 'way'.
  const way = { name: 'way', x: 0, y: 0, pivotX: 0, pivotY: 0, z: 0 }
  skeleton.data.parts = [...(parent ? [way] : []), ground, { ...root!, parent }, ...parts]
  return skeleton
}

/** Several moves as one. Between them every part goes back to its rest; after the last one it stays. */
function inTurn(seconds: number, sections: Section[]): SkeletonAnimation {
  // Keys are copied into new lists, so one move can be used several times.
  const tracks: SkeletonAnimation['tracks'] = {}
  for (const [place, [move, start]] of sections.entries()) {
    for (const [part, properties] of Object.entries(move.tracks)) {
      const own = (tracks[part] ??= {})
      for (const [name, points] of Object.entries(properties) as [keyof typeof properties, [number, number][]][]) {
        // Keys are appended and not sorted, so sections must come in order of time.
        const all = (own[name] ??= [])
        all.push(...points.map(([time, value]): [number, number] => [start + time, value]))
        // A track that ends off its rest gets a 0 key 0.09 after its move; without it the pose
        // would drift slowly into the next section.
        if (place < sections.length - 1 && points.at(-1)![1]) all.push([start + move.seconds + 0.09, 0])
      }
    }
  }
  return { seconds, tracks }
}

const leaders: Record<string, number> = { maoxian_ui_nvzhu: 70100, maoxian_ui_nanzhu: 70200 }

async function leader(id: number): Promise<Skeleton> {
  const skeleton = await standing(id)
  const { idle1, cast } = skeleton.data.animations
  skeleton.data.animations = { guaji1: idle1!, guaji: cast! }
  return skeleton
}

/**
 * Keyed by the hero's job.
 */
const blows: Record<number, string> = { 1: 'attack', 2: 'cast', 3: 'throw', 4: 'attack', 5: 'cast', 6: 'cast' }

/** Each strikes in a rhythm of its own, and now and then with all it has. */
async function camper(id: number): Promise<Skeleton> {
  const skeleton = await standing(id)
  const { idle, smash, ...moves } = skeleton.data.animations
  const blow = moves[blows[heroes.find(({ protoId }) => protoId === id)!.job]!]!
  // The id sets the rhythm: 20300 gives 203 % 5 = 3 and a pause of 0.78. The minimum of 0.3 leaves
  // room for the 0.09 return to rest.
  const pause = 0.3 + ((id / 100) % 5) * 0.16
  const second = blow.seconds + pause
  skeleton.data.animations = {
    guaji: inTurn(second * 2 + idle!.seconds + 0.1, [
      [blow, 0],
      [blow, second],
      [idle!, second * 2],
    ]),
    guaji1: smash!,
  }
  return skeleton
}

const WAY = 520
const LIFE = 7
/**
 * Blows land after the walk in and before the fall at 4.7; the times must stay ascending.
 */
const blowsTaken = [1.7, 2.5, 3.3, 4]
const FALL = 4.7
const GONE = 5.9

const coin = picture(
  64,
  64,
  () =>
    form(ball(32, 32, 27), '#ffc53d', { line: 5, light: [-5, -6] }) + disc(32, 32, 15, '#e8902a', { opacity: 0.55 }),
)

/** A pest walks in from the right, is beaten until it drops what it stole, and the next one comes. */
async function thief(id: number): Promise<Skeleton> {
  const skeleton = await standing(id, 'way')
  const { data, pictures } = skeleton
  const { move, beaten, dead, idle } = data.animations
  // Whole walking cycles nearest to 1.5 seconds: a move of 0.4 gives 4 cycles, and the arrival
  // shifts to 1.6 to match.
  const steps = Math.round(1.5 / move!.seconds)
  const life = inTurn(LIFE, [
    ...Array.from({ length: steps }, (_, step): Section => [move!, step * move!.seconds]),
    ...blowsTaken.map((time): Section => [beaten!, time]),
    [dead!, FALL],
  ])
  const coinPath = 'spine/ui/zhuxian/atlas/coin'
  pictures.set(coinPath, coin)
  // Offsets from rest: scaleX 1 - 2 = -1 mirrors the figure, and opacity 1 - 1 = 0 hides it from
  // 5.9 until the loop restarts.
  const own: Parameters<typeof animation>[1] = {
    // They look to the left.
    way: {
      x: [
        [0, WAY],
        [steps * move!.seconds, 0],
      ],
      scaleX: [[0, -2]],
      opacity: [
        [0, 0],
        [GONE - 0.3, 0],
        [GONE, -1],
        [LIFE, -1],
      ],
    },
  }
  const coins = Array.from({ length: 6 }, (_, index) => {
    const name = `coin${index}`
    const start = FALL + 0.25 + index * 0.07
    // The coins scatter evenly, from -115 to 115 around the thief.
    const [side, far] = [(index - 2.5) * 46, -60 - index * 14]
    const x: Keys = [
      [start, 0],
      [start + 0.35, side],
      [start + 0.7, side],
      [start + 1.2, far - 280],
    ]
    // Up, down to the ground, a short rest, then off to the lower left. The last coin starts at
    // 5.3 and is gone at 6.5, within the 7 seconds.
    const y: Keys = [
      [start, 60],
      [start + 0.22, 190 + (index % 3) * 30],
      [start + 0.45, 8],
      [start + 0.7, 8],
      [start + 1.2, -290],
    ]
    own[name] = {
      x,
      y,
      opacity: [
        [start - 0.02, 0],
        [start, 1],
        [start + 1.12, 1],
        [start + 1.2, 0],
      ],
    }
    // Without a parent the coins are neither mirrored nor faded along with the thief.
    return { name, picture: coinPath, x: 0, y: 0, pivotX: 0.5, pivotY: 0.5, opacity: 0, scale: 0.7, z: 900 + index }
  })
  data.parts.push(...coins)
  Object.assign(life.tracks, animation(LIFE, own).tracks)
  data.animations = { default: life, idle: idle! }
  return skeleton
}

const makers = new Map<string, () => Promise<Skeleton>>([
  ...Object.entries(leaders).map(([name, id]) => [`ui/zhuxian/${name}`, () => leader(id)] as const),
  ...campers.map(({ protoId }) => [`ui/zhuxian/${protoId}`, () => camper(protoId)] as const),
  ...thieves.map(id => [`ui/zhuxian/${id}`, () => thief(id)] as const),
])

export const campRecipe: SkeletonRecipe = {
  paths: [...makers.keys()],
  // An unknown path gives null, a known one a promise.
  make: path => makers.get(path)?.() ?? null,
}
