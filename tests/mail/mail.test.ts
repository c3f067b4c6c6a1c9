/*
 * Follows letters from `sendMail` on the server to the mailbox and the detail window on the
 * client: order, reading, claiming, deleting and running out. One player is enrolled and connected
 * for all the tests, and the mailbox carries over from one to the next. `write` acts on the
 * server, while `cells` and `unread` look at the client, so a check between them also covers the
 * messages exchanged. Each step needs `settle` before its result can be read.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { MsgSrvCommon, MsgSrvMail } from '#game/base/msg/MsgDef'
import type { List } from '#game/base/ui/comp/List'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { MailCell } from '#game/play/mail/MailCell'
import { MailDetailMan } from '#game/play/mail/MailDetailMan'
import type { MailRecord } from '#game/play/mail/messages'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { sendMail } from '../../server/features/mail/mail'
import { startClient, type TestClient } from '../client'

let client: TestClient
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  const { role } = client.server.world.enrol('坊主')
  role.stage = 10
  // Emptied before `connect`, so the client starts from zero letters and the counts below hold.
  role.mails = []
  await client.connect()
})
afterAll(async () => {
  await client.stop()
})

const mail = () => Game.play.mail
const write = async (title: string, items?: string, contentId = 0) => {
  const { world } = client.server
  // For a known name `enrol` gives back the existing role, so the letter reaches the player who is
  // connected.
  sendMail(world, world.enrol('坊主').role, { title, text: `${title}。`, items, contentId })
  await client.settle()
  // Moves the clock so that no two letters share a time, which would leave their order open.
  client.now += 1000
}
const cells = (list: List<MailRecord>) => list.datas.map((_, index) => list.getCell(index) as MailCell)
/**
 * Pairs the dot at the mail entrance with a count. Despite its name, `GetReadMail` gives the
 * letters still to be read: three new ones make 3.
 */
const unread = () => [DotTool.isShow(DotType.MailEnter), Game.data.mail.GetReadMail().length]

test('letters are sorted, read, claimed and deleted, and the city counts those to be read', async () => {
  const view = await client.open(mail(), null)
  const buttons = () => [view.btnGetAll, view.btnReadAll].map(({ active }) => active)
  expect([view.empty.active, view.labNum.string, unread()]).toEqual([true, '邮件数量：0/100', [false, 0]])
  for (const button of [view.btnDelete, view.btnReadAll]) client.tap(button)
  expect(client.toasts()).toEqual(['没有可以删除的邮件！', '没有可以读取的邮件！'])

  await write('旧信')
  // Items are separated by # and consist of type, id and number, so this letter brings two
  // rewards.
  await write('礼物', '0:0:50#0:1:5')
  await write('新信')
  const titles = () => cells(view.list).map(({ labTitle, labState }) => `${labTitle.string}${labState.string}`)
  // Letters without a gift come first, the newest on top. The one with the gift goes last,
  // although it is newer than 旧信.
  expect(titles()).toEqual(['【新信】未读', '【旧信】未读', '【礼物】未读'])
  expect([unread(), buttons(), cells(view.list).map(({ gift }) => gift.active)]).toEqual([
    [true, 3],
    [true, false],
    [false, false, true],
  ])

  // Opening a letter is enough to mark it as read: the count falls from 3 to 2 before anything is
  // claimed.
  client.tap(cells(view.list)[2]!)
  await client.settle()
  const letter = MailDetailMan.getIns().ui!
  const shown = () => [letter.btnGet.active, letter.btnDelete.active, letter.rewards.datas.length]
  expect([letter.labTitle.string, letter.text.string, letter.labValid.string]).toEqual([
    '【礼物】',
    '    礼物。',
    '有效期: 28天',
  ])
  expect([shown(), unread()]).toEqual([
    [true, false, 2],
    [true, 2],
  ])
  // Claiming swaps the two buttons, so a letter can be deleted here only once its gift is taken.
  client.tap(letter.btnGet)
  await client.settle()
  expect([shown(), letter.rewards.datas[0]!.got, RewardMan.getIns().opened]).toEqual([[false, true, 2], true, true])
  RewardMan.getIns().close()
  client.tap(letter.btnDelete)
  await client.settle()
  // With the last gift gone, the button that claims everything gives way to the one that reads
  // everything.
  expect([MailDetailMan.getIns().opened, titles().length, buttons()]).toEqual([false, 2, [false, true]])

  client.tap(view.btnReadAll)
  await client.settle()
  expect(unread()).toEqual([false, 0])
  client.tap(view.btnDelete)
  await client.settle()
  // Deleting all read letters asks first, unlike deleting the single one above.
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  expect([view.list.datas.length, view.empty.active]).toEqual([0, true])
})

test('a letter that no table knows says so, and a read one is opened without a word to the server', async () => {
  const view = await client.open(mail(), null)
  await write('', undefined, 999)
  expect([client.toasts().at(-1), cells(view.list)[0]!.labTitle.string]).toEqual(['邮件模板ID【999】不存在！', ''])
  // Compared before and after, so requests from earlier steps don't matter.
  const asked = client.sent(MsgSrvMail.MailopoReq).length
  // Only this copy says it was read. The window goes by the record it is given and therefore sends
  // nothing.
  const letter = await client.open(MailDetailMan.getIns(), { ...view.list.datas[0]!, read: 1 })
  expect([letter.labTitle.string, client.sent(MsgSrvMail.MailopoReq).length]).toEqual(['', asked])
})

test('a letter that runs out while the player is here leaves the mailbox, and nobody claims it any more', async () => {
  const view = await client.open(mail(), null)
  await write('旧礼', '0:0:50')
  const { role } = client.server.world.enrol('坊主')
  const letter = role.mails.find(({ title }) => title === '旧礼')!
  await client.open(MailDetailMan.getIns(), letter)
  // Ages this letter by its full validity of 28 days; moving the clock instead would age
  // everything else too.
  letter.createTime -= 28 * 86400000
  // The heartbeat is the occasion on which the letter is found to have run out; without it nothing
  // here would prompt the change.
  Game.msg.sendSrv(MsgSrvCommon.HeartbeatReq)
  await client.settle()
  expect([MailDetailMan.getIns().opened, view.list.datas.some(({ uid }) => uid === letter.uid)]).toEqual([false, false])
  // Asks past the window, as a client would that still shows the letter; the server has to refuse
  // by itself.
  Game.msg.sendSrv(MsgSrvMail.MailopoReq, { gotList: [letter.uid] })
  await client.settle()
  expect(client.toasts()).toContain('这封信已经过期，送回去了')
})

test('a letter without a gift can be read in a full box', async () => {
  const { world } = client.server
  const { role } = world.enrol('坊主')
  for (let i = 0; i < 100; i++) sendMail(world, role, { title: '谢礼', items: '0:0:50' })
  // Put in directly, beyond the hundred letters that fill the box, as a copy of the last one
  // without its reward.
  role.mails.push({ ...role.mails.at(-1)!, uid: 'plain', title: '没有附件', reward: undefined })
  // A letter pushed into the role announces itself to nobody, so the client has to ask for the
  // list.
  Game.msg.sendSrv(MsgSrvMail.MainListReq)
  await client.settle()
  const letter = await client.open(MailDetailMan.getIns(), Game.data.mail.GetMail('plain') || null)
  expect([MailDetailMan.getIns().opened, letter.labTitle.string]).toEqual([true, '【没有附件】'])
})
