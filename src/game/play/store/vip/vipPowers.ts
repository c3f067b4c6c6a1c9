import type { VipRow } from '#game/base/data/player/rows'
import { emSpAwardType } from '#game/base/data/store/StoreSetting'
import { LangTool } from '#game/base/util/tool/LangTool'

type Column = keyof VipRow

const percent = (factor: number) => `${Math.round(100 * factor - 100)}%`

/** What a level may bring for the first time: its column, the value of levels without it, and how it is told. */
const gains: readonly (readonly [Column, text: number, without: 0 | 1, param?: (value: number) => unknown])[] = [
  ['associationCreate', 6001, 0],
  ['battlePlayRate3', 6002, 0, () => 3],
  ['wishCall', 6003, 0],
  ['matchJump', 6017, 0],
  ['protagonistExpUp', 6004, 1, percent],
  ['coinUp', 6005, 1, percent],
  ['heroExpUp', 6006, 1, percent],
  ['goldPointingAdd', 6007, 0, value => value],
  ['wordScore', 6016, 1, percent],
]

/** What every level has, only more of it. */
const amounts: readonly (readonly [Column, text: number])[] = [
  ['backpackCapacity', 6008],
  ['cbgRefresh', 6009],
  ['offlineTime', 6010],
  ['dungeonNum', 6011],
  ['PVPTicketNum', 6012],
  ['assoBossNum', 6013],
]
const DESIGNATION = 6014

/** All that a VIP level allows, as lines; `below` is the level before it. */
export function vipPowers(row: VipRow, below: VipRow | null): { string: string; isNew: boolean }[] {
  const honour = row.spAwardType === emSpAwardType.designation
  return [
    ...(honour ? [{ string: LangTool.getStr(DESIGNATION), isNew: true }] : []),
    ...gains.flatMap(([column, text, without, param]) => {
      const value = Number(row[column] ?? 0)
      if (value <= without) return []
      const isNew = !!below && Number(below[column] ?? 0) === without
      return [{ string: LangTool.getStr(text, param ? [param(value)] : []), isNew }]
    }),
    ...amounts.map(([column, text]) => ({ string: LangTool.getStr(text, [row[column] ?? 0]), isNew: false })),
  ]
}
