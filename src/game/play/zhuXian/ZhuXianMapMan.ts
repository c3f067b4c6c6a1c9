import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ZhuXianMapView } from './map/ZhuXianMapView'

/** The world map: every chapter of the main story. */
export class ZhuXianMapMan extends SingleUIMan<ZhuXianMapView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'zhuxian/ZhuXianMap', zIndex: UIZindex.Z2, topBar: false }
  }
}
