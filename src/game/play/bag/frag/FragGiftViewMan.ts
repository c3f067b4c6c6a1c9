/*
 * Registers the FragGiftView prefab, a window opened with the fragment itself as its argument, on
 * layer Z2 with the BgBlack show type.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FragGiftViewView } from './FragGiftViewView'

/** Lists what a fragment can become. */
export class FragGiftViewMan extends SingleUIMan<FragGiftViewView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/frag/FragGiftView',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
