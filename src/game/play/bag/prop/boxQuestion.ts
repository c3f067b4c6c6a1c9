/*
 * Builds the question asked before an equip box is used, choosing the text by box type and by
 * whether a camp was picked.
 */
import type { EquipBoxRow } from '#game/base/data/bag/rows'
import type { EquipRow } from '#game/base/data/rows/items'
import { BoxType } from '#game/base/rules/boxes'
import { CampType, JobType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'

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
  // A one-piece box needs piece to be set, since a null would throw here.
  const names = (one ? [piece!] : pieces).map(({ name }) => LangTool.getStr(name))
  if (!camp) return LangTool.getStr(one ? 700429 : 700428, names)
  // The camp's name comes first, so the piece names start at the second slot.
  return LangTool.getStr(one ? 700447 : 700446, [CampType.getName(camp), ...names])
}
