/*
 * Registers the draw log window: its prefab, its layer and the black backdrop it is shown with.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { AstrologyLogView } from './AstrologyLogView'

export class AstrologyLogMan extends SingleUIMan<AstrologyLogView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'astrology/AstrologyLogView', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
