/*
 * Registers the window with the large ability hexagon: one instance, on a black background, which
 * scales in when it opens.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroRadarChartView } from './HeroRadarChartView'

export class HeroRadarChartMan extends SingleUIMan<HeroRadarChartView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroRadarChart',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
