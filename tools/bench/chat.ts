import type { Game } from '#game/modules'
import { startServer } from '../../server/server'
import { Studio } from '../browser'
import type { ShotPage } from '../pages/shot'

declare const shot: ShotPage
/** The page's own. */
declare const client: { Game: typeof Game; director: { tick(): void } }

const MESSAGES = 10_000
const IN_FRAME = 20

/** As text: a page resolves its own modules. */
const findClient = `(async () => {
  const [{ Game }, { director }] = await Promise.all(['game/modules', 'engine/index'].map(f => import('/src/' + f + '.ts')))
  globalThis.client = { Game, director }
})()`

/** Fills the channel that the player looks at; answers the milliseconds of script of the longest frame. */
function fill([messages, inFrame]: readonly [number, number]): number {
  const { Game, director } = client
  let longest = 0
  for (let index = 0; index < messages; ) {
    const start = performance.now()
    for (const end = index + inFrame; index < end; index++) {
      const sender = { id: `${index % 40}`, name: `食客${index % 40}`, srvId: 1, sex: index % 2, level: 12 }
      const content = index % 7 ? `今天的汤好香，第${index}碗` : '{!3}'
      Game.msg.exeMsg({ msg: '11.4', body: { item: { channel: 2, sender, content } } })
    }
    director.tick()
    longest = Math.max(longest, performance.now() - start)
  }
  return longest
}

/** The machine may be busy with something else: the best of three counts. */
export async function benchChat(): Promise<number> {
  const [server, studio] = await Promise.all([startServer(), Studio.open()])
  try {
    const { token, role } = server.world.enrol('坊主')
    const session = { address: server.address, token, srvId: role.srvId, roleId: role.id }
    const page = await studio.page('tools/pages/shot.html', { scale: 1, log: () => {} })
    await page.waitForFunction(() => 'shot' in window)
    await page.evaluate(session => shot.show('chat/Chat', undefined, session), session)
    await page.evaluate(findClient)
    await page.evaluate(() => shot.hold())
    const times: number[] = []
    for (let run = 0; run < 3; run++) times.push(await page.evaluate(fill, [MESSAGES, IN_FRAME] as const))
    return Math.min(...times)
  } finally {
    await Promise.all([studio.close(), server.stop()])
  }
}
