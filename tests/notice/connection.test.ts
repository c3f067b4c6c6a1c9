/*
 * Runs a client against a local server and breaks the connection between them in many ways: server
 * stopped, sockets dropped, requests unanswered, messages swallowed. After each break it looks at
 * the question in the message box, the loading mask and the toasts. One client serves the whole
 * run and the tests go in order, so a test usually ends by answering yes, which leaves the next
 * one connected. Time passes only as far as a test moves it, in milliseconds, through frames or
 * the client's clock.
 */
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import WebSocket from 'ws'
import { Bundle } from '#engine'
import { MsgCliSocket, MsgSrvCommon, MsgSrvLogin } from '#game/base/msg/MsgDef'
import { encodeRequest } from '#game/base/net/frame'
import { Game } from '#game/Game'
import type { ChatView } from '#game/play/chat/ChatView'
import { InitDataMaskMan } from '#game/play/city/initDataMask/InitDataMaskMan'
import { HCCallResultMan } from '#game/play/heroCall/CallResult/HCCallResultMan'
import { CreateRoleMan } from '#game/play/login/CreateRoleMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { writeFrame } from '../../server/frames'
import { startServer } from '../../server/server'
import { sampleFor } from '../../tools/samples'
import { enterPlay, localConfig } from '../../tools/session'
import { startClient, type TestClient } from '../client'
import { counts } from '../ui/game'

/**
 * The saves live in a directory that outlasts a single server, so a server started later finds the
 * same player.
 */
const saves = mkdtempSync(join(tmpdir(), 'saves-'))
let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient(saves)
})
afterAll(async () => {
  await client.stop()
  rmSync(saves, { recursive: true })
})

const box = () => MsgBoxMan.getIns()
/**
 * Gives null for a closed box, so one comparison covers both the wording and whether anything is
 * asked at all.
 */
const question = () => (box().opened ? box().ui!.text.string : null)
/**
 * Counts since the client started, so tests compare it with an earlier count.
 */
const beats = () => client.sent(MsgSrvCommon.HeartbeatReq).length
/**
 * Answers the question and waits for the reconnect to come to its end, good or bad.
 */
async function yes(): Promise<void> {
  client.tap(box().ui!.yes)
  await client.settle()
}

test('a first connection that fails is the login window’s own affair', async () => {
  InitDataMaskMan.getIns().open({ text: '' })
  await client.settle()
  // Nothing has connected yet, so this close belongs to the first attempt: the mask goes, but no
  // question comes.
  Game.msg.sendCli(MsgCliSocket.Close)
  await client.settle()
  expect([question(), InitDataMaskMan.getIns().opened]).toEqual([null, false])
})

test('the server goes away for a while, and the player goes on when it is back', async () => {
  await client.connect()
  // The new server must listen on the same port, because the client goes back to the address it
  // knows.
  const { port } = client.server
  await client.server.stop()
  await client.settle()
  expect(question()).toBe('服务器连接中断，是否重新连接？')
  // There is no way to decline: yes is the only button.
  expect(box().ui!.no.node.active).toBe(false)

  // Still away: the question comes back, and nothing covers it.
  await yes()
  expect(client.toasts()).toEqual(['请求游戏服失败，请稍后重试'])
  expect([question(), InitDataMaskMan.getIns().opened]).toEqual(['服务器连接失败，是否重新连接', false])

  client.server = await startServer({ port, saves, now: () => client.now })
  // The count before the answer shows that one yes logs in exactly once.
  const starts = client.sent(MsgSrvLogin.StartReq).length
  await yes()
  expect(client.sent(MsgSrvLogin.StartReq).length).toBe(starts + 1)
  expect([question(), InitDataMaskMan.getIns().opened, Game.play.city.opened]).toEqual([null, false, true])
  expect(Game.data.player.name).toBe('坊主')
})

test('a refusing service says why before the question comes back', async () => {
  client.server.dropClients()
  await client.settle()
  // Service 4 refuses with a reason, which has to appear as a toast while the question returns
  // behind it.
  Game.data.login.gameSrv!.srvId = 4
  await yes()
  expect(client.toasts().at(-1)).toBe('厨房正在打扫，请稍后再来')
  expect(question()).toBe('服务器连接失败，是否重新连接')
  // Back to the service that works, so that this reconnect and those of the later tests succeed.
  Game.data.login.gameSrv!.srvId = 1
  await yes()
  expect(question()).toBeNull()
})

test('the question stays until it is answered, whatever comes over it', async () => {
  client.server.dropClients()
  await client.settle()
  await client.open(Game.play.city)
  expect(question()).toBe('服务器连接中断，是否重新连接？')
  // There is a single message box, so this text takes the place of the open question.
  Game.play.notice.showMsgBox({ text: '别的事', type: 2 })
  // This yes answers the other message and not the question about the connection, which therefore
  // has to come back by itself.
  client.tap(box().ui!.yes)
  expect(question()).toBeNull()
  client.frames(2100)
  expect(question()).toBe('服务器连接中断，是否重新连接？')
  await yes()
  // Once really answered, the question does not return.
  client.frames(5000)
  expect(question()).toBeNull()
})

test('without the box that would ask, the game starts anew, but not under somebody who plays', async () => {
  // The restart is replaced by a spy, since a real one would take the running game away from the
  // tests that follow.
  const restart = vi.spyOn(Game, 'restart').mockImplementation(() => {})
  const boxLost = () => Bundle.layoutLost('prefab/notice/MsgBox')
  // While the connection stands, losing the box's layout must not restart anything, even after six
  // seconds.
  boxLost()
  client.frames(6000)
  expect(restart).not.toHaveBeenCalled()
  client.server.dropClients()
  await client.settle()
  // The same loss now leaves the player with no way to answer, so the game restarts, and does so
  // once.
  boxLost()
  client.frames(6000)
  expect(restart).toHaveBeenCalledOnce()
  restart.mockRestore()
  await yes()
})

test('a summons that shows its result meanwhile leaves no mask behind', async () => {
  const result = HCCallResultMan.getIns()
  // The result window is open during the break and is closed only after the reconnect; neither
  // step may leave the mask up.
  await client.open(result, sampleFor(result.prefabName) as never)
  client.server.dropClients()
  await client.settle()
  await yes()
  result.close()
  await client.settle()
  expect([question(), InitDataMaskMan.getIns().opened]).toEqual([null, false])
})

describe('a network that', () => {
  // Each test below starts with the connection cut and the question open.
  beforeEach(async () => {
    client.server.dropClients()
    await client.settle()
  })
  afterEach(async () => {
    // The right address must be back before yes is tapped, or this reconnect would fail like the
    // one under test.
    kvcfg.gameSrvUrl = localConfig(client.server.address).gameSrvUrl
    // Matches the part that the "interrupted" and the "failed" wording share, as the tests here
    // end with either.
    expect([question(), InitDataMaskMan.getIns().opened]).toEqual([expect.stringContaining('是否重新连接'), false])
    await yes()
    expect(question()).toBeNull()
  })

  test('wants a login answers with a page of its own', async () => {
    kvcfg.gameSrvUrl = `${client.server.address}/agreement`
    await yes()
    expect(client.toasts().at(-1)).toBe('请求游戏服失败，请稍后重试')
  })

  test('swallows requests does not answer at all', async () => {
    // Accepts requests and never answers them. Port 0 lets the system choose a free port, which is
    // known only once the server listens.
    const silent = createServer(() => {}).listen(0, '127.0.0.1')
    await once(silent, 'listening')
    kvcfg.gameSrvUrl = `http://127.0.0.1:${(silent.address() as AddressInfo).port}/`
    const before = client.toasts().length
    client.tap(box().ui!.yes)
    client.frames(14000)
    // After 14 seconds the client still waits behind its mask. The toast comes within the next
    // two, so the limit lies between 14 and 16 seconds.
    expect([client.toasts().length, InitDataMaskMan.getIns().opened]).toEqual([before, true])
    client.frames(2000)
    expect(client.toasts().slice(before)).toEqual(['请求游戏服失败，请稍后重试'])
    // The unanswered request holds its connection open, and close alone would wait for it.
    silent.closeAllConnections()
    silent.close()
  })

  test('breaks off right after the connection leaves the player waiting for a while only', async () => {
    // Swallows just the first message after the reconnect, so the connection stands but the server
    // never hears from the client.
    const send = vi.spyOn(Game.net, 'sendMsg').mockImplementationOnce(() => {})
    await yes()
    send.mockRestore()
    expect(question()).toBeNull()
    // Long enough for the client to give up waiting; afterEach then expects the question to be
    // back.
    client.frames(31000)
  })
})

test('whoever is refused after a reconnect reads why', async () => {
  client.server.dropClients()
  await client.settle()
  // The connection succeeds, but the login is refused, and the question itself carries the reason.
  Game.data.login.token = 'stale'
  await yes()
  expect([question(), InitDataMaskMan.getIns().opened]).toEqual(['身份验证失效，请尝试重新登录', false])
})

test('a login elsewhere is named, once', async () => {
  await client.connect()
  const { token, role } = client.server.world.enrol('坊主')
  const other = new WebSocket(client.server.address.replace('http', 'ws'))
  // A second socket logs in with the same account and role, which makes the server turn the first
  // one out.
  other.on('open', () => other.send(encodeRequest(MsgSrvLogin.StartReq, 1, { token, roleId: role.id })))
  // The first message back shows that the server has dealt with the second login.
  await once(other, 'message')
  await client.settle()
  expect(question()).toBe('您的账户号在其他设备登录，是否重新连接？')
  await yes()
  // An ordinary break afterwards gets the ordinary wording again, so the reason was not kept.
  client.server.dropClients()
  await client.settle()
  expect(question()).toBe('服务器连接中断，是否重新连接？')
})

test('one heart beats every minute, counted from the latest start', async () => {
  await client.connect()
  client.frames(40000)
  // If the timer of the first start survived, it would beat 20 seconds from here and spoil the
  // next count.
  await client.connect()
  const before = beats()
  client.frames(50000)
  expect(beats()).toBe(before)
  client.frames(70000)
  // 50 + 70 = 120 seconds after the latest start, which is two beats, at 60 and 120.
  expect(beats()).toBe(before + 2)
})

describe('a server that says nothing more, on a connection that stays open,', () => {
  // Messages vanish although send reports success. The spy sits on the socket held at this moment,
  // so it has to be set again for each connection.
  const fallSilent = () => vi.spyOn(Game.net['socket']!, 'send').mockReturnValue(true)
  beforeAll(async () => {
    // Removes the object's own property, so that whatever its prototype holds under this name
    // applies again.
    Reflect.deleteProperty(Game.net.watch, 'sent')
    box().close()
    await client.connect('坊主', 'level 30')
  })

  test('is noticed soon after the player spoke, whose words are not lost', async () => {
    const chat = await client.open('chat/Chat', { channel: 2 })
    const { inputFrame } = (chat as ChatView).input
    fallSilent()
    inputFrame.focus()
    inputFrame.type('今晚吃什么？')
    inputFrame.enter()
    expect(inputFrame.string).toBe('')
    // Silence is borne for 15 seconds, but not for 21. Then the question comes and the unsent text
    // returns to the input.
    client.frames(15000)
    expect(question()).toBeNull()
    client.frames(6000)
    await client.settle()
    expect([question(), inputFrame.string]).toEqual(['服务器连接中断，是否重新连接？', '今晚吃什么？'])
    await yes()
    // The text also has to survive the reconnect itself.
    expect([question(), inputFrame.string]).toEqual([null, '今晚吃什么？'])
  })

  test('is given up by the heartbeat when the player does nothing, but not after a long sleep', async () => {
    // The clock jumps an hour with no frames in between, as after a sleep, and this must not count
    // as an hour of silence.
    client.now += 3600000
    await client.settle()
    expect(question()).toBeNull()
    fallSilent()
    // Up to 60 seconds until the next beat, then the wait of at most 21 seconds seen in the chat
    // test: 81.
    client.frames(81000)
    await client.settle()
    expect(question()).toBe('服务器连接中断，是否重新连接？')
    await yes()
  })

  test('is waited for as long as the role’s data still comes, though slowly', async () => {
    fallSilent()
    Game.play.login.roleDataReq()
    for (let part = 0; part < 5; part++) {
      client.frames(25000)
      // Each incoming frame starts the wait anew. Five rounds of 25 seconds make 125, far more
      // than the 31 that end it below.
      client.server.sendRaw(writeFrame(MsgSrvCommon.HeartbeatRec, null))
      await client.settle()
    }
    expect(question()).toBeNull()
    client.frames(31000)
    await client.settle()
    expect(question()).toBe('服务器连接中断，是否重新连接？')
    await yes()
  })
})

test('whoever loses the connection while naming a role goes on naming it', async () => {
  const { address, world } = client.server
  const token = world.accounts.login('新来的', '密码')!
  enterPlay({ address, token, srvId: 1, roleId: '' })
  await client.settle()
  const naming = CreateRoleMan.getIns()
  const { edit } = naming.ui!
  edit.focus()
  edit.type('小灶')
  // The server made the role, but its answer is lost.
  const made = world.roles.create({ account: '新来的', srvId: 1, name: '小灶', sex: 1 })
  client.server.dropClients()
  await client.settle()
  // The question lies over the box.
  expect(edit.editing).toBe(false)
  await yes()
  expect([naming.opened, InitDataMaskMan.getIns().opened]).toEqual([true, false])
  // Sure is tapped for a name whose role already exists on the server. The player must get that
  // role, and no second one may be made.
  client.tap(naming.ui!.sure)
  await client.settle()
  expect([naming.opened, world.roles.of('新来的'), Game.data.player.name]).toEqual([false, [made], '小灶'])
})

test('a reconnect leaves no timers behind', async () => {
  await client.connect('庄主', 'level 100', 'stage 300')
  // Connects again and counts the timers that are then alive.
  const reconnect = async () => {
    await client.connect('庄主')
    // Closed windows are gone by then.
    client.frames(15000)
    return counts().timers
  }
  // The baseline is taken after one reconnect, so it is compared with a state reached in the same
  // way. Three more follow.
  const before = await reconnect()
  await reconnect()
  await reconnect()
  expect(await reconnect()).toBeLessThanOrEqual(before)
})
