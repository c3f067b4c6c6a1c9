import type { VehicleUpgradeRow } from '#game/base/data/master/vehicleRows'
import type { VehicleRow } from '#game/base/data/rows/items'
import { TplType } from '#game/base/tpl/TplType'
import { rowsBy, type Tables } from './tables'

const levelsOf = rowsBy(TplType.VehicleUpgrade, 'protoId')
const levelAt = rowsBy(TplType.VehicleUpgrade, 'protoId', 'lv')
const starAt = rowsBy(TplType.Vehicle, 'protoId', 'star')

/** A line's row of one enhancement level. */
export const vehicleLevel = (tables: Tables, protoId: number, level: number): VehicleUpgradeRow | undefined =>
  levelAt(tables, protoId, level)[0]

/** How far a vehicle of that star can be enhanced. */
export function vehicleCap(tables: Tables, { protoId, star }: Pick<VehicleRow, 'protoId' | 'star'>): number {
  const rows = levelsOf(tables, protoId)
  return (rows.find(({ needStar }) => (needStar ?? 0) > star) ?? rows.at(-1))?.lv ?? 0
}

/** A line's row of one star. */
export const vehicleStar = (tables: Tables, protoId: number, star: number): VehicleRow | undefined =>
  starAt(tables, protoId, star)[0]

/** What a vehicle's skill does to each target; both bonuses count on the same ground. Without rows they add nothing. */
export function vehicleDamage(
  tables: Tables,
  { protoId, damage }: VehicleRow,
  level: number,
  wikiLevel: number,
): number {
  const { skillUp = 0, damagePer = 0 } = vehicleLevel(tables, protoId, level) ?? {}
  const up = tables.getInfo(TplType.VehicleYoke, wikiLevel)?.up ?? 0
  return Math.floor((((damage ?? 0) + skillUp) * (10000 + damagePer + up)) / 10000)
}
