/*
 * Checks two offers of the store on the server: a daily fund that is bought once and pays by days,
 * and a cat whose paid draws grow with the vip level. Both send more requests than the rules allow
 * and count what got through.
 */
import { expect, test } from 'vitest'
import { MsgSrvLogin, MsgSrvPay, MsgSrvStore } from '#game/base/msg/MsgDef'
import { gain } from '../../content/goods'
import { DAY, passMidnight } from '../../server/calendar'
import { give } from '../../server/goods/bag'
import { TestPlayer } from '../server/player'

const FUND = 351
const GOLD_RAIN = 1001

test('the daily fund pays each day once, and sends at its end what nobody fetched', () => {
  const one = new TestPlayer()
  const { role, player } = one
  // The clock starts at the role's creation, so the days below count from there.
  one.now = role.createTime
  role.mails = []
  one.ask(MsgSrvPay.PayOrderReq, { itemTid: FUND, num: 1, version: 0 })
  // A second order while the fund runs must go unanswered.
  one.ask(MsgSrvPay.PayOrderReq, { itemTid: FUND, num: 1, version: 0 })
  expect(one.told(MsgSrvPay.PayOrderRes)).toHaveLength(1)
  one.now += 2 * DAY
  passMidnight(player)
  // Two days later it is day 3. 1001 is fetched once despite two requests, 1004 lies ahead, and
  // fetching all adds the remaining two, which makes 3.
  for (const configId of [1001, 1001, 1004]) one.ask(MsgSrvStore.CirculationFundGotAwardReq, { configId })
  one.ask(MsgSrvStore.CirculationFundGotAwardAllReq, null)
  const got = () => Object.values(role.dailyFund.gotMap).filter(Boolean).length
  expect([role.dailyFund.curDay, got()]).toEqual([3, 3])
  // Far beyond the end: the fund is closed, the marks are cleared, and what wasn't fetched comes
  // by mail.
  one.now += 40 * DAY
  passMidnight(player)
  expect([role.dailyFund.active, role.dailyFund.curDay, got()]).toEqual([false, 13, 0])
  expect(role.mails.find(({ title }) => title === '天天有饭')?.reward?.items.length).toBeGreaterThan(3)
})

test('each level of regular guests may pay the cat for one more draw a day, and hears of it', () => {
  const one = new TestPlayer()
  const paid = () => one.told(MsgSrvStore.CoincatBaseInfoRec).at(-1)!.data.items[GOLD_RAIN]!.payTimes
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
  const before = paid()
  give(one.player, gain({ vipPoints: 150, shards: 10000 }))
  // Lets the gifts take effect, so that the player is told of the new number of draws before it is
  // read.
  one.settle()
  const { vip } = one.role.player
  expect([vip > 1, paid()]).toEqual([true, before + vip])
  // Twenty tries are more than allowed. One free draw and the paid ones, before + vip, get
  // through.
  for (let draw = 0; draw < 20; draw++) one.ask(MsgSrvStore.CoincatReq, { tid: GOLD_RAIN })
  expect(one.role.cat.drawn[GOLD_RAIN]).toBe(1 + before + vip)
})
