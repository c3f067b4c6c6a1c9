/*
 * Asks the server directly, without a browser, and checks what it sends back, what it refuses and
 * what it keeps in the roles. Answers from the street and from neighbours come when `think` is
 * called, and the clock is `me.now`, so the tests decide when time passes. Entering again shows
 * what outlasts a session.
 */
import { describe, expect, test, vi } from 'vitest'
import { ChatLinkType } from '#game/base/data/chat/records'
import { MsgSrvChat, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { befriend } from '../../server/features/friend/friends'
import { enter, me, neighbour, other, refused, think } from '../friend/people'

describe('chat', () => {
  const say = (content: string, channel = 2, more = {}) =>
    me.ask(MsgSrvChat.ChatSendPublicReq, { channel, content, ...more })
  // The tests count on getting what has come since the last look, not the whole past.
  const heard = () => me.told(MsgSrvChat.ChatPublicItemResp).map(({ item }) => `${item.sender.name}：${item.content}`)

  test('is heard by all, after a pause, and the street answers', () => {
    // With chance held still, whether and what the street answers is the same in every run.
    vi.spyOn(Math, 'random').mockReturnValue(0.1)
    say('你好')
    say('你好！')
    // Both lines are said at the same moment, so the second falls into the pause and is the one
    // refusal.
    expect([heard(), refused(), me.told(MsgSrvChat.MyLastChatTimeResp)]).toEqual([
      ['阿福：你好'],
      1,
      [{ lastChatTime: me.now }],
    ])
    think()
    expect(heard().length).toBe(1)
    me.now += 5000
    say('再见')
    expect(heard()).toEqual(['阿福：再见'])
    // The history ends with the greeting, the street's answer and the farewell, so the third from
    // the end is the greeting.
    enter()
    expect(me.told(MsgSrvChat.ChatPublicHistoryResp)[0]!.itemList!.slice(-3)[0]!.content).toBe('你好')
  })

  test('is said in one line', () => {
    // Forty line breaks shrink to one space, the separator U+2028 counts as a break too, and the
    // breaks at the end vanish.
    say(`开门${'\n'.repeat(40)}迎客\u2028！\r\n`)
    expect(heard()).toEqual(['阿福：开门 迎客 ！'])
  })

  test.each([
    ['nothing', '', 2, {}],
    ['empty lines', '\n \r\n', 2, {}],
    ['a novel', '啊'.repeat(201), 2, {}],
    ['news of the server', 'x', 99, {}],
    ['another notice', '', 2, { contentId: 1 }],
    ['a link into the client', '{S0}', 2, { params: [{ type: ChatLinkType.TYPE_LINK_ID, value: { actionId: 509 } }] }],
    ['too much', '{S0}', 2, { params: [{ type: 0, value: 'x'.repeat(9000) }] }],
  ])('%s is not said', (_what, content, channel, more) => {
    say(content, channel, more)
    expect(heard()).toEqual([])
  })

  test('needs the channel’s level', () => {
    me.role.player.level = 1
    say('x')
    // A refused line must not be noted as the last time the player spoke.
    expect([me.role.spoke, refused()]).toEqual([0, 1])
  })

  test('among friends stays between them, until one forgets it', () => {
    const friend = other()
    const tell = (toId: string) => me.ask(MsgSrvChat.ChatSendPrivateReq, { toId, content: '在吗' })
    tell(friend.id)
    // Before the friendship nothing is stored on the other side, and the request is refused.
    expect([friend.talks, refused()]).toEqual([{}, 1])
    befriend(me.world, me.role, friend)
    befriend(me.world, me.role, neighbour())
    tell(friend.id)
    tell(neighbour().id)
    think()
    // The neighbour's talk holds the player's own line, marked with `i`, and an answer without the
    // mark; the friend's holds just the line sent.
    expect([friend.talks[me.role.id]!.length, me.role.talks[neighbour().id]!.map(({ i }) => !!i)]).toEqual([
      1,
      [true, false],
    ])
    // Each side has its own copy, so forgetting removes one and leaves the other.
    me.ask(MsgSrvChat.ChatPrivateDeleteReq, { uid: friend.id })
    expect([me.role.talks[friend.id], friend.talks[me.role.id]!.length]).toEqual([undefined, 1])
  })
})

test('the server keeps what the client notes', () => {
  me.ask(MsgSrvPlayer.NoteBookWriteReq, { key: 'chata', value: 5 })
  me.ask(MsgSrvPlayer.NoteBookWriteReq, { key: 'long', value: 'x'.repeat(2000) })
  enter()
  // The note of 2000 letters is dropped while the short one comes back on the next entry.
  expect(me.told(MsgSrvPlayer.NoteBookRec)).toEqual([{ data: { book: { chata: 5 } } }])
})
