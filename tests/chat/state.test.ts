/*
 * Feeds the client's chat data directly and checks its lists, its counts of unseen messages and
 * what it says about closed channels. Every test gets a fresh state with few templates and a clock
 * that stands still. Results are read from the data itself, from the messages it raised and from
 * the toasts, so the order in which things are raised matters as well.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import { clock } from '#engine'
import { ChatData } from '#game/base/data/chat/ChatData'
import type { ChatItem } from '#game/base/data/chat/records'
import type { FriendEntry } from '#game/base/data/friend/records'
import { MsgCliChat } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { startState } from '../data/state'

let state: ReturnType<typeof startState>
let chat: ChatData
beforeEach(() => {
  clock.now = () => 0
  // Channels 1, 2 and 12 open on day 30 and need level 10; a channel outside this table has no
  // template.
  state = startState({
    [TplType.ChatChannelLevel]: [1, 2, 12].map(channel => ({ id: channel, channel, openDay: 30, openLevel: 10 })),
    [TplType.Global]: [],
  })
  chat = state.data.chat
  Object.assign(state.data.player, { uid: 'me', name: '坊主' })
  // This moment is what gets noted when a conversation is read, hence the 5000 expected below.
  state.data.server.nowTime = 5000
})

/**
 * The last count announced, as the city would know it; undefined if none was announced.
 */
const total = () => state.raised.filter(([id]) => id === MsgCliChat.chatNewMsgNum).at(-1)?.[1]
const item = (content: string, channel = 2, id = 'you'): ChatItem => ({ channel, content, sender: { id, name: id } })
const friend = (uid: string, ...chatList: object[]) =>
  ({ it: { uid, base: { name: uid } }, chatList }) as never as FriendEntry

test('a channel keeps fifty messages and counts all that were not seen', () => {
  // The last of the sixty is marked as seen, so 59 count, more than the fifty that are kept.
  for (let i = 0; i < 60; i++) chat.updatePublicChatItem(item(`${i}`), i === 59)
  chat.updatePublicChatItem(item('quiet', 2, 'sys'), false)
  chat.updatePublicChatItem(item('news', ChatData.TPYE_SYSTEM), false)
  // Sixty messages and the quiet one make 61. The eleven oldest, '0' to '10', have gone, and '11'
  // comes first.
  expect([chat.getChannelItems(2).length, chat.getChannelItems(2)[0]!.content]).toEqual([50, '11'])
  // Neither the line from 'sys' nor the news in the system channel adds to the count.
  expect([chat.getChannelDotNum(2), total()]).toEqual([59, 59])
  // Null leaves the channel as it is, while an empty list empties it.
  chat.updatePublicChatItems(null, 2)
  expect(chat.getChannelItems(2).length).toBe(50)
  chat.updatePublicChatItems([], 2)
  chat.clearItemNum(2)
  expect([chat.getChannelItems(2), total()]).toEqual([[], 0])
})

test('the tournament’s channel counts in the city only while its stage is closed', () => {
  let open = true
  Object.assign(state.data.SportsData, { Classic: { getOpenByChat: () => open } })
  chat.updatePublicChatItem(item('a', ChatData.TYPE_ELITE_PVP), false)
  expect([total(), chat.getChannelDotNum(5)]).toEqual([0, 1])
  open = false
  // Closing the stage announces nothing by itself, so the count has to be made again before the
  // channel's message shows up in it.
  chat.updataChatNum()
  expect(total()).toBe(1)
})

test('a red packet is said once, and learns that it was opened', () => {
  // Both calls give the same uid 'p', by which the second is known as the same packet and not as
  // another message.
  const packet = (open?: boolean) => {
    const sender = { id: 'you', name: 'you' }
    return { channel: 1, sender, spContent: { type: 100, value: { tpl: { name: 1 }, uid: 'p', open, sender } } }
  }
  chat.updatePublicChatSpItem(packet(), false)
  const said = state.raised.length
  chat.updatePublicChatSpItem(packet(true), false)
  expect([chat.getChannelItems(1).length, chat.getChannelItems(1)[0]!.spContent!.value.open]).toEqual([1, true])
  // The second call changed the stored packet without raising a message or adding to the count.
  expect([state.raised.length, chat.getChannelDotNum(1)]).toEqual([said, 1])
})

describe('private words', () => {
  const texts = (uid: string) => chat.getPrivateIdItems(uid).map(({ content, t, sender }) => [content, t, sender.id])

  test('come with the friends; what was read before stays read', () => {
    // The notebook keeps one time per friend, under 'chat' and the uid: everything from 'a' up to
    // 300 has been read.
    state.data.player.noteBook = { chata: 300 }
    // The empty line is dropped and the player's own, with time 0, comes out with time 1. Only
    // 'new' at 400 is later than 300 and from the friend, so one message is unread.
    const said = [
      { c: 'old', t: 300 },
      { c: '', t: 350 },
      { c: 'mine', i: true, t: 0 },
      { c: 'new', t: 400 },
    ]
    state.data.friend.data = { list: [friend('a', ...said), friend('b')] }
    expect(texts('a')).toEqual([['old', 300, 'a'], ['mine', 1, 'me'], ['new', 400, 'a']]) // biome-ignore format: a table
    expect([chat.getPrivateDotNum(), chat.getPrivateData('a')!.sender.name, chat.getPrivateData('b')]).toEqual([
      1,
      'a',
      undefined,
    ])
    // Reading brings the total to 0 and moves the note to the server's present time, so the words
    // stay read after another login.
    chat.clearPriveteNum('a')
    expect([total(), state.data.player.readNoteBook('chata')]).toEqual([0, 5000])
  })

  test('are read at once by whoever looks on', () => {
    // With true for a player who is looking on, the message adds no dot and the time is noted at
    // once.
    chat.updataPrivateChat({ fromId: 'a', content: 'x' }, true)
    expect([chat.getPrivateDotNum(), state.data.player.readNoteBook('chata')]).toEqual([0, 5000])
    expect(chat.getPrivateData('a')!.sender).toMatchObject({ id: 'a', uid: 'a', name: 'name' })
  })

  test('stand in order, with a place for one more; a new one takes it', () => {
    for (const [uid, t] of [['a', 10], ['b', 30], ['c', 20]] as const) chat.updataPrivateChat({ fromId: uid, content: uid }, false, t) // biome-ignore format: a table
    chat.clearPriveteNum('b')
    // A null entry is the free place at the end, shown here as '+'.
    const names = () => chat.getPrivateList().map(entry => entry?.sender.id ?? '+')
    expect(chat.getPrivateList('a').length).toBe(4)
    expect(names()).toEqual(['a', 'c', 'b', '+'])
    // Makes a conversation without any words in it; it takes a place before the free one.
    chat.getPrivateData('d', '', true)
    chat.clearPriveteId('c')
    expect(names()).toEqual(['a', 'b', 'd', '+'])
  })

  test.each([
    ['nobody listens', false],
    ['the window takes them away', true],
  ])('of more than twenty the last go, when %s', (_who, heard) => {
    // The surplus must go exactly once in either case, whether a listener removes it in answer to
    // the message or nobody does.
    if (heard) Game.msg.regMsg(MsgCliChat.DelPrivate, chat, ({ body }) => chat.clearPriveteId(body))
    for (let i = 1; i <= 23; i++) chat.updataPrivateChat({ fromId: `${i}`, content: 'x' }, false, i)
    // Twenty is the limit, and a full list offers no free place.
    expect([chat.getPrivateList().length, chat.getPrivateList().includes(null)]).toEqual([20, false])
    // The times rise with the numbers, so the three beyond twenty are the oldest, and they are
    // announced from the oldest on.
    expect(state.raised.filter(([id]) => id === MsgCliChat.DelPrivate).map(([, uid]) => uid)).toEqual(['1', '2', '3'])
  })
})

// Entering and speaking have rules of their own: at level 5 channel 2 may be entered but not
// spoken in, while channel 12 refuses both. Channel 1 also asks for a guild. Channel 99 has no
// template and so is open even at level 1.
test.each([
  // channel, level, guild: may enter, may speak, and what it says about each
  [1, 5, false, false, false, ['等级10解锁', '需要加入协会', '本频道10级后才可发言']],
  [1, 5, true, false, false, ['等级10解锁', '本频道10级后才可发言']],
  [1, 10, false, false, false, ['需要加入协会', '需要加入协会']],
  [1, 10, true, true, true, []],
  [2, 5, false, true, false, ['本频道10级后才可发言']],
  [12, 5, false, false, false, ['等级10解锁', '本频道10级后才可发言']],
  [99, 1, false, true, true, []],
])('channel %i at level %i, in a guild: %s', (channel, level, guild, enter, speak, toasts) => {
  // An own property on the object hides what its class would give, so level and day can be set for
  // this one state.
  Object.defineProperty(state.data.player, 'level', { value: level })
  // Day 45 is past the 30 of the templates, which leaves level and guild to decide.
  Object.defineProperty(state.data.server, 'openDay', { value: 45 })
  if (guild) state.data.guild.myGuildData.uid = 'g'
  // Both checks are asked to speak up, so their toasts follow one another: at level 10 without a
  // guild the same sentence comes twice.
  expect([chat.checkChannelUnlock(channel, true), chat.checkChannelCanSend(channel, true)]).toEqual([enter, speak])
  expect(state.toasts).toEqual(toasts)
})
