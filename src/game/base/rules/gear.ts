/*
 * Turns worn equipment and spices into attribute sums read from the tables. equipsAttr runs
 * equipAttr on each piece, merges the results and counts suits on the way, so suit bonuses come
 * last. Spices are summed separately, and their suit is only returned as a row, from which
 * heroPower learns a skill. Each sum starts from a fresh dictionary.
 */
import type { EquipRow } from '#game/base/data/rows/items'
import { TplType } from '#game/base/tpl/TplType'
import { type AttrDic, add, addAll, addText } from './attrs'
import { rowsBy, type Tables } from './tables'

export interface EquipState {
  tid: number
  level?: number
  grade?: number
  /** The hero tid that the grade is bound to, 0 for none. */
  gradeHeroTid?: number
  /** The camp mark. */
  camp?: number
}

export interface SpiceState {
  tid: number
  level?: number
  randomAttrs?: readonly { type: number; level: number }[]
}

type Worn<T> = Readonly<Record<string, T>>

const suitsOf = rowsBy(TplType.EquipSuit, 'suitType', 'num')
const spiceSuits = rowsBy(TplType.SpicesSuit)
const spiceSteps = rowsBy(TplType.SpicesUpgradeAtt, 'proID', 'lv')

/** What a piece of equipment gives, to its wearer when there is one. */
export function equipAttr(
  tables: Tables,
  { tid, level, grade, camp, gradeHeroTid }: EquipState,
  wearer?: { tid: number } | null,
): AttrDic {
  const row = tables.getInfo(TplType.Equip, tid) as EquipRow
  const attr: AttrDic = {}
  addText(attr, row.attr)
  // The key joins piece and level: tid 12 at level 7 reads row 1207, so a level must stay below
  // 100.
  if (level) addText(attr, tables.getInfo(TplType.EquipLevel, 100 * tid + level)?.attr)
  if (camp && wearer && tables.getInfo(TplType.Hero, wearer.tid)?.camp === camp) {
    // Raises only base and level attributes, so this must run before the grade is added: 200 at a
    // rate of 0.1 becomes 220.
    for (const type in attr) attr[type] += attr[type] * (row.campBaseRate ?? 0)
  }
  const gradeRow = grade ? tables.getInfo(TplType.EquipGrade, 100 * tid + grade) : null
  addText(attr, gradeRow?.attr)
  if (gradeHeroTid && wearer?.tid === gradeHeroTid) addText(attr, gradeRow?.heroAttr)
  // Lower values are no heroes.
  if (gradeHeroTid && gradeHeroTid >= 3) {
    // Unlike heroAttr above, this part doesn't depend on who wears the piece.
    const protoId = tables.getInfo(TplType.Hero, gradeHeroTid)?.protoId
    if (protoId) addText(attr, tables.getInfo(TplType.EquipGradeHeroAttr, protoId)?.attr)
  }
  return attr
}

/** All worn equipment, and the suits that it makes. */
export function equipsAttr(tables: Tables, equips: Worn<EquipState>, wearer: { tid: number }): AttrDic {
  const attr: AttrDic = {}
  const suits = new Map<number, number>()
  for (const equip of Object.values(equips)) {
    addAll(attr, equipAttr(tables, equip, wearer))
    const suit = tables.getInfo(TplType.Equip, equip.tid)?.suit
    if (suit) suits.set(suit, (suits.get(suit) ?? 0) + 1)
  }
  // Looks up the exact count, so one row has to hold the whole bonus for that many pieces.
  for (const [suitType, num] of suits) if (num >= 2) addText(attr, suitsOf(tables, suitType, num)[0]?.attr)
  return attr
}

/** The best suit that the worn spices reach: the later a row, the better. */
export function spiceSuit(tables: Tables, spices: Worn<SpiceState>) {
  const worn = Object.values(spices)
  if (!worn.length) return undefined
  const qualityOf = ({ tid }: SpiceState) => tables.getInfo(TplType.Spices, tid)?.quality ?? 0
  // One spice must meet both level and quality to count towards num.
  return spiceSuits(tables).findLast(({ lv, quality, num }) => {
    return worn.filter(spice => (spice.level ?? 0) >= lv && qualityOf(spice) >= quality).length >= num
  })
}

export function spicesAttr(tables: Tables, spices: Worn<SpiceState>): AttrDic {
  const attr: AttrDic = {}
  for (const { tid, level, randomAttrs } of Object.values(spices)) {
    const [row] = spiceSteps(tables, tid, level ?? 0)
    addText(attr, row?.att)
    addText(attr, row?.additiona)
    for (const random of randomAttrs ?? []) {
      const step = tables.getInfo(TplType.SpicesRandomAttInt, random.type)
      // Grows linearly: an add of 5 at level 3 gives 15.
      if (step) add(attr, step.type, step.add * random.level)
    }
  }
  return attr
}
