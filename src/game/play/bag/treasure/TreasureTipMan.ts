import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TreasureTipView } from './TreasureTipView'

/** Tells about a treasure, and leads to all that can be done with it. */
export class TreasureTipMan extends SingleUIMan<TreasureTipView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/treasure/TreasureTip',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
