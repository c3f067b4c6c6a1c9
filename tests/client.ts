import { BytesAsset, bundles, Component, clock, director, http, input, type Node } from '#engine'
import { MsgCliSocket } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import type { UIMan } from '#game/base/ui/UIMan'
import type { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/modules'
import { RewardMan } from '#game/play/notice/RewardMan'
import { type GameServer, startServer } from '../server/server'
import { runMainScene } from '../src/launcher/mainScene'
import { runGM } from '../tools/gm'
import { findManager } from '../tools/managers'
import { enterPlay, localConfig } from '../tools/session'

/** Wednesday, 3 January 2024, at noon in the servers' time zone. */
const START = Date.UTC(2024, 0, 3, 4)
const FRAME_MS = 16
/** Short animations end in this time. */
const ANIMATION_MS = 500
/** Turns without anything new after which nothing more is on its way, and the client's time that each takes. */
const QUIET_TURNS = 5
const TURN_MS = 64
/** Milliseconds of the real clock in which a frame arrives, also on a busy machine. */
const LONGEST_WAY = 1000

/** The whole client without drawing, against a local server, on a clock that stands still between frames. One a test file. */
export class TestClient {
  now = START
  private readonly requests: { msg: string; body: unknown }[] = []
  private readonly shown: string[] = []
  private readonly earlierError = console.error
  /** What the client logged as an error. */
  readonly errors: string[] = []
  private readonly expected: string[] = []
  private arrived = 0
  /** Frames of the socket. */
  private readonly passed = { in: 0, out: 0 }
  private lost = '0 0 false'
  private connecting = false

  constructor(public server: GameServer) {}

  /** The server lives on the client's clock. `saves`: a folder from which another server can go on. */
  static async start(saves: string | null = null): Promise<TestClient> {
    let client: TestClient | null = null
    const now = () => client?.now ?? START
    client = new TestClient(await startServer({ now, saves }))
    clock.now = now
    await client.begin()
    return client
  }

  private async begin(): Promise<void> {
    console.error = (...args: unknown[]) => {
      this.errors.push(args.map(String).join(' '))
      this.earlierError(...args)
    }
    globalThis.kvcfg = localConfig(this.server.address)
    runMainScene()
    for (const name of ['res', 'res1']) bundles.load(name, () => {})
    await bundles.settled()
    Game.init()
    // Tests touch faster than fingers do; those about second touches install the gate again.
    input.gate = null
    // Nor can a server answer while they let minutes pass at once.
    Game.net.watch.sent = () => {}
    // What is tested or shown opens alone, without the road through the login.
    Game.play.preload.close()
    for (const file of ['template/lang_cn', 'template/templates'])
      Game.res.load(file, BytesAsset, (_error, tables) => tables && Game.tpl.parse(tables.bytes))
    await bundles.settled()
    this.listen()
  }

  private listen(): void {
    const { net, msg, play } = Game
    const send = net.sendMsg
    const receive = net['receive']
    net['receive'] = bytes => {
      this.passed.in++
      receive.call(net, bytes)
    }
    net.sendMsg = (id, body) => {
      if (net['socket']?.isOpen) this.passed.out++
      this.requests.push({ msg: id, body })
      send.call(net, id, body)
    }
    const dispatch = msg.exeMsg
    msg.exeMsg = message => {
      this.arrived++
      if (Object.values<string>(MsgCliSocket).includes(message.msg))
        this.connecting = message.msg === MsgCliSocket.Connect
      dispatch.call(msg, message)
    }
    const toast = play.notice.showToast
    play.notice.showToast = request => {
      this.shown.push(LangTool.getStr(request.text))
      toast.call(play.notice, request)
    }
  }

  /** Runs frames for some time of the client's clock. */
  frames(ms: number): void {
    for (const end = this.now + ms; this.now < end; ) {
      this.now += FRAME_MS
      director.tick()
    }
  }

  /** Lets loads, requests and answers end, and whatever they start, then short animations. */
  async settle(): Promise<void> {
    for (let quiet = 0; quiet < QUIET_TURNS; quiet++) {
      const before = this.happened()
      this.frames(TURN_MS)
      await bundles.settled()
      await http.settled()
      await new Promise(resolve => setImmediate(resolve))
      await this.arrivals()
      if (this.happened() !== before) quiet = 0
    }
    this.frames(ANIMATION_MS)
  }

  private happened(): number {
    const { requests, received, sent, open } = this.server.flow
    return this.arrived + requests + received + sent + open
  }

  /** Frames that left one side and did not reach the other, and whether the client still has to hear of an end. */
  private balance(): string {
    const { received, sent, open } = this.server.flow
    const ended = !!Game.net['socket']?.isOpen && !open
    return `${this.passed.out - received} ${sent - this.passed.in} ${ended}`
  }

  /** Stops the client's clock until all that was sent has arrived. What a cut connection lost never does. */
  private async arrivals(): Promise<void> {
    const end = performance.now() + LONGEST_WAY
    while ((this.connecting || this.balance() !== this.lost) && performance.now() < end)
      await new Promise(resolve => setTimeout(resolve, 1))
    this.lost = this.balance()
  }

  /**
   * Starts to play with a ready role, made on the first visit; the server keeps roles apart by this name.
   * Test commands give it something first: `connect('坊主', 'level 30', 'item 3 100010 50')`.
   */
  async connect(name = '坊主', ...commands: string[]): Promise<void> {
    const { token, role } = this.server.world.enrol(name)
    for (const line of commands) runGM(this.server, role, line)
    enterPlay({ address: this.server.address, token, srvId: role.srvId, roleId: role.id }, name)
    await this.settle()
  }

  /** Runs a test command of the server for the role that plays. */
  async gm(line: string): Promise<void> {
    runGM(this.server, this.server.world.roles.get(Game.data.login.roleId!)!, line)
    await this.settle()
  }

  /** Opens a window by its path, as in "task/Task", or by its manager, and answers its view. */
  async open<V extends UIView>(window: string | UIMan<V>, param: V['openParam'] = null): Promise<V> {
    const man = typeof window === 'string' ? ((await findManager(window)) as UIMan<V> | null) : window
    if (!man) throw new Error(`no manager for the window '${window}'`)
    man.open(param)
    await this.settle()
    if (!man.opened) throw new Error(`the window '${man.prefabName}' did not open`)
    return man.ui!
  }

  /** Touches the middle of a node and lets go. */
  tap(target: Node | Component): void {
    const node = target instanceof Component ? target.node : target
    const { x, y, width, height } = node.worldBox()
    const point = { x: x + width / 2, y: y + height / 2 }
    input.down(0, point)
    this.frames(FRAME_MS)
    input.up(0, point)
    this.frames(FRAME_MS)
  }

  /** A touch, whatever follows from it, and the end of the window with the rewards. */
  async press(target: Node | Component): Promise<void> {
    this.tap(target)
    await this.settle()
    RewardMan.getIns().close()
  }

  /** Lets time pass that nobody plays through, and the server notice a new day. */
  async pass(ms: number): Promise<void> {
    this.now += ms
    await this.gm('days 0')
  }

  /** The bodies of all requests of that id so far. */
  sent<K extends MsgId>(id: K): MsgBody<K>[] {
    return this.requests.filter(({ msg }) => msg === id).map(({ body }) => body as MsgBody<K>)
  }

  /** The texts of all toasts so far. */
  toasts(): string[] {
    return [...this.shown]
  }

  /** Errors that belong to the test, by a part of their text; all others fail it at `stop`. */
  expectErrors(...parts: string[]): void {
    this.expected.push(...parts)
  }

  async stop(): Promise<void> {
    await this.server.stop()
    // The client offers to reconnect; a window that still loads would outlive the test file.
    await this.settle()
    console.error = this.earlierError
    const surprises = new Set(this.errors.filter(error => !this.expected.some(part => error.includes(part))))
    if (surprises.size) throw new Error(`the client logged errors:\n${[...surprises].join('\n')}`)
  }
}

export const startClient = (saves?: string) => TestClient.start(saves)
