import type { EquipRow } from '#game/base/data/rows/items'
import { TplType } from '#game/base/tpl/TplType'
import type { Tables } from './tables'

/** Lists the props that feed a kind of gear, each with its experience. */
export type FoodTable =
  | typeof TplType.EquipLevelProp
  | typeof TplType.BadgeLevelProp
  | typeof TplType.SpicesLevelProp
  | typeof TplType.FurRecovery

/** How many steps that much experience leads up. `needed` tells what each takes; `next` is null at the top. */
export function climb(exp: number, needed: (step: number) => number | null | undefined) {
  let rest = exp
  for (let steps = 0; ; steps++) {
    const next = needed(steps + 1) ?? null
    if (next === null || rest < next) return { steps, rest, next }
    rest -= next
  }
}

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

/** Where that much more experience leads, and its price: each new point is paid at the rate of the step that it goes into. */
export function feedEquip(tables: Tables, { tid, level = 0, exp = 0 }: EquipProgress, added: number) {
  const stepTo = (steps: number) => levelRow(tables, tid, level + steps)
  const priceIn = (steps: number, points: number) => points * (stepTo(steps)?.costRate ?? 0)
  const { steps, rest } = climb(exp + added, step => stepTo(step) && (stepTo(step)!.exp ?? 0))
  // What the piece had before is paid already, and what is left at its last level costs nothing.
  let gold = priceIn(steps + 1, rest) - priceIn(1, exp)
  for (let step = 1; step <= steps; step++) gold += priceIn(step, stepTo(step)!.exp ?? 0)
  return { level: level + steps, exp: rest, gold }
}
