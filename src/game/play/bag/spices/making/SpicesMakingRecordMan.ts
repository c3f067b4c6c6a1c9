/*
 * Describes the window of the draw records to the UI framework: its prefab, layer and black
 * backdrop, and a destroyDelay of 0.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpicesMakingRecordView } from './SpicesMakingRecordView'

export class SpicesMakingRecordMan extends SingleUIMan<SpicesMakingRecordView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spices/spicesMaking/SpicesMakingRecord',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
