import { Game } from '#game/Game'
import type { Message, MsgBody, MsgId } from './message'

/** The base of every manager: it hears the ids of `getMsgs` for the whole run. */
export class MsgProxy {
  /** Registers before a subclass's fields exist, so that managers hear a message in the order of their creation. */
  constructor() {
    this.regMsgs()
  }

  regMsg(id: MsgId): void {
    Game.msg.regMsg(id, this, this.exeMsg)
  }

  /** The ids to hear. Runs before the subclass's fields are set: answer constants only. */
  getMsgs(): readonly MsgId[] {
    return []
  }

  regMsgs(): void {
    for (const id of this.getMsgs()) this.regMsg(id)
  }

  exeMsg(_message: Message): void {}

  sendSrv<K extends MsgId>(id: K, body: MsgBody<K> | null = null): void {
    Game.msg.sendSrv(id, body)
  }

  sendCli<K extends MsgId>(id: K, body: MsgBody<K> | null = null): void {
    Game.msg.sendCli(id, body)
  }
}
