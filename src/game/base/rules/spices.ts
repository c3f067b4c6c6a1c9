import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { entriesOf } from './prices'
import { climb } from './strengthen'
import { once, rowsBy, type Tables } from './tables'

/** How spices grow by the experience of what they are fed with. */
export interface SpiceProgress {
  tid: number
  level?: number
  exp?: number
}

const steps = rowsBy(TplType.SpicesUpgradeExp, 'quality', 'lv')

const spiceQuality = (tables: Tables, tid: number): number => tables.getInfo(TplType.Spices, tid)?.quality ?? 0

/** What it takes to reach a level from the one before; undefined above the top. */
export const spiceStep = (tables: Tables, quality: number, lv: number): number | undefined =>
  steps(tables, quality, lv)[0]?.exp

/** The experience of all levels up to each, by quality: long lists ask again and again. */
const sums = once(() => new Map<number, number[]>())

function levelsWorth(tables: Tables, quality: number, level: number): number {
  const known = sums(tables)
  let worth = known.get(quality)
  if (!worth) known.set(quality, (worth = [0]))
  for (let lv = worth.length; lv <= level; lv++) worth.push(worth[lv - 1]! + (spiceStep(tables, quality, lv) ?? 0))
  return worth[level] ?? 0
}

/** What a spice is worth to the one that devours it; what it had towards its next level is lost. */
export function spiceWorth(tables: Tables, { tid, level = 0 }: SpiceProgress): number {
  const row = tables.getInfo(TplType.Spices, tid)
  return (row?.exp ?? 0) + levelsWorth(tables, row?.quality ?? 0, level)
}

/** `rest` at the top is too much, and comes back as props. */
export function feedSpice(tables: Tables, { tid, level = 0, exp = 0 }: SpiceProgress, added: number) {
  const quality = spiceQuality(tables, tid)
  const { steps, rest, next } = climb(exp + added, step => spiceStep(tables, quality, level + step))
  return { level: level + steps, rest, needed: next, top: next === null }
}

/** The quality whose price names the two items of every wash. */
const NAMING_QUALITY = 2

const itemOf = (entry: string): Required<Omit<ItemRecord, 'uid'>> => {
  const [type = 0, tid = 0, num = 1] = entry.split(':').map(Number)
  return { type, tid, num }
}

const washPrice = (tables: Tables, quality: number) =>
  entriesOf(tables.getInfo(TplType.SpicesQuality, quality)?.cost).map(itemOf)

/** What the washes of devoured spices cost. */
export function washReturns(tables: Tables, eaten: readonly { tid: number; randomNum?: number }[]): ItemRecord[] {
  const back = washPrice(tables, NAMING_QUALITY).map(item => ({ ...item, num: 0 }))
  for (const { tid, randomNum = 0 } of eaten) {
    if (!randomNum) continue
    const price = washPrice(tables, spiceQuality(tables, tid))
    for (const [index, item] of back.entries()) item.num += randomNum * (price[index]?.num ?? 0)
  }
  return back[0]?.num ? back : []
}

const feeds = once(tables => tables.getInfo(TplType.SpicesLevelProp).toSorted((a, b) => b.exp - a.exp))

/** Surplus experience in props, the largest first; less than the smallest is lost. */
export function surplusReturns(tables: Tables, surplus: number): ItemRecord[] {
  let left = surplus
  return feeds(tables).flatMap(({ id, exp }) => {
    const num = Math.floor(left / exp)
    left -= num * exp
    return num > 0 ? [{ type: ItemType.Prop, tid: id, num }] : []
  })
}
