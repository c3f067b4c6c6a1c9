/*
 * Opens the window of a chapter's chests over a black background, with `ChestArgs` saying which
 * chapter and from where.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FsmRewardView } from './FsmRewardView'

/** A chapter's chests. */
export class FsmRewardMan extends SingleUIMan<FsmRewardView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'wild/findSweetMap/FsmReward', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
