/*
 * Runs a real Vite dev server and asks it over plain HTTP for files in a dot folder, under many
 * spellings of their path. The hooks own server and folder; `get` works only once the server
 * listens, since it reads the port from there. The answers that give something away are gathered
 * first, so one failure names them together.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createServer, type ViteDevServer } from 'vite'
import { afterAll, beforeAll, expect, test } from 'vitest'

const SECRET = 'nobody may read this'
const folder = `.secret-${process.pid}`
let server: ViteDevServer

beforeAll(async () => {
  mkdirSync(folder)
  for (const name of ['account.json', 'account.ts', 'account.html', 'account.css'])
    writeFileSync(`${folder}/${name}`, `/* ${SECRET} */`)
  server = await createServer({
    logLevel: 'silent',
    server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
  })
  await server.listen()
})
afterAll(async () => {
  await server?.close()
  rmSync(folder, { recursive: true })
})

/** The path goes out as it is: `fetch` would tidy it. */
const get = (path: string) =>
  new Promise<{ status: number; text: string }>((resolve, reject) => {
    const { port } = server.httpServer!.address() as AddressInfo
    request({ host: '127.0.0.1', port, path }, answer => {
      let text = ''
      answer.on('data', piece => (text += piece))
      answer.on('end', () => resolve({ status: answer.statusCode!, text }))
    })
      .on('error', reject)
      .end()
  })

test('the page server hands out the game, and nothing that begins with a dot', async () => {
  // These two must succeed, or a server that refuses everything would pass as well.
  expect((await get('/index.html')).text).toContain('id="game"')
  expect((await get('/src/launcher/kvcfg.ts')).status).toBe(200)
  const files = ['account.json', 'account.ts', 'account.html', 'account.css'].map(name => `${folder}/${name}`)
  // Twelve spellings for each of the four files, six paths and six queries, make 48 requests.
  // `slice(1)` drops the dot that `%2e` then stands for.
  const paths = files.flatMap(file => [
    `/${file}`,
    `/%2e${file.slice(1)}`,
    `/src/../${file}`,
    `/${file.toUpperCase()}`,
    `//${file}`,
    `/@fs${process.cwd()}/${file}`,
    ...['raw', 'url', 'inline', 'import&raw', 'raw??', 'import&inline'].map(query => `/${file}?${query}`),
  ])
  const leaks = []
  for (const path of [...paths, '/.git', '/.git/config', '/.gitignore']) {
    const { status, text } = await get(path)
    // An inlined file may come as base64. The three bytes before the sentence fill one group, so
    // its own encoding appears unshifted; characters 4 to 20 are bytes 3 to 14, clear of both
    // ends. The pattern looks for text that git's own files usually hold.
    if (text.includes(SECRET) || text.includes(btoa(SECRET).slice(4, 20)) || /node_modules|gitdir|\[core/.test(text))
      leaks.push(`${status} ${path}`)
  }
  expect(leaks).toEqual([])
})
