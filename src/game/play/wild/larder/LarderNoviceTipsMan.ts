/*
 * Sets up the window of first milestones for newcomers, with a `destroyDelay` of 0. It is opened
 * with a tower's number.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { LarderNoviceTipsView } from './LarderNoviceTipsView'

export class LarderNoviceTipsMan extends SingleUIMan<LarderNoviceTipsView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/larder/LarderNoviceTips',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
