/*
 * Sets up the window that lists the missions: its prefab, layer Z2 and a black background;
 * SingleUIMan does the rest.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ManorTeahouseLookView } from './ManorTeahouseLookView'

export class ManorTeahouseLookMan extends SingleUIMan<ManorTeahouseLookView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'manor/teahouse/ManorTeahouseLook', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
