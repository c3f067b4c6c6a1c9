/*
 * Plays the way from the title screen into the game: login, agreement, choice of server and
 * creation of a role, with the failures met on the way. One client and one server serve all the
 * tests, so their order counts: the account '常客' made in one test is used by later ones. `logIn`
 * calls `openLogin` for a fresh title screen and then sends the developer form. Questions to the
 * player land in `boxes` instead of a window, `answer` says yes to one of them, and `restart` only
 * counts.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { host, storage, TestHost } from '#engine'
import { MsgSrvLogin } from '#game/base/msg/MsgDef'
import { UIMan } from '#game/base/ui/UIMan'
import { StorageTool } from '#game/base/util/StorageTool'
import { Game } from '#game/modules'
import { CreateRoleMan } from '#game/play/login/CreateRoleMan'
import { DevLoginMan } from '#game/play/login/DevLoginMan'
import type { LoginView } from '#game/play/login/LoginView'
import { SrvListCell1 } from '#game/play/login/SrvListCells'
import { SrvListMan } from '#game/play/login/SrvListMan'
import '../../src/launcher/kvsdk'
import { startClient, type TestClient } from '../client'

let client: TestClient
let boxes: { text: string | number; type?: number; yesCallback?: unknown }[]
const restart = vi.fn()

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  // A real restart would end the client that the remaining tests still use.
  host.restart = restart
  kvcfg.qualification = {
    url: `${client.server.address}/api/v1/cp/Qualification/check/qualification`,
    gameID: '',
    channelID: '',
  }
  vi.spyOn(Game.play.notice, 'showMsgBox').mockImplementation(request => void boxes.push(request))
})
afterAll(() => client.stop())
beforeEach(() => {
  // The message box mock looks up the variable when it is called, so it fills the new array.
  boxes = []
  restart.mockReset()
  // A stored '1' would tick the agreement box at the next login.
  storage.remove('policyCheck')
})

const answer = (box: number) => (boxes[box]!.yesCallback as () => void)()

/** The title screen, freshly opened, with the developer form before it. */
async function openLogin(): Promise<LoginView> {
  // Works on a copy, because closing a window may change the list during the loop.
  for (const window of [...UIMan.doOpenList]) window.close()
  await client.settle()
  return client.open(Game.play.login)
}

/**
 * The password defaults to the name, which is also what an account made by `enrol` accepts. The
 * returned view is the title screen, whether or not the login worked.
 */
async function logIn(username: string, password = username): Promise<LoginView> {
  const view = await openLogin()
  const form = DevLoginMan.getIns().ui!
  form.username.string = username
  form.password.string = password
  client.tap(form.login)
  await client.settle()
  return view
}

test('a new player logs in, agrees, names a role and gets its data', async () => {
  const view = await logIn('新来的')
  expect([view.box1.active, view.srvName.string, view.recommend.active]).toEqual([true, '酥香1服', true])

  client.tap(view.btnStart)
  expect(client.toasts().at(-1)).toBe('请勾选阅读并同意《游戏用户协议》和《隐私保护指引》,方可进入游戏')
  client.tap(view.policy)
  client.tap(view.btnStart)
  // A second tap while the first is still on its way must not ask again: exactly one `StartReq` is
  // expected. Its empty `roleId` belongs to an account that has no role yet.
  client.tap(view.btnStart)
  await client.settle()
  expect(client.sent(MsgSrvLogin.StartReq)).toEqual([{ token: Game.data.login.token, roleId: '' }])
  expect(storage.get('policyCheck')).toBe('1')

  const role = CreateRoleMan.getIns().ui!
  client.tap(role.sure)
  await client.settle()
  expect(client.toasts().at(-1)).toBe('还没有取名字呢')
  // Cell 1 stands for `sex` 0; the choice before the tap is 1, as the two requests below show.
  client.tap(role.tabGender.cells[1]!)
  client.tap(role.touzi)
  expect(role.edit.string).not.toBe('')
  // What the dice proposes may be taken.
  const name = '头一位客人'
  role.edit.string = name
  client.tap(role.sure)
  await client.settle()
  // The empty name was sent as well, so the toast about it follows a request and isn't a check
  // that holds the request back.
  expect(client.sent(MsgSrvLogin.CreateRoleReq)).toEqual([
    { name: '', sex: 1 },
    { name, sex: 0 },
  ])
  expect(client.sent(MsgSrvLogin.RoleDataInitReq)).toHaveLength(1)
  expect([CreateRoleMan.getIns().opened, Game.data.login.roleId]).toEqual([false, Game.data.player.uid])
})

test('the role played last is chosen, and the ticked box stays ticked', async () => {
  const { roles } = client.server.world
  const seed = { account: '常客', name: '老张', sex: 1 }
  client.server.world.enrol('常客', { ...seed, srvId: 3 })
  // The role on server 4 becomes the later one by a second. With equal times nothing would tell
  // which was played last.
  client.now += 1000
  roles.create({ ...seed, srvId: 4 })
  storage.set('policyCheck', '1')
  const view = await logIn('常客')
  expect([view.srvName.string, view.selectRole?.srvId, view.srvStatus.url, view.policy.isChecked]).toEqual([
    '宵夜4服',
    4,
    'img/login/atlas/hui',
    true,
  ])
  // Server 4 refuses the start, but the title screen stays usable, so the test can go on to choose
  // another server.
  client.tap(view.btnStart)
  await client.settle()
  expect(client.toasts().at(-1)).toBe('厨房正在打扫，请稍后再来')

  // Another server, by the role on it.
  client.tap(view.srv)
  await client.settle()
  const list = SrvListMan.getIns().ui!
  // A server may stand in several groups: 3 is recommended, holds a role of this player and
  // belongs to its district.
  expect(list.list.datas.map(({ name, srvList }) => [name, srvList.map(srv => srv.id)])).toEqual([
    ['推荐', [1, 3]],
    ['已有角色', [3, 4]],
    ['食街一区', [1, 2]],
    ['食街二区', [3, 4]],
  ])
  // Index 1 is the group of servers on which the player has roles.
  list.list.selectIndex = 1
  await client.settle()
  const server = list.list1.node.getComponentInChildren(SrvListCell1)
  // The first cell is server 3. The tap unfolds its roles and makes it 200 high, while the folded
  // cell of server 4 keeps 106; the frames give the change time to finish.
  client.tap(server!.clickNode)
  client.frames(100)
  expect([server!.subNode.active, list.list1.datas.map(item => item.getSize())]).toEqual([true, [200, 106]])
  // Tapping a role chooses it together with its server and closes the list.
  client.tap(server!.list.node.children[0]!)
  expect([view.srvName.string, view.selectRole?.srvId, SrvListMan.getIns().opened]).toEqual(['桂花3服', 3, false])
})

test('a wrong password and a service that is gone end in a question that starts anew', async () => {
  // The account exists since the test before, so 'guess' is a wrong password and not the first one
  // of a new account.
  await logIn('常客', 'guess')
  expect(boxes).toMatchObject([{ text: '密码不对，再想一想' }])
  const { loginUrl } = kvcfg
  kvcfg.loginUrl = 'http://127.0.0.1:1/'
  await logIn('常客')
  // Put back before the checks, so that a failing one doesn't leave the dead address to later
  // tests.
  kvcfg.loginUrl = loginUrl
  expect(boxes[1]).toMatchObject({ text: '登录失败，请稍后重新尝试' })
  answer(1)
  expect(restart).toHaveBeenCalledOnce()
  await openLogin()
  // After a failed login the form returns with the name filled in and the password empty, so the
  // caret waits in the password field.
  const { username, password } = DevLoginMan.getIns().ui!
  expect([username.string, password.string, password.editing]).toEqual(['常客', '', true])
})

test('a server without room for new roles leaves the choice of another one', async () => {
  const view = await logIn('迟到的')
  view.policy.isChecked = true
  // Sets the server directly instead of going through the list. This player has no role there, so
  // the start would need a new one.
  view.setSelectSrv({ id: 2, name: '麻辣2服', status: 2, recommend: false })
  expect([view.srvStatus.url, view.recommend.active]).toEqual(['img/login/atlas/hong', false])
  client.tap(view.btnStart)
  await client.settle()
  expect(client.toasts().at(-1)).toBe('该服已达创角上限，请选择其它服游玩')
  // `startWait` has to fall back to false after a refusal, or the screen would go on waiting for a
  // start that isn't coming.
  expect([view.box1.active, view.startWait]).toEqual([true, false])

  // Nobody plays there: the player is not asked to go back when it falls silent.
  client.server.dropClients()
  await client.settle()
  expect(boxes).toEqual([])
})

test('a network that answers with a page of its own leaves login and start open for another try', async () => {
  const { loginUrl, gameSrvUrl } = kvcfg
  // This address answers with a page, so the requests succeed but their content is of no use. The
  // login address is put back first, which lets the second run get as far as the start request.
  kvcfg.loginUrl = kvcfg.gameSrvUrl = `${client.server.address}/agreement`
  await logIn('常客')
  expect(boxes).toMatchObject([{ text: '登录失败，请稍后重新尝试' }])
  kvcfg.loginUrl = loginUrl
  const view = await logIn('常客')
  view.policy.isChecked = true
  client.tap(view.btnStart)
  await client.settle()
  expect([client.toasts().at(-1), view.startWait]).toEqual(['请求游戏服失败，请稍后重试', false])
  kvcfg.gameSrvUrl = gameSrvUrl
})

// Every reply carries the same `msg`, but only code 6 shows it; 2, 4 and 5 have texts of their own
// that take precedence.
test.each([
  [2, '身份验证失效，请尝试重新登录'],
  [4, '找不到角色，请尝试重新登录'],
  [5, '账户与角色不匹配，请尝试重新登录'],
  [6, '今天休息'],
])('start code %i only leads back to the beginning, with the clock set all the same', (code, text) => {
  // Each code gets a time of its own, 240000 ms ahead for code 4, so no case can pass with the
  // clock that another one set.
  const timestamp = client.now + code * 60000
  const reply = { code, timeZoneStr: '8', openTime: client.now, mergeTime: 0, timestamp, msg: '今天休息' }
  Game.msg.exeMsg({ msg: MsgSrvLogin.StartRec, body: reply })
  expect([boxes[0]?.text, boxes[0]?.type, Game.data.server.nowTime]).toEqual([text, 2, timestamp])
  answer(0)
  expect(restart).toHaveBeenCalledOnce()
})

test('the form is filled and sent by keyboard, and keeps nobody’s entries', async () => {
  await logIn('阿福')
  await openLogin()
  const { username, password, gameId, safeAreaTop } = DevLoginMan.getIns().ui!
  expect([username.string, password.string, username.editing]).toEqual(['', '', true])
  // `tab(true)` goes backwards and wraps from the first field to the last; `tab(false)` goes
  // forwards, for instance from the password to `gameId`.
  username.tab(true)
  expect(safeAreaTop.editing).toBe(true)
  safeAreaTop.tab(false)
  username.type('阿福')
  username.enter()
  // Enter moves the caret with a delay, hence the frames before the check.
  client.frames(32)
  expect(password.editing).toBe(true)
  password.tab(false)
  expect(gameId.editing).toBe(true)
  gameId.tab(true)
  password.type('阿福')
  // Enter in the password field sends the form, although more fields follow it.
  password.enter()
  await client.settle()
  expect([DevLoginMan.getIns().opened, boxes]).toEqual([false, []])
})

test('a page address that names a remembered user logs in by itself', async () => {
  await logIn('阿福')
  // Writes the remembered user out, so that the name in the page address can be matched with it.
  StorageTool.instance.save()
  const { token } = Game.data.login
  // The value of `user` is 阿福 in percent-encoded UTF-8 and has to be decoded before the
  // comparison.
  host.pageAddress = 'http://localhost/?user=%E9%98%BF%E7%A6%8F'
  const view = await openLogin()
  host.pageAddress = ''
  await client.settle()
  expect([view.box1.active, Game.data.login.openId, DevLoginMan.getIns().opened]).toEqual([true, '阿福', false])
  // A different token shows that a new login took place and that the former one wasn't simply
  // kept.
  expect(Game.data.login.token).not.toBe(token)
})

test('a platform login sends what the host told, with the two fields of the client last', async () => {
  // The new host takes over the calls of the client until `leave` is called at the end.
  const native = new TestHost()
  const asked: string[] = []
  // Notes path and body and never answers, so the requests below are those sent without waiting
  // for one another's reply.
  const request = vi.spyOn(Game.net, 'httpRequest').mockImplementation(({ url, data }) => {
    asked.push(`${new URL(url).pathname} ${JSON.stringify(data)}`)
  })
  kvcfg.loginType = 1
  const view = await openLogin()
  expect([native.calls.map(call => call.method), view.btnSDKLogin.active]).toEqual([['login'], true])
  kvsdk.onLoginSuccss({ gameId: '7', clientType: 'old', channelCode: '9', sid: 'x' })
  // The client's own values replace what the host told: `clientType` 'old' becomes 1. It stays in
  // second place because overwriting a key doesn't move it, while `platformType` is new and goes
  // last.
  expect(asked).toEqual([
    '/account/login {"gameId":"7","clientType":1,"channelCode":"9","sid":"x","platformType":"kvq"}',
    '/client/config/announce/list {"gameId":"7"}',
    '/api/v1/cp/Qualification/check/qualification {"gameID":"7","channelID":"9"}',
  ])
  // After a platform login the agreement box is hidden and counts as ticked, so the player can
  // start without it.
  expect([view.btnSDKLogin.active, view.policy.node.active, view.policy.isChecked]).toEqual([false, false, true])
  kvcfg.loginType = 2
  request.mockRestore()
  native.leave()
})
