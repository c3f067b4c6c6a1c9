import type { HallowSkillRow } from '#game/base/data/master/hallowRows'
import type { HallowRecord } from '#game/base/data/master/records'
import { skillAt } from '#game/base/rules/hallows'
import type { HallowSkillEntry } from './MasterHallowSkillCell'

export interface LayerEntry {
  tpl: HallowSkillRow
  /** The leader's grade opens it. */
  gradeUnlock: boolean
  /** In the order of their numbers, empty places among them. */
  skills: HallowSkillEntry[]
}

const NUMBERS = [1, 2, 3]

/** A layer as its hallow has it. */
export function layerEntry(tpl: HallowSkillRow, { skills }: HallowRecord, leaderGrade: number): LayerEntry {
  const { unlockedSkills = [], chooseSkill = 0 } = skills[tpl.hGrade] ?? {}
  const gradeUnlock = leaderGrade >= tpl.mGrade
  return {
    tpl,
    gradeUnlock,
    skills: NUMBERS.map(no => {
      const id = skillAt(tpl, no)
      if (!gradeUnlock) return { id, gradeLock: true }
      return { id, unlock: unlockedSkills.includes(no), curChoose: chooseSkill === no, skillIdx: no }
    }),
  }
}
