/*
 * Asks for a new name for the manor and sends it off, starting with an empty field at each
 * opening.
 */
import type { EditBox, Node } from '#engine'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

export class ManorHallChangeNameView extends UIView {
  input!: EditBox
  btnYes!: Node
  btnNo!: Node

  override onOpen(): void {
    this.input.string = ''
  }

  override getActions(): ClickActions {
    return [
      [this.btnYes, () => this.rename()],
      [this.btnNo, () => this.emitClose()],
    ]
  }

  /**
   * Closes without waiting for the answer; the hall's title changes when `ManorChangeName`
   * arrives.
   */
  private rename(): void {
    Game.msg.sendSrv(MsgSrvManor.ManorChangeNameReq, { name: this.input.string })
    this.emitClose()
  }
}
