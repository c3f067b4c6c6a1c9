import type { Game } from '#game/modules'
import { startServer } from '../../server/server'
import { Studio } from '../browser'
import type { ShotPage } from '../pages/shot'

declare const shot: ShotPage

/** What measurements find on their page. */
export interface Client {
  Game: typeof Game
  director: { tick(): void }
}

/** As text: a page resolves its own modules. `__name` marks functions that are run as TypeScript. */
const findClient = `(async () => {
  const [{ Game }, { director }] = await Promise.all(['game/modules', 'engine/index'].map(f => import('/src/' + f + '.ts')))
  Object.assign(globalThis, { client: { Game, director }, __name: run => run })
})()`

/**
 * Opens a window in a browser and answers the milliseconds of script that `longestFrame` finds there, as a function of
 * the page. The machine may be busy with something else: the best of three counts.
 */
export async function benchWindow(
  layout: string,
  args: string | undefined,
  longestFrame: () => number,
): Promise<number> {
  const [server, studio] = await Promise.all([startServer(), Studio.open()])
  try {
    const { token, role } = server.world.enrol('坊主')
    const session = { address: server.address, token, srvId: role.srvId, roleId: role.id }
    const page = await studio.page('tools/pages/shot.html', { scale: 1, log: () => {} })
    await page.waitForFunction(() => 'shot' in window)
    await page.evaluate(given => shot.show(...given), [layout, args, session] as Parameters<typeof shot.show>)
    await page.evaluate(findClient)
    await page.evaluate(() => shot.hold())
    const times: number[] = []
    for (let run = 0; run < 3; run++) times.push(await page.evaluate(longestFrame))
    return Math.min(...times)
  } finally {
    await Promise.all([studio.close(), server.stop()])
  }
}
