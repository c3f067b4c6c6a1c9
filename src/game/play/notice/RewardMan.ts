/*
 * Holds the settings of the reward window and tells the client when it closes.
 */
import { MsgCliNotice } from '#game/base/msg/MsgDef'
import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RewardView } from './RewardView'

export class RewardMan extends SingleUIMan<RewardView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'notice/Reward',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      exclude: UIExclude.E01,
      soundName: 'open_gongxihuode',
    }
  }

  /** Whoever gave the rewards goes on once the player has seen them. */
  override onClose(): void {
    // The base class finishes its own closing work before the message goes out, so listeners don't
    // run in the middle of it.
    super.onClose()
    this.sendCli(MsgCliNotice.RwdClose)
  }
}
