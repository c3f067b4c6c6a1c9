import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroDevelopView } from './HeroDevelopView'

/** Where one hero after the other becomes stronger. */
export class HeroDevelopMan extends SingleUIMan<HeroDevelopView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'hero/HeroDevelop', zIndex: UIZindex.Z1, bottomBar: false, soundName: 'open_beibao' }
  }
}
