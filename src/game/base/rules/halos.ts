import type { MasterHaloRow } from '#game/base/data/master/haloRows'
import type { HaloRecord } from '#game/base/data/master/records'
import { TplType } from '#game/base/tpl/TplType'
import { type AttrDic, addAll, addText, applyRaises } from './attrs'
import { rowsBy, type Tables } from './tables'

const levelsOf = rowsBy(TplType.MasterHalo, 'type')

/** A halo's levels, from the first on. */
export const haloLevels = (tables: Tables, type: number): readonly MasterHaloRow[] => levelsOf(tables, type)

/** What a halo's next step brings and costs: its next level, or the first one for a halo that sleeps. */
export const haloStep = (tables: Tables, type: number, level = 0): MasterHaloRow | undefined =>
  levelsOf(tables, type).find(({ lv }) => lv === level + 1)

export function haloAttr(tables: Tables, type: number, level: number): AttrDic {
  const attr: AttrDic = {}
  for (const row of levelsOf(tables, type)) if (row.lv <= level) addText(attr, row.upAttr)
  return attr
}

export const totalLevel = (halos: readonly HaloRecord[]): number => halos.reduce((sum, { level }) => sum + level, 0)

/** The tier that all halos reach together. */
export const yokeTier = (tables: Tables, halos: readonly HaloRecord[]) => {
  const total = totalLevel(halos)
  return tables.getInfo(TplType.HaloYoke).findLast(({ id }) => id <= total)
}

export function yokeAttr(tables: Tables, halos: readonly HaloRecord[]): AttrDic {
  const attr: AttrDic = {}
  addText(attr, yokeTier(tables, halos)?.upAttr)
  return attr
}

/** What each hero of a team gains from a halo. Percentages raise only what the halos give themselves. */
export function teamHaloAttr(tables: Tables, halos: readonly HaloRecord[], type: number): AttrDic {
  if (!halos.length || !type) return {}
  const attr = yokeAttr(tables, halos)
  addAll(attr, haloAttr(tables, type, halos.find(halo => halo.type === type)?.level ?? 0))
  return applyRaises(tables, attr)
}

/** The skills that a halo has woken. */
export const haloSkills = (tables: Tables, type: number, level: number): number[] =>
  levelsOf(tables, type).flatMap(({ lv, skill }) => (lv <= level && skill ? skill : []))
