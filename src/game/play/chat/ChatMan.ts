import { MsgCliChat } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { StandIn } from '#game/play/StandIn'

export class ChatMan extends StandIn {
  override getHandlers(): MsgHandlers {
    return { [MsgCliChat.Open]: () => this.open() }
  }
}
