/*
 * Sets up the strategy window: its prefab and layer, a black background behind it and no bottom
 * bar; SingleUIMan does the rest.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ZhuXianHeroStrategyView } from './ZhuXianHeroStrategyView'

/** Tells players how to grow. */
export class ZhuXianHeroStrategyMan extends SingleUIMan<ZhuXianHeroStrategyView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'zhuxian/ZhuXianHeroStrategy',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
      bottomBar: false,
    }
  }
}
