/*
 * Sets up the window of the hero chooser: its prefab, layer and black background, with a
 * destroyDelay of 0.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { STOHeroCheapChooseView } from './STOHeroCheapChooseView'

/** Asks whose fragments the gifts shall bring. */
export class STOHeroCheapChooseMan extends SingleUIMan<STOHeroCheapChooseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'store/HeroCheapChoose',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
