/**
 * Saves pictures of windows, as a player of a local server of its own sees them:
 *
 *     npm run shot -- bag/Bag bag.png --tap tab.cells.1 hero/HeroDevelop hero.png --args '{ heroUid: hero().uid }'
 *
 * `--args`, `--tap` and `--after` belong to the window before them. Without `--args` it gets its feature's sample
 * (`tests/<feature>/samples.ts`). It is looked at when entrances are over, or so many milliseconds `--after` it opened.
 * The player has been around for some weeks; `--fresh` is a new one, and `--gm 'stage 12'` changes either by a test
 * command. `--tall` is a tall phone, `--small` a small one.
 */
import { parseArgs } from 'node:util'
import { startServer } from '../server/server'
import { PHONE, SMALL_PHONE, Studio, TALL_PHONE } from './browser'
import { furnish, runGM } from './gm'
import type { ShotPage } from './pages/shot'

interface Picture {
  layout: string
  file?: string
  args?: string
  after?: number
  taps: string[]
}

declare const shot: ShotPage

const { values, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    args: { type: 'string' },
    tap: { type: 'string' },
    after: { type: 'string' },
    gm: { type: 'string', multiple: true, default: [] },
    fresh: { type: 'boolean', default: false },
    tall: { type: 'boolean', default: false },
    small: { type: 'boolean', default: false },
  },
})
const pictures: Picture[] = []
for (const token of tokens) {
  const last = pictures.at(-1)
  if (token.kind === 'positional') {
    if (last && !last.file) last.file = token.value
    else pictures.push({ layout: token.value, taps: [] })
  } else if (token.kind === 'option' && last) {
    if (token.name === 'args') last.args = token.value
    if (token.name === 'after') last.after = Number(token.value)
    if (token.name === 'tap') last.taps.push(...token.value!.split(','))
  }
}
if (!pictures.length || !pictures.at(-1)!.file) {
  console.error(
    "usage: npm run shot -- <window> <file.png> [--args '<script>'] [--tap <control>,…] [--after <ms>] … [--fresh] [--gm '<command>'] [--tall | --small]",
  )
  process.exit(2)
}

/** Without the way through the browser's scripts. */
function complain(error: unknown): void {
  console.error(String(error).split('\n')[0])
  process.exitCode = 1
}

const [server, studio] = await Promise.all([startServer(), Studio.open()])
try {
  const { token, role } = server.world.enrol('坊主')
  if (!values.fresh) furnish(server, role)
  for (const line of values.gm) runGM(server, role, line)
  const session = { address: server.address, token, srvId: role.srvId, roleId: role.id }
  const size = values.tall ? TALL_PHONE : values.small ? SMALL_PHONE : PHONE
  const page = await studio.page('tools/pages/shot.html', { size, scale: 2, log: () => {} })
  page.on('console', message => {
    if (message.type() === 'error') console.error(message.text())
  })
  await page.waitForFunction(() => 'shot' in window)
  for (const { layout, file, args, after, taps } of pictures) {
    try {
      await page.evaluate(given => shot.show(...given), [layout, args, session, after] as Parameters<typeof shot.show>)
      for (const control of taps) await page.evaluate(path => shot.tap(path), control)
      await page.evaluate(() => shot.hold())
      await page.screenshot({ path: file })
      console.log(`saved ${file}`)
    } catch (error) {
      complain(error)
    }
  }
} catch (error) {
  complain(error)
} finally {
  await Promise.all([studio.close(), server.stop()])
}
