/*
 * Plays out friendship and daily gifts by sending the messages a client sends, then compares both
 * the answers and the records kept in the roles. `me` is a live binding that the helper module
 * replaces before each test, so no test may carry it over to the next. Time is faked there too,
 * and townsfolk answer only once `think` has moved the clock on. Tests that merely need a standing
 * friendship call `befriend` directly and skip the asking and agreeing.
 */
import { describe, expect, test, vi } from 'vitest'
import { MsgSrvBag, MsgSrvChat, MsgSrvFriend, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { refusals } from '../../content/tables/texts'
import { DAY, passMidnight } from '../../server/calendar'
import { features } from '../../server/features'
import { befriend } from '../../server/features/friend/friends'
import { TestPlayer } from '../server/player'
import { enter, me, neighbour, other, refused, think } from './people'

const uids = (list: { it: { uid: string } }[]) => list.map(({ it }) => it.uid)

describe('friends', () => {
  test('are found near the own level and by name, known ones apart', () => {
    me.ask(MsgSrvFriend.FriendRecReq, null)
    const { list } = me.told(MsgSrvFriend.FriendRecRec)[0]!
    expect([list.length, list.some(({ uid }) => uid === me.role.id)]).toEqual([8, false])
    // An empty name and one of spaces must find nobody rather than everybody, while the full name
    // of a townsperson finds exactly one.
    for (const name of ['', '  ', neighbour(3).name]) me.ask(MsgSrvFriend.FriendSeaReq, { name })
    expect(me.told(MsgSrvFriend.FriendSeaRec).map(found => found.list.length)).toEqual([0, 0, 1])
  })

  test('in town, most say yes and a word with it', () => {
    // `map` hands each number to `neighbour` as its index, which gives ten different townsfolk.
    const asked = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map(neighbour)
    for (const { id } of asked) me.ask(MsgSrvFriend.FriendAddReq, { uid: id })
    // Asking alone settles nothing. The answers hang on timers, so the list must stay empty until
    // `think` runs them.
    expect(me.role.friends).toEqual([])
    think()
    const joined = me.told(MsgSrvFriend.FriendNewAddRec).length
    // How the ten answers split is left open beyond more than three agreeing, but yes and no must
    // add up to 10, so that no request goes unanswered.
    expect([joined > 3, joined + me.told(MsgSrvFriend.refuse).length]).toEqual([true, 10])
    expect(me.told(MsgSrvChat.ChatPrivateItemResp).length).toBe(joined)
    expect(enter().list.every(({ chatList }) => chatList!.length === 1)).toBe(true)
  })

  test('among players both sides agree, and part together', () => {
    const friend = other()
    me.ask(MsgSrvFriend.FriendAddReq, { uid: friend.id })
    me.ask(MsgSrvFriend.FriendAddReq, { uid: friend.id })
    // The second request must not put the same applicant on the list twice.
    expect(friend.applicants).toEqual([me.role.id])
    friend.applicants = []
    // The request is turned round by hand. A townsperson waits beside the friend, to show that
    // accepting one applicant leaves the other in the list.
    me.role.applicants = [friend.id, neighbour().id]
    me.ask(MsgSrvFriend.FriendApplyReq, { applicantIdHex: friend.id, ok: true })
    expect([me.role.friends, friend.friends, me.role.applicants]).toEqual([[friend.id], [me.role.id], [neighbour().id]])
    // An answer without an id is meant for everybody still waiting.
    me.ask(MsgSrvFriend.FriendApplyReq, { ok: false })
    expect(me.role.applicants).toEqual([])
    me.ask(MsgSrvChat.ChatSendPrivateReq, { toId: friend.id, content: '在吗' })
    me.ask(MsgSrvFriend.FriendDelReq, { tarIdHex: friend.id })
    expect([me.role.friends, friend.friends]).toEqual([[], []])
    // The conversation goes with the friendship.
    expect([me.role.talks, friend.talks]).toEqual([{}, {}])
  })

  test('are never shut out at the same time, whoever asked whom before', () => {
    const [asked, neighbor] = [other(), neighbour()]
    // Each is asked first and shut out right after, so the block has to withdraw an open request.
    // For the player this shows in the applicants at once, for the townsperson only when the
    // pending answer falls due in `think`.
    for (const { id } of [asked, neighbor]) {
      me.ask(MsgSrvFriend.FriendAddReq, { uid: id })
      me.ask(MsgSrvFriend.AddblackReq, { uid: id })
    }
    expect(asked.applicants).toEqual([])
    // Who is shut out is turned down at once.
    asked.blackList.push(me.role.id)
    // My own block is lifted first, so the refusal that follows can come only from the other
    // side's list.
    me.ask(MsgSrvFriend.DelblackReq, { uid: asked.id })
    me.ask(MsgSrvFriend.FriendAddReq, { uid: asked.id })
    expect([asked.applicants, me.told(MsgSrvFriend.refuse)]).toEqual([[], [{ rejectUid: asked.id }]])
    asked.blackList = []
    me.ask(MsgSrvFriend.AddblackReq, { uid: asked.id })
    // A fixed chance gives the townsperson's pending answer the same outcome in each run.
    vi.spyOn(Math, 'random').mockReturnValue(0.1)
    think()
    // Even the direct call must do nothing here, although the block stands on one side only and is
    // not the caller's first argument.
    befriend(me.world, asked, me.role)
    expect([me.role.friends, asked.friends, me.role.blackList]).toEqual([[], [], [neighbor.id, asked.id]])
    // The opposite order: a friendship that already exists must end with the block.
    befriend(me.world, me.role, neighbour(1))
    me.ask(MsgSrvFriend.AddblackReq, { uid: neighbour(1).id })
    expect(me.role.friends).toEqual([])
  })

  test('see each other come and go', () => {
    const friend = other()
    befriend(me.world, me.role, friend)
    // The visitor borrows the fields of my connection but has another role, and messages sent to
    // it go nowhere.
    const visitor = { ...me.player, role: friend, send: () => {} }
    me.world.joined(visitor, friend, () => {})
    for (const { enter } of features) enter?.(visitor)
    // The same connection goes on with another role.
    me.world.joined(visitor, other('阿香'), () => {})
    expect(me.world.isOnline(friend)).toBe(false)
    // By now the connection belongs to somebody who is no friend of mine, so leaving must not add
    // a third message to the two expected below.
    me.world.left(visitor)
    expect(me.told(MsgSrvFriend.FriendUpData).map(({ it }) => [it.uid, it.online])).toEqual([
      [friend.id, true],
      [friend.id, false],
    ])
  })

  test('nobody is a friend of themselves, of whom they shut out, or of too many', () => {
    const stranger = other()
    me.ask(MsgSrvFriend.FriendAddReq, { uid: me.role.id })
    me.ask(MsgSrvFriend.AddblackReq, { uid: stranger.id })
    me.ask(MsgSrvFriend.FriendAddReq, { uid: stranger.id })
    me.ask(MsgSrvFriend.FriendAddReq, { uid: 'nobody' })
    expect([me.role.friends, stranger.applicants, uids(Object.values(enter().blackList.items))]).toEqual([
      [],
      [],
      [stranger.id],
    ])
    me.ask(MsgSrvFriend.DelblackReq, { uid: stranger.id })
    // Fifty made-up ids fill the list. As the block was lifted just before, the number of friends
    // is the only reason left for a refusal.
    me.role.friends = Array.from({ length: 50 }, (_, i) => `${i}`)
    me.ask(MsgSrvFriend.FriendAddReq, { uid: stranger.id })
    // The four refusals are for oneself, for somebody shut out, for an unknown id and for the full
    // list.
    expect([stranger.applicants, refused()]).toEqual([[], 4])
  })
})

describe('gifts', () => {
  // Somebody who has never had such points has no record of them, which counts as 0.
  const points = () => me.role.items.find(({ type, tid }) => type === 0 && tid === 5)?.num ?? 0

  test('go to each friend once a day, and bring points when they are taken', () => {
    const friend = other()
    befriend(me.world, me.role, friend)
    me.ask(MsgSrvFriend.GiveReq, { uid: friend.id })
    me.ask(MsgSrvFriend.GiveReq, { uid: friend.id })
    me.ask(MsgSrvFriend.GiveReq, { uid: neighbour().id })
    // Three requests bring one answer: neither the repetition on the same day nor the gift to
    // somebody who is no friend gets one.
    expect(me.told(MsgSrvFriend.GiveRec)).toEqual([{ sentToday: 1, sentMap: { [friend.id]: true } }])
    expect([friend.gifts.from, me.role.deeds.friendGift]).toEqual([
      { [me.role.id]: { senderUid: me.role.id, recv: false } },
      1,
    ])
    // The gifts of `a` and `c` are waiting, that of `b` is taken. Asking twice for `a` pays once,
    // and the request for all then adds `c`, which makes 20 points from two gifts.
    me.role.gifts.from = { a: { senderUid: 'a' }, b: { senderUid: 'b', recv: true }, c: { senderUid: 'c' } }
    me.ask(MsgSrvFriend.ReceiveReq, { uid: 'a' })
    me.ask(MsgSrvFriend.ReceiveReq, { uid: 'a' })
    me.ask(MsgSrvFriend.Onekeygive, null)
    expect([points(), me.told(MsgSrvBag.WealthNewRec).length]).toEqual([20, 1])
  })

  test('are limited, and begin anew each day', () => {
    // Five friends more than the 20 gifts a day allows, so that the request for all has to stop by
    // itself.
    for (let index = 0; index < 25; index++) befriend(me.world, me.role, neighbour(index))
    me.ask(MsgSrvFriend.Onekeygive, null)
    expect(me.role.gifts.to.length).toBe(20)
    me.ask(MsgSrvFriend.GiveReq, { uid: neighbour(24).id })
    expect([me.role.gifts.to.length, refused()]).toEqual([20, 1])
    // The new day is brought about by hand: one day has passed, but neither a new week nor a new
    // month begins.
    const turn = { now: me.now, world: me.world, days: 1, week: false, month: false }
    for (const { newDay } of features) newDay?.(me.role, turn)
    expect(me.role.gifts.to).toEqual([])
    const senders = Object.keys(me.role.gifts.from)
    // The change of day also brings gifts from townsfolk, and they may come only from friends.
    expect(senders.length > 0 && senders.every(uid => me.role.friends.includes(uid))).toBe(true)
  })
})

test('a dish for a friend who is still asleep waits for the morning; who has nothing to send hears so', () => {
  const friend = new TestPlayer()
  befriend(friend.world, friend.role, neighbour())
  friend.role.gifts.from = { early: { senderUid: 'early', recv: false }, old: { senderUid: 'old', recv: true } }
  // Only this player's clock moves past midnight. A gift not yet taken has to survive that, a
  // taken one has to go.
  friend.now += DAY
  passMidnight(friend.player)
  expect(Object.keys(friend.role.gifts.from)).toContain('early')
  expect(Object.keys(friend.role.gifts.from)).not.toContain('old')

  // Without friends there is nothing to give, which brings the first toast. With 21 friends the
  // next call uses up all 20 gifts in silence, and the one after it brings the second toast.
  me.ask(MsgSrvFriend.Onekeygive, null)
  for (let index = 0; index < 21; index++) befriend(me.world, me.role, neighbour(index))
  for (let i = 0; i < 2; i++) me.ask(MsgSrvFriend.Onekeygive, null)
  expect(me.told(MsgSrvNotice.ToastRec).map(({ contentId }) => contentId)).toEqual([
    refusals.allGiven,
    refusals.noGiftsLeft,
  ])
})
