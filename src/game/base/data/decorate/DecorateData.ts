import { StandInState } from '#game/base/data/StandInState'
import type { AttrDic } from '#game/base/util/tool/AttrTool'

export class DecorateData extends StandInState {
  getHonorAttr(): AttrDic {
    return {}
  }

  getTitleAttr(): AttrDic {
    return {}
  }

  isGotHeadForever(_id: number): boolean {
    return false
  }

  isGotFrameForever(_id: number): boolean {
    return false
  }

  isGotAvartarForever(_id: number): boolean {
    return false
  }

  isGotTitleForever(_id: number): boolean {
    return false
  }

  isGotSkinForever(_id: number): boolean {
    return false
  }

  isGotHonorForever(_id: number): boolean {
    return false
  }
}
