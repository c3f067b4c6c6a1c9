import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { extname, join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { chromium } from 'playwright-core'
import { build } from 'vite'
import { findChromium, PHONE } from '../browser'

/** A phone's network: bytes a second, and milliseconds to the server and back. */
const SPEED = 4_000_000 / 8
const LATENCY = 40

const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.webp': 'image/webp',
}

/** Serves a folder as web servers do, with texts and tables compressed. */
async function serve(folder: string) {
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url!, 'http://localhost')
    const file = decodeURIComponent(pathname === '/' ? '/index.html' : pathname)
    const packed = !/\.(webp|woff2|mp3)$/.test(file)
    try {
      const bytes = readFileSync(join(folder, file))
      response.setHeader('content-type', TYPES[extname(file)] ?? 'application/octet-stream')
      if (packed) response.setHeader('content-encoding', 'gzip')
      response.end(packed ? gzipSync(bytes) : bytes)
    } catch {
      response.writeHead(404).end()
    }
  })
  await new Promise<void>(done => void server.listen(0, '127.0.0.1', done))
  return { address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`, stop: () => server.close() }
}

/** Runs in the page: kilobytes that were asked for before the title stood, with which its spirits begin to load. */
function downloaded(): number {
  const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
  const title = files.find(file => file.name.includes('/img/hero/'))?.startTime ?? Number.POSITIVE_INFINITY
  return files.filter(file => file.startTime < title).reduce((sum, file) => sum + file.encodedBodySize, 0) / 1000
}

async function measure(): Promise<{ seconds: number; kilobytes: number }> {
  const folder = mkdtempSync(join(tmpdir(), 'first-tap-'))
  await build({ logLevel: 'error', build: { outDir: folder } })
  const site = await serve(folder)
  const browser = await chromium.launch({
    executablePath: findChromium()!,
    chromiumSandbox: false,
    args: ['--enable-unsafe-swiftshader'],
  })
  try {
    const runs: { seconds: number; kilobytes: number }[] = []
    for (let run = 0; run < 3; run++) {
      const context = await browser.newContext({ viewport: PHONE })
      const page = await context.newPage()
      const network = await context.newCDPSession(page)
      await network.send('Network.enable')
      const speed = { downloadThroughput: SPEED, uploadThroughput: SPEED }
      await network.send('Network.emulateNetworkConditions', { offline: false, latency: LATENCY, ...speed })
      await page.addInitScript(() => {
        addEventListener('focusin', () => console.log(`typing after ${performance.now()}`))
      })
      // Asking the page would count as a touch, after which sounds begin.
      const typing = page.waitForEvent('console', { predicate: line => line.text().startsWith('typing after') })
      await page.goto(site.address, { waitUntil: 'commit' })
      // Where there is a keyboard, the form takes the focus as soon as it is open.
      const seconds = Number((await typing).text().split(' ').at(-1)) / 1000
      runs.push({ seconds, kilobytes: await page.evaluate(downloaded) })
      await context.close()
    }
    // The machine may be busy with something else.
    return runs.reduce((a, b) => (b.seconds < a.seconds ? b : a))
  } finally {
    await browser.close()
    site.stop()
    rmSync(folder, { recursive: true })
  }
}

let measured: ReturnType<typeof measure> | null = null

/** From the first request of a production build to a login form that can be typed in. */
export async function benchFirstTap(what: 'seconds' | 'kilobytes'): Promise<number> {
  measured ??= measure()
  return (await measured)[what]
}
