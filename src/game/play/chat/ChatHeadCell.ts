import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import type { PrivateChat } from '#game/base/data/chat/records'
import { MsgCliChat } from '#game/base/msg/MsgDef'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'

/** A conversation; without one, the way to the friends. */
export interface ChatHead {
  chat: PrivateChat | null
}

export class ChatHeadCell extends ListCell<ChatHead> {
  head!: PlayerHeadCell
  labName!: Label
  btnClose!: Node
  badge!: Node
  labNum!: Label
  add!: Node
  /** Lies behind the conversation that is shown. */
  highlight!: Node

  onLoad(): void {
    // A touch chooses the conversation, wherever it meets the cell.
    this.head.canClick = false
    this.btnClose.on(TouchType.End, (event: TouchEvent) => {
      // The cell would open the conversation.
      event.stopPropagation()
      this.askDelete()
    })
  }

  private askDelete(): void {
    const { id } = this.data.chat!.sender
    Game.play.notice.showMsgBox({
      text: '确定要删除该好友的所有聊天记录吗？',
      yesText: '删除',
      yesCallback: () => Game.msg.sendCli(MsgCliChat.DelPrivate, id),
    })
  }

  override updateData(): void {
    const { chat } = this.data
    this.add.active = !chat
    this.head.node.active = this.labName.node.active = !!chat
    const unread = chat?.newNum ?? 0
    this.badge.active = unread > 0
    this.btnClose.active = !!chat && unread <= 0
    this.highlight.active = !!chat && chat.sender.id === Game.play.chat.ui?.getChatIdHex()
    if (!chat) return
    const { sender } = chat
    this.head.data = { base: { ...sender, uid: sender.id } }
    this.labName.string = sender.name
    this.labNum.string = `${unread}`
  }
}
