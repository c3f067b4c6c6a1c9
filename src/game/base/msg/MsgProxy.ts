import { Game } from '#game/Game'
import type { Message, MsgBody, MsgHandlers, MsgId } from './message'

/**
 * The base of every manager. It hears the messages of `getHandlers` for the whole run:
 *
 *     override getHandlers(): MsgHandlers {
 *       return {
 *         [MsgSrvMail.NewRec]: ({ mail }) => this.add(mail),
 *       }
 *     }
 */
export class MsgProxy {
  private readonly handlers = this.getHandlers()

  /** Registers before a subclass's fields exist, so that managers hear a message in the order of their creation. */
  constructor() {
    this.regMsgs()
  }

  /** Runs before the subclass's fields are set: only the handlers themselves may use them. */
  getHandlers(): MsgHandlers {
    return {}
  }

  regMsg(id: MsgId): void {
    Game.msg.regMsg(id, this, this.exeMsg)
  }

  getMsgs(): readonly MsgId[] {
    return Object.keys(this.handlers) as MsgId[]
  }

  regMsgs(): void {
    for (const id of this.getMsgs()) this.regMsg(id)
  }

  exeMsg({ msg, body }: Message): void {
    const handle = this.handlers[msg] as ((body: unknown) => void) | undefined
    handle?.(body)
  }

  sendSrv<K extends MsgId>(id: K, body: MsgBody<K> | null = null): void {
    Game.msg.sendSrv(id, body)
  }

  sendCli<K extends MsgId>(id: K, body: MsgBody<K> | null = null): void {
    Game.msg.sendCli(id, body)
  }
}
