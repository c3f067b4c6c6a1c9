/*
 * Checks what follows a fight: the choice of the best hero, the windows for victory and defeat
 * that show this hero's model, and the statistics. Records come from the server's `fight` with
 * fixed teams and seed, are altered in figures or winner where a case needs it, and are handed
 * straight to the windows. Client and window managers are shared by all tests, so spies are undone
 * and the windows closed before each one. The log of sent messages is not cleared in between,
 * which is why the story test counts from a baseline.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { MsgSrvWild, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { BattleLoseMan } from '#game/play/battle/lose/BattleLoseMan'
import { getMvpTid } from '#game/play/battle/over/mvp'
import type { BattleRecord, FighterStat } from '#game/play/battle/record'
import { BattleStatMan } from '#game/play/battle/stat/BattleStatMan'
import { getTeamData } from '#game/play/battle/stat/teamStats'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import type { EventRecord } from '#game/play/battleRoyale/messages'
import type { LarderTower } from '#game/play/wild/larder/messages'
import { ZhuXianHeroStrategyMan } from '#game/play/zhuXian/strategy/ZhuXianHeroStrategyMan'
import { fight } from '../../server/battle/fight'
import { fixedTeam, nobody } from '../../server/battle/teams'
import { startClient, type TestClient } from '../client'

/**
 * Teams, seed and time are fixed, so calls with equal arguments feed the fight the same input. The
 * first side is explicitly given a leader, whose fighter the tests below find under pid 100.
 */
const record = (funcId = 1100, level?: number): BattleRecord =>
  fight({
    uid: 'seen',
    story: { funcId, level },
    seed: 3,
    now: 0,
    sides: [{ ...nobody('东家', fixedTeam(2)), leader: true }, nobody('西家', fixedTeam(3))],
  })

/** The figures of side 1, in the order of its fighters; the leader comes last. */
function withFigures(play: BattleRecord, ...figures: [damage: number, heal: number, hurt: number][]): BattleRecord {
  const fighters = play.stat[1].fighters.map(({ pid }, index): FighterStat => {
    // Fighters beyond the given figures get zeros, so an empty list means that nobody on the side
    // did anything, and two entries leave the rest of the side, leader included, at zero.
    const [damage, heal, hurt] = figures[index] ?? [0, 0, 0]
    return { pid, damage, heal, hurt }
  })
  // Copies down to the statistics of side 1, so the record passed in stays as it was and side 2
  // keeps its computed figures.
  return { ...play, stat: { ...play.stat, 1: { fighters } } }
}

let client: TestClient
const win = BattleWinMan.getIns()
const lose = BattleLoseMan.getIns()
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect()
})
afterAll(async () => {
  await client.settle()
  await client.stop()
})
beforeEach(() => {
  vi.restoreAllMocks()
  // Restoring the mocks has also undone the silencing of the log from `beforeAll`, so it is set up
  // again.
  vi.spyOn(console, 'log').mockImplementation(() => {})
  // `win` and `lose` are managers fetched once for the file; a window left open by one test would
  // still count as open in the next.
  for (const man of [win, lose, BattleStatMan.getIns()]) man.close()
})

describe('the best hero', () => {
  test.each([
    [
      'weighs damage, healing and damage taken',
      [
        [10, 0, 0],
        [0, 30, 0],
        [0, 0, 21],
      ],
      2,
    ],
    [
      'is the earlier one of equals',
      [
        [0, 0, 0],
        [6, 0, 0],
        [0, 15, 0],
      ],
      1,
    ],
    ['is nobody when nobody did anything', [], null],
  ] as const)('%s', (_rule, figures, best) => {
    const play = withFigures(record(), ...(figures as unknown as [number, number, number][]))
    // `best` is an index into the heroes of the side, which works because the figures were handed
    // out in that same order.
    expect(getMvpTid(play, 1)).toBe(best === null ? null : play.side1.hs[best]!.hero.tid)
  })

  test('is never the leader', () => {
    const play = record()
    // Gives the leader far more damage than anybody could reach; the answer must still be one of
    // the heroes.
    for (const fighter of play.stat[1].fighters) if (fighter.pid === 100) fighter.damage = 1e9
    expect(play.side1.hs.map(({ hero }) => hero.tid)).toContain(getMvpTid(play, 1))
  })
})

describe('the victory window', () => {
  // The first opening would run out 10 seconds after its start, which is 3 seconds after the
  // second opening. Still being open 9.9 seconds into the second one shows that the old countdown
  // is gone, and 200 ms later the new one has ended.
  test('stays ten seconds from its last opening', async () => {
    await client.open(win, { funcId: 5400 })
    client.frames(7000)
    win.close()
    win.open({ funcId: 5400 })
    client.frames(9900)
    expect(win.opened).toBe(true)
    client.frames(200)
    expect(win.opened).toBe(false)
  })

  // Stages 9 and 10 lie on either side of a border: up to 9 the button merely confirms, from 10 on
  // it offers the next stage. The guild boss is announced as ended and not as won.
  test.each([
    [{ funcId: 1000, combatId: 9 }, '挑战成功', '主线剧情', '确定'],
    [{ funcId: 1000, combatId: 10 }, '挑战成功', '主线剧情', '下一关'],
    [{ funcId: 2601 }, '挑战结束', '协会BOSS', '确定'],
    [{ funcId: 5200 }, '挑战成功', '寻香之旅', '确定'],
  ])('%o names the fight and what comes next', async (args, ...texts) => {
    const view = await client.open(win, args)
    expect([view.labHeadline, view.labTitle, view.labSure].map(label => label.string)).toEqual(texts)
    // Neither a reward nor a record was passed, so there is nothing to list and no statistics to
    // open.
    expect([view.rewardBox.active, view.statistics.active]).toEqual([false, false])
  })

  test('shows what the fight brought and who won it', async () => {
    // The winner is set by hand, so the model has to come from side 2 however the fight really
    // went.
    const play = { ...record(), winner: 2 as const }
    const items = [{ type: 0, tid: 0, num: 50 }, { type: 0, tid: 1, num: 5 }] // biome-ignore format: one glance
    const view = await client.open(win, { funcId: 5400, play, reward: { items } })
    // Gives the reward cells time to appear before they are read.
    client.frames(1500)
    expect([...view.listReard.cells.values()].map(cell => cell.data)).toEqual(items)
    const best = Game.tpl.getInfo('英雄.基础', getMvpTid(play, 2)!)!
    expect(view.model.url).toBe(`${best.model}/ui`)
    client.tap(view.statistics)
    await client.settle()
    expect([BattleStatMan.getIns().opened, win.opened]).toEqual([true, true])
  })

  test('cheers with the best of the own side when the boss is left standing', async () => {
    // Side 2 counts as the winner here too, yet for this kind of fight the model is taken from
    // side 1.
    const play = { ...record(2601), winner: 2 as const }
    const view = await client.open(win, { funcId: 2601, play })
    expect(view.model.url).toBe(`${Game.tpl.getInfo('英雄.基础', getMvpTid(play, 1)!)!.model}/ui`)
  })

  test('leads from a late stage through both dialogues to the next fight, and says the last words only once', async () => {
    const said: unknown[] = []
    const { scenario } = Game.play
    scenario.close()
    // Stands in for the dialogue: notes which lines were asked for and runs the callback at once,
    // as if the player had read them to the end.
    vi.spyOn(scenario, 'open').mockImplementation(({ callback, ...lines }: { callback?: Handler }) => {
      said.push(lines)
      callback?.run()
    })
    const before = client.sent(MsgSrvZhuXian.BattleReq).length
    client.tap((await client.open(win, { funcId: 1000, combatId: 9 })).sure)
    // An early stage has its closing words and starts nothing afterwards. `splice` also empties
    // the list, so that the next case begins without lines.
    expect(said.splice(0)).toEqual([{ task: 9, timing: 2 }])
    expect(client.sent(MsgSrvZhuXian.BattleReq)).toHaveLength(before)

    // The scenario counts as open from its first line on; in that state the closing words of stage
    // 12 must not be said again.
    vi.spyOn(scenario, 'opened', 'get').mockImplementation(() => said.length > 0)
    client.tap((await client.open(win, { funcId: 1000, combatId: 12 })).sure)
    // After stage 12 come its own closing words, then the opening words of stage 13, and then a
    // single request for the fight.
    expect(said).toEqual([{ task: 12, timing: 2 }, { task: 13, timing: 1 }]) // biome-ignore format: one glance
    expect(client.sent(MsgSrvZhuXian.BattleReq)).toHaveLength(before + 1)
    expect(win.opened).toBe(false)
  })

  test('leads to the next floor of the temple while there is one', async () => {
    // Floor 5 of 6 is passed, so floor 6 is on offer. The mock hands out this same object each
    // time, and raising `passedFloor` to 6 further down therefore puts the player at the top,
    // where the button sends no further request.
    const tower = { type: 1, passedFloor: 5 } as LarderTower
    vi.spyOn(Game.data.wildLarderData, 'getWower').mockReturnValue(tower)
    const row = vi.spyOn(Game.tpl, 'getInfo')
    // Keeps the real lookup at hand for the other tables; calling `Game.tpl.getInfo` from inside
    // the mock would only lead back into the mock.
    const real = row.getMockImplementation() ?? Object.getPrototypeOf(Game.tpl).getInfo
    row.mockImplementation(((name: string, ...rest: unknown[]) =>
      name === '美食神殿.美食神殿配置' ? { name: '塔', maxLayer: 6 } : real.call(Game.tpl, name, ...rest)) as never)
    const view = await client.open(win, { funcId: 1080 })
    expect(view.labSure.string).toBe('下一层')
    client.tap(view.sure)
    expect(client.sent(MsgSrvWild.LarderChallengeReq)).toEqual([{ type: 1, floor: 6, mop: false, auto: false }])
    tower.passedFloor = 6
    client.tap((await client.open(win, { funcId: 1080 })).sure)
    expect(client.sent(MsgSrvWild.LarderChallengeReq)).toHaveLength(1)
  })
})

describe('the defeat window', () => {
  test('consoles the best hero of the own side, and stays while the player asks for advice', async () => {
    const play = record()
    const events = Game.data.battleRoyale
    events.curBattle = { base: { configTid: 1 } } as EventRecord
    // Fetched before the spy replaces it. Taken off its object it loses `this`, hence the `call`
    // with `Game.tpl` below.
    const { getInfo } = Game.tpl
    vi.spyOn(Game.tpl, 'getInfo').mockImplementation(((table: string, ...rest: unknown[]) =>
      table === TplType.BattleRoyale
        ? { name: '奇味远征' }
        : getInfo.call(Game.tpl, table as never, ...(rest as []))) as never)
    const view = await client.open(lose, { funcId: 110000, play })
    const best = Game.tpl.getInfo('英雄.基础', getMvpTid(play, 1)!)!
    expect([view.labTitle.string, view.model.url]).toEqual(['奇味远征', `${best.model}/ui`])
    client.tap(view.wybq)
    await client.settle()
    const advice = ZhuXianHeroStrategyMan.getIns()
    // The advice opens on top and the defeat window stays, so the player can come back to it.
    expect([advice.opened, lose.opened]).toEqual([true, true])
    advice.close()
    client.tap(view.return)
    expect(lose.opened).toBe(false)
  })

  test('reports a fight without a mode when the player wants back to it', async () => {
    const report = vi.spyOn(Game, 'reportError').mockImplementation(() => {})
    // Without a `funcId` there is no mode to return to: the button reports that and closes the
    // window all the same.
    client.tap((await client.open(lose, {} as never)).return)
    expect(report).toHaveBeenCalledWith('BattleLoseView', 'back时funcId==null')
    expect(lose.opened).toBe(false)
  })
})

describe('the statistics', () => {
  test('share out what a side did, leader and strangers included', () => {
    const play = withFigures(record(1000, 3), [30, 0, 1], [10, 0, 2])
    // A fighter that is no hero of the side, as a summoned one might be, gets no row of its own
    // but counts in the totals: damage 30 + 10 + 60 = 100, healing 5, damage taken 1 + 2 + 7 = 10.
    play.stat[1].fighters.push({ pid: 999, damage: 60, heal: 5, hurt: 7 })
    const [own, other] = [getTeamData(play, 1), getTeamData(play, 2)]
    expect(own.heros).toHaveLength(play.side1.hs.length)
    expect(own.heros[0]).toMatchObject({ stat: { damage: 30 }, totalDamage: 100, totalHeal: 5, totalHurt: 10 })
    expect(own.leader.stat).toEqual({ pid: 100, damage: 0, heal: 0, hurt: 0 })
    expect([own.leaderName, own.hideHead]).toEqual([undefined, undefined])
    // In a story fight the other side is named after the stage instead of a player, and its head
    // is hidden.
    const stage = Game.tpl.getInfo('主线.章节关卡', 3)!
    expect(other.leaderName).toContain(` ${stage.section}`)
    expect([other.hideHead, other.leader.stat.damage]).toEqual([true, 0])
  })

  test('grow their bars, and leave them empty where nothing was done', async () => {
    const view = await client.open(BattleStatMan.getIns(), { play: withFigures(record(), [30, 0, 1], [10, 0, 0]) })
    const [first] = view.teams[0]!.heros
    client.frames(1000)
    // 30 of 40 damage make 75%, and the only damage taken makes 100%. Nobody healed, and that
    // total of zero must give 0.0% and not a division by zero.
    expect(first!.shares.map(label => label.string)).toEqual(['75.0%', '0.0%', '100.0%'])
    expect(first!.bars.map(bar => bar.progress)).toEqual([0.75, 0, 1])
    expect([view.tab.node.active, view.btnReplay.active]).toEqual([false, false])
  })

  test('show a record with heroes that no table knows', async () => {
    // The clone keeps the changed ids away from any hero data that the record may share with
    // others.
    const play = structuredClone(record())
    for (const { hero } of play.side1.hs) hero.tid = 99
    const view = await client.open(BattleStatMan.getIns(), { play })
    expect(view.teams[0]!.heros[0]!.figures[0]!.string).toBe(String(play.stat[1].fighters[0]!.damage))
    const result = await client.open(win, { funcId: 5400, play: { ...play, winner: 1 } })
    // With no table row for the best hero, the window falls back to the name of the player.
    expect(result.heroName.string).toBe(Game.data.player.name)
  })
})
