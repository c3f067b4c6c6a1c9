import { TplType } from '#game/base/tpl/TplType'
import { type AttrDic, addAll, addText, applyRaises, powerWithoutHealth, splitRaises } from './attrs'
import type { Tables } from './tables'

/** The sum of `upAttr` of all rows up to an id. */
function upAttrsTo(rows: readonly { id: number; upAttr?: string | null }[], id: number): AttrDic {
  const attr: AttrDic = {}
  for (const row of rows) if (row.id <= id) addText(attr, row.upAttr)
  return attr
}

export const leaderLevelAttr = (tables: Tables, level: number) =>
  upAttrsTo(tables.getInfo(TplType.MasterUpGrade), level)
export const leaderGradeAttr = (tables: Tables, grade: number) => upAttrsTo(tables.getInfo(TplType.MasterGrade), grade)

/** What the clothes bring that the leader wears; 0: the first ones. */
export function leaderSkinAttr(tables: Tables, skin: number): AttrDic {
  const attr: AttrDic = {}
  if (skin) addText(attr, tables.getInfo(TplType.skin, skin)?.attr)
  return attr
}

/**
 * The leader's attributes and combat power. Percentages raise what the levels gave, not the other sources; they stay
 * in the record, for windows to show.
 */
export function leaderPower(tables: Tables, level: AttrDic, others: readonly AttrDic[]): { attr: AttrDic; cp: number } {
  const sum: AttrDic = {}
  for (const other of others) addAll(sum, other)
  const { add, base } = splitRaises(tables, sum)
  const raised = { ...level }
  addAll(raised, add)
  const attr = applyRaises(tables, raised)
  addAll(attr, base)
  addAll(attr, add)
  return { attr, cp: Math.floor(powerWithoutHealth(tables, attr)) }
}
