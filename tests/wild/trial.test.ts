/*
 * Plays the trial feature twice over: through a real client with its windows, and by bare requests
 * of a `TestPlayer` to the server. The client tests share one client and one server role and build
 * on each other's progress, so their order matters. Where a test writes to the server's role, it
 * connects again to bring the client up to date; where it writes to the client's data, it puts the
 * old value back. The server tests begin with a fresh player each and move its clock to reach the
 * end of a week.
 */
import { afterAll, beforeAll, describe, expect, it, test, vi } from 'vitest'
import { MsgSrvBattle, MsgSrvRank, MsgSrvWild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { BattleLoseMan } from '#game/play/battle/lose/BattleLoseMan'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import { MsgBoxMan } from '#game/play/notice/MsgBoxMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { timeLeft } from '#game/play/wild/trial/rotation'
import type { TrialAllLevelCell } from '#game/play/wild/trial/TrialAllLevelCell'
import { TrialAllView } from '#game/play/wild/trial/TrialAllView'
import { TrialBuffChangeMan } from '#game/play/wild/trial/TrialBuffChangeMan'
import { TrialFightingMan } from '#game/play/wild/trial/TrialFightingMan'
import { TrialNextTipMan } from '#game/play/wild/trial/TrialNextTipMan'
import type { TrialOneCell } from '#game/play/wild/trial/TrialOneCell'
import { TrialOneView } from '#game/play/wild/trial/TrialOneView'
import { TrialRankMan } from '#game/play/wild/trial/TrialRankMan'
import { heroes } from '../../content/cast'
import { DAY, startOfWeek, weekOf } from '../../server/calendar'
import type { Role } from '../../server/feature'
import { resumeRun } from '../../server/features/wild/trial/runs'
import { parseItems, sumItems } from '../../server/goods/items'
import { startClient, type TestClient } from '../client'
import { depart } from '../position/depart'
import { TestPlayer } from '../server/player'

/**
 * The `funcId` values under which the battles of the single mode and of the team mode are reported
 * as watched.
 */
const [ONE, ALL] = [1600, 1610]
const HOUR = 3600000
const strengthen = (role: Role) => {
  for (const hero of role.heroes) Object.assign(hero, { level: 100, grade: 5 })
}

describe('with a client', () => {
  let client: TestClient
  let role: Role
  // The role has to be enrolled first, because `role` is the server's own object, which the tests
  // later read and change. `strengthen` writes to it behind the client's back, so a second
  // connection is needed for the client to learn the new levels.
  beforeAll(async () => {
    vi.spyOn(console, 'log').mockImplementation(() => {})
    client = await startClient()
    role = client.server.world.enrol('坊主').role
    await client.connect('坊主', 'level 40', 'stage 30')
    strengthen(role)
    await client.connect('坊主')
  })
  afterAll(() => client.stop())

  const toast = () => client.toasts().at(-1)
  // Looked up anew at each call, since the tests reconnect and reopen the window, and a view kept
  // from before would be a dead one.
  const page = () => Game.play.wildTrial.ui!.node.getComponentInChildren(TrialOneView)!
  const teams = () => Game.play.wildTrial.ui!.node.getComponentInChildren(TrialAllView)!
  const bout = (index: number) => page().list.getCell(index) as unknown as TrialOneCell
  const offer = () => TrialBuffChangeMan.getIns()
  // Reports the current battle as watched to the end, which makes the server go on to the next
  // choice, the next wave or the result. Without `settle` the windows would be checked before the
  // answer has arrived.
  const seen = async (funcId: number) => {
    Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId, skip: true })
    await client.settle()
  }
  const choose = async (slot: number) => {
    client.tap(offer().ui!.slots[slot]!.change)
    await client.settle()
  }

  test('a hero fights wave after wave, with a choice before each, and sweeps the bout afterwards', async () => {
    const trial = await client.open(Game.play.wildTrial)
    expect(page().num.string).toBe('第1场0波')
    // The second bout is locked until the first is passed, so the tap brings nothing but a
    // message. The team tab is refused likewise, and the selection stays at 0.
    client.tap(bout(1).btnChallenge)
    expect(toast()).toBe('请先通关上一场次')
    trial.setSelectIdex(1)
    expect([toast(), trial.tab.selectIndex]).toEqual(['完成单人模式第5场开启', 0])

    await depart(client, bout(0).btnChallenge)
    expect([offer().opened, TrialFightingMan.getIns().opened, Game.play.battle.opened]).toEqual([true, true, false])
    // Read before choosing, while the run still holds this wave's offer. Slot 1 is tapped next, so
    // `second` is the id that must turn up in `allChoseIds`.
    const [first, second] = Game.data.wildTrialData.run.optionIds
    await choose(1)
    expect([Game.data.wildTrialData.run.allChoseIds, offer().opened, Game.play.battle.opened]).toEqual([
      [second],
      false,
      true,
    ])
    expect(first).not.toBe(second)
    // This bout takes two fights. After the first, the choice is back and 0 waves remain beyond
    // the coming one; after the second, further down, the win window opens.
    await seen(ONE)
    expect([offer().opened, TrialFightingMan.getIns().ui!.remaining.string]).toEqual([true, '0'])

    // Whoever loses the connection comes back to the same choice.
    await client.connect('坊主')
    await client.open(Game.play.wildTrial)
    await choose(0)
    expect(Game.data.wildTrialData.run.allChoseIds).toHaveLength(2)
    // And to the same fight.
    await client.connect('坊主')
    // Connecting alone does not bring the fight back. It resumes when the trial window is opened.
    expect(Game.play.battle.opened).toBe(false)
    await client.open(Game.play.wildTrial)
    expect(Game.play.battle.opened).toBe(true)
    await seen(ONE)
    expect([BattleWinMan.getIns().ui!.labTitle.string, TrialFightingMan.getIns().opened]).toEqual(['试炼之都', false])
    BattleWinMan.getIns().close()
    await client.settle()
    // Winning raises `roundPass` and drops the record of the run, so `roundInfos` is empty again.
    // The page moves on to bout 2, while the first bout now offers a sweep.
    expect([page().num.string, bout(0).btnSweep.active, role.trials.one]).toEqual([
      '第2场0波',
      true,
      { roundPass: 1, roundInfos: {} },
    ])

    // The first sweep asks for confirmation and pays. The second tap is turned down at once with a
    // message, as the one sweep is used up.
    client.tap(bout(0).btnSweep)
    await client.settle()
    client.tap(MsgBoxMan.getIns().ui!.yes)
    await client.settle()
    RewardMan.getIns().close()
    client.tap(bout(0).btnSweep)
    expect(toast()).toBe('暂无扫荡次数')
  })

  test('a team claims what its waves bring, and gives up', async () => {
    // Five passed bouts are what the toast in the test before demanded for the team mode.
    Object.assign(role.trials.one, { roundPass: 5 })
    const { camp } = Game.data.wildTrialData.allGlobalData!
    // The role's heroes are turned into members of the current copy's camp. The cast must have at
    // least as many of that camp as the role has heroes, or a `tid` would become undefined.
    const tids = heroes.filter(member => member.camp === camp).map(({ protoId }) => protoId + 1)
    for (const [index, hero] of role.heroes.entries()) hero.tid = tids[index]!
    role.trials.all[camp] = { roundPass: 0, roundInfos: { 1: { round: 1, levelPassMax: 12, rewardGot: [] } } }
    await client.connect('坊主')
    await client.open(Game.play.wildTrial, 1)
    await client.pass(86400000)
    // A new day leaves the player where it was.
    expect(Game.play.wildTrial.ui!.tab.selectIndex).toBe(1)
    const slots = () => teams().rewards.map(({ name1 }) => name1.string)
    // With 12 of 30 waves passed, the bar stands at 12 / 30 = 0.4. The reward for wave 10 can be
    // claimed, and those for 20 and 30 still show their wave.
    expect([teams().progress.progress, slots()]).toEqual([0.4, ['可领取', '第20波', '第30波']])
    expect(teams().ranking[0]!.num.string).toMatch(/^\d+场\d+波$/)
    client.tap(teams().rewards[0]!)
    await client.settle()
    RewardMan.getIns().close()
    expect(slots()[0]).toBe('已领取')
    const cards = () =>
      teams().list.datas.map((_, index) => teams().list.getCell(index) as unknown as TrialAllLevelCell)
    const chosen = () => cards().map(({ faguang }) => faguang.active)
    const waiting = () => cards().map(({ dot }) => dot.active)
    expect([chosen(), waiting()]).toEqual([
      [true, false, false],
      [false, false, false],
    ])

    // `updateCopy` changes the client's data alone; the server still knows 12 waves of round 1.
    // `before` is kept so that the real state can be put back ahead of the departure.
    const { fbInfos } = Game.data.wildTrialData.allData
    const before = fbInfos[camp]!
    const passed = (round: number, rewardGot: number[]) => ({ round, levelPassMax: 30, rewardGot })
    // Three rounds passed in full, but round 1 has only its reward for wave 10 claimed. So its
    // card gets the dot for the two that wait, while the last card is the one selected.
    const all = { 1: passed(1, [10]), 2: passed(2, [10, 20, 30]), 3: passed(3, [10, 20, 30]) }
    Game.data.wildTrialData.updateCopy({ ...before, roundPass: 3, roundInfos: all })
    expect([chosen(), waiting(), slots()]).toEqual([
      [false, false, true],
      [true, false, false],
      ['已领取', '已领取', '已领取'],
    ])
    // The reward slots follow the selected card: round 1 shows wave 10 as claimed and waves 20 and
    // 30 as ready.
    client.tap(cards()[0]!)
    expect([chosen(), slots()]).toEqual([
      [true, false, false],
      ['已领取', '可领取', '可领取'],
    ])
    Game.data.wildTrialData.updateCopy(before)

    await depart(client, teams().btnChallenge)
    await choose(0)
    await seen(ALL)
    // Unlike the single mode, the next wave starts without a new choice. The second of 30 waves is
    // now running, which leaves 28.
    expect([offer().opened, Game.play.battle.opened, TrialFightingMan.getIns().ui!.remaining.string]).toEqual([
      false,
      true,
      '28',
    ])
    // Giving up has to be confirmed. It then counts as a defeat, so the lose window replaces both
    // the battle and the fighting window.
    client.tap(TrialFightingMan.getIns().ui!.btnQuit)
    await client.settle()
    client.tap(MsgBoxMan.getIns().ui!.yes)
    await client.settle()
    expect([BattleLoseMan.getIns().opened, Game.play.battle.opened, TrialFightingMan.getIns().opened]).toEqual([
      true,
      false,
      false,
    ])
    BattleLoseMan.getIns().close()
  })

  test('the count to the next copy goes on while the client stands still', async () => {
    // `rotation` is the client's live object, shared with the other tests. Its `endTime` is
    // therefore noted before it is overwritten, and restored at the end.
    const rotation = Game.data.wildTrialData.allGlobalData!
    const { endTime } = rotation
    rotation.endTime = Game.data.server.nowTime + 2 * HOUR
    const { time } = await client.open(TrialNextTipMan.getIns())
    // The clock jumps an hour, which leaves exactly one, and 1500 ms of frames push it just below.
    // That gives about 59 minutes 58 seconds; the pattern leaves room for a few seconds more or
    // less.
    client.now += HOUR
    client.frames(1500)
    expect(time.string).toMatch(/^59分5\d秒后开启$/)
    rotation.endTime = endTime
    TrialNextTipMan.getIns().close()
  })

  test('the rank window shows the list of its own tab only', async () => {
    const window = await client.open(TrialRankMan.getIns())
    const { camp } = Game.data.wildTrialData.allGlobalData!
    expect(window.tab.selectIndex).toBe(camp - 1)
    const title = window.title.string
    // Asks for the list of another camp: camp 1 asks for 1032, and camp 4 wraps round to 1031. The
    // limit of 3 makes a mix-up visible, because a window that took this answer would hold no more
    // than three entries.
    Game.msg.sendSrv(MsgSrvRank.RankOneDataReq, { rankId: 1031 + (camp % 4), limit: 3 })
    await client.settle()
    expect([window.title.string, window.list.datas.length > 3]).toEqual([title, true])
    TrialRankMan.getIns().close()
  })
})

// From a full hour on, hours and minutes are shown; below it minutes and seconds; below a minute
// seconds alone. Parts of a second are cut off, so 59999 gives 59, and a time already past counts
// as 0.
test.each([
  [3600000, '01时00分'],
  [3599000, '59分59秒'],
  [59999, '59秒'],
  [-5, '00秒'],
])('%i ms until the next copy opens are "%s"', (ms, text) => expect(timeLeft(ms)).toBe(text))

describe('the server', () => {
  const hero = (guest: TestPlayer) => guest.role.heroes[0]!.uid

  it('lets nobody try a later bout, choose what is not on offer, or be paid for a run that was given up', () => {
    const guest = new TestPlayer()
    guest.role.player.level = 40
    // Asked before the heroes are strengthened, with no bout passed that could be swept. None of
    // the three requests may bring a challenge state. The first is repeated after `strengthen` and
    // then leads to a run.
    guest.ask(MsgSrvWild.TrialOneChallengeReq, { heroUid: hero(guest) })
    guest.ask(MsgSrvWild.TrialAllChallengeReq, null)
    guest.ask(MsgSrvWild.TrialOneSweepReq, { round: 0 })
    expect(guest.told(MsgSrvWild.TrialOneChallengesSateRec)).toEqual([])
    strengthen(guest.role)
    guest.ask(MsgSrvWild.TrialOneChallengeReq, { heroUid: hero(guest) })
    // Besides numbers out of range, a fraction and the word `length` are tried: an array has a
    // property of that name, so an unchecked lookup would find a value. The cast gets it past the
    // type check.
    for (const index of [3, -1, 0.5, 'length' as never]) guest.ask(MsgSrvWild.TrialOneChangeBuffReq, { index })
    expect(guest.told(MsgSrvBattle.PlayRec)).toEqual([])
    // Both indexes are valid, but the first uses up the offer. The second finds nothing to choose,
    // and a single fight is sent.
    for (const index of [0, 1]) guest.ask(MsgSrvWild.TrialOneChangeBuffReq, { index })
    expect(guest.told(MsgSrvBattle.PlayRec)).toHaveLength(1)
    guest.ask(MsgSrvWild.TrialOneExitReq, null)
    // The run is already given up, so reporting its fight as watched must add neither a second
    // result nor a reward.
    guest.ask(MsgSrvBattle.ResultReq, { funcId: ONE, skip: true })
    expect([guest.told(MsgSrvWild.TrialOneChallengeRec), guest.role.trials.one.roundInfos]).toEqual([
      [{ over: true, win: false, reward: {} }],
      {},
    ])
  })

  it('shows nobody who comes back a fight of an earlier run, but what waits to be chosen', () => {
    const guest = new TestPlayer()
    guest.role.player.level = 40
    strengthen(guest.role)
    const begin = () => guest.ask(MsgSrvWild.TrialOneChallengeReq, { heroUid: hero(guest) })
    begin()
    guest.ask(MsgSrvWild.TrialOneChangeBuffReq, { index: 0 })
    guest.ask(MsgSrvWild.TrialOneExitReq, null)
    begin()
    // `told` hands out what has come since it was last read, so this also clears the first run's
    // fight before the resume below.
    expect(guest.told(MsgSrvBattle.PlayRec)).toHaveLength(1)
    // The copy is a new object for the same role, like someone coming back. The second run still
    // waits for its choice, so no fight may be sent.
    resumeRun({ ...guest.player })
    expect(guest.told(MsgSrvBattle.PlayRec)).toEqual([])
    guest.ask(MsgSrvWild.TrialOneChangeBuffReq, { index: 0 })
    resumeRun({ ...guest.player })
    // One fight comes from the choice, and one from the resume that shows it again.
    expect(guest.told(MsgSrvBattle.PlayRec)).toHaveLength(2)
  })

  it('opens another copy each Monday, and pays places by mail once', () => {
    const guest = new TestPlayer()
    guest.role.player.level = 40
    // The exit request serves as a harmless way to make the server look at the clock. The camp is
    // read from the last global data it sent, and is undefined if it sent none.
    const open = () => {
      guest.ask(MsgSrvWild.TrialOneExitReq, null)
      return guest.told(MsgSrvWild.TrialAllGlobalDataRec).at(-1)?.data.camp
    }
    // The value itself is not needed; what counts is that the shared state is read before the
    // clock moves on.
    void guest.world.shared
    guest.now += 604800000
    const camp = open()!
    guest.role.trials.all[camp] = { roundPass: 3, roundInfos: { 3: { round: 3, levelPassMax: 30, rewardGot: [] } } }
    // Emptied so that the count at the end covers nothing but letters from the weeks that follow.
    guest.role.mails = []
    guest.now += 604800000
    // The copies go round through four camps: 1 leads to 2, and 4 leads back to 1. The template's
    // `nextId`, checked at the end, has to agree.
    expect(open()).toBe((camp % 4) + 1)
    open()
    // The clock was ahead and is put right: the same week ends once more.
    guest.now -= 3 * 86400000
    open()
    guest.now += 3 * 86400000
    open()
    const paid = guest.role.mails.filter(({ title }) => title === '试炼之都排行奖励')
    expect(paid.map(({ reward }) => reward?.items.length)).toEqual([3])
    expect(Game.tpl.getInfo(TplType.TrialAllCopy, camp)?.nextId).toBe((camp % 4) + 1)
  })

  it('pays places by the age that the servers had as the copy closed, whoever comes when', () => {
    const guest = new TestPlayer()
    // The copy follows from the number of the week: in week 5 it would be 5 % 4 + 1 = 2.
    const camp = (weekOf(guest.now) % 4) + 1
    // A round this high is meant to take first place, as the letter is compared with the first
    // line of the reward table.
    const roundInfos = { 99: { round: 99, levelPassMax: 30, rewardGot: [] } }
    guest.role.trials.all[camp] = { roundPass: 98, roundInfos }
    void guest.world.shared
    const monday = startOfWeek(weekOf(guest.now) + 1)
    // The copy closes on the thirtieth day.
    guest.world.openTime = monday - 30 * DAY
    // The visit comes nine days after the closing, when the servers are 39 days old. The letter
    // must still go by the 30 days of the closing, which belong to the line with `minDay` 1.
    guest.now = monday + 9 * DAY
    guest.ask(MsgSrvWild.TrialOneExitReq, null)
    const letter = guest.role.mails.find(({ title }) => title === '试炼之都排行奖励')
    const [first] = Game.tpl.getInfo(TplType.TrialRankReward, null, { comp: camp, minDay: 1 })
    expect(letter?.reward?.items).toEqual(sumItems(parseItems(first!.reward)))
  })
})
