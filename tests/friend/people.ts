import { afterEach, beforeEach, vi } from 'vitest'
import { MsgSrvFriend, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { features } from '../../server/features'
import { TestPlayer } from '../server/player'

/** Somebody new before each test, whom nobody has asked for friendship yet. Townsfolk act only while `think` runs. */
export let me: TestPlayer

beforeEach(() => {
  vi.useFakeTimers()
  me = new TestPlayer()
  me.role.player.level = 30
  me.role.applicants = []
  me.world.joined(me.player, me.role, () => {})
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

export const enter = () => {
  for (const { enter } of features) enter?.(me.player)
  return me.told(MsgSrvFriend.FriendDataRec)[0]!.data
}
export const neighbour = (index = 0) => me.world.people.townsfolk()[index]!
export const other = (name = '小满') => me.world.enrol(name).role
export const think = () => vi.advanceTimersByTime(5000)
export const refused = () => me.told(MsgSrvNotice.ToastRec).length
