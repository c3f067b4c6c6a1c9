/*
 * Drives the chat window through a client connected to a test server. Messages reach it either
 * straight through Game.msg or by way of the server's own features, and the checks read what the
 * cells, the input and the recorded requests then hold. One client, one player and the game's data
 * serve the whole run, so the window is closed, emptied and opened again before each test, and
 * tests that change other data mostly put it back. Drawing and timers advance through
 * client.frames, answers arrive through client.settle.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { EditBox, input, screen } from '#engine'
import { type ChatItem, ChatLinkType, type ChatSender } from '#game/base/data/chat/records'
import { MsgCliGuild, MsgSrvChat, MsgSrvFriend } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { Game } from '#game/Game'
import type { ChatChannelTabCell } from '#game/play/chat/ChatChannelTabCell'
import { ChatEnvelope } from '#game/play/chat/ChatEnvelope'
import type { ChatHeadCell } from '#game/play/chat/ChatHeadCell'
import type { ChatNormalMsgCell } from '#game/play/chat/ChatNormalMsgCell'
import type { ChatView } from '#game/play/chat/ChatView'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import type { Role } from '../../server/feature'
import { tell } from '../../server/features/chat/privateChat'
import { befriend } from '../../server/features/friend/friends'
import { startClient, type TestClient } from '../client'

const [ZONE, GUILD, PRIVATE, SYSTEM] = [2, 1, 3, 99]

let client: TestClient
let view: ChatView
let me: Role
beforeAll(async () => {
  client = await startClient()
  me = client.server.world.enrol('坊主').role
  me.player.level = 30
  // A stack of 30, so that a link to it has a count to show in the bubble.
  me.items.push({ type: 3, tid: 100001, num: 30, uid: 'flame' })
  await client.connect()
})
afterAll(() => client.stop())
beforeEach(async () => {
  Game.play.chat.close()
  Game.data.chat.updatePublicChatItems([], ZONE)
  Game.data.chat.clearItemNum(ZONE)
  // Speaking is followed by a rest of five seconds. Ten seconds between tests keep one test's
  // message from silencing the next.
  client.now += 10000
  vi.spyOn(Math, 'random').mockReturnValue(0.99)
  view = await client.open(Game.play.chat, { channel: ZONE })
})

/**
 * Hands a message to the client's own dispatcher as if it had just arrived, so no settling is
 * needed before its effects are checked.
 */
const server = <K extends MsgId>(msg: K, body: MsgBody<K>) => Game.msg.exeMsg({ msg, body } as never)
const sender = (id: string): ChatSender => ({ id, name: `食客${id}`, srvId: 1, sex: 1, level: 5 })
const item = (content: string, id = 'a'): ChatItem => ({ channel: ZONE, sender: sender(id), content })
const hear = (message: ChatItem) => server(MsgSrvChat.ChatPublicItemResp, { item: message })
const cells = () => view.publicPanel.showItems as ChatNormalMsgCell[]
const words = () => cells().map(({ data }) => data.content)
/**
 * The height that the scroll content must have: the sum of the rows with 15 added for each of
 * them.
 */
const height = () => cells().reduce((sum, { node }) => sum + node.height + 15, 0)
const typed = () => view.input.inputFrame.string

function type(text: string): void {
  client.tap(view.input.inputFrame)
  view.input.inputFrame.type(text)
  EditBox.focused?.blur()
}

describe('messages', () => {
  test('come at the foot; a long history is drawn upwards, and new ones don’t wait for it', () => {
    Game.data.chat.updatePublicChatItems(
      Array.from({ length: 50 }, (_, index) => item(`${index}`)),
      ZONE,
    )
    // Leaving the tab and selecting it again makes the panel draw the history that was put in
    // behind its back.
    view.channelTab.selectIndex = -1
    view.channelTab.selectIndex = 2
    // Nothing is drawn in the call itself. After 32 milliseconds the six latest rows stand there,
    // and the older ones follow above them.
    expect(words()).toEqual([])
    client.frames(32)
    expect(words()).toEqual(['44', '45', '46', '47', '48', '49'])
    hear(item('new'))
    hear(item('newer'))
    client.frames(16 * 11 * 9)
    // 50 old messages and two new ones make 52. The list holds 50, so '0' and '1' drop out and '2'
    // is the first.
    expect([words().length, words()[0], words().slice(-3)]).toEqual([50, '2', ['49', 'new', 'newer']])
    const { content } = view.publicPanel.scroll
    expect(content.height).toBeCloseTo(height())
    expect(cells().at(-1)!.node.y).toBeCloseTo(cells().at(-1)!.node.height)
    hear(item('newest'))
    expect([words().length, words()[0], words().at(-1)]).toEqual([50, '3', 'newest'])
    // The dropped row must take its height and its gap out of the content, or the sum would no
    // longer match.
    expect(content.height).toBeCloseTo(height())
  })

  test('keep their bubbles in shape', () => {
    const own = { ...item('短'), sender: Game.data.chat.getMySender() }
    hear(own)
    hear({ ...own, content: '长'.repeat(60) })
    hear(item('{!3}'))
    client.frames(200)
    const [short, long, emoji] = cells() as [ChatNormalMsgCell, ChatNormalMsgCell, ChatNormalMsgCell]
    // A short message of one's own is aligned to the right, a wrapped one to the left within a
    // bubble 741 wide.
    expect([short.text.align, short.node.height, long.text.align, long.bubble.width]).toEqual([
      'right',
      160,
      'left',
      741,
    ])
    // A one-line row is 160 high. A taller text adds what it has beyond 44.1, so a text of 144.1
    // would give a row of 260.
    expect(long.node.height).toBeCloseTo(160 + long.text.node.height - 44.1)
    expect(emoji.text.node.height).toBeGreaterThanOrEqual(134)
  })

  test('of whom the player shut out leave no gap, and nothing to be read', () => {
    Game.data.friend.AddBlack({ it: { uid: 'rude' } as never })
    for (const id of ['a', 'rude', 'b']) hear(item(id, id))
    expect(words()).toEqual(['a', 'b'])
    // The guild's channel isn't the one on show, so its messages are counted as unread. Of these
    // two only the one from 'b' may count.
    for (const id of ['rude', 'b']) hear({ ...item(id, id), channel: GUILD })
    expect(Game.data.chat.getChannelDotNum(GUILD)).toBe(1)
    Game.data.chat.clearItemNum(GUILD)
    // The friend data outlives the test, so the block is lifted again.
    Game.data.friend.DelBlack({ uid: 'rude' })
  })

  test('ten thousand at once leave the latest, and no frame has much to draw', () => {
    hear(item('first'))
    for (let index = 0; index < 10_000; index++) hear(item(`${index}`))
    // The spy has no replacement, so the rows are still drawn while the calls are counted.
    // Clearing it before each step gives the count of a single frame.
    const most = vi.spyOn(view.publicPanel, 'addSingleChatData')
    let busiest = 0
    for (let frame = 0; frame < 300; frame++) {
      most.mockClear()
      client.frames(16)
      busiest = Math.max(busiest, most.mock.calls.length)
    }
    expect([busiest <= 6, words().length, words().at(-1)]).toEqual([true, 50, '9999'])
    most.mockRestore()
  })
})

test('on a tall phone the messages get all the room that the window gains', () => {
  const list = () => view.publicPanel.node.height
  // beside is the height of the window that doesn't belong to the list. It has to stay the same
  // when the screen grows, which leaves the whole gain to the messages.
  const [messages, beside] = [list(), view.node.height - list()]
  screen.fit(1080, 2400)
  for (let i = 0; i < 30; i++) hear(item(`第${i}碗`))
  client.frames(200)
  // The screen gets its usual size back before the checks, so a failing one can't hand the tall
  // screen to later tests. No frame runs between this call and the reading of the sizes.
  screen.fit(1080, 1920)
  expect(list()).toBeGreaterThan(messages)
  expect(view.node.height - list()).toBeCloseTo(beside)
})

describe('speaking', () => {
  test('sends the links of a message with it, then rests', async () => {
    type('看')
    // The input shows the bare name of the item. The request carries {S0} with the item in params,
    // and the count x30 appears when the bubble is drawn.
    view.linkPanel.picked!({ item: Game.data.bag.getItem('flame', 3)! })
    expect(typed()).toBe('看[灶心火种]')
    client.tap(view.btnSend)
    await client.settle()
    const { content, params } = client.sent(MsgSrvChat.ChatSendPublicReq).at(-1)!
    expect([content, params![0]!.type, typed()]).toEqual(['看{S0}', ChatLinkType.TYPE_PROP_ID, ''])
    expect(cells()[0]!.text.string).toContain('[灶心火种]x30')

    expect(view.input.cdLabel.string).toBe('距离下次发言还剩5秒')
    const asked = client.sent(MsgSrvChat.ChatSendPublicReq).length
    view.linkPanel.picked!({ emoji: 3 })
    client.tap(view.btnSend)
    // During the rest a tap on the button sends nothing, so the number of requests must not have
    // grown.
    expect(client.sent(MsgSrvChat.ChatSendPublicReq).length).toBe(asked)
    client.frames(5000)
    expect([view.input.cdLabel.node.active, view.input.inputFrame.node.active]).toEqual([false, true])
    // An emoji picked while the player may speak is sent at once, without the button. Its code
    // stays in the content and takes no entry in params.
    view.linkPanel.picked!({ emoji: 3 })
    expect(client.sent(MsgSrvChat.ChatSendPublicReq).at(-1)).toEqual({ channel: ZONE, content: '{!3}', params: [] })
    await client.settle()
  })

  // 1500 milliseconds are too short for a mention and 2600 are enough. The release after a long
  // hold must not count as a tap as well, so the number of toasts stays the same. Closing the
  // window empties the input.
  test('a held head mentions its player, a short touch doesn’t', () => {
    hear(item('嗨'))
    client.frames(200)
    const box = cells()[0]!.head.node.worldBox()
    const at = { x: box.x + box.width / 2, y: box.y + box.height / 2 }
    input.down(0, at)
    client.frames(1500)
    input.cancel(0)
    expect(typed()).toBe('')
    input.down(0, at)
    client.frames(2600)
    const toasts = client.toasts().length
    input.up(0, at)
    expect([typed(), client.toasts().length]).toEqual(['[食客a]', toasts])
    Game.play.chat.close()
    expect([typed(), client.toasts().length]).toEqual(['', toasts])
  })

  test('is not for the system’s channel, nor for a guild that the player isn’t in', () => {
    view.channelTab.selectIndex = view.channelList.indexOf(SYSTEM)
    expect(view.inputPanel.active).toBe(false)
    view.channelTab.selectIndex = view.channelList.indexOf(GUILD)
    // The refused switch leaves channelIsOpen answering true for the system's channel, which was
    // selected before.
    expect([client.toasts().at(-1), view.channelIsOpen(SYSTEM)]).toEqual(['需要加入协会', true])
  })
})

test('a red packet’s bubble learns that it was opened', () => {
  // Without a guild the tab would be refused, as in the test above. The uid is deleted at the end
  // so that later tests start without a guild again.
  Game.data.guild.myGuildData.uid = 'g'
  view.channelTab.selectIndex = view.channelList.indexOf(GUILD)
  const packet = { sender: sender('a'), envelopeTpl: { name: '开锅大吉' }, envelopeUid: 'e' }
  Game.msg.sendCli(MsgCliGuild.ChangeEnvelope, packet)
  const bubble = view.publicPanel.node.getComponentInChildren(ChatEnvelope)!
  expect([bubble.labTitle.string, bubble.claimed.active]).toEqual(['开锅大吉', false])
  // The same envelopeUid comes a second time, now opened. The bubble found before must change,
  // since the check keeps hold of that component.
  Game.msg.sendCli(MsgCliGuild.ChangeEnvelope, { ...packet, open: true })
  client.frames(32)
  expect(bubble.claimed.active).toBe(true)
  delete Game.data.guild.myGuildData.uid
})

// These tests build on one another: the players, friendships and talks on the server stay from one
// to the next, and enrolling a name again gives the same role.
describe('in private', () => {
  // An entry without a chat is shown as '+', and it stands last in the list.
  const heads = () => view.box.headList.datas.map(({ chat }) => chat?.sender.name ?? '+')
  const head = (index: number) => view.box.headList.getCell(index) as ChatHeadCell
  const said = () => view.box.privatePanel.showItems.map(({ data }) => data.content)
  const unread = () => (view.channelTab.getCell(4) as ChatChannelTabCell).labNum.string

  test('friends talk, are counted until they are read, and can be forgotten', async () => {
    const { world } = client.server
    const [fu, man] = ['阿福', '小满'].map(name => world.enrol(name).role) as [Role, Role]
    for (const friend of [fu, man]) befriend(world, me, friend)
    await client.settle()
    await client.open(Game.play.chat, { channel: PRIVATE, data: { friend: Game.data.friend.getFriend(fu.id)! } })
    // Both are friends by now, but man gets a head only once there is something said between them.
    expect([heads(), said()]).toEqual([['阿福', '+'], []])
    type('在吗')
    client.tap(view.btnSend)
    await client.settle()
    expect([said(), fu.talks[me.id]!.length]).toEqual([['在吗'], 1])

    tell(world, fu, me, '在')
    tell(world, man, me, '借点盐')
    await client.settle()
    // The reply from fu lands in the open talk and counts as read. The word from man adds a head
    // and is the one unread message.
    expect([said(), heads(), unread()]).toEqual([['在吗', '在'], ['阿福', '小满', '+'], '1'])
    expect([head(0).btnClose.active, head(1).btnClose.active, head(1).labNum.string]).toEqual([true, false, '1'])
    client.tap(head(1))
    expect([said(), Game.data.chat.getPrivateDotNum(), view.getChatIdHex()]).toEqual([['借点盐'], 0, man.id])

    client.tap(head(1).btnClose)
    await client.settle()
    // Forgetting a talk asks first. After the yes the server's copy is gone too, and the window
    // falls back to the talk that is left.
    client.tap(MsgBoxMan.getIns().ui!.yes)
    await client.settle()
    expect([heads(), said(), me.talks[man.id]]).toEqual([['阿福', '+'], ['在吗', '在'], undefined])
  })

  test('who is no friend any more is gone, and words for them reach nobody else', async () => {
    const { world } = client.server
    const [fu, yu] = ['阿福', '小鱼'].map(name => world.enrol(name).role) as [Role, Role]
    befriend(world, me, yu)
    await client.settle()
    await client.open(Game.play.chat, { channel: PRIVATE, data: { friend: Game.data.friend.getFriend(yu.id)! } })
    type('明天见')
    // Blocking yu takes away the open talk while a text for it still stands in the input.
    Game.msg.sendSrv(MsgSrvFriend.AddblackReq, { uid: yu.id })
    await client.settle()
    client.tap(view.btnSend)
    await client.settle()
    expect([heads(), said(), typed()]).toEqual([['阿福', '+'], [], '明天见'])
    // The two entries are 在吗 and 在 from the test before. A third would mean that the words for yu
    // had gone to fu, whose head is the one left. The text stays in the input, so nothing typed is
    // lost.
    expect([client.toasts().at(-1), me.talks[fu.id]!.length]).toEqual(['先选一位好友，再开口', 2])
  })

  test('what waits there is shown first', async () => {
    const fu = client.server.world.enrol('阿福').role
    Game.play.chat.close()
    tell(client.server.world, fu, me, '人呢')
    await client.settle()
    // Opened without a channel, the window goes to the private one because a message waits there,
    // and showing it brings the count to 0.
    await client.open(Game.play.chat, null)
    expect([view.channelIsOpen(PRIVATE), Game.data.chat.getPrivateDotNum()]).toEqual([true, 0])
  })
})
