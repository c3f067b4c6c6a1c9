/*
 * Runs the game's client against a server in the same process and checks private talk around an
 * arrival, a lost connection and a full list. The tests share one client and two roles and build
 * on each other: the second opens the chat that the third goes on using. `settle` stands between
 * an action and its check, to let messages arrive.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { MsgCliChat } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import { ChatNumDot } from '#game/play/chat/ChatNumDot'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import type { Role } from '../../server/feature'
import { tell } from '../../server/features/chat/privateChat'
import { befriend } from '../../server/features/friend/friends'
import { startClient, type TestClient } from '../client'

let client: TestClient
let me: Role
let friend: Role
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  const { world } = client.server
  ;[me, friend] = ['坊主', '小满'].map(name => world.enrol(name).role) as [Role, Role]
  me.stage = 10
  befriend(world, me, friend)
  // Written before the client connects, so the words can reach it only with what the server sends
  // on arrival.
  tell(world, friend, me, '醒了吗')
  await client.connect()
})
afterAll(() => client.stop())

function befriended(name: string): Role {
  const { role } = client.server.world.enrol(name)
  befriend(client.server.world, me, role)
  return role
}

const said = () => Game.play.chat.ui!.box.privatePanel.showItems.map(({ data }) => data.content)

test('the city counts what friends wrote before the player came', () => {
  const dot = Game.play.city.ui!.node.getComponentInChildren(ChatNumDot)!
  expect([dot.label.string, dot.label.node.activeInHierarchy]).toEqual(['1', true])
})

test('an open conversation catches up after a lost connection', async () => {
  await client.open(Game.play.chat, null)
  expect(said()).toEqual(['醒了吗'])
  client.server.dropClients()
  await client.settle()
  // Said while the connection is down; the client learns of it after the player agrees to connect
  // again.
  tell(client.server.world, friend, me, '人呢')
  client.tap(MsgBoxMan.getIns().ui!.yes)
  await client.settle()
  // The conversation is open, so the words that came meanwhile count as read and leave no dot.
  expect([Game.play.chat.opened, said(), Game.data.chat.getPrivateDotNum()]).toEqual([true, ['醒了吗', '人呢'], 0])
})

test('a friend beyond the twenty listed hears the player too; without anybody the words stay', async () => {
  const { world } = client.server
  // Nineteen guests and the friend from the start make twenty conversations. The one who comes
  // late has written nothing and is a friend without a place among them.
  for (let i = 0; i < 19; i++) tell(world, befriended(`食客${i}`), me, '在')
  const late = befriended('晚来')
  await client.settle()
  const { ui } = Game.play.chat
  const say = (text: string) => {
    ui!.input.inputFrame.string = text
    client.tap(ui!.btnSend)
  }
  Game.play.chat.openPrivateChat({ friend: Game.data.friend.getFriend(late.id)! })
  await client.settle()
  say('还有座吗')
  await client.settle()
  // Looks at both ends: the line stands in the open conversation and once in the late friend's own
  // talks on the server.
  expect([said(), late.talks[me.id]?.length]).toEqual([['还有座吗'], 1])

  // The names are copied into a list first, because each message may take an entry out of the map
  // being walked.
  for (const uid of [...Game.data.chat.privateChatData.keys()]) Game.msg.sendCli(MsgCliChat.DelPrivate, uid)
  say('有人吗')
  // Nothing was sent, so the field must keep the text for another try.
  expect([client.toasts().at(-1), ui!.input.inputFrame.string]).toEqual(['先选一位好友，再开口', '有人吗'])
})
