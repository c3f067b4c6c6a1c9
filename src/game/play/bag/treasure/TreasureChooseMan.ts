import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TreasureChooseView } from './TreasureChooseView'

/** Who gives up a treasure that blesses as many as it can. */
export class TreasureChooseMan extends SingleUIMan<TreasureChooseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/treasure/TreasureChoose',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
