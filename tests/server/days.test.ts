/*
 * Checks what the server does when days turn, when players come back after a while, and when its
 * clock is put back. The tests move the clock by hand; the server notices when passMidnight is
 * called for somebody who plays, or when RoleDataInitReq arrives. told hands out the messages
 * since it was last asked, so some calls serve just to clear it. For a restart the world is saved
 * to a folder and a new TestPlayer is made from it. Helpers read the current player when called,
 * but a role taken out earlier would belong to the old one.
 */
import { beforeEach, expect, test } from 'vitest'
import {
  MsgSrvActivity,
  MsgSrvBuy,
  MsgSrvChat,
  MsgSrvClassic,
  MsgSrvCommon,
  MsgSrvLogin,
  MsgSrvManor,
  MsgSrvNotice,
  MsgSrvResonateTree,
  MsgSrvZhuXian,
} from '#game/base/msg/MsgDef'
import type { MsgId } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { dayOf, passMidnight, startOfDay, startOfWeek, type Turn, weekOf } from '../../server/calendar'
import type { Role } from '../../server/feature'
import { attemptsLeft, attemptsOf, useAttempt, useOrBuyAttempt } from '../../server/features/buyNumToFunction/attempts'
import { give } from '../../server/goods/bag'
import { parseItems, sumItems } from '../../server/goods/items'
import { countOf } from '../../server/goods/owned'
import { isOpen } from '../../server/opened'
import { features } from '../../server/registry'
import { rowOf, rowsOf } from '../../server/rows'
import { savesFolder, TestPlayer } from './player'

const DAY = 86400000
const TEMPLE = 5600

let one: TestPlayer
beforeEach(() => {
  one = new TestPlayer()
})

test('a new day, week and month begin once each, while playing and at the next arrival', () => {
  const turns: Turn[] = []
  // A feature of the test's own that notes each turn it is told of. The list of features is shared
  // by all tests of the file, hence the removal in finally.
  const watch = { newDay: (_role: unknown, turn: Turn) => void turns.push(turn) }
  features.push(watch)
  const told = () => one.told(MsgSrvCommon.CrossRec).map(({ type }) => type)
  // Midnight is passed twice at the same moment, and the second call must add nothing.
  const pass = (ms: number) => {
    one.now += ms
    passMidnight(one.player)
    passMidnight(one.player)
    return told()
  }
  try {
    // The clock starts at noon, so one millisecond less than twelve hours is still the same day,
    // and the next millisecond begins the new one.
    expect(pass(12 * 3600000 - 1)).toEqual([])
    expect(pass(1)).toEqual([1])
    // Four days crossed at once make one turn, with one message for the day and one for the week.
    expect(pass(4 * DAY)).toEqual([1, 2])
    // 1 February is a Thursday.
    expect(pass(24 * DAY)).toEqual([1, 2, 3])
    one.now += 60 * DAY
    // Somebody who was away gets no message about the turn; the features hear of it once, though
    // the player arrives twice.
    one.player.playing = false
    one.ask(MsgSrvLogin.RoleDataInitReq, null)
    one.ask(MsgSrvLogin.RoleDataInitReq, null)
    expect(told()).toEqual([])
    expect(turns.map(({ week, month }) => [week, month])).toEqual([
      [false, false],
      [true, false],
      [true, true],
      [true, true],
    ])
  } finally {
    features.splice(features.indexOf(watch), 1)
  }
})

test('a clock that was a year ahead stops nothing once it is right again', () => {
  // Both servers use this folder: the first saves while a year ahead, the second loads the same
  // world at the right time.
  const folder = savesFolder()
  const right = one.now
  one = new TestPlayer(right + 365 * DAY, folder)
  useAttempt(one.player, TEMPLE)
  // Leaves times in the role that lie a year in the future once the clock is right.
  Object.assign(one.role, { spoke: one.now, idleSince: one.now, stage: 30 })
  one.role.player.level = 40
  one.world.changed(one.role)
  one.world.save()
  one = new TestPlayer(right, folder)
  one.player.playing = false
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
  // What was had on the day that is no more counts for today.
  expect([attemptsLeft(one.role, TEMPLE), isOpen(one.player, FuncId.ZhuXianFast)]).toEqual([1, true])
  // Had the future time of the last message been kept, this one would count as sent too soon and
  // go unanswered.
  one.ask(MsgSrvChat.ChatSendPublicReq, { channel: 2, content: '早' })
  one.now += DAY
  one.ask(MsgSrvZhuXian.AdventureHangReq, null)
  passMidnight(one.player)
  // One attempt was used before the clock was put right; a day later both free ones are back.
  expect(attemptsLeft(one.role, TEMPLE)).toBe(2)
  expect([one.told(MsgSrvChat.MyLastChatTimeResp).length, one.told(MsgSrvZhuXian.AdventureHangResp).length]).toEqual([
    1, 1,
  ])
})

test('nothing waits for a clock that was 40 days ahead, and no place is rewarded twice', () => {
  const arrive = () => one.ask(MsgSrvLogin.RoleDataInitReq, null)
  const letters = (title: string) => one.role.mails.filter(mail => mail.title === title).length
  const season = weekOf(one.now)
  const { role } = one
  role.player.level = 30
  arrive()
  Object.assign(role.arena, { fights: 3, points: 1100 })
  Object.assign(role.worldBoss, { week: season, best: 1000 })
  role.temple = { 1: 3 }
  // Keeps what the run looks like before the jump, to compare with it after the clock has gone
  // back.
  const pass = { ...role.runs[FuncId.WarOrder], state: { activeType: 2 } }
  Object.assign(role.runs[FuncId.WarOrder]!.state as object, pass.state)
  // The places of last week's arena, with this player first; the tournament takes its entrants
  // from here.
  one.world.shared.arenaPlaces = {
    season: season - 1,
    uids: [role.id, ...one.world.people.townsfolk().map(({ id }) => id)],
  }
  arrive()
  one.ask(MsgSrvClassic.ClassicDataReq, null as never)
  one.now += 40 * DAY
  arrive()
  one.ask(MsgSrvClassic.ClassicDataReq, null as never)
  const rewards = ['资格赛日结', '资格赛赛季奖励', '世界首领伤害奖励', '元素圣殿排行奖励', '王者赛奖励']
  // Counts the letters of each title after the jump, in the order of the titles. None of these may
  // grow when the same days are lived through again.
  const early = rewards.map(letters)
  expect(early).toEqual([5, 1, 1, 6, 1])
  const { now } = one
  // From here to the month card, times are written by the clock that is ahead, so each lies 40
  // days in the future after the step back.
  role.manor.since = role.idleSince = role.treePrayers.gathered = now
  role.teahouse.out = [{ _idHex: 'a', taskId: 1001, startTime: now, heroIds: [] }]
  role.guildBoss.lastHornTime = now
  role.affairs.processTask.list = [{ taskId: 1, startTime: now }]
  role.treeSeats.seats[0] = { heroUid: '', leftTime: now + DAY }
  role.treePrayers.boxes = { 1: { noteId: 1, prizeId: '0:1:1', startTime: now, endTime: now + 8 * 3600000 } }
  role.monthCards = { 1: { active: true, lastGetTime: 0, endTime: startOfDay(dayOf(now) + 31), activeRewardCount: 0 } }
  one.now -= 40 * DAY
  arrive()
  // The known length is taken off again where the stored time is an end: a day for the seat, eight
  // hours for the wish. What remains is a start in all eight cases.
  const due = [
    role.manor.since,
    role.idleSince,
    role.treePrayers.gathered,
    role.guildBoss.lastHornTime,
    role.teahouse.out[0]!.startTime,
    role.affairs.processTask.list[0]!.startTime,
    role.treeSeats.seats[0]!.leftTime - DAY,
    role.treePrayers.boxes[1]!.endTime - 8 * 3600000,
  ]
  // Zero means that the start has moved to the present, so waits and wishes keep their full length
  // and don't last 40 days more.
  expect(due.map(time => time - one.now)).toEqual(Array(8).fill(0))
  // The card still has its 31 days, now counted from the corrected day.
  expect(role.monthCards[1]).toMatchObject({ active: true, endTime: startOfDay(dayOf(one.now) + 31) })
  expect(role.runs[FuncId.WarOrder]).toMatchObject(pass)
  // The tournament of this week is drawn once more, with those who earned it.
  one.ask(MsgSrvClassic.ClassicDataReq, null as never)
  expect(one.world.shared.tournament).toMatchObject({ number: season, entrants: { 0: { uid: role.id } } })
  // The week whose places were already rewarded ends once more, and the counts must stay as they
  // were.
  one.now += 6 * DAY
  arrive()
  expect(rewards.map(letters)).toEqual(early)
  // What is fought from now on counts as ever.
  Object.assign(role.arena, { fights: 3 })
  Object.assign(role.worldBoss, { best: 1000 })
  one.now += 7 * DAY
  arrive()
  one.ask(MsgSrvClassic.ClassicDataReq, null as never)
  // The new fights and the new boss result are rewarded again. The temple stays at 6, as nothing
  // was done there since.
  expect(rewards.map(letters)).toEqual([11, 2, 2, 6, 2])
})

// The numbers are the days played before the clock went wrong and those played while it was ahead;
// one of them is zero in each row.
test.each([
  ['somebody who has played for days', 5, 0],
  ['somebody who came while it was ahead', 0, 5],
])('a clock that was 40 days ahead pays %s nothing twice', (_, before, ahead) => {
  const letters: Role['mails'] = []
  // Moves the mails out of the box at each arrival, so they are summed over the whole test and
  // none is counted twice.
  const arrive = () => {
    one.ask(MsgSrvLogin.RoleDataInitReq, null)
    letters.push(...one.role.mails.splice(0))
  }
  const days = (count: number) => {
    for (let day = 0; day < count; day++) {
      one.now += DAY
      arrive()
    }
  }
  const came = (title: string) =>
    sumItems(letters.filter(mail => mail.title === title).flatMap(({ reward }) => reward?.items ?? []))
  // With no days before, the player is created under the wrong clock. This must come before role
  // is taken out below.
  if (!before) one = new TestPlayer(one.now + 40 * DAY)
  const { role } = one
  role.player.level = 30
  role.privileges = { 3: { expiredTime: startOfDay(dayOf(one.now) + 31), remindTime: 0 } }
  arrive()
  days(before)
  const claim = () => one.ask(MsgSrvActivity.ActivityLoginGetReq, { itemTid: 1 })
  claim()
  // The first player is away for 39 days and back on the 40th; the second plays five days under
  // the wrong clock. Both clocks are then set back by the same 40 days.
  if (before) {
    one.now += 39 * DAY
    days(1)
  } else days(ahead)
  one.now -= 40 * DAY
  // Clears the reward of the first claim, so the empty list below shows that the second claim paid
  // nothing.
  one.told(MsgSrvNotice.RwdRec)
  arrive()
  claim()
  expect(one.told(MsgSrvNotice.RwdRec)).toEqual([])
  days(40)
  // Leaves out the gift with id 1, which was claimed by hand and so doesn't come by mail.
  const visits = rowsOf(TplType.sevenDayLogin).filter(({ type, id }) => type === 1 && id !== 1)
  expect(came('七日之约')).toEqual(sumItems(visits.flatMap(({ reward }) => parseItems(reward))))
  const gifts = rowsOf(TplType.sevenDayMissionShop).filter(({ type }) => type === 0)
  // Other items may come under the same title, so the gifts need only be among them.
  expect(came('开服特训')).toEqual(expect.arrayContaining(sumItems(gifts.flatMap(({ award }) => parseItems(award)))))
  const [shards] = parseItems(rowOf(TplType.StorePrivilege, 3).awardDay)
  // It may last for up to three days more than it did, so that nobody has less.
  const most = shards!.num! * (before ? 30 : 33)
  expect(came('特权小菜')).toEqual([{ ...shards, num: most }])
})

test('a clock that is corrected by seconds after midnight brings no day twice', () => {
  one.role.privileges = { 3: { expiredTime: 0, remindTime: 0 } }
  const arrive = () => {
    one.ask(MsgSrvLogin.RoleDataInitReq, null)
    // Copies the state, because later arrivals go on changing the same objects and a comparison
    // with themselves would always hold.
    return structuredClone([one.role, one.world.shared])
  }
  arrive()
  // Two seconds after midnight. Four seconds back is 23:59:58 of the day before, and four forward
  // is the same moment again.
  one.now = startOfDay(dayOf(one.now) + 1) + 2000
  const before = arrive()
  one.now -= 4000
  arrive()
  one.now += 4000
  expect(arrive()).toEqual(before)
})

test('whoever plays while a clock that was hours ahead is put right hears the right times', () => {
  one.world.joined(one.player, one.role, () => {})
  // From noon to three o'clock the day stays the same, so the correction has to be noticed without
  // any change of date.
  one.now += 3 * 3600000
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
  one.role.treePrayers.gathered = one.now
  one.told(MsgSrvResonateTree.HangupRep)
  one.now -= 3 * 3600000
  // The time of the last gathering lay three hours ahead; it is brought back to now and told once.
  passMidnight(one.player)
  expect(one.told(MsgSrvResonateTree.HangupRep)).toEqual([{ data: { lastHangGotTime: one.now } }])
})

test('places that an earlier server rewarded are not rewarded again', () => {
  const folder = savesFolder()
  one = new TestPlayer(undefined, folder)
  // The moment the present week ends, which is when its places would be rewarded.
  const monday = startOfWeek(weekOf(one.now) + 1)
  const season = weekOf(one.now)
  // Stores results together with marks that they are paid: for the arena, for the boss, and for
  // the first room of the temple. The second room has none.
  Object.assign(one.role.arena, { season, fights: 3, points: 1100, paid: monday })
  Object.assign(one.role.worldBoss, { week: season, best: 1000, paid: season })
  Object.assign(one.role, { temple: { 1: 3, 2: 3 }, placesPaid: { 1051: monday } })
  one.world.shared.day = dayOf(one.now)
  one.world.changed(one.role)
  one.world.save()
  one = new TestPlayer(monday, folder)
  // Clears the box before the arrival, so just the mails it causes are counted.
  one.role.mails = []
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
  // Only the second room of the temple is new.
  expect(one.role.mails.map(({ title }) => title)).toEqual(['元素圣殿排行奖励'])
})

test('what a privilege brings each day comes for the days away too, up to its last', () => {
  const { role } = one
  const award = (days: number) => parseItems(rowOf(TplType.StorePrivilege, 3).awardDay, days)
  // Ends at the start of the sixth day from today, which leaves five midnights that bring
  // something.
  role.privileges = { 3: { expiredTime: startOfDay(dayOf(one.now) + 6), remindTime: 0 } }
  const after = (days: number) => {
    one.now += days * DAY
    role.mails = []
    // Events that end would write, too.
    role.runs = {}
    passMidnight(one.player)
    return role.mails.map(({ reward }) => reward?.items)
  }
  // Days away come together in one mail: 1, then 3, then of the ten that follow just the one still
  // covered, then nothing. 1 + 3 + 1 makes the five.
  expect([after(1), after(3), after(10), after(1)]).toEqual([[award(1)], [award(3)], [award(1)], []])
})

test('attempts are free, then bought at a rising price up to a limit, and new every day', () => {
  const { player, role } = one
  give(player, '0:1:1000')
  const shards = countOf(role, 0, 1)
  // Two attempts are free each day; the third is refused and leaves a toast.
  expect([useAttempt(player, TEMPLE), useAttempt(player, TEMPLE), useAttempt(player, TEMPLE)]).toEqual([
    true,
    true,
    false,
  ])
  expect(one.told(MsgSrvNotice.ToastRec)).toHaveLength(1)
  // Of these three requests just the first buys. A negative number and a function that sells no
  // attempts change nothing.
  one.ask(MsgSrvBuy.butNumToFinctionReq, { funcId: TEMPLE, num: 1 })
  one.ask(MsgSrvBuy.butNumToFinctionReq, { funcId: TEMPLE, num: -1 })
  one.ask(MsgSrvBuy.butNumToFinctionReq, { funcId: 1, num: 1 })
  expect(one.told(MsgSrvBuy.butNumToFinctionRec).at(-1)).toEqual({
    funcId: TEMPLE,
    playTimes: { freeTimes: { 1: 2 }, buyTimes: { 1: 1 }, balance: 1 },
  })
  const tries = [1, 2, 3, 4].map(() => useOrBuyAttempt(player, TEMPLE))
  // The first try uses the attempt bought above for 50; the next two buy their own for 100 and
  // 150. With three bought the limit is reached, so the fourth fails and costs nothing.
  expect([tries, shards - countOf(role, 0, 1)]).toEqual([[true, true, true, false], 50 + 100 + 150])
  one.now += DAY
  passMidnight(player)
  expect([attemptsLeft(role, TEMPLE), attemptsOf(role, TEMPLE).buyTimes]).toEqual([2, {}])
})

test.each([
  ['the kitchen', MsgSrvZhuXian.AdventureHangReq, MsgSrvZhuXian.AdventureHangResp, 4],
  ['the warehouse', MsgSrvManor.ManorWareHouseRewardReq, MsgSrvManor.ManorWareHouseRewardRec, 2],
  ['the world tree', MsgSrvResonateTree.ReceiveRewardReq, MsgSrvResonateTree.ReceiveRewardRep, 4],
] as const)('%s brings the same however often the player comes, and no more than it holds', (_, ask, answer, kinds) => {
  // Starts with a new player each time, so no measurement inherits goods or times from another.
  // The arrival before the loop starts the clocks of what is gathered. The answers of all visits
  // are summed and sorted by tid, so their order doesn't matter.
  const earn = (minutes: number, times: number) => {
    one = new TestPlayer()
    one.role.stage = 30
    one.role.player.level = 40
    one.ask(MsgSrvLogin.RoleDataInitReq, null)
    for (let time = 0; time < times; time++) {
      one.now += minutes * 60000
      one.ask(ask as MsgId, null as never)
    }
    return sumItems(one.told(answer).flatMap(({ reward }) => reward.items)).toSorted((a, b) => a.tid - b.tid)
  }
  const atOnce = earn(360, 1)
  expect(atOnce.length).toBeGreaterThanOrEqual(kinds)
  // 80 visits every 4.5 minutes make the same 360 minutes. Whatever a visit can't pay out in full
  // has to be carried over, or many short visits would bring less than one long one.
  expect(earn(4.5, 80)).toEqual(atOnce)
  // After 30 days the store is already full, so ten more add nothing.
  expect(earn(40 * 1440, 1)).toEqual(earn(30 * 1440, 1))
})
