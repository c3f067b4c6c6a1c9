/*
 * Sets up the window that explains the teahouse's level: its prefab, layer Z2 and a black
 * background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ManorTeahouseLvView } from './ManorTeahouseLvView'

export class ManorTeahouseLvMan extends SingleUIMan<ManorTeahouseLvView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'manor/teahouse/ManorTeahouseLv', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
