import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PropBadgeZxView } from './PropBadgeZxView'

/** Lets the player choose the skills of a badge. */
export class PropBadgeZxMan extends SingleUIMan<PropBadgeZxView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/PropBadgeZx',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
