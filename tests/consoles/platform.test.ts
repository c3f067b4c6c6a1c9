/*
 * Drives a running test client through login reports, payments and game actions, and checks what
 * reaches the platform, the server and the player. Calls to the platform stop at two stubs, so
 * their arguments can be read back after client.settle() has let the replies in. All tests share
 * one client, and what one of them changes, such as the emptied role id or the added feature,
 * stays for those after it.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { MsgCliLogin, MsgSrvCommon, MsgSrvGuild, MsgSrvLogin, MsgSrvPay } from '#game/base/msg/MsgDef'
import { Game } from '#game/modules'
import { GameAction } from '#game/play/common/GameAction'
import { features } from '../../server/registry'
import '../../src/launcher/kvsdk'
import { startClient, type TestClient } from '../client'

let client: TestClient
/**
 * Both stubs are in place before the client starts, so no report or order gets through to the real
 * functions.
 */
const submit = vi.spyOn(kvsdk, 'submit').mockReturnValue()
const pay = vi.spyOn(kvsdk, 'pay').mockReturnValue()

beforeAll(async () => {
  // The console.log spy also serves as a record: the payment test searches its calls.
  for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {})
  client = await startClient()
  // This name comes back as roleName in the reports and as openid in the text to be signed.
  await client.connect('阿福')
})
afterAll(() => client.stop())
beforeEach(() => {
  // mockClear forgets the calls but keeps the stubbed return value, so lastCall in a test cannot
  // come from an earlier one.
  submit.mockClear()
  pay.mockClear()
})

test('the platform hears of a role once the server has signed the report', async () => {
  // Requests sent up to here are cut off later with slice(count), which leaves the ones this test
  // causes.
  const count = client.sent(MsgSrvCommon.SignatureReq).length
  Game.msg.sendCli(MsgCliLogin.CreateRoleOk)
  Game.msg.exeMsg({ msg: MsgSrvLogin.RoleDataInitRec, body: null })
  Game.msg.exeMsg({ msg: MsgSrvLogin.RoleDataInitRec, body: null })
  Game.data.player.lvExpChange({ exp: 0, level: 2 })
  await client.settle()
  const reports = submit.mock.calls.map(([report]) => report as Record<string, unknown>)
  // Creation gives type 2, each of the two data messages gives a 3, and the rise in level gives a
  // 4, in the order of the events.
  expect(reports.map(({ type }) => type)).toEqual([2, 3, 3, 4])
  const { uid, cp } = Game.data.player
  // Comparing entries instead of objects makes the order of the fields count too.
  expect(Object.entries(reports[3]!)).toEqual([
    ['type', 4],
    ['serverindex', '1'],
    ['serverid', '1'],
    ['servername', 'S1'],
    ['roleID', uid],
    ['roleName', '阿福'],
    ['roleLevel', '2'],
    ['roleCombatVal', String(cp)],
    ['roleCreateTime', expect.stringMatching(/^\d{10}$/)],
    ['props', 1],
    ['signature', expect.stringMatching(/^[0-9a-f]{64}$/)],
  ])

  // Without a role id, the name and level must go out empty as well, though the player data still
  // holds them.
  Game.data.login.roleId = ''
  Game.play.report.selectReport()
  const inputs = client.sent(MsgSrvCommon.SignatureReq).slice(count)
  expect(inputs.at(-1)!.input).toMatch(/^openid=阿福&gameid=1&serverid=1&roleid=&level=&props=1&#\w{7}#$/)
  // Four reports and the selection make five requests, and no two may share a context.
  expect(new Set(inputs.map(({ context }) => context)).size).toBe(5)
  await client.settle()
  expect(submit.mock.lastCall![0]).toMatchObject({ type: 1, roleID: '', roleName: '', roleLevel: '' })
})

test('an order goes to the platform as the server made it, with the address of the game server', async () => {
  // This feature claims whatever is asked for and delivers nothing, so an order for item 5 finds a
  // seller.
  features.push({ sells: () => ({ deliver: () => {} }) })
  Game.play.pay.payReq(5)
  Game.play.pay.payReq(5, 2)
  await client.settle()
  // The spy has kept its calls since the client started, so an order id logged at any moment up to
  // here would be found.
  expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain(
    (pay.mock.lastCall![0] as { orderId: string }).orderId,
  )
  expect(client.sent(MsgSrvPay.PayOrderReq).map(({ num, version }) => [num, version])).toEqual([
    [1, 0],
    [2, 0],
  ])
  expect(pay.mock.lastCall![0]).toEqual({
    orderId: expect.any(String),
    itemTid: 5,
    num: 2,
    amount: 65600,
    srvUri: Game.data.login.gameSrv!.uri,
  })
})

test('an action leads to its feature, over the selected tab where it belongs there', () => {
  const { play } = Game
  const before = client.toasts().length
  const selectCurrent = vi.spyOn(play.bottomBar.ui!, 'selectCurrent').mockReturnValue()
  const names = ['wildLarder', 'dailyCopy', 'familyCrest', 'activityCircle', 'resonateTree', 'bag', 'shop'] as const
  const done: unknown[] = []
  for (const name of names)
    vi.spyOn(play[name], 'open').mockImplementation((arg?: unknown) => {
      // The third value counts the selectCurrent calls since the previous entry: 1 if the tab was
      // chosen before opening, 0 if not. Clearing the spy afterwards starts the count anew.
      done.push([name, arg, selectCurrent.mock.calls.length])
      selectCurrent.mockClear()
    })
  for (const id of [0, 2000, 1000, 1802, 903, 5004, 2100, 4100, 1700, 3304]) GameAction.do(id)
  GameAction.do(2702, { job: 3 })
  GameAction.do(2702)
  // Ten plain ids leave eight entries, since two of them open none of the spied features; the two
  // calls of 2702 add the last two.
  expect(done).toEqual([
    ['wildLarder', undefined, 1],
    ['wildLarder', undefined, 1],
    ['dailyCopy', 3, 1],
    ['familyCrest', 3, 1],
    ['activityCircle', { toTab: 0 }, 0],
    ['activityCircle', { toTab: 0 }, 1],
    ['bag', 5, 0],
    ['shop', { shopID: 31 }, 1],
    ['resonateTree', { index: 2, job: 3 }, 1],
    ['resonateTree', { index: 2, job: undefined }, 1],
  ])

  // Without a guild id no request goes out and no toast appears; the checks below would show
  // either.
  GameAction.do(509)
  GameAction.do(509, { value: 'guild-1' })
  expect(client.sent(MsgSrvGuild.MyJoinApplyReq)).toEqual([{ guildId: 'guild-1' }])
  GameAction.do(3706)
  expect(client.toasts().slice(before)).toEqual(['未知的游戏行为：3706'])
})
