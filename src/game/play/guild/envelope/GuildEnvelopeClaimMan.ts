/*
 * Sets up the window that lists a packet's takers and can hold back its opening until the reward
 * window closes.
 */
import { MsgCliNotice } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GuildEnvelopeClaimView } from './GuildEnvelopeClaimView'

/** Who took what from a red packet. */
export class GuildEnvelopeClaimMan extends SingleUIMan<GuildEnvelopeClaimView> {
  /** Opens once the player has seen its share. */
  private waiting: string | null = null

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/envelope/GuildEnvelopeClaim', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliNotice.RwdClose]: () => {
        const uid = this.waiting
        // Cleared before opening, so that the closing of some later reward doesn't bring the
        // window up again.
        this.waiting = null
        if (uid) this.open(uid)
      },
    }
  }

  /**
   * A second call before the reward closes replaces the first uid.
   */
  openAfterReward(uid: string): void {
    this.waiting = uid
  }
}
