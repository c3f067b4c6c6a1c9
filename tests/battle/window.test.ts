/*
 * Plays recorded fights in the real battle window and checks what it shows and which messages it
 * sends. Most tests build a fight with `record`, open it with `open`, move time on with `pass`,
 * and then read the view or the message log `said`. That log, the `Game` data and the battle
 * window itself are shared by all tests, so each test starts from a closed window, normal speed
 * and an empty log. Expected message lists are compared in order, because the order in which a
 * fight stops watching, asks for its result and closes is part of what is tested.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { input } from '#engine'
import { MsgCliBattle, MsgCliSocket, MsgSrvBattle } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { VideoType } from '#game/play/battle/BattleDef'
import { BattleTween } from '#game/play/battle/BattleTween'
import { BattlePvpMan } from '#game/play/battle/pvp/BattlePvpMan'
import type { ActionRecord, BattleStory } from '#game/play/battle/record'
import { counts, tap } from '../ui/game'
import { Game, hurt, loaded, note, OPENING_MS, open, pass, record, said, startStage } from './stage'

/**
 * Three rounds in which nobody does anything, for tests that look at the window and not at the
 * fighting.
 */
const nobodyActs: ActionRecord[][] = [[], [], []]
/**
 * Picks the wanted messages out of the log and keeps their order, so a test can compare sequences
 * without naming unrelated traffic.
 */
const ids = (...wanted: string[]) => said.filter(([id]) => wanted.includes(id))
const { ResultReq, SetWatchReq, SetPlayRateReq } = MsgSrvBattle

beforeAll(startStage)
// Closing comes first and emptying the log last, so that messages sent by the closing of an
// earlier fight do not count for the next test. The log is emptied in place because the array is
// imported and shared.
beforeEach(() => {
  Game.play.battle.close()
  Game.data.battle.playRate = 1
  Game.play.battle.updatePlayRate()
  said.length = 0
})

test('a first watch opens with the teams walking in; a second one fights at once', async () => {
  // The same record object is opened twice. After the first watch it starts with heroes at their
  // places and the round label filled, without any time passing.
  const play = record([[{ actorPid: 101, type: 0 }]])
  const view = await open(play)
  const hero = view.heroDic!.get(101)!
  expect(hero.x).toBeLessThan(hero.originX)
  expect(view.head.labRound.string).toBe('')
  // The walk-in is over after 1900 ms, but the round label is checked only after 1700 ms more,
  // 3600 ms in all.
  pass(1900)
  expect(view.startNode.active).toBe(false)
  expect(view.jb1.node.active || view.jb2.node.active).toBe(false)
  expect(hero.x).toBe(hero.originX)
  pass(1700)
  expect(view.head.labRound.string).toBe('第1/15回合')
  const again = await open(play)
  expect(again.heroDic!.get(101)).toMatchObject({ x: hero.originX })
  expect(again.head.labRound.string).toBe('第1/15回合')
})

test('a live fight goes on where the server is, and tells it when it is over', async () => {
  const now = 1_700_000_000_000
  Game.data.server.nowTime = now
  // The fight began 6000 ms ago and runs at rate 2, which covers 12000 ms of play time. That is
  // exactly the 5000 and 7000 of the first two rounds, so the window opens in round three.
  const rounds = [5000, 7000, 6000].map(playTime => [{ actorPid: 101, type: 0, playTime }] as ActionRecord[])
  const live = { videoType: VideoType.Live, funcId: FuncId.DailyCopy, endClose: null }
  Game.data.battle.playRate = 2
  const view = await open(record(rounds, { startTime: now - 6000, roundMax: 15 }), live)
  expect(view.head.labRound.string).toBe('第3/15回合')
  pass(600)
  // Watching is ended twice: once before the result is asked for, and again after the close
  // message. The result request has to come before the end and close messages.
  expect(ids(SetWatchReq, ResultReq, MsgCliBattle.BattleEnd, MsgCliBattle.OnBattleClose)).toEqual([
    [SetWatchReq, { func: FuncId.DailyCopy, watching: true }],
    [SetWatchReq, { func: FuncId.DailyCopy, watching: false }],
    [ResultReq, { funcId: 1100, skip: false }],
    [MsgCliBattle.BattleEnd, { funcId: FuncId.DailyCopy }],
    [MsgCliBattle.OnBattleClose, { funcId: FuncId.DailyCopy }],
    [SetWatchReq, { func: FuncId.DailyCopy, watching: false }],
  ])
  expect(Game.play.battle.opened).toBe(false)
})

test('a live fight that takes seconds to load still begins with its opening', async () => {
  // Both rounds together last only 1000 ms. The empty round label and the visible start node prove
  // that the window did not jump ahead into the fight.
  const quick = { actorPid: 101, type: 0, playTime: 500 } as const
  Game.data.server.nowTime = 3000
  const view = await open(record([[quick], [quick]]), { videoType: VideoType.Live, funcId: FuncId.DailyCopy })
  expect([view.head.labRound.string, view.startNode.active]).toEqual(['', true])
})

test('a fight that waits for its mode closes when that mode says so', async () => {
  await open(record([]), { funcId: 1000 })
  pass(OPENING_MS)
  // The fight has ended, yet the window stays open. A close message for another mode, 1600, must
  // leave it alone; only the one with its own id, 1000, closes it.
  expect(ids(MsgCliBattle.BattleEnd)).toHaveLength(1)
  Game.msg.sendCli(MsgCliBattle.CloseByFunc, { funcId: 1600 })
  expect(Game.play.battle.opened).toBe(true)
  Game.msg.sendCli(MsgCliBattle.CloseByFunc, { funcId: 1000 })
  expect(Game.play.battle.opened).toBe(false)
})

test('another fight takes the window over without closing it', async () => {
  const live = { videoType: VideoType.Live, funcId: FuncId.DailyCopy }
  const view = await open(record(), live)
  const [first] = view.heroDic!.values()
  await open(record(), { ...live, funcId: FuncId.WorldBoss })
  expect(first!.isValid).toBe(false)
  // The first two messages belong to the opening of the first fight and are cut off. What follows
  // must hold no close message: the old fight stops being watched, then the new one opens and is
  // watched.
  expect(ids(SetWatchReq, MsgCliBattle.OnBattleOpen, MsgCliBattle.OnBattleClose).slice(2)).toEqual([
    [SetWatchReq, { func: FuncId.DailyCopy, watching: false }],
    [MsgCliBattle.OnBattleOpen, { funcId: FuncId.WorldBoss }],
    [SetWatchReq, { func: FuncId.WorldBoss, watching: true }],
  ])
  // Losing the connection closes a live fight as well.
  Game.msg.sendCli(MsgCliSocket.Close)
  expect(Game.play.battle.opened).toBe(false)
})

test('a duel that was watched opens again as a replay, from its start', async () => {
  const startTime = Game.data.server.nowTime
  const rounds = [100, 100].map(playTime => [{ actorPid: 101, type: 0, playTime }] as ActionRecord[])
  const play = record(rounds, { startTime, story: { funcId: FuncId.QieCuo } })
  const duel = { videoType: VideoType.Live, funcId: FuncId.QieCuo, endClose: true }
  await open(play, duel)
  // The first watch needs the opening and both short rounds. The second gets 1000 ms without the
  // opening time and still ends, because a replay of a known fight skips it.
  pass(OPENING_MS + 1000)
  expect(Game.play.battle.opened).toBe(false)
  said.length = 0
  const view = await open(play, duel)
  expect(view.roundIndex).toBe(0)
  pass(1000)
  // A replay has no business with the server, so it neither reports watching nor asks for a
  // result.
  expect(ids(ResultReq, SetWatchReq)).toEqual([])
  expect(Game.play.battle.opened).toBe(false)
})

test('thousands of actions that take no time follow each other within the opening', async () => {
  // 50 rounds of 400 actions make 20000 actions. No `pass` follows the opening, so all of them
  // must be worked through before `open` resolves, with one change message for each round.
  const rounds = Array.from({ length: 50 }, () => Array.from({ length: 400 }, () => note(hurt(999))))
  vi.spyOn(console, 'log').mockImplementation(() => {})
  await open(record(rounds, { watchTimes: 1 }), { endClose: true, funcId: 7 })
  vi.restoreAllMocks()
  expect(ids(MsgCliBattle.RoundChange)).toHaveLength(50)
  expect(ids(MsgCliBattle.OnBattleOpen, MsgCliBattle.OnBattleClose)).toEqual([
    [MsgCliBattle.OnBattleOpen, { funcId: 7 }],
    [MsgCliBattle.OnBattleClose, { funcId: 7 }],
  ])
  expect(Game.play.battle.opened).toBe(false)
})

test('a record cut short says so and still asks for the result', async () => {
  // Dropping `side2` makes the record unreadable for the window; the cast gets it past the type
  // check. The player still gets a notice, the result is requested, and the window closes exactly
  // once.
  const { side2: _, ...rest } = record()
  await open(rest as never, { videoType: VideoType.Live, funcId: 1000 })
  expect(ids('notice.toast')).toHaveLength(1)
  expect(ids(ResultReq)).toEqual([[ResultReq, { funcId: 1000, skip: false }]])
  expect(ids(MsgCliBattle.OnBattleClose)).toHaveLength(1)
  expect(Game.play.battle.opened).toBe(false)
})

test('the speed button asks the server; the window changes with the answer', async () => {
  const view = await open(record(nobodyActs))
  // With `zhuXian.id` at 0 the button asks for rate 1 again; at 1000 it asks for 2. Neither tap
  // changes the label, which waits for the server's answer.
  Game.data.zhuXian.id = 0
  tap(view.btnPlayRate)
  Game.data.zhuXian.id = 1000
  tap(view.btnPlayRate)
  expect(ids(SetPlayRateReq)).toEqual([
    [SetPlayRateReq, { playRate: 1 }],
    [SetPlayRateReq, { playRate: 2 }],
  ])
  expect(view.labPlayRate.string).toBe('X1')
  Game.msg.exeMsg({ msg: MsgSrvBattle.SetPalyRateRec, body: { playRate: 3 } })
  expect(view.labPlayRate.string).toBe('X3')
  expect(BattleTween.playRate).toBe(3)
})

test('a finger held on the field hurries the fight', async () => {
  const view = await open(record(nobodyActs))
  input.down(0, view.fightLayer.worldPosition)
  pass(600)
  // Holding raises the tween rate to 3 but leaves the label at X1, since the chosen speed has not
  // changed. Letting go returns to 1.2, the tween rate that belongs to X1.
  expect([BattleTween.playRate, view.labPlayRate.string]).toEqual([3, 'X1'])
  input.up(0, view.fightLayer.worldPosition)
  expect(BattleTween.playRate).toBe(1.2)
})

test('the arena lets players skip after fifteen challenges', async () => {
  const play = record(nobodyActs, { story: { funcId: FuncId.Integral } })
  const { data } = Game.data.SportsData.Point
  data.seasonChallengeTimes = 14
  const view = await open(play, { funcId: FuncId.Integral, skip: true, endClose: true })
  // The meeting of the two players comes before the fight in this mode and is closed first, so
  // that the skip button can be tested on the fight itself.
  BattlePvpMan.getIns().close()
  tap(view.btnSkip)
  expect(ids(ResultReq)).toEqual([])
  data.seasonChallengeTimes = 15
  tap(view.btnSkip)
  expect(ids(ResultReq)).toEqual([[ResultReq, { funcId: FuncId.Integral, skip: true }]])
  expect(Game.play.battle.opened).toBe(false)
})

test('players meet before they fight; whoever closes the meeting or the fight gets no second fight', async () => {
  const story = { funcId: FuncId.Integral }
  const view = await open(record([[{ actorPid: 101, type: 0 }]], { story, watchTimes: 1 }))
  // While the meeting is shown no heroes exist yet. The buff button is tapped in this state on
  // purpose: it must cope with `heroDic` being null.
  expect(view.heroDic).toBeNull()
  tap(view.btnBuff.node)
  BattlePvpMan.getIns().close()
  pass(1500)
  expect(view.heroDic).not.toBeNull()
  const start = vi.spyOn(view, 'showNextRound')
  await open(record(nobodyActs, { story }))
  // The second fight replaces the first while its meeting is still up. After 1500 ms the heroes
  // must be the same objects, otherwise the start left over from the meeting has built the fight
  // again.
  await open(record(nobodyActs))
  const heroes = view.heroDic
  pass(1500)
  expect(view.heroDic).toBe(heroes)
  expect(start).toHaveBeenCalledTimes(0)
  await open(record(nobodyActs, { story }))
  // Closing the fight takes its meeting along, and the delayed start must not bring heroes into a
  // closed window.
  Game.play.battle.close()
  expect(BattlePvpMan.getIns().opened).toBe(false)
  pass(1500)
  expect(view.heroDic).toBeNull()
})

test('a series shows how its earlier matches went', async () => {
  // This is match 2 of 3, and side 2 won the first. So mark one shows a defeat, mark two the
  // current match and mark three one not yet begun; only the last two show their number.
  const story: BattleStory = { funcId: 1100, playMax: 3, playIndex: 2, preWinner: [2] }
  const { head } = await open(record(nobodyActs, { story }))
  const look = () =>
    head.marks.map(({ image, num, win, fail }) => [image.url.split('/').at(-1), num.active, win.active, fail.active])
  expect(head.nodeChang.active).toBe(true)
  expect(look()).toEqual([
    ['shibai', false, false, true],
    ['dangqian', true, false, false],
    ['weikaishi', true, false, false],
  ])
  // Opened as a video, the same story hides the series and offers a close button.
  const replay = await open(record(nobodyActs, { story }), { funcId: FuncId.Video })
  expect([replay.head.nodeChang.active, replay.btnClose.active]).toEqual([false, true])
})

test('the stage gives its picture and its name; without one the picture stays', async () => {
  const row = Game.tpl.getInfo(TplType.ZhuXian)[0]!
  const view = await open(record(nobodyActs, { story: { funcId: 1000, level: row.id } }))
  expect(view.imgBg.url).toBe(`img/battle/bg/${row.bg}`)
  expect(view.head.labName2.string).toContain(row.section)
  // A story without a level changes the name but must not clear the picture set before.
  await open(record(nobodyActs))
  expect(view.imgBg.url).toBe(`img/battle/bg/${row.bg}`)
  expect(view.head.labName2.string).toBe('第2桌')
})

test('real fights play to their end at every speed and leave nothing behind', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  const error = vi.spyOn(console, 'error')
  // Brings the game to rest and counts what is still alive, so that runs can be compared.
  const rest = async () => {
    Game.play.battle.close()
    // Popups of earlier tests end after a while.
    pass(11000, 100)
    await loaded()
    const { nodes, listeners, handlers, timers, schedules, tweens } = counts()
    return { nodes, listeners, handlers, timers, schedules, tweens }
  }
  const left: unknown[] = []
  for (const speed of [1, 2, 3]) {
    Game.data.battle.playRate = speed
    Game.play.battle.updatePlayRate()
    said.length = 0
    const play = record()
    await open(play)
    // Gives up after 300 steps of 1000 ms, so a fight that hangs fails the next check and does not
    // run forever.
    for (let i = 0; i < 300 && !ids(MsgCliBattle.BattleEnd).length; i++) {
      pass(1000, 50)
      await loaded()
    }
    expect(ids(MsgCliBattle.BattleEnd)).toHaveLength(1)
    const hurtMost = play.winner === 1 ? 2 : 1
    // The fallen are looked up before `rest`, because closing the window drops its heroes.
    const fallen = [...Game.play.battle.ui!.heroDic!.values()].filter(({ data }) => data.team === hurtMost && data.dead)
    expect(fallen.length).toBeGreaterThan(0)
    left.push(await rest())
  }
  // The first run serves as the measure, since it may load things that stay. Growth from one fight
  // to the next would show in the third.
  expect(left[2]).toEqual(left[0])
  expect(error).not.toHaveBeenCalled()
})
