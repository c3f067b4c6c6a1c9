import type { ItemRecord } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import type { PassLevelRow } from '#game/base/data/warorder/rows'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

/** A level of the pass, or the box after the last one. */
export interface PassStep {
  level: number
  /** None: the box. */
  tpl: PassLevelRow | null
  baseGot: boolean
  /** A pass was bought. */
  advance: boolean
  advanceGot: boolean
}

export const isPending = ({ baseGot, advance, advanceGot }: PassStep): boolean => !baseGot || (advance && !advanceGot)

export function passSteps(): PassStep[] {
  const { levelRows, curOrder, activeType } = Game.data.warOrder
  const { baseGot = [], advanceGot = [] } = curOrder?.level ?? {}
  return levelRows.map(tpl => ({
    level: tpl.level,
    tpl,
    baseGot: baseGot.includes(tpl.level),
    advance: activeType > 0,
    advanceGot: advanceGot.includes(tpl.level),
  }))
}

export function overflowStep(): PassStep {
  const { maxLevel, activeType } = Game.data.warOrder
  return { level: maxLevel + 1, tpl: null, baseGot: true, advance: activeType > 0, advanceGot: false }
}

/** All that some cells hold; of each item one pile. */
export function mergedItems(cells: readonly (ItemsCell | undefined)[]): ItemRecord[] {
  const items: ItemRecord[] = []
  for (const cell of cells) ItemTool.mergeItems(items, ItemTool.splitStr2Arr(cell))
  return items
}
