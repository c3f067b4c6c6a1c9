/*
 * Describes the window for raising the manor's level, on layer `Z2` over a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ManorHallLevelUpView } from './ManorHallLevelUpView'

export class ManorHallLevelUpMan extends SingleUIMan<ManorHallLevelUpView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'manor/hall/ManorHallLevelUp', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
