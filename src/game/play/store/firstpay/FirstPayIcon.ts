/*
 * Hides its node when nothing of the offer is left to claim, checking at load and on each refresh
 * message until it is destroyed.
 */
import { Component } from '#engine'
import { MsgCliStore } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'

/** Leaves the city once everything was claimed. */
export class FirstPayIcon extends Component {
  onLoad(): void {
    Game.msg.regMsg(MsgCliStore.RefreshFirstPay, this, this.refresh)
    this.refresh()
  }

  onDestroy(): void {
    Game.msg.unregMsg(MsgCliStore.RefreshFirstPay, this, this.refresh)
  }

  private refresh(): void {
    this.node.active = !Game.play.firstPay.isDisappear()
  }
}
