/*
 * Tells the shared single-page manager which prefab, layer, backdrop and entrance the page for
 * taking furniture apart uses.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FurRecoveryView } from './FurRecoveryView'

export class FurRecoveryMan extends SingleUIMan<FurRecoveryView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroRoom/FurRecovery',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
