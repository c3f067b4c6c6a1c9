import { Component, type Label } from '#engine'
import { MsgCliChat } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'

/** Counts what wasn't read yet, on the way into the chat. */
export class ChatNumDot extends Component {
  label!: Label

  start(): void {
    Game.msg.regMsg(MsgCliChat.chatNewMsgNum, this, this.show)
    // What friends wrote came before the city opened.
    Game.data.chat.updataChatNum()
  }

  onDestroy(): void {
    Game.msg.unregMsg(MsgCliChat.chatNewMsgNum, this, this.show)
  }

  private show({ body: unread }: { body: number }): void {
    DotTool.setDot(DotType.ChatEnter, '聊天入口', unread > 0)
    if (unread > 0) this.label.string = unread > 99 ? '99+' : `${unread}`
  }
}
