/*
 * Sets up the window for awakening many heroes: its prefab, its layer, its exclusion group and the
 * black background behind it.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { QuickAwakenView } from './QuickAwakenView'

/** Many awakenings in one go. */
export class QuickAwakenMan extends SingleUIMan<QuickAwakenView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'timeHouse/QuickAwaken',
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
      zIndex: UIZindex.Z2,
    }
  }
}
