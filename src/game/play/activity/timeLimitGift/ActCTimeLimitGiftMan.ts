/*
 * Describes the gift popup and ties its opening to the state of the event's main tab, so both
 * follow one condition. If it fails, a toast tells the player and checkOpen returns false.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { ActCTimeLimitGiftView } from './ActCTimeLimitGiftView'

/** Gifts that bring the event's material, for as long as it drops. */
export class ActCTimeLimitGiftMan extends SingleUIMan<ActCTimeLimitGiftView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'activity/timeLimitGift', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override checkOpen(): boolean {
    if (Game.play.activityCircle.getTimeLimitMainTabState()) return true
    Game.play.notice.showToast({ text: '活动已过期，无法再购买' })
    return false
  }
}
