import { type ByteSocket, clock, openSocket, raise } from '#engine'
import { MsgCliSocket } from '#game/base/msg/MsgDef'
import { touchGate } from '#game/base/ui/touchGate'
import { Game } from '#game/Game'
import { decodeFrame, encodeRequest, type ServerFrame } from './frame'
import { type HttpOptions, sendHttp } from './http'
import { withoutSecrets } from './secrets'

/** Copying every body would cost a release time and memory that nobody reads. */
const bodyForLog = (body: unknown, msg: string) => (kvcfg.debug ? withoutSecrets(body, msg) : '…')

/** The one connection to the game server, and requests to the operator's services. It never reconnects by itself. */
export class NetModule {
  private socket: ByteSocket | null = null

  constructor() {
    Game.msg.regMsg(MsgCliSocket.Connect, this, this.connect)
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
  giveUp(): void {
    this.drop()
    Game.msg.sendCli(MsgCliSocket.Close)
  }

  private drop(): void {
    const { socket } = this
    if (!socket) return
    socket.onopen = socket.onclose = socket.onerror = socket.onmessage = null
    socket.close()
    this.socket = null
  }

  sendMsg(id: string, body: unknown = null): void {
    const server = Game.data.login.gameSrv
    if (!this.socket || !server) {
      console.error('还没有连接，消息未发出：', id)
      return
    }
    const frame = encodeRequest(id, server.srvId, body)
    console.log('[发出消息]消息号：', id, ' 消息体：', bodyForLog(body, id))
    this.socket.send(frame)
  }

  httpRequest<T = unknown>(options: HttpOptions<T>): void {
    sendHttp(options)
  }

  private receive(bytes: Uint8Array): void {
    const begun = clock.now()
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
