import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import type { TopBarView } from './TopBarView'

/** The player and the money, above the city and every full-screen window that wants them. */
export class TopBarMan extends UIMan<TopBarView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'city/TopBar',
      zIndex: UIZindex.TopBar,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      destroyDelay: -1,
    }
  }

  /** Lets everything on the bar come in anew. */
  playAni(): void {
    this.ui?.playAni()
  }
}
