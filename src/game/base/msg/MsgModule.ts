import { withoutSecrets } from '#game/base/net/secrets'
import { touchGate } from '#game/base/ui/touchGate'
import { Game } from '#game/Game'
import type { Message, MsgBody, MsgId } from './message'

type MsgFunc = (message: Message) => void

/** The one channel between managers, views, client state and the game server. */
export class MsgModule {
  private msgHandlers = new Map<string, { receiver: object; func: MsgFunc }[]>()

  regMsg<K extends string>(id: K, receiver: object, func: (message: Message<K>) => void): void {
    let list = this.msgHandlers.get(id)
    if (!list) this.msgHandlers.set(id, (list = []))
    if (list.some(entry => entry.receiver === receiver && entry.func === func)) {
      console.error('重复注册msg：', id, receiver, func)
      return
    }
    list.push({ receiver, func: func as MsgFunc })
  }

  unregMsg<K extends string>(id: K, receiver: object, func: (message: Message<K>) => void): void {
    const list = this.msgHandlers.get(id)
    const index = list?.findIndex(entry => entry.receiver === receiver && entry.func === func) ?? -1
    if (index >= 0) list!.splice(index, 1)
  }

  exeMsg(message: { msg: string; body: unknown }): void {
    const list = this.msgHandlers.get(message.msg)
    if (!list) return
    // The length is read anew each time: a handler added during the dispatch is reached in it.
    for (let i = 0; i < list.length; i++) {
      const { receiver, func } = list[i]
      try {
        func.call(receiver, message as Message)
      } catch (error) {
        const trace = error instanceof Error ? error.stack : error
        console.error('msg调用时发生错误', message.msg, withoutSecrets(message.body, message.msg), '\n', trace)
      }
    }
  }

  /** Raises a message within the client; every handler has run when it returns. */
  sendCli<K extends MsgId>(id: K, body: MsgBody<K> | null = null): void {
    this.exeMsg({ msg: id, body })
  }

  sendSrv<K extends MsgId>(id: K, body: MsgBody<K> | null = null): void {
    touchGate.requested()
    Game.net.sendMsg(id, body)
  }
}
