import type { TouchEvent } from '#engine'
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TipPanelView } from './TipPanelView'

export class TipPanelMan extends SingleUIMan<TipPanelView> {
  /** The last press of a button: a tip that it opens stands there. */
  pos: TouchEvent | null = null

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'notice/TipPanel',
      zIndex: UIZindex.Tip,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
    }
  }
}
