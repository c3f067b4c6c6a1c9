import { StandInState } from '#game/base/data/StandInState'
import type { AttrDic } from '#game/base/util/tool/AttrTool'

export class ResonateTreeData extends StandInState {
  getTreeLv(): number {
    return 0
  }

  getBlessingAttr(_job: number): AttrDic {
    return {}
  }

  getSkill(_job: number): number[] {
    return []
  }

  getMainBlessingLv(): number {
    return 0
  }

  getJobData(job: number): { job: number; level: number } {
    return { job, level: 0 }
  }

  getMainLvMax(): number {
    return 0
  }

  getJobLvMax(): number {
    return 0
  }
}
