/*
 * Opens the window for a lost fight. It shares its view class with `LarderWinView` but has a
 * prefab and a sound of its own.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { LarderWinView } from './LarderWinView'

export class LarderLoseMan extends SingleUIMan<LarderWinView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/larder/LarderLose',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
      soundName: 'open_shibai',
    }
  }
}
