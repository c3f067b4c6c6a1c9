import { UIShowType } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TalentUpgradeView } from './TalentUpgradeView'

export class TalentUpgradeMan extends SingleUIMan<TalentUpgradeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/TalentUpgrade', showType: UIShowType.BgBlack, blockEvent: false }
  }
}
