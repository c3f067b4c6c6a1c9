import type { Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, expect } from 'vitest'
import type { Role } from '../../server/feature'
import { type GameServer, startServer } from '../../server/server'
import { Studio } from '../../tools/browser'

export interface House {
  server: GameServer
  /** Brings a player to a window, past login and guide; `prepare` changes the role before. */
  enter(window: string, name?: string, prepare?: (role: Role) => void): Promise<{ page: Page; role: Role }>
}

/** A game server and a browser for the tests of a file, which fail on every error that a page throws. */
export function openHouse(): House {
  let studio: Studio
  const broken: string[] = []
  const house = {
    async enter(window, name = '坊主', prepare = () => {}) {
      const { server } = house
      const { token, role } = server.world.enrol(name)
      prepare(role)
      const session = { address: server.address, token, srvId: role.srvId, roleId: role.id }
      const page = await studio.page('tools/pages/shot.html', { scale: 1, log: () => {} })
      page.on('pageerror', error => broken.push(error.message))
      await page.waitForFunction(`'shot' in window`)
      await page.evaluate(
        `shot.show('${window}', undefined, ${JSON.stringify(session)}).then(() => kvgm_Game.play.guide.close())`,
      )
      return { page, role }
    },
  } as House
  beforeAll(async () => {
    ;[house.server, studio] = await Promise.all([startServer(), Studio.open()])
  }, 120000)
  afterEach(() => expect(broken).toEqual([]))
  afterAll(async () => {
    await studio?.close()
    await house.server?.stop()
  })
  return house
}
