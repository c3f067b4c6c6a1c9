import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TreasureSwitchView } from './TreasureSwitchView'

/** The treasures that a hero can hold, and those that nobody has found yet. */
export class TreasureSwitchMan extends SingleUIMan<TreasureSwitchView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/treasure/TreasureSwitch',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
