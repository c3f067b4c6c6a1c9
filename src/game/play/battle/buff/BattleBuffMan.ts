/*
 * Sets up the window that `BattleBuffView` fills: its prefab, layer, dark backdrop and scaling
 * tween, for the base class to open it with.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BattleBuffView } from './BattleBuffView'

/** The buffs of everybody in a fight. */
export class BattleBuffMan extends SingleUIMan<BattleBuffView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/BattleBuff',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
