import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { STORewardView } from './STORewardView'

/** Shows a reward, and what else there could have been. */
export class STORewardMan extends SingleUIMan<STORewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'store/Reward',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      soundName: 'open_gongxihuode',
    }
  }
}
