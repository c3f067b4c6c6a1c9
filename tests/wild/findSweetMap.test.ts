/*
 * Tests the sweet map: the scrolling path of checkpoints, fights for stars, chests and daily
 * sweeps. Most tests call pass, which writes progress straight into the server's role, connects
 * again so that the client loads it, and opens the window anew. The role is shared by the whole
 * file, so a test that changes more than pass rewrites has to put it back. One test uses a
 * separate TestPlayer to check the server's refusals without a client.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import { input, type Node } from '#engine'
import { MsgSrvBattle, MsgSrvWild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { FindSweetMapWinMan } from '#game/play/battle/win/FindSweetMapWinMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { FindSweetMapView } from '#game/play/wild/findSweetMap/FindSweetMapView'
import type { FsmChapterCell } from '#game/play/wild/findSweetMap/FsmChapterCell'
import { FsmChapterView } from '#game/play/wild/findSweetMap/FsmChapterView'
import { FsmCheckpointTipMan } from '#game/play/wild/findSweetMap/FsmCheckpointTipMan'
import { FsmCheckpointView } from '#game/play/wild/findSweetMap/FsmCheckpointView'
import { FsmRewardMan } from '#game/play/wild/findSweetMap/FsmRewardMan'
import type { Role } from '../../server/feature'
import { startClient, type TestClient } from '../client'
import { depart } from '../position/depart'
import { TestPlayer } from '../server/player'

let client: TestClient
let role: Role
let window: FindSweetMapView

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  role = client.server.world.enrol('坊主').role
  await client.connect('坊主', 'level 30', 'stage 30')
  for (const hero of role.heroes) Object.assign(hero, { level: 60, grade: 2 })
})
afterAll(() => client.stop())

const toast = () => client.toasts().at(-1)
/**
 * Searched for at each call, because pass replaces the window and a component kept from before
 * would belong to the old one.
 */
const map = () => window.node.getComponentInChildren(FsmCheckpointView)!
const numbers = () => map().cells.map(({ data }) => data.levelNum)

/**
 * Waits for the answer of the server too, so the next line can read the result.
 */
async function tap(node: Node): Promise<void> {
  client.tap(node)
  await client.settle()
}

/** As if the player had passed the first checkpoints of a chapter, with so many stars each. */
async function pass(chapter: number, checkpoints: number, stars = 3): Promise<void> {
  // With 0 checkpoints the list is empty, which leaves a chapter without levels and, further down,
  // a last passed id of 0.
  const rows = Game.tpl.getInfo(TplType.FindSweetMapChapterCheckpoint, null, { chapter }).slice(0, checkpoints)
  // Replaces the whole record of the chapter, opened chests included. Seven checkpoints at three
  // stars give 21. The wishes fulfilled are the first ones in challengeID, as many as there are
  // stars. Other chapters, chapterOpen and the sweeps of the day stay as they were.
  role.sweetMap.chapterMap[chapter] = {
    chapter,
    star: stars * checkpoints,
    levelMap: Object.fromEntries(
      rows.map(({ id, challengeID }) => [
        id,
        { level: id, challenge: challengeID.split(':').map(Number).slice(0, stars) },
      ]),
    ),
    boxMap: {},
  }
  role.sweetMap.combatNumPass = rows.at(-1)?.id ?? 0
  // The role was changed behind the client's back, so only a new connection brings the progress
  // over.
  await client.connect('坊主')
  window = await client.open(Game.play.findSweetMap)
  client.frames(1000)
}

describe('the path', () => {
  // Each row gives the passed checkpoints, the five numbers in sight and the place of the one that
  // can be fought. After 3 the next is number 4, and the path starts one before it, so it stands
  // at place 1. After 8 the path starts at 6 already, which puts number 9 at place 3. After all
  // ten none is open, hence -1.
  it.each([
    [0, [1, 2, 3, 4, 5], 0],
    [3, [3, 4, 5, 6, 7], 1],
    [7, [7, 8, 9, 10, 11], 1],
    [8, [6, 7, 8, 9, 10], 3],
    [10, [6, 7, 8, 9, 10], -1],
  ])('of a chapter with %i passed checkpoints begins where the player is', async (passed, seen, current) => {
    await pass(1, passed)
    expect(numbers()).toEqual(seen)
    expect(map().cells.findIndex(({ data }) => data.isCan)).toBe(current)
  })

  it('follows a finger by whole places, and slips back from half a place', async () => {
    await pass(1, 0)
    const { cells, container } = map()
    const box = container.worldBox()
    const [x, y] = [box.x + 20, box.y + 700]
    // The ways are distances from the point first touched, not from the previous move. The finger
    // is lifted where the last one ends.
    const drag = (...ways: number[]) => {
      input.down(0, { x, y })
      for (const way of ways) input.move(0, { x, y: y + way })
      input.up(0, { x, y: y + ways.at(-1)! })
    }
    drag(-201)
    expect(numbers()[0]).toBe(2)
    // Nine places onward from number 2 would lead to 11, but the path stops with 8 as its first
    // number.
    drag(-201, -402, -603, -804, -1005, -1206, -1407, -1608, -1809)
    expect(numbers()).toEqual([8, 9, 10, 11, 12])
    // Eight places back from 8 would be 0, so this also checks that the path stops at 1.
    drag(201, 402, 603, 804, 1005, 1206, 1407, 1608)
    expect(numbers()[0]).toBe(1)
    // Lets the path come to rest, so that the position taken next is a settled one.
    client.frames(500)
    const rest = cells[1]!.node.y
    // Less than a whole place. Right after the release the cells are still displaced while the
    // numbers are unchanged, and the frames that follow bring them back to where they stood.
    drag(150)
    expect([cells[1]!.node.y > rest + 50, numbers()[0]]).toEqual([true, 1])
    client.frames(500)
    expect(cells[1]!.node.y).toBeCloseTo(rest)
  })
})

it('shows the chapter before one whose day has not come', async () => {
  await pass(3, 10)
  // Chapter 3 is finished but the next one is not open yet, so the window must stay with chapter 3
  // and show its end, from number 6 on.
  role.sweetMap.chapterOpen = 9
  await client.connect('坊主')
  await client.open(Game.play.findSweetMap)
  client.frames(1000)
  expect(map().cells[0]!.data).toMatchObject({ chanpter: 3, levelNum: 6 })
  // Undone by hand because pass would leave both the opened day and chapter 3 in the shared role.
  Object.assign(role.sweetMap, { chapterOpen: 1, chapterMap: {} })
})

describe('a fight', () => {
  it('gives stars for wishes, which add up over several fights, and the reward once', async () => {
    await pass(1, 0)
    await tap(map().cells[2]!.node)
    expect(toast()).toBe('请先通关上一个关卡')
    const earned: number[] = []
    // A second round is fought only if the first left wishes open. At three stars nothing more can
    // be earned, and the loop ends.
    for (const round of [1, 2]) {
      await tap(map().cells[0]!.node)
      const tip = FsmCheckpointTipMan.getIns().ui!
      await depart(client, tip.btnChallenge)
      expect(Game.play.battle.opened).toBe(true)
      Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: FuncId.FindSweetMap, skip: true })
      await client.settle()
      const won = FindSweetMapWinMan.getIns().ui!
      expect(FindSweetMapWinMan.getIns().opened).toBe(true)
      // The reward belongs to the first win; a repeated fight can add stars only.
      expect(won.rewardBox.active).toBe(round === 1)
      // Three counts have to agree: the stars of the chapter, the wishes stored for checkpoint 1
      // and the stars lit in the window of the win. They can, since no other checkpoint has been
      // passed.
      const { star, levelMap } = role.sweetMap.chapterMap[1]!
      expect([star, won.conditions.filter(({ star }) => star.url.endsWith('xing7')).length]).toEqual([
        levelMap[1]!.challenge.length,
        star,
      ])
      earned.push(star)
      FindSweetMapWinMan.getIns().close()
      Game.play.battle.close()
      await client.settle()
      // The map shows the new stars, and the way to the next checkpoint.
      expect(map().cells.map(({ data }) => data.isCan)).toEqual([false, true, false, false, false])
      if (star === 3) break
    }
    expect(earned.at(-1)).toBeGreaterThanOrEqual(earned[0]!)
  })

  it('waits for the checkpoint before it, its chapter, and the day of that', () => {
    const guest = new TestPlayer()
    const { sweetMap, player } = guest.role
    player.level = 30
    // Counts the fights begun since the last call: 1 and 31 both give 1, and 41 right after gives
    // 0.
    const fights = (combatNum: number) => {
      guest.ask(MsgSrvWild.FsmLevelsChallengeReq, { combatNum })
      return guest.told(MsgSrvBattle.PlayRec).length
    }
    // Only the last request is allowed. The others name no checkpoint, one whose predecessor is
    // not passed, a later chapter, an unknown number and a fraction.
    expect([0, 2, 11, 999, 1.5, 1].map(fights)).toEqual([0, 0, 0, 0, 0, 1])
    sweetMap.chapterOpen = 5
    expect([31, 41].map(fights)).toEqual([1, 0])
    // Moves the guest's own clock on by a day, after which 41 is no longer refused.
    guest.now += 86400000
    expect(fights(41)).toBe(1)
  })
})

describe('stars', () => {
  // Gives each test 21 stars and unopened chests, whatever the one before it took.
  beforeEach(() => pass(1, 7))

  it('open chests, from the map and from the list of chapters', async () => {
    // 21 stars are enough for the first two chests but not for the third.
    expect(map().chestDots.map(({ active }) => active)).toEqual([true, true, false])
    await tap(map().chests[0]!.node)
    const chests = () => FsmRewardMan.getIns().ui!.cells
    await tap(chests()[0]!.btnGet)
    RewardMan.getIns().close()
    expect([chests()[0]!.got.active, chests()[2]!.btnGo.active]).toEqual([true, true])
    expect(map().chestDots.map(({ active }) => active)).toEqual([false, true, false])
    // Asks past the buttons for a chest already taken, one without enough stars and two further
    // numbers. None of them may add to the boxMap.
    for (const tid of [1, 3, 4, 99]) Game.msg.sendSrv(MsgSrvWild.FsmBoxReceiveReq, { tid })
    await client.settle()
    expect(role.sweetMap.chapterMap[1]!.boxMap).toEqual({ 1: true })

    FsmRewardMan.getIns().close()
    window.setSelectIdex(1)
    await client.settle()
    const list = window.node.getComponentInChildren(FsmChapterView)!.list
    const card = list.getCell(0) as unknown as FsmChapterCell
    // The card in the list of chapters opens the same window of chests. After the second chest
    // nothing is left to claim, so the dot of the card goes out.
    await tap(card.chest)
    await tap(chests()[1]!.btnGet)
    RewardMan.getIns().close()
    expect([card.dot.active, window.tab.selectIndex]).toEqual([false, 1])
    // A new day must not throw the player back from the list to the map.
    await client.pass(86400000)
    expect(window.tab.selectIndex).toBe(1)
  })

  it('make sweeps richer, three a day', async () => {
    const gold = () => Game.data.bag.wealth.getNum(0)
    const before = gold()
    // Four requests go out without waiting in between. Three are served and the fourth is turned
    // down, as the toast shows.
    for (let sweep = 0; sweep < 4; sweep++) Game.msg.sendSrv(MsgSrvWild.FsmSweepingReq)
    await client.settle()
    RewardMan.getIns().close()
    // Works out the gold of one sweep from the templates of the seven passed checkpoints. Of each
    // three-star reward it takes the first entry, up to the #, and in it the third number, so
    // a:b:50#… counts 50.
    const one = Game.tpl
      .getInfo(TplType.FindSweetMapChapterCheckpoint, null, { chapter: 1 })
      .slice(0, 7)
      .reduce((sum, { three }) => sum + Number(String(three).split('#')[0]!.split(':')[2]), 0)
    expect([gold() - before, map().labSweep.string, toast()]).toEqual([
      3 * one,
      '扫荡0/3',
      '今天的次数用完了，明天再来',
    ])
  })
  it('use up no sweep that would bring nothing', async () => {
    // The sweeps were used up by the test before, and pass does not reset them. Without this line
    // the refusal would be the one for a spent day.
    role.sweetMap.todayMopTimes = 0
    // Three checkpoints passed with no star at all, which leaves a sweep nothing to pay.
    await pass(1, 3, 0)
    Game.msg.sendSrv(MsgSrvWild.FsmSweepingReq)
    await client.settle()
    expect([role.sweetMap.todayMopTimes, toast()]).toEqual([0, '现在没有能领的，过会儿再来'])
  })
})
