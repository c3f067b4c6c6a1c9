/*
 * Registers the window for a newly woken halo: its prefab, on layer Z2, over a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterActiveHaloView } from './MasterActiveHaloView'

export class MasterActiveHaloMan extends SingleUIMan<MasterActiveHaloView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterActiveHalo', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
