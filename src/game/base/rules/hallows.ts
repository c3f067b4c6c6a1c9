import type { HallowSkillRow, HallowUpgradeRow } from '#game/base/data/master/hallowRows'
import type { HallowRecord } from '#game/base/data/master/records'
import { TplType } from '#game/base/tpl/TplType'
import { type AttrDic, addText } from './attrs'
import { rowsBy, type Tables } from './tables'

const gradesOf = rowsBy(TplType.HallowUpgrade, 'type')
const gradeAt = rowsBy(TplType.HallowUpgrade, 'type', 'grade')
const layerAt = rowsBy(TplType.HallowSkill, 'type', 'hGrade')

export const hallowGrade = (tables: Tables, type: number, grade: number): HallowUpgradeRow | undefined =>
  gradeAt(tables, type, grade)[0]
export const hallowLayer = (tables: Tables, type: number, layer: number | string): HallowSkillRow | undefined =>
  layerAt(tables, type, layer)[0]

/** How many refinings complete a grade. */
export const refiningsOf = ({ total, per }: HallowUpgradeRow): number => Math.ceil(total / per)

/** The skill in one of a layer's three places; 0: an empty place. */
export const skillAt = (layer: HallowSkillRow | undefined, no: number): number =>
  (layer?.[`skill${no}` as 'skill1'] as number | null | undefined) ?? 0

/** What refining has given a hallow: all of the earlier grades, and so many times of this one. */
export function refiningAttr(tables: Tables, type: number, grade: number, times = 0): AttrDic {
  const attr: AttrDic = {}
  for (const row of gradesOf(tables, type)) {
    if (row.grade < grade) addText(attr, row.upAttr, refiningsOf(row))
    else if (row.grade === grade && times) addText(attr, row.upAttr, times)
  }
  return attr
}

/** Every unlocked skill strengthens the leader, whichever is in use. */
export function skillAttr(tables: Tables, hallow: HallowRecord): AttrDic {
  const attr: AttrDic = {}
  for (const [layer, { unlockedSkills }] of Object.entries(hallow.skills))
    if (unlockedSkills.length) addText(attr, hallowLayer(tables, hallow.type, layer)?.upAttr, unlockedSkills.length)
  return attr
}

/** The skills in use, from the first layer on: those that act by themselves, or those that just lie on a team. */
export function skillsInUse(tables: Tables, { type, skills }: HallowRecord, active: boolean): number[] {
  return Object.keys(skills)
    .map(Number)
    .sort((a, b) => a - b)
    .flatMap(layer => {
      const row = hallowLayer(tables, type, layer)
      const { chooseSkill } = skills[layer]!
      return row && chooseSkill && !!row.isActive === active ? skillAt(row, chooseSkill) || [] : []
    })
}
