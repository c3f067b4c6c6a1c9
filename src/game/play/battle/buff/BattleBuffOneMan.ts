/*
 * Sets up the popup that a tap in `BattleBuffCell` opens, with the same layer, backdrop and tween
 * as the window for all fighters.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BattleBuffOneView } from './BattleBuffOneView'

/** All buffs of one fighter. */
export class BattleBuffOneMan extends SingleUIMan<BattleBuffOneView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/BattleBuffOne',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
