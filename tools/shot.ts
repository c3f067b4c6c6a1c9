/** Logs in against a local server of its own, opens a window and saves a picture of it: `npm run shot -- <layout> <file.png> [--tall] [--args '<json>']`. */
import { parseArgs } from 'node:util'
import { startServer } from '../server/server'
import { PHONE, Studio, TALL_PHONE } from './browser'
import type { Session } from './session'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { tall: { type: 'boolean', default: false }, args: { type: 'string', default: '{}' } },
})
const [layout, file] = positionals
if (!layout || !file) {
  console.error("usage: npm run shot -- <layout> <file.png> [--tall] [--args '<json>']")
  process.exit(2)
}

declare function show(name: string, args: object, session: Session): Promise<void>

const [server, studio] = await Promise.all([startServer(), Studio.open()])
const { token, role } = server.world.enrol('坊主')
const session = { address: server.address, token, srvId: role.srvId, roleId: role.id }
try {
  const page = await studio.page('tools/pages/shot.html', { size: values.tall ? TALL_PHONE : PHONE })
  await page.waitForFunction(() => 'show' in window)
  await page.evaluate(([name, args, session]) => show(name, args, session), [
    layout,
    JSON.parse(values.args) as object,
    session,
  ] as const)
  await page.screenshot({ path: file })
  console.log(`saved ${file}`)
} catch (error) {
  console.error(error instanceof Error ? error.message : error)
  process.exitCode = 1
} finally {
  await Promise.all([studio.close(), server.stop()])
}
