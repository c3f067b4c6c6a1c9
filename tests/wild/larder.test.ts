/*
 * Tests the larder, a set of towers climbed floor by floor. One long test leads a client through a
 * win, sweeps, rewards and an automatic climb, and writes higher floors into the server's role to
 * skip the way there. A small table checks how the bar of milestones fills. The last group talks
 * to the server as a bare TestPlayer and uses fake timers where a climb advances with time, one
 * WAVE after the other.
 */
import { afterAll, afterEach, beforeAll, describe, expect, it, test, vi } from 'vitest'
import { MsgSrvBattle, MsgSrvNotice, MsgSrvWild } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import { BuyNumToFunctionMan } from '#game/play/buyNumToFunction/BuyNumToFunctionMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import { LarderAutoingMan } from '#game/play/wild/larder/LarderAutoingMan'
import { LarderFloorInfoMan } from '#game/play/wild/larder/LarderFloorInfoMan'
import { LarderNoviceTipsMan } from '#game/play/wild/larder/LarderNoviceTipsMan'
import { barShare } from '#game/play/wild/larder/LarderNoviceTipsView'
import type { LarderRewardCell } from '#game/play/wild/larder/LarderRewardCell'
import { LarderRewardMan } from '#game/play/wild/larder/LarderRewardMan'
import { LarderWinMan } from '#game/play/wild/larder/LarderWinMan'
import type { WildLarderCell } from '#game/play/wild/larder/WildLarderCell'
import { refusals } from '../../content/tables/texts'
import type { Role } from '../../server/feature'
import { WAVE } from '../../server/features/wild/larder/runs'
import { towerOf } from '../../server/features/wild/larder/towers'
import { startClient, type TestClient } from '../client'
import { depart } from '../position/depart'
import { TestPlayer } from '../server/player'

/**
 * Serves both as the place in the client's wealth and as the tid of the item among those of the
 * server's role.
 */
const TOKEN = 13
const strengthen = (role: Role) => {
  for (const hero of role.heroes) Object.assign(hero, { level: 100, grade: 5 })
}

describe('with a client', () => {
  let client: TestClient
  let role: Role
  beforeAll(async () => {
    vi.spyOn(console, 'log').mockImplementation(() => {})
    client = await startClient()
    role = client.server.world.enrol('坊主').role
    await client.connect('坊主', 'level 40', 'stage 30', 'item 0 1 1000')
    // Only after the connection, so that heroes received while connecting are strengthened as
    // well.
    strengthen(role)
  })
  afterAll(() => client.stop())

  const toast = () => client.toasts().at(-1)
  // Floors count from 1 and cells from 0. The window is looked up at each call because the test
  // connects and opens it again several times.
  const cell = (floor: number) => Game.play.wildLarder.ui!.list.getCell(floor - 1) as WildLarderCell
  const tokens = () => Game.data.bag.wealth.getNum(TOKEN)

  test('a floor is won, told about, swept and claimed; then the tower is climbed alone', async () => {
    const temple = await client.open(Game.play.wildLarder)
    client.tap(cell(2).locked)
    expect(toast()).toBe('请先通关前面的楼层')
    // The second tower asks for floor 5 of the first, so the tab must stay at 0 after the tap.
    client.tap(temple.tab.cells[1]!.node)
    expect([toast(), temple.tab.selectIndex]).toEqual(['通关缚灵之塔5层开启', 0])

    await depart(client, cell(1).btnChallenge)
    Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: FuncId.LarderOpen, skip: true })
    await client.settle()
    expect([BattleWinMan.getIns().ui!.labTitle.string, tokens()]).toEqual(['缚灵之塔', 11])
    // The battle closes by itself, but the tips hold back until the window of the win is closed.
    expect([Game.play.battle.opened, LarderNoviceTipsMan.getIns().opened]).toEqual([false, false])
    BattleWinMan.getIns().close()
    await client.settle()
    const tips = LarderNoviceTipsMan.getIns()
    expect([tips.opened, tips.ui!.btnGet.active, role.larder.hasEntered]).toEqual([true, false, true])
    tips.close()

    // Two sweeps are free; the next tap on the same button asks for a purchase first.
    for (const _ of [1, 2]) {
      client.tap(cell(1).btnSweep)
      await client.settle()
      RewardMan.getIns().close()
    }
    client.tap(cell(1).btnSweep)
    await client.settle()
    client.tap(BuyNumToFunctionMan.getIns().ui!.yes)
    await client.settle()
    RewardMan.getIns().close()
    // Four times 11 tokens: one win, two free sweeps and the bought one.
    expect([tokens(), temple.labSweep.string, Game.data.wildLarderData.getCanBuyNum(1)]).toEqual([44, '0', 2])

    // Only floor 1 is passed at this point, and the automatic climb asks for 3.
    client.tap(temple.btnAuto)
    expect(toast()).toBe('通关3层后可自动挑战')
    // Written into the server's role, so the client has to connect again to learn of it.
    towerOf(role, 1).passedFloor = 10
    await client.connect('坊主')
    await client.open(Game.play.wildLarder)
    client.tap(cell(10).btnInfo)
    await client.settle()
    const info = LarderFloorInfoMan.getIns().ui!
    expect(info.records.cells.map(({ data }) => data.what)).toEqual(['(速度最快)', '(战力最低)', '(最早通关)'])
    LarderFloorInfoMan.getIns().close()

    const rewards = await client.open(LarderRewardMan.getIns(), 1)
    // Claimed rewards are shown as negative numbers, so one list tells both the order and the
    // state. The claim of floor 5 moves it from the front to the end, as -5.
    const layers = () => rewards.list.datas.map(({ tpl, isYes }) => (isYes ? -tpl.layer : tpl.layer))
    expect([rewards.tab.selectIndex, layers()]).toEqual([3, [5, 10, 20, 30, 45, 60]])
    client.tap((rewards.list.getCell(0) as LarderRewardCell).btnGet)
    await client.settle()
    RewardMan.getIns().close()
    expect(layers()).toEqual([10, 20, 30, 45, 60, -5])
    LarderRewardMan.getIns().close()

    // Starts from floor 10, so the climb must report floor 11 as its current one.
    await depart(client, Game.play.wildLarder.ui!.btnAuto)
    client.tap(Game.play.wildLarder.ui!.btnAutoing)
    await client.settle()
    const running = LarderAutoingMan.getIns().ui!
    expect([running.labCurrent.string, running.labWave.string, running.enemies.datas.length]).toEqual([
      '当前层数:11层',
      '【正在挑战第1波】',
      5,
    ])
    // Stopped before a floor was won, the climb shows no window of winnings and gives its button
    // back.
    client.tap(running.btnStop)
    await client.settle()
    expect([LarderWinMan.getIns().opened, Game.play.wildLarder.ui!.btnAuto.active]).toEqual([false, true])

    // Floor 60 is the last one with a reward in the list above. Once it is passed it can be swept,
    // and the automatic climb is no longer offered.
    towerOf(role, 1).passedFloor = 60
    await client.connect('坊主')
    const { btnAuto } = await client.open(Game.play.wildLarder)
    expect([cell(60).btnSweep.active, btnAuto.active]).toEqual([true, false])
  })
})

// The bar does not grow evenly with the floors. It jumps just behind a milestone, from 0.12 at
// floor 10 to 0.35 at floor 11, and from 0.58 at 30 to 0.78 at 31. At the last milestone it is
// full.
it.each([
  [4, 0.06],
  [10, 0.12],
  [11, 0.35],
  [30, 0.58],
  [31, 0.78],
  [50, 1],
])('at floor %i, %f of the way to three milestones is filled', (floor, share) => {
  expect(barShare(floor, [10, 30, 50])).toBe(share)
})

describe('the towers', () => {
  // Keeps the fake clock of one test out of the next, even if that test fails.
  afterEach(() => void vi.useRealTimers())

  // Makes a strong player who has passed the given floors of the first tower. ask means a plain
  // fight there unless told otherwise, and owned gives 0 when the role has no such item yet.
  const climber = (passedFloor: number) => {
    const guest = new TestPlayer()
    guest.role.player.level = 40
    strengthen(guest.role)
    towerOf(guest.role, 1).passedFloor = passedFloor
    const ask = (floor: number, { type = 1, mop = false, auto = false } = {}) =>
      guest.ask(MsgSrvWild.LarderChallengeReq, { type, floor, mop, auto })
    const owned = () => guest.role.items.find(({ type, tid }) => type === 0 && tid === TOKEN)?.num ?? 0
    return { guest, ask, owned }
  }

  it('let nobody skip floors, sweep lower ones, or enter before the first tower allows it', () => {
    // With 4 floors passed, only a fight for floor 5 is allowed. 6 skips one, 4 is done already, a
    // sweep of 3 lies below the highest floor, the second tower is still shut, and 5.5 is no
    // floor.
    const { guest, ask } = climber(4)
    ask(6)
    ask(4)
    ask(3, { mop: true })
    ask(1, { type: 2 })
    ask(5.5)
    // A refusal must cost nothing either, so there is not even a record of attempts.
    expect([guest.told(MsgSrvBattle.PlayRec), guest.role.attempts[FuncId.LarderOpen]]).toEqual([[], undefined])
    ask(5)
    expect(guest.told(MsgSrvBattle.PlayRec)).toHaveLength(1)
  })

  it('ask for a team for each wave', () => {
    const { guest, ask } = climber(21)
    // Floor 22 needs more teams than this player has set up. The plain fight and the automatic
    // climb must both be refused, each with its own toast.
    ask(22)
    ask(22, { auto: true })
    expect([guest.told(MsgSrvBattle.PlayRec), guest.told(MsgSrvWild.LarderAutoChallengeUpdateRec)]).toEqual([[], []])
    expect(guest.told(MsgSrvNotice.ToastRec).map(({ contentId }) => contentId)).toEqual([
      refusals.emptyTeam,
      refusals.emptyTeam,
    ])
  })

  it('pay each floor of a lonely climb once, whether its player stays or not', () => {
    // Has to come before the climb begins, or its waves would run on real timers that the test
    // cannot advance.
    vi.useFakeTimers()
    const { guest, ask, owned } = climber(3)
    // A fight for the same floor that was begun before.
    ask(4)
    ask(4, { auto: true })
    // The server knows who is here.
    guest.world.joined(guest.player, guest.role, () => {})
    // Two waves win floors 4 and 5, which pay 14 and 15 tokens, 29 together.
    vi.advanceTimersByTime(2 * WAVE)
    expect([towerOf(guest.role, 1).passedFloor, owned()]).toEqual([5, 14 + 15])
    // Ends the older fight for floor 4, which the climb has paid for in the meantime. Neither this
    // nor the two requests after it may add tokens.
    guest.ask(MsgSrvBattle.ResultReq, { funcId: FuncId.LarderOpen, skip: true })
    ask(6)
    ask(5, { mop: true })
    guest.world.left(guest.player)
    // Five more waves after the player has left change nothing: still floor 5, 29 tokens and two
    // floors passed today.
    vi.advanceTimersByTime(5 * WAVE)
    expect([towerOf(guest.role, 1).passedFloor, owned(), guest.role.larder.towers[1]!.todayPassed]).toEqual([5, 29, 2])
  })

  it('end a lonely climb with its first defeat', () => {
    vi.useFakeTimers()
    const { guest, ask } = climber(12)
    guest.world.joined(guest.player, guest.role, () => {})
    ask(13, { auto: true })
    // Weakened only once the climb is under way, so that it is accepted and then lost on its first
    // floor.
    for (const hero of guest.role.heroes) hero.level = 1
    vi.advanceTimersByTime(3 * WAVE)
    // Three waves of time bring a single report, so the climb does not try again after the defeat.
    // With no floor won, passFloor is 0 and the reward is empty.
    expect(guest.told(MsgSrvWild.LarderAutoChallengeResultsRec)).toEqual([
      { type: 1, startFloor: 13, passFloor: 0, reward: { items: [] } },
    ])
  })
})
