/*
 * Leads a player on the server through the days and checks the activities that come and go in a
 * circle. Time moves through pass alone; reach and finish repeat it until activityOf reports the
 * start or the end of a run. In between, payments and deeds make progress, requests claim it, and
 * the tests read the latest record told. What is left unclaimed at the end of a run is looked for
 * among the mails by their title.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgSrvActivity, MsgSrvPay, MsgSrvTask } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { gain, prop } from '../../content/goods'
import { DROPS_A_DAY } from '../../content/tables/activities/timeLimit'
import { DAY, passMidnight } from '../../server/calendar'
import { activityOf } from '../../server/features/activity/activities'
import { parseItems } from '../../server/goods/items'
import { countDeed } from '../../server/tasks/groups'
import { TestPlayer } from './player'

let one: TestPlayer
beforeEach(() => {
  one = new TestPlayer()
  one.role.player.level = 60
})

const runs = (funcId: number) => activityOf(one.role, funcId, one.now)
/**
 * Goes one day at a time and lets midnight pass after each, so no start or end of a run is jumped
 * over.
 */
const pass = (days = 1) => {
  for (let day = 0; day < days; day++) {
    one.now += DAY
    passMidnight(one.player)
  }
}
/** Goes on to the first day of a run. */
const reach = (funcId: number) => {
  // A run that is already under way is left first, so the test has a full run before it.
  while (runs(funcId)) pass()
  while (!runs(funcId)) pass()
}
/**
 * Stops on the first day without the run; does nothing when none is on.
 */
const finish = (funcId: number) => {
  while (runs(funcId)) pass()
}
/** Buys the cheapest that is always sold, which costs 6. */
const pay = (times: number) => {
  for (let time = 0; time < times; time++) one.ask(MsgSrvPay.PayOrderReq, { itemTid: 1, num: 1, version: 0 })
}
/** What mails of that title brought. */
const mailed = (title: string) => one.role.mails.filter(mail => mail.title === title).map(({ reward }) => reward?.items)

test('every activity of the circle is met within two weeks', () => {
  const met = new Set<number>()
  const circle = [FuncId.MonthSign, FuncId.AccRecharge, FuncId.TimeLimit, FuncId.ValueStorage, FuncId.PointGoldMission]
  // pass stands in the loop's update, so today is looked at first and 14 days in all.
  for (let day = 0; day < 14; day++, pass()) for (const funcId of circle) if (runs(funcId)) met.add(funcId)
  expect([...met].sort()).toEqual([...circle].sort())
})

test('goals that were reached are claimed once, and what was forgotten comes by mail', () => {
  reach(FuncId.PointGoldMission)
  countDeed(one.role, 'astrology', 30)
  // The first one twice, and one that wasn't reached.
  for (const taskId of [12000201, 12000201, 12000204])
    one.ask(MsgSrvTask.OnePrizeReq, { funcId: FuncId.PointGoldMission, taskId })
  finish(FuncId.PointGoldMission)
  // The further days show that the mails don't come again once they have been sent.
  pass(3)
  // Two goals, and the reward of the ranking.
  const mails = mailed('点石成金')
  expect(mails).toHaveLength(2)
  // The rewards of both unclaimed goals lie together in one mail; the other mail is that of the
  // ranking.
  expect(mails).toContainEqual(parseItems(`${prop.starSand(5)}#${gain({ gold: 50000 }, prop.flame(50))}`))
})

test('whoever pays enough saves something up each day; the savings of forgotten days come by mail', () => {
  reach(FuncId.ValueStorage)
  // Needs a record that was told since the last look, so it may be called only after something has
  // changed it.
  const record = () => one.told(MsgSrvActivity.ValueStorageRec).at(-1)!.rebateActivity!
  const claim = (tid: number) => one.ask(MsgSrvActivity.ValueStorageRewardReq, { funcId: FuncId.ValueStorage, tid })
  pay(1)
  // A payment of 6 is recorded as 600, and that is enough to make the first day's saving
  // available.
  expect(record()).toMatchObject({ id: 1, todayPay: 600, rebateItemMap: { 1: { available: 1, got: 0 } } })
  // The second claim finds nothing left, and the saving of day 2 isn't there yet, so just one is
  // recorded as got.
  claim(1)
  claim(1)
  claim(2)
  expect(record()).toMatchObject({ id: 1, rebateItemMap: { 1: { available: 0, got: 1 } } })
  expect(mailed('超值储存')).toHaveLength(1)
  pass()
  pay(1)
  // todayPay starts again each day. On the second day one payment doesn't suffice, so the saving
  // is still unavailable until the next.
  expect(record()).toMatchObject({ id: 2, todayPay: 600, rebateItemMap: { 2: { available: 0 } } })
  pay(1)
  // The second saving is deliberately left unclaimed; it accounts for the second mail.
  finish(FuncId.ValueStorage)
  pass(3)
  expect(mailed('超值储存')).toHaveLength(2)
})

test("a fair's material drops for a week, pays for exchanges to their limit, and leaves as gold", () => {
  reach(FuncId.TimeLimit)
  const fair = () => one.told(MsgSrvActivity.TimeLimitBaseRec).at(-1)!.activity
  const { configTid } = runs(FuncId.TimeLimit)!
  const buy = (tid: number) => one.ask(MsgSrvActivity.TimeLimitBuyReq, { funcId: FuncId.TimeLimit, tid, num: 1 })
  // Goods are numbered by the fair and their place in it: for fair 3, place 7 would be 307.
  const exchange = (place: number, num: number) =>
    one.ask(MsgSrvActivity.TimeLimitExchangeReq, { funcId: FuncId.TimeLimit, tid: configTid * 100 + place, num })
  countDeed(one.role, 'fight', 10)
  // Bought twice, but the limit is one. Ten fights dropped 20 and the one purchase adds 10, which
  // makes the 30 below.
  buy(configTid * 100 + 1)
  buy(configTid * 100 + 1)
  expect(fair()).toMatchObject({ materialsNum: 30, shopPO: { buyRecords: { [configTid * 100 + 1]: 1 } } })
  exchange(7, 1)
  // A further exchange of two and one of a negative number are both refused. The first cost 15, so
  // 15 of the 30 are left.
  exchange(7, 2)
  exchange(7, -1)
  expect(fair()).toMatchObject({ materialsNum: 15, exchangePO: { exchangeRecords: { [configTid * 100 + 7]: 1 } } })
  // However often somebody fights for it, a day has only so much.
  countDeed(one.role, 'fight', 1000)
  one.settle()
  // 20 of the day's drops had already come from the first ten fights, so just the rest up to
  // DROPS_A_DAY is added to the 15.
  expect(fair().materialsNum).toBe(15 + DROPS_A_DAY - 20)
  pass(7)
  countDeed(one.role, 'fight', 10)
  buy(configTid * 100 + 1)
  one.settle()
  // After the week neither fights nor the shop add anything, so the number is still that of the
  // first day.
  expect(fair().materialsNum).toBe(295)
  finish(FuncId.TimeLimit)
  pass(3)
  // Leftover material turns into gold at 200 apiece: 295 * 200 = 59000.
  expect(mailed('散市了')).toEqual([parseItems(gain({ gold: 59000 }))])
})

test('what was paid counts for one run only', () => {
  reach(FuncId.AccRecharge)
  pay(6)
  // Nothing is paid in the second run. If the old payments still counted, its end would bring a
  // second mail, but the list must hold exactly one both times.
  for (let run = 0; run < 2; run++) {
    finish(FuncId.AccRecharge)
    expect(mailed('限时累充')).toEqual([expect.arrayContaining(parseItems(prop.flame(50)))])
    reach(FuncId.AccRecharge)
  }
})
