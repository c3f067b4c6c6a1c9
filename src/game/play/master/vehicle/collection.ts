import { VehicleData } from '#game/base/data/bag/items'
import type { VehicleRow } from '#game/base/data/rows/items'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** An owned vehicle, or the row of one that is missing. */
export type LineEntry = VehicleData | VehicleRow

export interface QualityEntry {
  quality: number
  qDatas: LineEntry[]
}

export const rowOfLine = (entry: LineEntry): VehicleRow => (entry instanceof VehicleData ? entry.tpl : entry)

/** Every line of vehicles by quality, each with the best star that the player has of it, or else that there is. */
export function collection(): QualityEntry[] {
  const groups = new Map<number, Map<number, LineEntry>>()
  const isOwned = (entry: LineEntry) => entry instanceof VehicleData
  // Owned ones come first: no row displaces them.
  for (const entry of [...Game.data.bag.vehicle.list, ...Game.tpl.getInfo(TplType.Vehicle)]) {
    const { quality, protoId, star } = rowOfLine(entry)
    const lines = groups.get(quality) ?? new Map<number, LineEntry>()
    groups.set(quality, lines)
    const best = lines.get(protoId)
    if (!best || (isOwned(best) === isOwned(entry) && star > rowOfLine(best).star)) lines.set(protoId, entry)
  }
  const byKey = <T>(map: Map<number, T>) => [...map].sort(([a], [b]) => a - b)
  return byKey(groups).map(([quality, lines]) => ({ quality, qDatas: byKey(lines).map(([, entry]) => entry) }))
}
