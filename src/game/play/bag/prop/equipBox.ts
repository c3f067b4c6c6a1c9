import type { EquipRow, TextCell } from '#game/base/data/rows/items'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import { CampType, JobType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { EquipBoxRow } from '../rows'

export const BoxType = { OnePiece: 1, WholeSet: 2, Random: 3 } as const

const all = [1, 2, 3, 4, 5, 6]

/** Reads "1#3": numbers of jobs or camps. */
const listed = (cell: TextCell | null | undefined): number[] => (isSet(cell) ? String(cell).split('#').map(Number) : [])

export const jobsOf = ({ race }: EquipBoxRow): number[] => (isSet(race) ? listed(race) : all)

/** The camps that a mark may have; `free`: the player chooses one. */
export function campsOf({ campxd, campzx }: EquipBoxRow): { camps: number[]; free: boolean; chosen: boolean } {
  const byChance = isSet(campxd)
  return { camps: listed(byChance ? campxd : campzx), free: !byChance, chosen: isSet(campzx) }
}

/** What the box holds for a job. */
export function piecesOf({ quality, elite, pos }: EquipBoxRow, job: number): EquipRow[] {
  return Game.tpl.getInfo(TplType.Equip, null, { quality, elite, job, ...(pos ? { type: pos } : {}) })
}

interface Picked {
  box: EquipBoxRow
  job: number
  /** 0: none. */
  camp: number
  pieces: readonly EquipRow[]
  piece: EquipRow | null
}

/** The last question before the box is used up. */
export function questionFor({ box, job, camp, pieces, piece }: Picked): string {
  if (box.type === BoxType.Random) return LangTool.getStr(700430, [LangTool.getStr(JobType.getTip(job))])
  const one = box.type === BoxType.OnePiece
  const names = (one ? [piece!] : pieces).map(({ name }) => LangTool.getStr(name))
  if (!camp) return LangTool.getStr(one ? 700429 : 700428, names)
  return LangTool.getStr(one ? 700447 : 700446, [CampType.getName(camp), ...names])
}
