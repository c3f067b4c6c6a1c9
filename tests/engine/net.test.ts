/*
 * Runs the engine's HTTP and socket calls against real servers on the local machine. One HTTP
 * server gives answers that depend on path and method, and a WebSocket server on the same port
 * sends each message back. `ask` turns the callbacks of a request into one list that a test can
 * await. Time limits are tested by replacing `clock.now` and ticking the director, so no test
 * waits for real seconds.
 */
import { once } from 'node:events'
import { createServer, type Server } from 'node:http'
import { type AddressInfo, createServer as createTcpServer } from 'node:net'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { WebSocketServer } from 'ws'
import { clock, director, type HttpRequest, http, openSocket } from '#engine'

let server: Server
let sockets: WebSocketServer
let address = ''
beforeAll(async () => {
  server = createServer((request, answer) => {
    // Leaves the request open without an answer, which is the state the time-out test needs.
    if (request.url === '/silent') return
    let body = ''
    request.on('data', part => void (body += part))
    request.on('end', () => {
      answer.statusCode = request.url === '/none' ? 404 : 200
      answer.end(request.method === 'POST' ? body : request.url === '/page' ? '<html>' : '{"a":1}')
    })
  })
  sockets = new WebSocketServer({ server })
  sockets.on('connection', s => s.on('message', m => s.send(m)))
  // Port 0 lets the system choose a free port, so `address` can be put together only after the
  // server listens.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  address = `127.0.0.1:${(server.address() as AddressInfo).port}`
})
afterAll(() => {
  sockets.close()
  // The unanswered `/silent` request may still hold its connection, and `server.close` would wait
  // for it.
  server.closeAllConnections()
  server.close()
})

/**
 * Resolves with all that was heard once `end` is called, so a second outcome reported before `end`
 * would show up in the list. `options` comes after the built address and may replace `url`.
 */
const ask = (path: string, options: Partial<HttpRequest> = {}, meanwhile = () => {}) =>
  new Promise(resolve => {
    const heard: unknown[] = []
    http.request(
      { url: `http://${address}${path}`, ...options },
      {
        load: (status, body) => heard.push(status, body),
        error: () => heard.push('error'),
        timeout: () => heard.push('timeout'),
        end: () => resolve(heard),
      },
    )
    // Runs right after the request was made and before any answer can arrive, since nothing is
    // awaited in between.
    meanwhile()
  })

test('an exchange ends with its status and body, an error or a time-out', async () => {
  expect(await ask('/')).toEqual([200, { a: 1 }])
  expect(await ask('/none')).toEqual([404, { a: 1 }])
  // The body is not JSON: the exchange still counts as loaded, with its status and null for the
  // body.
  expect(await ask('/page')).toEqual([200, null])
  // 104 and 105 are the character codes of "hi", which the server echoed.
  expect(await ask('/', { method: 'POST', body: 'hi', responseType: 'bytes' })).toEqual([
    200,
    new Uint8Array([104, 105]),
  ])
  expect(await ask('/', { url: 'http://127.0.0.1:1/' })).toEqual(['error'])
  let now = 1000
  clock.now = () => now
  const late = ask('/silent', { timeout: 5000 }, () => {
    // Jumps exactly to the limit of 5000 ms, so reaching it is already enough for a time-out.
    now += 5000
    director.tick()
  })
  expect(await late).toEqual(['timeout'])
  await http.settled()
})

test('a socket carries bytes and ends; its callbacks can be taken off', async () => {
  const socket = openSocket(`ws://${address}`)
  // The connection is not open yet, and `send` says so by returning false.
  expect(socket.send(new Uint8Array([1]))).toBe(false)
  await new Promise<void>(resolve => (socket.onopen = resolve))
  // The handler is set before sending, so the echo cannot arrive unheard.
  const back = new Promise(resolve => (socket.onmessage = resolve))
  socket.send(new Uint8Array([1, 2, 255]))
  expect(await back).toEqual(new Uint8Array([1, 2, 255]))
  const closed = new Promise<void>(resolve => (socket.onclose = resolve))
  socket.close()
  await closed
  const lost = openSocket('ws://127.0.0.1:1')
  const heard: string[] = []
  lost.onerror = () => heard.push('error')
  await new Promise<void>(resolve => (lost.onclose = resolve))
  // The failure has to be reported before the close and once only, because the list is compared as
  // soon as `onclose` runs.
  expect(heard).toEqual(['error'])
})

test('a socket that nobody takes is given up', async () => {
  // Accepts the TCP connection but never answers the WebSocket handshake, so the socket stays
  // between connecting and open.
  const deaf = createTcpServer(() => {}).listen(0, '127.0.0.1')
  await once(deaf, 'listening')
  let now = 1000
  clock.now = () => now
  const socket = openSocket(`ws://127.0.0.1:${(deaf.address() as AddressInfo).port}`)
  const heard: string[] = []
  socket.onerror = () => heard.push('error')
  socket.onclose = () => heard.push('close')
  await once(deaf, 'connection')
  for (const seconds of [14, 1, 15]) {
    now += seconds * 1000
    director.tick()
    heard.push(`${now / 1000}`)
  }
  // The numbers mark the end of each tick. At 15 the socket has waited 14 s and nothing happens;
  // at 16 the 15 s are full and both callbacks run within that tick; 15 s later nothing is
  // repeated.
  expect(heard).toEqual(['15', 'error', 'close', '16', '31'])
  deaf.close()
})
