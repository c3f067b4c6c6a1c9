import type { LarderFloorRow } from '#game/base/data/wild/larderRows'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'

/** The floors of each tower, from the first. */
const floorTables = [
  TplType.Larder,
  TplType.LarderFire,
  TplType.LarderWater,
  TplType.LarderWood,
  TplType.LarderSoil,
  TplType.LarderLight,
  TplType.LarderDark,
] as const

export type FloorTable = (typeof floorTables)[number]

export const TOWERS = floorTables.length

export const floorTable = (tower: number): FloorTable => floorTables[tower - 1] ?? TplType.Larder

/** What opens a tower, and counts its attempts. */
export const larderFunction = (tower: number): number => (tower === 1 ? FuncId.LarderOpen : FuncId.LarderFourOpen)

/** The function that its fights and formations belong to. */
export const larderFights = (tower: number): number => (tower === 1 ? FuncId.LarderOpen : FuncId.LarderOpen + tower)

/** The line-ups of a floor, in the order of the waves. */
export const floorWaves = ({ monsterId1, monsterId2, monsterId3 }: LarderFloorRow): string[] =>
  [monsterId1, monsterId2, monsterId3].flatMap(lineUp => lineUp || [])
