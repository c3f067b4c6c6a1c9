import { Component, type Node } from '#engine'
import { MsgCliFunc } from '#game/base/msg/MsgDef'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'

const messages = [MsgCliFunc.Init, MsgCliFunc.Open]

/** An entrance whose feature isn't open yet is grey and wears a padlock. */
export class LockedLook extends Component {
  funcId = 0
  /** Nobody comes in yet, whatever is open. */
  closed = false
  art!: Node
  padlock!: Node

  onLoad(): void {
    for (const id of messages) Game.msg.regMsg(id, this, this.refresh)
  }

  onEnable(): void {
    this.refresh()
  }

  onDestroy(): void {
    for (const id of messages) Game.msg.unregMsg(id, this, this.refresh)
  }

  private refresh(): void {
    const locked = this.closed || !Game.play.func.checkOpen(this.funcId, false)
    this.padlock.active = locked
    UITool.setNodeGray(this.art, locked)
  }
}
