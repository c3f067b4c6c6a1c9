/*
 * Builds the store's moving pictures: a cat that beckons, heaps of coins that glitter and coins
 * that rain. Small functions make scenes, `made` names the skeletons built from them, and the
 * recipe hands them out by path.
 */
import { catBody, catPaw, coin, coinHeap } from '../pictures/store'
import { type Bit, effect, rising, type Scene } from './effect'
import type { Keys } from './motion'
import type { Skeleton, SkeletonRecipe } from './recipe'

/**
 * One key holds its value throughout. Without it a bit would stay unseen, since parts start with
 * opacity 0.
 */
const always: Keys = [[0, 1]]

/** Beckons: calmly while it waits, eagerly while it works. */
const cat = (seconds: number, hop: number): Scene => ({
  seconds,
  bits: [
    {
      spark: catPaw,
      x: 150,
      y: 250,
      pivot: [0.5, 0.1],
      angle: 8,
      tracks: {
        opacity: always,
        angle: [
          [0, 0],
          [seconds * 0.5, -34],
          [seconds, 0],
        ],
      },
    },
    {
      spark: catBody,
      pivot: [0.5, 0],
      tracks: {
        opacity: always,
        scaleY: [
          [0, 0],
          [seconds * 0.5, hop],
          [seconds, 0],
        ],
      },
    },
  ],
})

const heap = (rows: number, seed: number): Scene => ({
  seconds: 2,
  bits: [
    { spark: coinHeap(rows, seed), tracks: { opacity: always } },
    ...rising('spark', 4, { width: 460, height: 60, seconds: 2, size: 0.8, tint: 'gold' }),
  ],
})

const rain = (count: number, size: number): Scene => {
  const bits: Bit[] = rising('spark', count, { width: 900, height: 760, seconds: 1.6, size, drop: true })
  // `rising` takes only the name of a spark, so its bits get the coin afterwards. They share one
  // picture object, which `effect` stores once.
  return { seconds: 1.6, bits: bits.map(bit => ({ ...bit, spark: coin })) }
}

const made: Record<string, () => Skeleton> = {
  'store/cat': () => effect('gold', { default: cat(2.2, 0.012), default1: cat(0.5, 0.05) }, 'cat'),
  'store/coinRain': () => effect('gold', { default: rain(16, 0.8), default1: rain(40, 1.1) }, 'coinRain'),
}
for (const layer of [0, 1]) {
  // The last argument names the pictures, so it must differ between skeletons or their paths would
  // clash.
  made[`store/coins${layer}`] = () => effect('gold', { default: heap(1, layer) }, `coins${layer}`)
  made[`store/coinsBig${layer}`] = () => effect('gold', { default: heap(3, layer + 2) }, `coinsBig${layer}`)
}

/**
 * The paths are read here once, so entries must be added to `made` above this line.
 */
export const storeSkeletons: SkeletonRecipe = {
  paths: Object.keys(made),
  make: path => (Object.hasOwn(made, path) ? made[path]!() : null),
}
