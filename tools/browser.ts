import { existsSync, mkdtempSync, rmSync } from 'node:fs'
import { createServer as createSocket } from 'node:net'
import { tmpdir } from 'node:os'
import { delimiter, join } from 'node:path'
import { type Browser, chromium, type Page } from 'playwright-core'
import { build, createServer, preview } from 'vite'

/** Sizes in CSS pixels; each is 3 device pixels wide on a phone. */
export const PHONE = { width: 360, height: 640 }
export const TALL_PHONE = { width: 360, height: 800 }
export const SMALL_PHONE = { width: 320, height: 480 }

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The setting CHROMIUM, else the first browser on PATH. */
export function findChromium(): string | null {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  return folders.flatMap(f => NAMES.map(n => join(f, n))).find(f => existsSync(f)) ?? null
}

function freePort(): Promise<number> {
  return new Promise((resolve, reject) => {
    const socket = createSocket()
    socket.once('error', reject)
    socket.listen(0, '127.0.0.1', () => {
      const { port } = socket.address() as { port: number }
      socket.close(() => resolve(port))
    })
  })
}

interface PageServer {
  close(): Promise<void>
}

async function serveSources(port: number): Promise<PageServer> {
  const server = await createServer({
    logLevel: 'error',
    server: { port, host: '127.0.0.1', hmr: false, watch: null },
  })
  return server.listen()
}

/** A production build, with a module of the project beside it as "beside.js". */
async function serveBuilt(port: number, beside: string): Promise<PageServer> {
  const outDir = mkdtempSync(join(tmpdir(), 'built-'))
  const entryFileNames = ({ name }: { name: string }) => (name === 'beside' ? '[name].js' : 'assets/[name]-[hash].js')
  await build({
    logLevel: 'error',
    build: {
      outDir,
      rolldownOptions: {
        input: { index: 'index.html', beside },
        preserveEntrySignatures: 'exports-only',
        output: { entryFileNames },
      },
    },
  })
  const server = await preview({ logLevel: 'error', build: { outDir }, preview: { port, host: '127.0.0.1' } })
  return {
    close: async () => {
      await server.close()
      rmSync(outDir, { recursive: true })
    },
  }
}

export interface PageOptions {
  size?: { width: number; height: number }
  /** Device pixels to a CSS pixel. */
  scale?: number
  /** Hears what the page reports. */
  log?: (line: string) => void
}

/** The client's pages in a headless browser, for pictures, measurements and tests. Each has its own port and profile. */
export class Studio {
  private constructor(
    private readonly server: PageServer,
    private readonly browser: Browser,
    private readonly address: string,
  ) {}

  /** `beside`: the pages are those of a production build, see `serveBuilt`. */
  static async open(beside?: string): Promise<Studio> {
    const executablePath = findChromium()
    if (!executablePath) throw new Error('no Chromium found: install it, or name it in the setting CHROMIUM')
    const port = await freePort()
    const [server, browser] = await Promise.all([
      beside ? serveBuilt(port, beside) : serveSources(port),
      chromium.launch({
        executablePath,
        chromiumSandbox: false,
        // Machines without a graphics card draw in software.
        args: ['--enable-unsafe-swiftshader'],
      }),
    ])
    return new Studio(server, browser, `http://127.0.0.1:${port}`)
  }

  /** Opens a page by its path in the project. */
  async page(path: string, { size = PHONE, scale = 3, log = console.log }: PageOptions = {}): Promise<Page> {
    const context = await this.browser.newContext({ viewport: size, deviceScaleFactor: scale })
    const page = await context.newPage()
    page.on('console', message => {
      if (message.type() !== 'debug' && !message.text().includes('GL Driver Message')) log(message.text())
    })
    page.on('pageerror', error => log(error.stack ?? error.message))
    // The server writes every module anew for the first page, which takes long on a busy machine.
    await page.goto(`${this.address}/${path}`, { timeout: 120000 })
    return page
  }

  async close(): Promise<void> {
    await Promise.all([this.browser.close(), this.server.close()])
  }
}
