/** Saves a picture of one layout: `npm run shot -- <layout> <file.png> [--tall] [--args '<json>']`. */
import { parseArgs } from 'node:util'
import { PHONE, Studio, TALL_PHONE } from './browser'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { tall: { type: 'boolean', default: false }, args: { type: 'string', default: '{}' } },
})
const [layout, file] = positionals
if (!layout || !file) {
  console.error("usage: npm run shot -- <layout> <file.png> [--tall] [--args '<json>']")
  process.exit(2)
}

declare function show(name: string, args: object): Promise<void>

const studio = await Studio.open()
try {
  const page = await studio.page('tools/pages/shot.html', { size: values.tall ? TALL_PHONE : PHONE })
  await page.waitForFunction(() => 'show' in window)
  await page.evaluate(([name, args]) => show(name, args), [layout, JSON.parse(values.args) as object] as const)
  await page.screenshot({ path: file })
  console.log(`saved ${file}`)
} catch (error) {
  console.error(error instanceof Error ? error.message : error)
  process.exitCode = 1
} finally {
  await studio.close()
}
