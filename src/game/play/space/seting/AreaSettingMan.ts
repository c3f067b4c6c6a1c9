/*
 * Describes the window for choosing a region to the UI base: the space/AreaSetting prefab at depth
 * Z2, scaled in over a black background.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { AreaSettingView } from './AreaSettingView'

/** Says where the player comes from. */
export class AreaSettingMan extends SingleUIMan<AreaSettingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/AreaSetting',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
