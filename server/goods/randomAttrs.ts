import type { SpicesAttr } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import type { Dice } from '../battle/dice'
import { rowOf } from '../rows'

/** The top level that a new spice's attributes may have. */
const BORN_BEST = 3

/** Random attributes by their rows, from 1. */
export type RandomAttrs = Record<string, SpicesAttr>

const qualityOf = (tid: number) => rowOf(TplType.SpicesQuality, rowOf(TplType.Spices, tid).quality)

/** Attributes that this kind of spice can have, and that aren't taken. */
function freeTypes(tid: number, taken: readonly SpicesAttr[]): number[] {
  const { attRand } = rowOf(TplType.SpicesRandomAttRange, rowOf(TplType.Spices, tid).proID!)
  const types = attRand.split('#').map(entry => Number.parseInt(entry, 10))
  return types.filter(type => !taken.some(attr => attr.type === type))
}

/** What a new spice has; materials have none. */
export function bornAttrs(dice: Dice, tid: number): RandomAttrs {
  if (!rowOf(TplType.Spices, tid).type) return {}
  const types = dice.pick(freeTypes(tid, []), qualityOf(tid).randomNum)
  return Object.fromEntries(
    types.map((type, index) => [index + 1, { type, level: 1 + Math.floor(dice.roll() * BORN_BEST) }]),
  )
}

/** A wash: locked rows keep what they raise and get a new level; what is at its top level stays there. */
export function washAttrs(dice: Dice, tid: number, attrs: RandomAttrs, locked: readonly number[]): RandomAttrs {
  const { goodLv } = qualityOf(tid)
  const kept = Object.keys(attrs).filter(row => locked.includes(Number(row)))
  const taken = kept.map(row => attrs[row]!)
  return Object.fromEntries(
    Object.entries(attrs).map(([row, { type, level }]) => {
      const rolled = level >= goodLv ? goodLv : 1 + Math.floor(dice.roll() * goodLv)
      const attr = { type: kept.includes(row) ? type : dice.pick(freeTypes(tid, taken), 1)[0]!, level: rolled }
      taken.push(attr)
      return [row, attr]
    }),
  )
}
