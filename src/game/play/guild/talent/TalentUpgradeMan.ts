/*
 * Sets up the window that celebrates a talent's new level, over black and with `blockEvent` off.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TalentUpgradeView } from './TalentUpgradeView'

export class TalentUpgradeMan extends SingleUIMan<TalentUpgradeView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'guild/TalentUpgrade',
      zIndex: UIZindex.Z1,
      showType: UIShowType.BgBlack,
      blockEvent: false,
    }
  }
}
