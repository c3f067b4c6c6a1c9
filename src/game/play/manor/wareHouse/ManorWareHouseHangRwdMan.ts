/*
 * Describes the window that shows what the warehouse paid: its prefab, layer, black backdrop,
 * scale tween and sound. Filling it is left to the view.
 */
import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ManorWareHouseHangRwdView } from './ManorWareHouseHangRwdView'

export class ManorWareHouseHangRwdMan extends SingleUIMan<ManorWareHouseHangRwdView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'manor/wareHouse/ManorWareHouseHangRwd',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      exclude: UIExclude.E00,
      blockEvent: true,
      soundName: 'open_gongxihuode',
    }
  }
}
