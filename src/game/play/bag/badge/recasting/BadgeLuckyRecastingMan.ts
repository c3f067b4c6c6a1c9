import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeLuckyRecastingView } from './BadgeLuckyRecastingView'

/** Lets the player choose skills, one of which a lucky recast brings. */
export class BadgeLuckyRecastingMan extends SingleUIMan<BadgeLuckyRecastingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/badge/recasting/BadgeLuckyRecasting',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
