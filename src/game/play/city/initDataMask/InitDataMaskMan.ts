import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { InitDataMaskView } from './InitDataMaskView'

/** Covers everything while the player's data is on its way. */
export class InitDataMaskMan extends SingleUIMan<InitDataMaskView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'city/InitDataMask',
      zIndex: UIZindex.InitDataMask,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.None,
      exclude: UIExclude.E00,
      bgClose: false,
    }
  }

  /** What it waits for would be over by the time that the result of a summons lets it open, and nothing would close it. */
  override checkGubble(): boolean {
    return true
  }
}
