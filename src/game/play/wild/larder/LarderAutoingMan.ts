/*
 * Sets up the window that follows a climb under way, with its prefab, layer, exclusion group and
 * black background.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { LarderAutoingView } from './LarderAutoingView'

export class LarderAutoingMan extends SingleUIMan<LarderAutoingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/larder/LarderAutoing',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
