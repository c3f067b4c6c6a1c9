/*
 * Names the window's prefab and lets it open only for a funcId whose activity callUpShop holds. A
 * null param or an unknown funcId gives a toast and false.
 */
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { ActCCallUpShopView } from './ActCCallUpShopView'

export class ActCCallUpShopMan extends SingleUIMan<ActCCallUpShopView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'activity/callUpShop/callUpShop', zIndex: UIZindex.Z1, bottomBar: false }
  }

  override checkOpen(param: { funcId: number } | null): boolean {
    if (param && Game.data.activity.callUpShop.getActivity(param.funcId)) return true
    Game.play.notice.showToast({ text: '活动尚未开启' })
    return false
  }
}
