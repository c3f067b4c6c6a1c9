import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import type { BottomBarView } from './BottomBarView'

/** The ways into the main screens, below the city and every full-screen window that wants them. */
export class BottomBarMan extends UIMan<BottomBarView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'city/BottomBar',
      zIndex: UIZindex.BottomBar,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      destroyDelay: -1,
    }
  }

  /** Marks a tab, 0 to 4 of the lobby row and 5 to 9 of the battle row, for the window that stands for it. */
  selectType(tab: number): void {
    this.ui?.mark(tab)
  }
}
