import { StandInState } from '#game/base/data/StandInState'
import type { AttrDic } from '#game/base/util/tool/AttrTool'

export class DecorateData extends StandInState {
  getHonorAttr(): AttrDic {
    return {}
  }

  getTitleAttr(): AttrDic {
    return {}
  }
}
