import { TplType } from '#game/base/tpl/TplType'
import type { Tables } from './tables'

/** Chances are counted in whole hundred-thousandths. */
export const CHANCE_UNITS = 100000

export interface StarShare {
  star: number
  /** A fraction of 1. */
  share: number
}

/** "5:5#4:25#3:70" as fractions, in the order of the text. */
export function starShares(starGroup: string): StarShare[] {
  const entries = starGroup.split('#').map(entry => entry.split(':').map(Number) as [number, number])
  const sum = entries.reduce((total, [, weight]) => total + weight, 0)
  return entries.map(([star, weight]) => ({ star, share: weight / sum }))
}

export interface HeroChance {
  tid: number
  /** A fraction of 1. */
  probability: number
}

/** What a pool publishes for each hero, the likeliest first. Rounded, and yet exactly 1 together. */
export function heroChances(tables: Tables, starGroup: string): HeroChance[] {
  const all = tables.getInfo(TplType.HeroCallProbability)
  const list = starShares(starGroup).flatMap(({ star, share }) => {
    const rows = all.filter(row => Number(row.star) === star)
    const sum = rows.reduce((total, { initialWeight }) => total + initialWeight, 0)
    return rows
      .filter(({ initialWeight }) => initialWeight)
      .map(({ tid, initialWeight }) => ({ tid, units: Math.round((initialWeight / sum) * share * CHANCE_UNITS) }))
  })
  list.sort((a, b) => b.units - a.units)
  const spare = CHANCE_UNITS - list.reduce((total, { units }) => total + units, 0)
  for (const entry of list.slice(0, Math.abs(spare))) entry.units += Math.sign(spare)
  return list.map(({ tid, units }) => ({ tid, probability: units / CHANCE_UNITS }))
}
