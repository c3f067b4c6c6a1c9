/*
 * Sets the lounge's dot from the flag that `HallDotList` keeps for it, passes that state on to the
 * manor data, and holds a list of skeletons.
 */
import type { SkeletonAsset } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { ManorBuildingData } from './ManorBuildingData'
import { ManorBuildingId } from './ManorEnum'

/** The lounge, and the figures that walk about in it. */
export class ManorLoungeData extends ManorBuildingData {
  modelList: { url: string; asset: SkeletonAsset }[] = []

  constructor() {
    super(ManorBuildingId.Lounge)
  }

  showFunDot(): void {
    const { manorData } = Game.data
    // A missing list or entry counts as off.
    const on = !!manorData.HallDotList?.[this.id]
    DotTool.setDot(DotType.ManorLoungeEnter, '庄园大厅', on)
    manorData.DotList[this.id] = on
    manorData.showDot()
  }
}
