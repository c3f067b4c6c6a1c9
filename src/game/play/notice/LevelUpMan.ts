/*
 * Configures the window of LevelUpView, with no background, tween or bgClose; the view closes
 * itself on the event of its spine animation.
 */
import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { LevelUpView } from './LevelUpView'

export class LevelUpMan extends SingleUIMan<LevelUpView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'notice/LevelUp',
      zIndex: UIZindex.LevelUp,
      showType: UIShowType.None,
      tweenType: UITweenType.None,
      exclude: UIExclude.E01,
      bgClose: false,
      blockEvent: false,
      destroyDelay: -1,
    }
  }
}
