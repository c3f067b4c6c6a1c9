/*
 * Tells the window base class how to open the meeting of two players: which prefab, at which
 * depth, on black, with a scaling entrance.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BattlePvpView } from './BattlePvpView'

/** Two players meet before they fight. */
export class BattlePvpMan extends SingleUIMan<BattlePvpView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/BattlePvp',
      zIndex: UIZindex.Battle,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
