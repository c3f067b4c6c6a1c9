import { StandInState } from '#game/base/data/StandInState'
import type { AttrDic } from '#game/base/util/tool/AttrTool'

/** An unlocked hallow; of each layer of its grade it may have chosen a skill. */
export interface HallowState {
  type: number
  grade: number
  skills?: Record<string, { chooseSkill: number }>
}

export class HallowData extends StandInState {
  items: HallowState[] = []
  /** By type. */
  itemDics: Record<number, HallowState | undefined> = {}

  init(_body: unknown): void {}

  unlock(_body: unknown): void {}

  setRefiningData(_body: unknown): void {}

  unlockSkill(_body: unknown): void {}

  chooseSkill(_body: unknown): void {}

  getGradeUpAttr(): AttrDic {
    return {}
  }

  getSkillAttr(): AttrDic {
    return {}
  }
}
