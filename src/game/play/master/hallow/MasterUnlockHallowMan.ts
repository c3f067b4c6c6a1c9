/*
 * Registers the window for a newly learnt skill: its prefab, on layer Z2, over a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterUnlockHallowView } from './MasterUnlockHallowView'

export class MasterUnlockHallowMan extends SingleUIMan<MasterUnlockHallowView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterUnlockHallow', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
