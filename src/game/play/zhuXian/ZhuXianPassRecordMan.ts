import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ZhuXianPassRecordView } from './ZhuXianPassRecordView'

/** Lists who passed a stage first, quickest, and with the least. */
export class ZhuXianPassRecordMan extends SingleUIMan<ZhuXianPassRecordView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'zhuxian/ZhuXianPassRecord',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
      tweenType: UITweenType.Scale,
    }
  }
}
