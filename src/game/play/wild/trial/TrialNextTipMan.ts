/*
 * Describes the window announcing the next copy to the UI manager, on level Z2 with the BgBlack
 * show type.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TrialNextTipView } from './TrialNextTipView'

export class TrialNextTipMan extends SingleUIMan<TrialNextTipView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/trial/TrialNextTip',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
