import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroAtlasView } from './HeroAtlasView'

/** What each legend has given to the tree. */
export class HeroAtlasMan extends SingleUIMan<HeroAtlasView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'resonateTree/HeroAtlas', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
