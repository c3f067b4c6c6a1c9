import { Game } from '#game/Game'
import { StandIn } from '#game/play/StandIn'
import type { IdleReward } from './messages'

/** What waiting brought. */
export class ZhuXianHangRewardMan extends StandIn {
  override open({ data }: { data: IdleReward }): void {
    Game.play.notice.showReward({ reward: data.reward })
  }
}
