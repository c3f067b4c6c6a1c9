/*
 * Checks the server's side of the teahouse by requests from a test player, with no client in
 * between. A common setup gives each test a player of its own with an open teahouse, known goods
 * and a fixed offer. The tests then send requests, move the player's clock and compare answers and
 * goods. An empty list of answers stands for a refusal.
 */
import { expect, test } from 'vitest'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { drawOffer, withRoomForNews } from '../../server/features/manor/teahouse'
import { give } from '../../server/goods/bag'
import { countOf } from '../../server/goods/owned'
import { rowOf, rowsOf } from '../../server/rows'
import { TestPlayer } from '../server/player'

const HOUR = 3600000
const NEWS = 10
const newsItem = (num: number) => ({ type: ItemType.Wealth, tid: NEWS, num })
/** 丢了的擀面杖: an hour, somebody of camp 4, three stars, two heroes at most. */
const PIN = 1001

function opened() {
  const one = new TestPlayer()
  one.role.player.level = 60
  one.role.stage = 30
  // An empty list of seats is enough for the teahouse, 104, to count as open. Settling then lets
  // the server draw conclusions from it.
  one.role.manor.level = 8
  one.role.manor.seats[104] = []
  one.settle()
  give(one.player, [newsItem(5000), { type: ItemType.Wealth, tid: 1, num: 500 }])
  const hero = (camp: number, star: number) =>
    rowsOf(TplType.Hero).find(row => row.camp === camp && row.star === star && rowOf(TplType.Hero, row.id).protoId)!.id
  // The order matters: the tests take the uids apart by position, the hero of camp 4 first, then
  // camp 1 and camp 2.
  give(
    one.player,
    [hero(4, 4), hero(1, 4), hero(2, 4)].map(tid => ({ type: ItemType.Hero, tid, num: 1 })),
  )
  const uids = one.role.heroes.map(({ uid }) => uid) as [string, string, string]
  // Replaces the drawn offer, so that the tests know which missions can be accepted.
  one.role.teahouse.offer = [PIN, 1002]
  const news = () => countOf(one.role, ItemType.Wealth, NEWS)
  const send = (taskId: number, ...heroIds: string[]) => {
    one.ask(MsgSrvManor.ManorTeahouseAcceptTaskReq, { taskId, heroIds })
    return one.told(MsgSrvManor.ManorTeahouseAcceptTaskRec)
  }
  return { one, uids, news, send }
}

test('the first guests bring their stories when the teahouse opens', () => {
  const one = new TestPlayer()
  one.ask(MsgSrvManor.ManorTeahouseRefreshReq, { refreshMode: 0 })
  // While the teahouse is closed, a refresh gets no answer at all.
  expect(one.told(MsgSrvManor.ManorTeahouseRefreshRec)).toEqual([])
  one.role.manor.seats[104] = []
  one.settle()
  expect(one.told(MsgSrvManor.ManorTeahouseLvUpRec)).toEqual([{ informationLevel: 1 }])
  expect(one.told(MsgSrvManor.ManorTeahouseRefreshRec)[0]!.tasks.length).toBe(6)
})

// The parties are functions because the uids exist only once the test has set up its player. The
// mission wants camp 4 and takes two at most, so the hero of camp 1 alone, all three together and
// an unknown uid each break one rule.
test.each([
  ['nobody', () => []],
  ['nobody of the camp', ([, water]: string[]) => [water!]],
  ['too many', (uids: string[]) => uids],
  ['a stranger', ([earth]: string[]) => [earth!, 'x']],
])('a mission refuses %s and costs nothing then', (_, party) => {
  const { uids, news, send } = opened()
  expect([send(PIN, ...party(uids)), news()]).toEqual([[], 5000])
})

test('heroes are out for their time, come home early for a fee, and raise the level', () => {
  const { one, uids, news, send } = opened()
  const [earth, water] = uids
  const { task } = send(PIN, earth)[0]!
  const idHex = task._idHex
  // Accepting costs 500 news and takes the mission off the offer.
  expect([news(), one.role.teahouse.offer]).toEqual([4500, [1002]])
  // Who is out can't go elsewhere.
  expect(send(1002, earth, water)).toEqual([])
  // One second is missing, so neither way of asking for the reward may bring the mission to its
  // end.
  one.now += HOUR - 1000
  one.ask(MsgSrvManor.ManorTeahouseOneRewardReq, { idHex })
  one.ask(MsgSrvManor.ManorTeahouseAllRewardReq, null)
  expect(one.told(MsgSrvManor.ManorTeahouseOneRewardRec)).toEqual([])
  const [gold, shards] = [0, 1].map(tid => countOf(one.role, ItemType.Wealth, tid)) as [number, number]
  // Reading the answers also clears them, so the check below sees only what comes after this.
  one.told(MsgSrvManor.ManorTeahouseLvUpRec)
  one.ask(MsgSrvManor.ManorTeahouseOneRewardReq, { idHex, type: 1 })
  // The repeated request must do nothing: the reward of 6000 and the fee of 10 show up once.
  one.ask(MsgSrvManor.ManorTeahouseOneRewardReq, { idHex, type: 1 })
  expect([0, 1].map(tid => countOf(one.role, ItemType.Wealth, tid))).toEqual([gold + 6000, shards - 10])
  expect(one.told(MsgSrvManor.ManorTeahouseLvUpRec)).toEqual([{ informationLevel: 2 }])
})

test('refreshing is free once a day, then takes a ticket or money', () => {
  const { one } = opened()
  const refresh = (refreshMode: number) => {
    one.ask(MsgSrvManor.ManorTeahouseRefreshReq, { refreshMode })
    return one.told(MsgSrvManor.ManorTeahouseRefreshRec).length
  }
  // The refresh that came with the opening must not be counted as an answer to the first request.
  one.told(MsgSrvManor.ManorTeahouseRefreshRec)
  // The free one works once. Mode 1 fails for this player, mode 2 costs 20 of the 500, and mode 3
  // is refused.
  expect([0, 0, 1, 2, 3].map(refresh)).toEqual([1, 0, 0, 1, 0])
  expect(countOf(one.role, ItemType.Wealth, 1)).toBe(480)
})

test('a seat by the window lets the player hear the rarest stories; none is told twice', () => {
  const { one, uids, send } = opened()
  // The offer is drawn at random, so the highest id out of 60 draws stands for what can come up at
  // all.
  const rarest = () => Math.max(...Array.from({ length: 60 }, () => drawOffer(one.role)).flat())
  expect(rarest()).toBeLessThan(1200)
  one.role.privileges[5] = { expiredTime: one.now + 48 * HOUR, remindTime: one.now }
  one.settle()
  // The privilege adds ten levels to the first one.
  expect(one.told(MsgSrvManor.ManorTeahouseLvUpRec).at(-1)).toEqual({ informationLevel: 11 })
  expect(rarest()).toBeGreaterThan(1500)
  const offer = drawOffer(one.role)
  expect(new Set(offer).size).toBe(6)
  // The next level is earned from the player's own, which is still the first.
  const { task } = send(PIN, uids[0])[0]!
  // The privilege lasts 48 hours, so it still counts when the mission ends: 2 earned and 10 added
  // make 12.
  one.now += HOUR
  one.ask(MsgSrvManor.ManorTeahouseOneRewardReq, { idHex: task._idHex })
  expect(one.told(MsgSrvManor.ManorTeahouseLvUpRec).at(-1)).toEqual({ informationLevel: 12 })
  expect(one.told(MsgSrvManor.ManoTeahouserCompleteTaskRec).at(-1)).toEqual({ completedTasks: {}, level: 2 })
})

test('a seat by the window is worth as much to whoever has reached the last level', () => {
  const { one } = opened()
  one.role.teahouse.level = 20
  one.role.privileges[5] = { expiredTime: one.now + 48 * HOUR, remindTime: one.now }
  one.settle()
  // The ten levels are added to the last one too, and drawing an offer has to work for level 30 as
  // well.
  expect(one.told(MsgSrvManor.ManorTeahouseLvUpRec).at(-1)).toEqual({ informationLevel: 30 })
  expect(drawOffer(one.role).length).toBe(6)
})

test('news that has no room is lost, and what lies above the gauge evaporates by the day', () => {
  const { one, news } = opened()
  // With 5000 in hand only 8000 of the 20000 fit, and the item is cut to that.
  expect(withRoomForNews(one.role, [newsItem(20000)])).toEqual([newsItem(8000)])
  give(one.player, [newsItem(2000)])
  one.now += 24 * HOUR
  // No mission is out. The request makes the server bring the player up to date, and a day turns
  // 7000 news into 6500.
  one.ask(MsgSrvManor.ManorTeahouseAllRewardReq, null)
  expect(news()).toBe(6500)
})
