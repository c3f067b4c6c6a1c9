/*
 * Describes the window that celebrates a new star: its prefab, layer, backdrop, opening animation
 * and the sound that goes with it.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroUpStarSuccView } from './HeroUpStarSuccView'

export class HeroUpStarSuccMan extends SingleUIMan<HeroUpStarSuccView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroUpStarSucc',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      soundName: 'open_shengxing',
    }
  }
}
