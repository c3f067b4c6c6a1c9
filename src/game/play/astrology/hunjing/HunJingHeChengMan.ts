/*
 * Registers the window for exchanging star-up props, with its prefab, layer and black backdrop,
 * and a destroy delay of zero.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HunJingHeChengView } from './HunJingHeChengView'

export class HunJingHeChengMan extends SingleUIMan<HunJingHeChengView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'astrology/HunJingHeChengView',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
