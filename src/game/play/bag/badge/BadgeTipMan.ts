import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeTipView } from './BadgeTipView'

/** Tells about a badge, and leads to all that can be done with it. */
export class BadgeTipMan extends SingleUIMan<BadgeTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/badge/BadgeTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack, destroyDelay: 0 }
  }
}
