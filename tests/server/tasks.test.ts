/*
 * Checks how deeds move the tasks of the day, the week and for ever, and that rewards, boxes and
 * achievements pay out once. Each test starts with a new TestPlayer that has asked for its data,
 * and the changes told up to then are read and dropped. Deeds are entered with countDeed, while
 * claims travel as requests.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgSrvLogin, MsgSrvNotice, MsgSrvTask } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { dailyTasks, weeklyTasks } from '../../content/tables/story/tasks'
import { passMidnight } from '../../server/calendar'
import { rowsOf } from '../../server/rows'
import { countDeed, taskOf } from '../../server/tasks/groups'
import { TestPlayer } from './player'

const [DAILY, WEEKLY, ACHIEVEMENTS] = [5500, 5501, 5502]
const FIGHT = 1

let one: TestPlayer
beforeEach(() => {
  one = new TestPlayer()
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
  one.told(MsgSrvTask.ChangeRec)
})
/**
 * Returns how many rewards were told since the last claim, so 0 means refused.
 */
const claim = (funcId: number, taskId: number) => {
  one.ask(MsgSrvTask.OnePrizeReq, { funcId, taskId })
  return one.told(MsgSrvNotice.RwdRec).length
}

test('one deed counts for every task that asks for it, in the day, the week and for ever', () => {
  const values = () =>
    [dailyTasks, weeklyTasks].map((tids, index) => taskOf(one.role, [DAILY, WEEKLY][index]!, tids[FIGHT]!).value)
  countDeed(one.role, 'fight', 2)
  one.settle()
  // Settling again must not tell the same changes twice; one entry for each list shows that it
  // doesn't.
  one.settle()
  // Events ask for it as well.
  const told = one.told(MsgSrvTask.ChangeRec).filter(({ funcId }) => [DAILY, WEEKLY, ACHIEVEMENTS].includes(funcId))
  expect(told.map(({ funcId, changes }) => [funcId, changes.length])).toEqual([
    [DAILY, 1],
    [WEEKLY, 1],
    [ACHIEVEMENTS, 4],
  ])
  expect(values()).toEqual([2, 2])
  one.now += 86400000
  passMidnight(one.player)
  expect(values()).toEqual([0, 2])
  // The day before emptied the daily value alone. Seven more days bring a new week as well, while
  // the deed itself stays counted on the role.
  one.now += 7 * 86400000
  passMidnight(one.player)
  expect([values(), one.role.deeds.fight]).toEqual([[0, 0], 2])
})

test('a reward is given once, when its task is done, and boxes open as the bar fills', () => {
  const tid = dailyTasks[FIGHT]!
  expect(claim(DAILY, tid)).toBe(0)
  countDeed(one.role, 'fight', 2)
  // The second claim is a repetition, the third asks for a daily task in the weekly list, and the
  // fourth names a list that isn't one of the three.
  expect([claim(DAILY, tid), claim(DAILY, tid), claim(WEEKLY, tid), claim(77, tid)]).toEqual([1, 0, 0, 0])
  expect(one.told(MsgSrvTask.ActiveRec)).toEqual([{ active: 12 }])
  one.ask(MsgSrvTask.BoxPrizeReq, { boxId: 1 })
  expect(one.told(MsgSrvTask.BoxPrizeRec)).toEqual([])
  // This task is done without any deed counted here, and its share of the bar opens the first box,
  // which was refused a moment ago.
  expect(claim(DAILY, dailyTasks[0]!)).toBe(1)
  one.ask(MsgSrvTask.BoxPrizeReq, { boxId: 1 })
  one.ask(MsgSrvTask.BoxPrizeReq, { boxId: 1 })
  expect(one.told(MsgSrvTask.BoxPrizeRec)).toEqual([{ rewardGot: { 1: true } }])
})

test('achievements are claimed from the lowest step up', () => {
  one.role.player.level = 25
  const [first, second] = rowsOf(TplType.TaskChengjiu).map(({ id }) => id)
  // Evaluated from left to right: the second step is refused until the first is claimed, though
  // level 25 is enough for both.
  expect([claim(ACHIEVEMENTS, second!), claim(ACHIEVEMENTS, first!), claim(ACHIEVEMENTS, second!)]).toEqual([0, 1, 1])
})
