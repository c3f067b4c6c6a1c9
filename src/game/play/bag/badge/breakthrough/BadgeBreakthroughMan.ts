import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeBreakthroughView } from './BadgeBreakthroughView'

/** Turns the best basic badge into the great one. */
export class BadgeBreakthroughMan extends SingleUIMan<BadgeBreakthroughView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/badge/BadgeBreakthrough', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
