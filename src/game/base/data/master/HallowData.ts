import { StandInState } from '#game/base/data/StandInState'
import type { AttrDic } from '#game/base/util/tool/AttrTool'

export class HallowData extends StandInState {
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
