import type { EquipRow } from '#game/base/data/rows/items'
import { TplType } from '#game/base/tpl/TplType'
import type { Tables } from './tables'

/** How equipment grows by the experience of what it is fed with. */
export interface EquipProgress {
  tid: number
  level?: number
  exp?: number
}

/** What lies between a piece and one of its levels. */
export const levelRow = (tables: Tables, tid: number, level: number) =>
  tables.getInfo(TplType.EquipLevel, 100 * tid + level)

/** The experience that a piece gives when another one eats it. */
export function equipWorth(tables: Tables, { tid, level = 0, exp = 0 }: EquipProgress): number {
  const { exp: own } = tables.getInfo(TplType.Equip, tid) as EquipRow
  return exp + (own ?? 0) + (levelRow(tables, tid, level)?.exp ?? 0)
}

/**
 * Where that much more experience leads, and its price: each point is paid at the rate of the step that it goes into.
 * What the piece had before is paid already, and what is left at its last level costs nothing.
 */
export function feedEquip(tables: Tables, { tid, level = 0, exp = 0 }: EquipProgress, added: number) {
  let left = exp + added
  let paid = exp
  let gold = 0
  let reached = level
  for (let row = levelRow(tables, tid, level + 1); row; row = levelRow(tables, tid, reached + 1)) {
    const needed = row.exp ?? 0
    gold += (Math.min(left, needed) - paid) * (row.costRate ?? 0)
    if (left < needed) break
    left -= needed
    paid = 0
    reached++
  }
  return { level: reached, exp: left, gold }
}
