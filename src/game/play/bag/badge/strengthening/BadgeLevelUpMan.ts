/*
 * Sets up the window that shows skills before and after a rise, with its prefab, layer, black
 * backdrop and the sound named for it.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeLevelUpView } from './BadgeLevelUpView'

/** Celebrates skills that rose with their badge. */
export class BadgeLevelUpMan extends SingleUIMan<BadgeLevelUpView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/badge/BadgeLevelUp',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      soundName: 'open_gongxihuode',
    }
  }
}
