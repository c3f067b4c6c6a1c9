/*
 * Declares how the record window is shown: its prefab, its layer and its black background; the
 * rest comes from SingleUIMan.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { STOCoincatRecordView } from './STOCoincatRecordView'

/** What the fortune cat brought so far. */
export class STOCoincatRecordMan extends SingleUIMan<STOCoincatRecordView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'store/CoincatRecord', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
