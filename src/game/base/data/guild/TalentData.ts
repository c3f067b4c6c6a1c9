import { StandInState } from '#game/base/data/StandInState'
import type { AttrDic } from '#game/base/util/tool/AttrTool'

export class TalentData extends StandInState {
  getTalentAttr(): AttrDic {
    return {}
  }

  getTotalTalentLv(): number {
    return 0
  }

  getUnlockTalents(_job: number): number[] {
    return []
  }
}
