import type { VehicleData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { vehicleLevel } from '#game/base/rules/vehicles'
import { isSet } from '#game/base/tpl/cells'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

/** What a vehicle brings when it is taken apart or back: what its star is worth, and what its levels cost. */
export function returnsOf({ tpl, level }: VehicleData, worth: ItemsCell | undefined): ItemRecord[] {
  const items: ItemRecord[] = []
  const levels = vehicleLevel(Game.tpl, tpl.protoId, level)?.splitOrBackGet
  for (const cell of [worth, levels]) if (isSet(cell)) ItemTool.mergeItems(items, ItemTool.splitStr2Arr(cell))
  return items
}
