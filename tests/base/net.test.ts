/*
 * Tests the client's network side against a running test server: the layout of frames, the masking
 * of secrets, connecting and reconnecting, broken input, HTTP answers and error reports. All tests
 * share one connected client, and some depend on what was done before them, such as the number of
 * heartbeats sent or errors reported so far. The last two tests check the order in which managers
 * are made and how the client type follows from the host.
 */
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { WebSocketServer } from 'ws'
import { host } from '#engine'
import { MsgCliSocket, MsgSrvCommon, MsgSrvLogin, MsgSrvPay } from '#game/base/msg/MsgDef'
import { decodeFrame, encodeRequest } from '#game/base/net/frame'
import { queryOf } from '#game/base/net/http'
import { withoutSecrets } from '#game/base/net/secrets'
import { Game } from '#game/modules'
import { managers } from '#game/play/PlayModule'
import { writeFrame } from '../../server/frames'
import { startClient, type TestClient } from '../client'

let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect('7')
})
afterAll(() => client.stop())
beforeEach(() => void (client.errors.length = 0))

/** Counts what reaches the bus under that id. */
function listen(id: string): unknown[] {
  // The returned array is also the owner of the registration, so each call registers separately,
  // even for the same id. Nothing unregisters it: it goes on filling in later tests.
  const heard: unknown[] = []
  Game.msg.regMsg(id, heard, ({ body }) => void heard.push(body))
  return heard
}

test('requests are framed as the server reads them', () => {
  // Both halves of the id take four bytes: 1002 is 3 * 256 + 234. The request number follows, then
  // a byte that is 0 when there is no body.
  expect([...encodeRequest('5.1002', 3, null)]).toEqual([0, 0, 0, 5, 0, 0, 3, 234, 0, 0, 0, 3, 0])
  const frame = encodeRequest('2011.10', 3, { a: '中' })
  // With a body that byte is 1 and a four-byte length follows. It counts bytes: eight plain
  // characters and three for the Chinese one make 11. An empty object takes 13 + 4 + 2 = 19.
  expect([...frame.slice(12, 17)]).toEqual([1, 0, 0, 0, 11])
  expect(new TextDecoder().decode(frame.slice(17))).toBe('{"a":"中"}')
  expect(encodeRequest('1.1', 1, {})).toHaveLength(19)
  // Frames from the server carry no request number, so their header has 9 bytes. A missing body
  // and one with codec 2 both come out as null.
  expect(decodeFrame(Uint8Array.from([0, 0, 0, 14, 0, 0, 0, 10, 1]))).toEqual({ msg: '14.10', body: null, codec: 1 })
  expect(decodeFrame(Uint8Array.from([0, 0, 0, 14, 0, 0, 0, 10, 2, 9, 9])).body).toBeNull()
})

test('queries are encoded, and secrets stay out of the log at any depth', () => {
  expect(queryOf({ gameId: 7, 'a&b': '中 =&' })).toBe('?gameId=7&a%26b=%E4%B8%AD%20%3D%26')
  const body = { token: 't', list: [{ deep: { Password: 'p', name: 'n' } }], signature: 's' }
  expect(withoutSecrets(body)).toEqual({
    token: '***',
    list: [{ deep: { Password: '***', name: 'n' } }],
    signature: '***',
  })
  // Some names are secret only in certain messages. code is masked in a gift code request but
  // stays readable in StartRec.
  expect(withoutSecrets({ code: 'gift' }, MsgSrvCommon.GiftCodeReq)).toEqual({ code: '***' })
  expect(withoutSecrets({ order: { id: 1 } }, MsgSrvPay.PayOrderRes)).toEqual({ order: '***' })
  expect(withoutSecrets({ code: 0 }, MsgSrvLogin.StartRec)).toEqual({ code: 0 })
})

test('the client connects, asks, hears the answer and comes back after a dropped socket', async () => {
  const answers = listen(MsgSrvCommon.HeartbeatRec)
  const closed = listen(MsgCliSocket.Close)
  const started = listen(MsgSrvLogin.StartRec)
  const beat = () => Game.msg.sendSrv(MsgSrvCommon.HeartbeatReq)
  beat()
  await client.settle()
  expect(answers).toEqual([null])
  client.server.dropClients()
  await client.settle()
  expect(closed).toHaveLength(1)
  // Sent while the socket is down. It gets no answer, which is why three requests but only two
  // answers are counted below.
  beat()
  await client.connect('7')
  expect(started).toEqual([expect.objectContaining({ code: 1, timeZoneStr: '8' })])
  beat()
  await client.settle()
  expect(answers).toHaveLength(2)
  // A new connection in place of an open one says nothing of the old one's end.
  await client.connect('7')
  expect(closed).toHaveLength(1)
  expect(client.sent(MsgSrvCommon.HeartbeatReq)).toHaveLength(3)
  // A release writes no bodies; while developing they are there, without secrets.
  const logged = () => JSON.stringify(vi.mocked(console.log).mock.calls)
  expect(logged()).not.toContain('timeZoneStr')
  // Shows that the check above was not empty: with debug on the body is logged, and even then
  // without the login token.
  kvcfg.debug = true
  await client.connect('7')
  kvcfg.debug = false
  expect(logged()).toContain('timeZoneStr')
  expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain(Game.data.login.token)
})

test('a new connection ends the one before it', async () => {
  const other = new WebSocketServer({ port: 0, host: '127.0.0.1' })
  await once(other, 'listening')
  Game.data.login.gameSrv!.uri = `ws://127.0.0.1:${(other.address() as AddressInfo).port}`
  for (let i = 0; i < 3; i++) {
    // Each Connect replaces the socket of the one before, so three in a row leave one client on
    // the other server.
    Game.msg.sendCli(MsgCliSocket.Connect)
    await client.settle()
  }
  expect(other.clients.size).toBe(1)
  await client.connect('7')
  expect(other.clients.size).toBe(0)
  other.close()
})

test('10,000 broken frames leave the client running', async () => {
  const heard = listen(MsgSrvCommon.CrossRec)
  const good = writeFrame(MsgSrvCommon.CrossRec, { type: 1, text: '零点' })
  // A fixed seed gives the same frames on every run, so a failure can be repeated. The products
  // stay below 2 ** 53 and are therefore exact.
  let seed = 1
  const random = (below: number) => {
    seed = (seed * 48271) % 2147483647
    return seed % below
  }
  // Four kinds of damage take turns, 2,500 frames each: a frame cut short, a length at offset 9
  // that is negative or too large, a bracket over one of the first two body bytes, and random
  // bytes.
  const breakIt = [
    () => good.subarray(0, random(good.length - 1)),
    () => {
      const frame = Buffer.from(good)
      frame.writeInt32BE(random(2) ? -1 - random(1e9) : good.length + random(1e9), 9)
      return frame
    },
    () => {
      const frame = Buffer.from(good)
      frame[13 + random(2)] = 0x5d
      return frame
    },
    () => Buffer.from(Array.from({ length: random(40) }, () => random(256))),
  ]
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {})
  const reports = Game.reportCount
  for (let i = 0; i < 10000; i++) client.server.sendRaw(breakIt[i % breakIt.length]!())
  await client.settle()
  // An intact frame after all the broken ones shows that the connection is still read.
  client.server.sendRaw(good)
  await client.settle()
  expect(heard.at(-1)).toEqual({ type: 1, text: '零点' })
  expect(logged.mock.calls.length).toBeGreaterThan(5000)
  // Thousands of errors lead to six reports, the limit for one run. This needs a count of 0 at the
  // start, so no earlier test here may report an error.
  expect(Game.reportCount - reports).toBe(6)
  logged.mockRestore()
})

test('an answer other than 200 fails, and the end is told last', async () => {
  const calls: unknown[] = []
  Game.net.httpRequest({
    url: `${client.server.address}/nowhere`,
    success: () => calls.push('success'),
    fail: (_, status) => calls.push(['fail', status]),
    complete: (_, status) => calls.push(['complete', status]),
  })
  await client.settle()
  expect(calls).toEqual([
    ['fail', 404],
    ['complete', 404],
  ])
})

test('errors are reported six times a run, cut to length; while developing they are raised', async () => {
  const post = vi.spyOn(globalThis, 'fetch')
  const { roleId } = Game.data.login
  const sent = () => JSON.parse(post.mock.lastCall![1]!.body as string)
  const level = vi.spyOn(Game.data.player, 'level', 'get').mockReturnValue(0)
  // Leaves room for two more reports, so the third error below is not posted.
  Game.reportCount = 4
  Game.error('升星豪礼', 'before the role came')
  // A level of 0 is left out of the report rather than sent.
  expect(sent()).not.toHaveProperty('roleLevel')
  level.mockReturnValue(9)
  Game.error('升星豪礼', 'x'.repeat(2000))
  Game.error('升星豪礼', 'one too many')
  expect(post).toHaveBeenCalledTimes(2)
  // Of the 2,000 letters 992 remain, behind the four characters of the title and the two bars.
  expect(sent()).toEqual({ roleId, gameId: '1', srvId: 1, roleLevel: 9, errLog: `升星豪礼||${'x'.repeat(992)}` })
  kvcfg.debug = true
  expect(() => Game.error('a', 'b')).toThrow('a: b')
  kvcfg.debug = false
  await client.settle()
  post.mockRestore()
  level.mockRestore()
})

test('managers are made in a fixed order, which decides who hears a message first', () => {
  const names = managers.map(([name]) => name)
  // Managers register for messages as they are made, so moving a name changes who reacts first.
  // The double space after resonateTree stands for an entry with an empty name, which the loop
  // below skips.
  expect(names.join(' ')).toBe(
    'stats preload gm notice login func common pay city bottomBar topBar battle battleTest zhuXian video rank hero ' +
      'player wild wildLarder findSweetMap buyNumToFunction worldBoss worldBossSpecial wildTrial scenario ' +
      'elementTemple sportPoint sprotClassic SportStage dailyCopy manor guild guildBoss mail bag shop friend chat ' +
      'positionSet astrology timeHouse resonateTree  heroCall familyCrest master heroRoom heroSpices getFur ' +
      'manorInstituteMan sports warorder task store firstPay space masterLu spicesMaking activity activityCircle ' +
      'flashGift loginWelfare guide report battleRoyale upstarGift dailyRecharge',
  )
  for (const name of names) if (name) expect(Game.play[name], name).toBeDefined()
})

test.each([
  [{ isBrowser: true, os: 'android' }, 'h5'],
  [{ isNative: true, os: 'android' }, 'android'],
  [{ isNative: true, os: 'ios' }, 'ios'],
  [{ isNative: true, os: 'windows' }, 'h5'],
  [{ isMiniGame: true, os: 'ios' }, 'wx_app'],
] as const)('on %o the client is %s', (parts, type) => {
  // The host object is shared, so its values are copied and put back. All three flags are cleared
  // first, so that only those named in the row are set.
  const earlier = { ...host }
  Object.assign(host, { isBrowser: false, isNative: false, isMiniGame: false }, parts)
  expect(Game.clientType).toBe(type)
  Object.assign(host, earlier)
})
