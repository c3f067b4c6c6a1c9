import type { AttrRow } from '#game/base/data/rows/attributes'
import { TplType } from '#game/base/tpl/TplType'
import { once, type Tables } from './tables'

// Attributes are written "type:value#type:value" and summed in records by type.

/** Attribute type to value. */
export type AttrDic = Record<number, number>

export interface Attr {
  type: number
  value: number
}

export type AttrText = string | null | undefined

/** The type whose power windows leave out where they speak of the leader. */
const HEALTH = 2

export function readAttrs(text: string, sep1 = '#', sep2 = ':'): Attr[] {
  return text.split(sep1).map(pair => {
    const [type, value] = pair.split(sep2)
    return { type: Number.parseInt(type, 10), value: Number.parseFloat(value) }
  })
}

/** Sums over whole hero lists meet the same texts again and again. The lists are shared: not to be changed. */
const parsed = new Map<string, readonly Attr[]>()

export function addText(target: AttrDic, text: AttrText, factor = 1): void {
  if (!text) return
  let attrs = parsed.get(text)
  if (!attrs) parsed.set(text, (attrs = readAttrs(text)))
  for (const { type, value } of attrs) add(target, type, value * factor)
}

export function add(target: AttrDic, type: number, value: number): void {
  target[type] = (target[type] ?? 0) + value
}

export function addAll(target: AttrDic, source: AttrDic | null | undefined): void {
  if (source) for (const type in source) add(target, Number(type), source[type])
}

const rows = once(() => new Map<number, AttrRow | null>())

/** Asked for each attribute of each hero: a row is looked up once. */
export function attrRow(tables: Tables, type: number): AttrRow | null {
  const known = rows(tables)
  let row = known.get(type)
  if (row === undefined) known.set(type, (row = tables.getInfo(TplType.Attr, type)))
  return row
}

export function powerOf(tables: Tables, attrs: AttrDic): number {
  let sum = 0
  for (const type in attrs) sum += (attrRow(tables, Number(type))?.cp ?? 0) * attrs[type]
  return sum
}

export function powerWithoutHealth(tables: Tables, attrs: AttrDic): number {
  return powerOf(tables, { ...attrs, [HEALTH]: 0 })
}

/** `add` holds the percentages that raise another type. */
export function splitRaises(tables: Tables, attrs: AttrDic): { base: AttrDic; add: AttrDic } {
  const base: AttrDic = {}
  const add: AttrDic = {}
  for (const type in attrs) (attrRow(tables, Number(type))?.additionTarget ? add : base)[type] = attrs[type]
  return { base, add }
}

/**
 * Raises what the record holds by the percentages in it, which then leave it. Of two percentages for one type the
 * one with the higher type number counts.
 */
export function applyRaises(tables: Tables, attrs: AttrDic): AttrDic {
  const { base, add } = splitRaises(tables, attrs)
  const raise: AttrDic = {}
  for (const type in add) raise[attrRow(tables, Number(type))!.additionTarget!] = add[type]
  for (const type in raise) if (base[type]) base[type] = (base[type] * (raise[type] + 10000)) / 10000
  return base
}
