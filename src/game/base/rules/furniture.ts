import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { climb } from './strengthen'
import type { Tables } from './tables'

/** How furniture grows by what it is made better with. */
export interface FurnitureProgress {
  tid: number
  level?: number
  exp?: number
}

/** Where that much more experience leads. `needed` is null at the top, where `rest` is too much. */
export function feedFurniture(tables: Tables, { level = 0, exp = 0 }: FurnitureProgress, added: number) {
  const { steps, rest, next } = climb(exp + added, step => tables.getInfo(TplType.FurStrengthen, level + step)?.exp)
  return { level: level + steps, rest, needed: next }
}

/** What a piece is worth to another one: all that ever went into it, too. */
export function furnitureWorth(tables: Tables, { tid, level = 0, exp = 0 }: FurnitureProgress): number {
  const paid = tables.getInfo(TplType.FurStrengthen).filter(({ id }) => id <= level)
  return paid.reduce((sum, step) => sum + step.exp, exp + (tables.getInfo(TplType.Furniture, tid)?.exp ?? 0))
}

/** That much worth as material. */
export function planksFor(tables: Tables, worth: number): ItemRecord[] {
  const [{ id: tid, exp }] = tables.getInfo(TplType.FurRecovery) as [{ id: number; exp: number }]
  const num = Math.floor(worth / exp)
  return num ? [{ type: ItemType.Prop, tid, num }] : []
}
