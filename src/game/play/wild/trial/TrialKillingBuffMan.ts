/*
 * Describes the window that lists a run's chosen buffs, on level Z2 with the BgBlack show type.
 * TrialFightingView opens and closes it.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TrialKillingBuffView } from './TrialKillingBuffView'

export class TrialKillingBuffMan extends SingleUIMan<TrialKillingBuffView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/trial/TrialKillingBuff',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
