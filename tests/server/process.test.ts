/*
 * Starts the real server as a child process and checks it from the outside, over HTTP, WebSocket,
 * signals and the save file it leaves. One temporary folder is the working directory of each
 * server started here, while `server` and `address` stand for the one in use. The tests need the
 * order they are written in, because the last one stops the shared server and starts others in its
 * place.
 */
import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { request } from 'node:http'
import { createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { WebSocket } from 'ws'
import { MsgSrvGM, MsgSrvLogin, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { decodeFrame, encodeRequest } from '#game/base/net/frame'
import '../../content/tables/story/stages'
import { TplType } from '#game/base/tpl/TplType'
import { rowsOf } from '../../server/rows'

const folder = mkdtempSync(join(tmpdir(), 'server-'))
const begin = () =>
  spawn(process.execPath, ['--import', import.meta.resolve('tsx'), join(process.cwd(), 'server/main.ts')], {
    cwd: folder,
    env: { ...process.env, TSX_TSCONFIG_PATH: join(process.cwd(), 'tsconfig.json') },
  })

/**
 * The URL is cut out of the first chunk that the server prints, so it has to be in that chunk;
 * without a match the index on null throws and the setup fails.
 */
const addressOf = async ({ stdout }: ChildProcess) => /http:\S+/.exec(String((await once(stdout!, 'data'))[0]))![0]

let server: ChildProcess
let address: string
beforeAll(async () => {
  server = begin()
  address = await addressOf(server)
})
afterAll(() => {
  server.kill()
  rmSync(folder, { recursive: true })
})

const LOGIN = '/account/login?platformType=dev&username=a&password=a'

/** The status that a page's request gets. */
const ask = async (path: string, headers: Record<string, string>): Promise<number> => {
  const asked = request(address + path, { headers }).end()
  const [answer] = await once(asked, 'response')
  // Nobody reads the body, but it has to be drained, or the response never ends and keeps its
  // connection busy.
  answer.resume()
  return answer.statusCode
}

// An accepted origin outweighs `sec-fetch-site: cross-site`; without an origin that header blocks
// the login but not the agreement. A foreign host is refused for both paths.
// `127.0.0.1.evil.example` shows that the origin's host has to match as a whole, not just at its
// start.
test.each([
  [200, LOGIN, {}],
  [200, LOGIN, { origin: 'http://localhost:5173', 'sec-fetch-site': 'cross-site' }],
  [200, LOGIN, { origin: 'http://127.0.0.1:4173' }],
  [403, LOGIN, { origin: 'https://evil.example' }],
  [403, LOGIN, { origin: 'http://127.0.0.1.evil.example' }],
  [403, LOGIN, { origin: 'null' }],
  [403, LOGIN, { 'sec-fetch-site': 'cross-site' }],
  [403, LOGIN, { host: 'evil.example' }],
  [403, '/agreement', { host: 'evil.example:80' }],
  [200, '/agreement', { 'sec-fetch-site': 'cross-site' }],
])('%i for %s with %o', async (status, path, headers) => {
  expect(await ask(path, headers)).toBe(status)
})

test('a game socket opens for pages of this machine only', async () => {
  const open = (origin: string) => {
    const socket = new WebSocket(address.replace('http', 'ws'), { origin })
    // Whichever event comes first settles the promise. The error listener is needed as well, since
    // an 'error' event without a listener would be thrown.
    return new Promise(resolve => {
      socket.on('open', () => resolve(true))
      socket.on('error', () => resolve(false))
    }).finally(() => socket.terminate())
  }
  expect([await open('https://evil.example'), await open('http://localhost:5173')]).toEqual([false, true])
})

test('a second server keeps away from the folder, and Ctrl+C takes nothing from the player', async () => {
  const second = begin()
  const [said] = await once(second.stderr!, 'data')
  const [code] = await once(second, 'exit')
  expect([code, String(said)]).toEqual([1, expect.stringMatching(/^The game runs from this folder already.*\n$/)])

  const reply = (await (await fetch(address + LOGIN)).json()) as { data: { token: string } }
  const socket = new WebSocket(address.replace('http', 'ws'))
  await once(socket, 'open')
  const send = (msg: string, body: object) => socket.send(encodeRequest(msg, 1, body))
  // Listening starts before anything is sent, so no answer can slip by. The id from CreateRoleRec
  // is kept until the first DataRec, and only then is the server interrupted.
  const answered = new Promise<string>(resolve => {
    let id = ''
    socket.on('message', (data: Buffer) => {
      const { msg, body } = decodeFrame(data)
      if (msg === MsgSrvLogin.CreateRoleRec) id = (body as { roleId: string }).roleId
      if (msg === MsgSrvZhuXian.DataRec) resolve(id)
    })
  })
  send(MsgSrvLogin.StartReq, { token: reply.data.token, roleId: '' })
  send(MsgSrvLogin.CreateRoleReq, { name: '小灶', sex: 1 })
  send(MsgSrvGM.ExecuteReq, { cmd: 'stage', params: ['99999'] })
  const id = await answered
  server.kill('SIGINT')
  await once(server, 'exit')
  // The file may be read only once the process has exited, when nothing can be writing to it any
  // more. The asked 99999 must not be in it: the stage ends at the number of rows.
  const saved = JSON.parse(readFileSync(join(folder, `.saves/role-${id}.json`), 'utf8')) as { stage: number }
  expect(saved.stage).toBe(rowsOf(TplType.ZhuXian).length)

  // The folder is free again, and open pages find the server where it was.
  const other = createServer()
  // In the first round the port is free and the new server must have the old address. After it
  // exits, `other` takes that port, so the second round must give a different address. Listening
  // any earlier would fail, as the server would still hold the port.
  for (const taken of [false, true]) {
    server = begin()
    const now = await addressOf(server)
    expect(now === address).toBe(!taken)
    server.kill('SIGINT')
    await once(server, 'exit')
    if (!taken) await once(other.listen(Number(new URL(address).port), '127.0.0.1'), 'listening')
  }
  other.close()
})
