import type { EquipBoxRow } from '#game/base/data/bag/rows'
import type { TextCell } from '#game/base/data/rows/cells'
import type { EquipRow } from '#game/base/data/rows/items'
import { TplType } from '#game/base/tpl/TplType'
import type { Tables } from './tables'

/** What a box of gear gives: a piece of choice, all pieces of a job, or one of them by chance. */
export const BoxType = { OnePiece: 1, WholeSet: 2, Random: 3 } as const

const everyJob = [1, 2, 3, 4, 5, 6]

/** Reads "1#3": numbers of jobs or camps. */
const listed = (cell: TextCell | null | undefined): number[] =>
  cell && cell !== '0' ? String(cell).split('#').map(Number) : []

export const jobsOf = ({ race }: EquipBoxRow): number[] => {
  const jobs = listed(race)
  return jobs.length ? jobs : everyJob
}

export interface CampMarks {
  /** The camps that the mark may have. */
  camps: number[]
  /** The gear has a mark of the player's choice. */
  chosen: boolean
  /** The player may choose another camp than the first. */
  free: boolean
}

export function campsOf({ campxd, campzx }: EquipBoxRow): CampMarks {
  const byChance = listed(campxd)
  const free = !byChance.length
  return { camps: free ? listed(campzx) : byChance, free, chosen: listed(campzx).length > 0 }
}

/** What a box holds for a job, the first slot first. */
export const piecesOf = (tables: Tables, { quality, elite, pos }: EquipBoxRow, job: number): EquipRow[] =>
  tables
    .getInfo(TplType.Equip)
    .filter(row => row.quality === quality && row.elite === elite && row.job === job && (!pos || row.type === pos))
