/*
 * Describes the sound settings window to the UI base: the space/Setting prefab at depth Z2, scaled
 * in over a black background.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SettingView } from './SettingView'

/** Switches what is heard. */
export class SettingMan extends SingleUIMan<SettingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/Setting',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
