import type { Prefab } from '#engine'
import { IN_FRONT, UIEventType, UIZindex } from '#game/base/ui/UIDef'
import { type ParamOf, UIMan } from '#game/base/ui/UIMan'
import type { UIView } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'

/** Frames in which a tutorial or a celebration begins that follows the same event. */
const FOLLOW_UPS = 3

/** Popups, fights and stories; bars, toasts and the pages behind them don't count. */
const holdsAttention = (man: UIMan) =>
  man === Game.play.guide || [UIZindex.Z2, UIZindex.MsgBox, IN_FRONT].some(layer => layer === man.uiInfo.zIndex)

/** A window that also opens by itself, but never while the player is busy with something else. */
export abstract class OfferMan<V extends UIView = UIView> extends UIMan<V> {
  /** The window is on its way, and nobody asked for it. */
  private unasked = false
  /** Tries the offer again that waits for the end of something else. */
  private retry: (() => void) | null = null

  private isPlayerFree(): boolean {
    return !UIMan.doOpenList.some(man => man !== (this as UIMan) && holdsAttention(man))
  }

  offerWhenFree(offer: () => void): void {
    const show = () => {
      if (this.doOpen || !this.isPlayerFree()) return
      offer()
      this.unasked = this.opening
    }
    TimerTool.frameOnce(FOLLOW_UPS, this, show)
  }

  /** A touch on its entrance asks for it after all. */
  override open(param: ParamOf<V> = null): void {
    this.unasked = false
    this.dropRetry()
    super.open(param)
  }

  /** Something else may have begun while the layout was loading: then the offer waits for the end of it. */
  override createUI(prefab: Prefab): void {
    if (this.unasked && this.doOpen && !this.isPlayerFree()) {
      const { openParam } = this
      this.close()
      this.offerLater(openParam)
    }
    this.unasked = false
    super.createUI(prefab)
  }

  private offerLater(param: ParamOf<V>): void {
    this.dropRetry()
    this.retry = () => this.offerWhenFree(() => this.open(param))
    Game.msg.regMsg(UIEventType.UIManClose, this, this.retry)
  }

  private dropRetry(): void {
    if (this.retry) Game.msg.unregMsg(UIEventType.UIManClose, this, this.retry)
    this.retry = null
  }
}
