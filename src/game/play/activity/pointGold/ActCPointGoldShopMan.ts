/*
 * Describes the gift popup of the event and decides whether it may open. If the shop activity
 * can't be found, the player gets a toast and checkOpen returns false.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { ActCPointGoldShopView } from './ActCPointGoldShopView'

export class ActCPointGoldShopMan extends SingleUIMan<ActCPointGoldShopView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'activity/pointGold/pointGoldShop', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override checkOpen(): boolean {
    if (Game.data.activity.norShop.getStopActivity(FuncId.PointGoldShop)) return true
    Game.play.notice.showToast({ text: '助力礼包已关闭' })
    return false
  }
}
