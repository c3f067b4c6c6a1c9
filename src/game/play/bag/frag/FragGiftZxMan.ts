import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FragGiftZxView } from './FragGiftZxView'

/** Lets the player choose what a universal fragment becomes. */
export class FragGiftZxMan extends SingleUIMan<FragGiftZxView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/frag/FragGiftZx',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
