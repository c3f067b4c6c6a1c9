import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeStrengtheningView } from './BadgeStrengtheningView'

/** Feeds a badge with others, and with props, to raise its level. */
export class BadgeStrengtheningMan extends SingleUIMan<BadgeStrengtheningView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/badge/BadgeStrengthening', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
