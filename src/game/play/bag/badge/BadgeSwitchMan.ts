import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeSwitchView } from './BadgeSwitchView'

/** Chooses the badge for one place of a hero. */
export class BadgeSwitchMan extends SingleUIMan<BadgeSwitchView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/badge/BadgeSwitch', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
