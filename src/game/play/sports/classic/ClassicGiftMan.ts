/*
 * Describes the red packet window to the UI base: the sports/ClassicGift prefab at depth Z2 over a
 * black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ClassicGiftView } from './ClassicGiftView'

/** The champion's red packet. */
export class ClassicGiftMan extends SingleUIMan<ClassicGiftView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/ClassicGift', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
