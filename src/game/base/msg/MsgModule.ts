import { withoutSecrets } from '#game/base/net/secrets'
import { touchGate } from '#game/base/ui/touchGate'
import { Game } from '#game/Game'
import type { Message, MsgBody, MsgId } from './message'

type MsgFunc = (message: Message) => void
type Registrations = { receiver: object; func: MsgFunc }[]

/** The one channel between managers, views, client state and the game server. */
export class MsgModule {
  private msgHandlers = new Map<string, Registrations>()
  /** Dispatches under way, and whose turn is next in each. */
  private readonly walks: { list: Registrations; next: number }[] = []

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
    if (index < 0) return
    list!.splice(index, 1)
    // Those behind it move up: a dispatch under way must not pass over one of them.
    for (const walk of this.walks) if (walk.list === list && index < walk.next) walk.next--
  }

  exeMsg(message: { msg: string; body: unknown }): void {
    const list = this.msgHandlers.get(message.msg)
    if (!list) return
    const walk = { list, next: 0 }
    this.walks.push(walk)
    // The length is read anew each time: a handler added during the dispatch is reached in it.
    while (walk.next < list.length) {
      const { receiver, func } = list[walk.next++]
      try {
        func.call(receiver, message as Message)
      } catch (error) {
        const trace = error instanceof Error ? error.stack : error
        console.error('msg调用时发生错误', message.msg, withoutSecrets(message.body, message.msg), '\n', trace)
      }
    }
    this.walks.pop()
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
