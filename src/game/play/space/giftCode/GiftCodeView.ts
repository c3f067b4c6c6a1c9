/*
 * Takes a typed gift code and sends it to the server. An empty input brings a toast and leaves the
 * window open for another try.
 */
import type { EditBox, Node } from '#engine'
import { MsgSrvCommon } from '#game/base/msg/MsgDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

export class GiftCodeView extends UIView {
  input!: EditBox
  btnYes!: Node

  override getActions(): ClickActions {
    return [[this.btnYes, () => this.confirm()]]
  }

  private confirm(): void {
    const code = this.input.string
    if (!code) return void Game.play.notice.showToast({ text: '请输入兑换码' })
    Game.msg.sendSrv(MsgSrvCommon.GiftCodeReq, { code })
    // Closes without waiting for the server's answer.
    this.emitClose()
  }
}
