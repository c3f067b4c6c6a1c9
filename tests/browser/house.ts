import { afterAll, afterEach, beforeAll, expect } from 'vitest'
import type { Role } from '../../server/feature'
import { type GameServer, type ServerOptions, startServer } from '../../server/server'
import { Studio } from '../../tools/browser'
import { runGM } from '../../tools/gm'
import { Player } from './player'

/** What the browser itself reports while a server is away or a test holds requests back. */
const OF_THE_NETWORK =
  /^Failed to load resource|^WebSocket connection|blocked by CORS policy|dynamically imported module/

/** A game server and a browser for the tests of a file. Every error that a page throws or reports fails them. */
export class House {
  server!: GameServer
  private studio!: Studio
  private readonly broken: string[] = []

  /** `built`: its pages are those of a production build. */
  constructor(
    private readonly options: ServerOptions = {},
    private readonly built = false,
  ) {
    beforeAll(async () => {
      this.server = await startServer(options)
      process.env.VITE_SERVICES = this.server.address
      this.studio = await Studio.open(built ? 'tests/browser/hands.ts' : undefined)
    })
    afterEach(() => expect(this.broken).toEqual([]))
    afterAll(async () => {
      await this.studio?.close()
      await this.server?.stop()
    })
  }

  private async open(path: string, account: string): Promise<Player> {
    const page = await this.studio.page(path, { scale: 1, log: () => {} })
    page.on('pageerror', error => this.broken.push(error.message))
    page.on('console', message => {
      if (message.type() === 'error' && !OF_THE_NETWORK.test(message.text())) this.broken.push(message.text())
    })
    return new Player(page, () => this.server, account, this.built ? '/beside.js' : undefined)
  }

  /** Brings a player to a window, past login and guide. What is to be changed before: test commands, or the role itself. */
  async enter(window: string, name = '坊主', ...before: (string | ((role: Role) => void))[]): Promise<Player> {
    const { server } = this
    const { token, role } = server.world.enrol(name)
    for (const change of before) typeof change === 'string' ? runGM(server, role, change) : change(role)
    const session = { address: server.address, token, srvId: role.srvId, roleId: role.id }
    const player = await this.open('tools/pages/shot.html', name)
    await player.page.waitForFunction(`'shot' in window`)
    await player.page.evaluate(
      `shot.show('${window}', undefined, ${JSON.stringify(session)}).then(() => kvgm_Game.play.guide.close())`,
    )
    return player
  }

  /** Somebody before the first picture, who will log in with that name. */
  arrive(account: string): Promise<Player> {
    return this.open('index.html', account)
  }

  /** The server goes away, and comes back where it was; meanwhile something may happen. */
  async restart(meanwhile: () => Promise<unknown>): Promise<void> {
    const { port } = this.server
    await this.server.stop()
    await meanwhile()
    this.server = await startServer({ ...this.options, port })
  }
}

export const openHouse = (options?: ServerOptions, built?: boolean) => new House(options, built)
