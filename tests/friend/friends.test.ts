/*
 * Plays the friend screens against a running test server: taps go through the real views, and
 * results are read both from the cells and from the server's role `me`. The tests build on each
 * other and must run in this order, because friends and black list carry over from one to the
 * next. `client.settle` is awaited after actions that need an answer, before their outcome is
 * read.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { MsgSrvFriend } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { AddCell } from '#game/play/friend/AddCell'
import { AddView } from '#game/play/friend/AddView'
import type { ApplyCell } from '#game/play/friend/ApplyCell'
import { ApplyView } from '#game/play/friend/ApplyView'
import type { BlackCell } from '#game/play/friend/BlackCell'
import { BlackView } from '#game/play/friend/BlackView'
import { FriendAdmMan } from '#game/play/friend/FriendAdmMan'
import type { FriendCell } from '#game/play/friend/FriendCell'
import { FriendsView } from '#game/play/friend/FriendsView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { Role } from '../../server/feature'
import { befriend } from '../../server/features/friend/friends'
import { startClient, type TestClient } from '../client'

let client: TestClient
let me: Role
const enrol = (name: string) => client.server.world.enrol(name).role
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  // The role is prepared before `connect`, so the client starts out with this state.
  me = enrol('坊主')
  me.stage = 60
  me.player.level = 30
  me.applicants = []
  await client.connect()
})
afterAll(() => client.stop())
beforeEach(() => {
  // Both windows are singletons that outlive a test, so they are closed to keep one left open from
  // covering the next test's buttons.
  FriendAdmMan.getIns().close()
  RewardMan.getIns().close()
})

const { FriendEnter, FriendAdm, friendApply, FriednSG } = DotType
/**
 * The order of the four flags matters, since later checks pick them by index: 1 is `FriendAdm`, 2
 * is `friendApply`.
 */
const dots = () => [FriendEnter, FriendAdm, friendApply, FriednSG].map(type => DotTool.isShow(type))
/**
 * Confirms the message box. The first wait lets the box appear, the second lets the server's
 * answer arrive.
 */
async function yes(): Promise<void> {
  await client.settle()
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
}

test('friends get and bring dishes, and can be parted from', async () => {
  const friends = ['阿福', '小满', '老王'].map(enrol)
  for (const [index, friend] of friends.entries()) {
    friend.player.power = 300 - index
    befriend(client.server.world, me, friend)
  }
  await client.open(Game.play.friend, null)
  const view = Game.play.friend.ui!.node.getComponentInChildren(FriendsView)!
  // Looks the friend up by name on each call, because giving, deleting and blocking can change the
  // list and with it the index of a cell.
  const cell = (name: string) => {
    const index = view.list.datas.findIndex(({ friend }) => friend.it.base.name === name)
    return view.list.getCell(index) as FriendCell
  }
  const gifts = (name: string) => {
    const { btnGive, btnReceive, btnGiven } = cell(name)
    return [btnGive, btnReceive, btnGiven].map(({ active }) => active)
  }
  expect([view.labNum.string, gifts('阿福'), dots()]).toEqual([
    '3/50',
    [true, false, false],
    [true, false, false, true],
  ])
  client.tap(cell('阿福').btnGive)
  client.tap(cell('阿福').btnGive)
  await client.settle()
  // Two quick taps count as one gift: the server has a single entry and the cell shows the given
  // state.
  expect([gifts('阿福'), me.gifts.to.length]).toEqual([[false, false, true], 1])

  client.tap(view.btnOneKey)
  client.tap(view.btnOneKey)
  await client.settle()
  expect([me.gifts.to.length, dots()]).toEqual([3, [false, false, false, false]])
  client.tap(view.btnOneKey)
  // Checked without waiting, so it concerns what the client sent: three taps on the button led to
  // two messages in all.
  expect(client.sent(MsgSrvFriend.Onekeygive).length).toBe(2)

  client.tap(view.btnDelete)
  // In delete mode the button offers to cancel, and the gift buttons make way for the delete and
  // block buttons.
  expect([view.labDelete.string, cell('老王').gifts.active]).toEqual(['取消删除', false])
  client.tap(cell('老王').btnDelete)
  await yes()
  client.tap(cell('小满').btnBlack)
  await yes()
  // One friend was deleted and one blocked, so 3 becomes 1. The blocked one stays on the list
  // until the last test takes it off.
  expect([view.labNum.string, me.blackList.length]).toEqual(['1/50', 1])
  Game.play.friend.close()
})

test('who is asked waits, and leaves the list as a friend or can be asked again', async () => {
  const [yea, nay] = ['豆花甜', '豆花咸'].map(enrol) as [Role, Role]
  const adm = await client.open(FriendAdmMan.getIns(), null)
  const view = adm.node.getComponentInChildren(AddView)!
  const names = () => view.list.datas.map(({ base }) => base.name)
  const cells = () => names().map((_, index) => view.list.getCell(index) as AddCell)
  view.inputName.string = '豆花'
  client.tap(view.btnSearch)
  await client.settle()
  expect([names(), view.btnAddAll.active]).toEqual([['豆花甜', '豆花咸'], true])
  client.tap(cells()[0]!.btnAdd)
  client.tap(cells()[1]!.btnAdd)
  await client.settle()
  expect([cells().map(({ waiting }) => waiting.active), yea.applicants]).toEqual([[true, true], [me.id]])

  // The first request is accepted directly on the server, while the refusal is handed to the
  // client as if it had been received. The accepted role leaves the list, and the refused one gets
  // its add button back.
  befriend(client.server.world, yea, me)
  Game.msg.exeMsg({ msg: MsgSrvFriend.refuse, body: { rejectUid: nay.id } })
  await client.settle()
  expect([names(), cells()[0]!.btnAdd.active]).toEqual([['豆花咸'], true])

  // The search finds friends as well: they aren't asked twice.
  client.tap(view.btnSearch)
  await client.settle()
  // The position is looked up by name, as the new search decides the order again.
  client.tap(cells()[names().indexOf('豆花甜')]!.btnAdd)
  await client.settle()
  expect([client.toasts().at(-1), Game.data.friend.add]).toEqual(['你们早就是一张桌上的人了', []])
})

test('applications are answered, and the black list opens its door again', async () => {
  const adm = await client.open(FriendAdmMan.getIns(), null)
  adm.tab.selectIndex = 1
  const applications = adm.node.getComponentInChildren(ApplyView)!
  const town = client.server.world.people.townsfolk().slice(0, 3)
  for (const applicant of town) {
    // Puts the applicant on the server's list; the message below tells the client, and both sides
    // have to agree for the answers to work.
    me.applicants.push(applicant.id)
    const it = { uid: applicant.id, base: { name: applicant.name, power: 1, level: 1 }, activeTime: 0 }
    Game.msg.exeMsg({ msg: MsgSrvFriend.FriendAddRec, body: { item: { applicant: it } } })
  }
  await client.settle()
  expect([dots().slice(1, 3), applications.labNum.string]).toEqual([[true, true], '申请数量：3/30'])
  client.tap((applications.list.getCell(0) as ApplyCell).btnRefuse)
  await client.settle()
  client.tap(applications.btnAccept)
  await client.settle()
  // One of three was refused and two accepted. With the friend left from the first test and the
  // one gained in the second that makes 4.
  expect([applications.empty.active, me.friends.length, dots()[1]]).toEqual([true, 4, false])

  adm.tab.selectIndex = 2
  await client.settle()
  const black = adm.node.getComponentInChildren(BlackView)!
  // The entry comes from the block in the first test. Removing it asks for confirmation too, hence
  // `yes`.
  client.tap((black.list.getCell(0) as BlackCell).btnRemove)
  await yes()
  expect([black.empty.active, me.blackList]).toEqual([true, []])
})
