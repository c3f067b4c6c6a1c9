import { type ByteSocket, clock, openSocket, raise } from '#engine'
import { MsgCliSocket, MsgSrvCommon } from '#game/base/msg/MsgDef'
import { touchGate } from '#game/base/ui/touchGate'
import { Game } from '#game/Game'
import { decodeFrame, encodeRequest, type ServerFrame } from './frame'
import { type HttpOptions, sendHttp } from './http'
import { ServerWatch } from './ServerWatch'
import { withoutSecrets } from './secrets'

/** Copying every body would cost a release time and memory that nobody reads. */
const bodyForLog = (body: unknown, msg: string) => (kvcfg.debug ? withoutSecrets(body, msg) : '…')

/** The one connection to the game server, and requests to the operator's services. It never reconnects by itself. */
export class NetModule {
  /** Frames that came in this run. */
  received = 0
  readonly watch = new ServerWatch({
    askForSign: () => Game.msg.sendSrv(MsgSrvCommon.HeartbeatReq),
    giveUp: () => this.giveUp(),
  })
  private socket: ByteSocket | null = null

  constructor() {
    Game.msg.regMsg(MsgCliSocket.Connect, this, this.connect)
  }

  get isOpen(): boolean {
    return !!this.socket?.isOpen
  }

  /** Connects to the server that the login state names. An earlier socket ends without a word. */
  connect(): void {
    console.log('进行socket链接')
    this.drop()
    const socket = openSocket(Game.data.login.gameSrv!.uri)
    socket.onopen = () => {
      console.log('socket连接成功')
      Game.msg.sendCli(MsgCliSocket.Open)
    }
    socket.onclose = () => {
      console.log('socket链接断开')
      this.watch.rest()
      Game.msg.sendCli(MsgCliSocket.Close)
    }
    socket.onerror = () => {
      console.log('socket错误')
      Game.msg.sendCli(MsgCliSocket.Error)
    }
    socket.onmessage = bytes => this.receive(bytes)
    this.socket = socket
  }

  /** For a server that fell silent: the connection counts as closed, though nobody said so. */
  private giveUp(): void {
    console.log('socket没有回应')
    this.drop()
    Game.msg.sendCli(MsgCliSocket.Close)
  }

  private drop(): void {
    this.watch.rest()
    const { socket } = this
    if (!socket) return
    socket.onopen = socket.onclose = socket.onerror = socket.onmessage = null
    socket.close()
  }

  sendMsg(id: string, body: unknown = null): void {
    const server = Game.data.login.gameSrv
    if (!this.socket || !server) {
      console.error('还没有连接，消息未发出：', id)
      return
    }
    const frame = encodeRequest(id, server.srvId, body)
    console.log('[发出消息]消息号：', id, ' 消息体：', bodyForLog(body, id))
    if (this.socket.send(frame)) this.watch.sent()
  }

  httpRequest<T = unknown>(options: HttpOptions<T>): void {
    sendHttp(options)
  }

  private receive(bytes: Uint8Array): void {
    const begun = clock.now()
    this.received++
    this.watch.heard()
    let frame: ServerFrame
    try {
      frame = decodeFrame(bytes)
    } catch (error) {
      raise(error, 'socket frame')
      return
    }
    const { msg, body, codec } = frame
    const spent = clock.now() - begun
    console.log(
      '[收到消息]消息号：',
      msg,
      ' 编码方式：',
      codec,
      ' 消息体：',
      bodyForLog(body, msg),
      spent,
      bytes.length,
    )
    touchGate.answered()
    Game.msg.exeMsg({ msg, body })
  }
}
