/*
 * Drives the video hall, the replaying of fights and their statistics window through a test client
 * joined to a server: taps and messages go in, and views, toasts and the log of sent messages are
 * read back. Client and server world are started once for the whole file, so later tests meet what
 * earlier ones left behind, such as fetched lists, collected replays and logged requests. Order
 * therefore matters: the first test of the hall compares the complete request log, and the one on
 * own records needs the fight before it. Waiting for the traffic to settle precedes reading an
 * answer, while frames move time on.
 */
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { MsgCliBattle, MsgSrvBattle, MsgSrvVideo } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { BattleStatMan } from '#game/play/battle/stat/BattleStatMan'
import { ChatContentTool } from '#game/play/chat/ChatContentTool'
import { HeroOBMan } from '#game/play/hero/HeroOBMan'
import { filtersOf, ReplayGroup } from '#game/play/video/groups'
import type { ReplayProfile } from '#game/play/video/messages'
import type { VideoCell } from '#game/play/video/VideoCell'
import { VideoShareMan } from '#game/play/video/VideoShareMan'
import type { VideoView } from '#game/play/video/VideoView'
import { shelfOf } from '../../server/features/video/shelf'
import { startClient, type TestClient } from '../client'

let client: TestClient
let hall: VideoView
let stat: BattleStatMan
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  await client.connect()
  stat = BattleStatMan.getIns()
})
afterAll(async () => {
  await client.settle()
  await client.stop()
})

/**
 * A fight left running by an earlier step is closed before the hall opens on main tab `type0` and
 * sub-tab `type1`. `hall` is replaced each time, so the helpers below read the view of the latest
 * opening.
 */
const open = async (type0 = 0, type1 = 0) => {
  Game.play.battle.close()
  hall = await client.open(Game.play.video, { type0, type1 })
}
/**
 * Looks the cell up anew on each call, because a tap or a change of tab can put another replay
 * into the first place.
 */
const first = () => hall.list.getCell(0) as VideoCell
const groupsAsked = () => client.sent(MsgSrvVideo.GroupDataReq).map(({ group }) => group)
/**
 * Settles after the tap so that the server's answer has been applied before the caller checks
 * anything.
 */
const tap = async (target: Parameters<TestClient['tap']>[0]) => {
  client.tap(target)
  await client.settle()
}

test('filters keep the level of the winner, or the rounds of the tournament', () => {
  // The two levels sit right at the borders of the filters: 50 is the last one in 1-50级, and 151
  // the first one in 大于150级. Which of them counts is decided by `winner`.
  const profile = (winner: number, level: number) =>
    ({
      winner,
      side1: { snapshot: { level: 50 } },
      side2: { snapshot: { level: 151 } },
      story: { level },
    }) as ReplayProfile
  const kept = (group: number, ...[winner, level]: [number, number]) =>
    filtersOf(group).filter(filter => filter.keeps(profile(winner, level))).map(({ text }) => text) // biome-ignore format: one glance
  expect(kept(ReplayGroup.Sparring, 1, 0)).toEqual(['全部', '1-50级'])
  expect(kept(ReplayGroup.Sparring, 2, 0)).toEqual(['全部', '大于150级'])
  // A winner of 3 is neither side, so there is no level to go by and the catch-all filter alone
  // keeps the replay.
  expect(kept(ReplayGroup.Sparring, 3, 0)).toEqual(['全部'])
  // Here the level of the story counts and not that of the winner: 12 lands in the final, 6 in the
  // qualifying rounds.
  expect(kept(ReplayGroup.Classic, 1, 12)).toEqual(['全部', '决赛'])
  expect(kept(ReplayGroup.Classic, 1, 6)).toEqual(['全部', '选拔赛'])
  expect(kept(ReplayGroup.Summits, 1, 12)).toEqual(['全部'])
})

describe('the hall', () => {
  test('opens on the tournament, and asks for no list twice except for the collection', async () => {
    await open(1, 2)
    // The opening itself accounts for two requests, one for the sparring list and one for the
    // tournament.
    expect(groupsAsked()).toEqual([ReplayGroup.Sparring, ReplayGroup.Classic])
    expect(hall.list.datas.length).toBeGreaterThan(0)
    expect(hall.list.datas.every(({ group }) => group === ReplayGroup.Classic)).toBe(true)
    // Leaving the sub-tab and coming back is served from the lists already fetched, so the log
    // stays at two requests.
    await tap(hall.subTabs[1]!.cells[0]!)
    await tap(hall.subTabs[1]!.cells[2]!)
    expect(groupsAsked()).toHaveLength(2)
    // Collection, own records, collection again: the second visit to the collection asks anew, as
    // its content changes with each collecting.
    for (const tab of [3, 2, 3]) await tap(hall.tab.cells[tab]!)
    expect(groupsAsked().slice(2)).toEqual([ReplayGroup.Collected, ReplayGroup.Own, ReplayGroup.Collected])
  })

  test('begins every list at its top', async () => {
    await open(1, 2)
    hall.list.scrollTo(hall.list.datas.length - 1)
    client.frames(500)
    // Proves that the scrolling took effect; otherwise the final check for index 0 would pass
    // without any reset.
    expect(hall.list.getStartIndex()).toBeGreaterThan(0)
    await tap(hall.subTabs[1]!.cells[0]!)
    client.frames(500)
    expect(hall.list.getStartIndex()).toBe(0)
  })

  test('collects, likes and counts', async () => {
    await open(1, 2)
    // Taken as plain values before the taps, since the counters are later compared with these plus
    // one.
    const { replayProfile, admiredTimes, playedTimes } = first().data
    await tap(first().btnCollect)
    await tap(first().btnAdmire)
    // The second tap on the same replay must send nothing, which is why the log below holds a
    // single request.
    await tap(first().btnAdmire)
    expect(client.sent(MsgSrvVideo.AdmireReq)).toHaveLength(1)
    expect([first().labCollect.string, first().labAdmired.string]).toEqual(['取消收藏', String(admiredTimes + 1)])
    expect([first().btnAdmire.disabled, first().dotAdmire.active]).toEqual([true, false])

    await tap(hall.tab.cells[3]!)
    expect(hall.labCollected.string).toBe('收藏数: 1/20')
    expect(first().data.replayProfile.replayUid).toBe(replayProfile.replayUid)
    // Giving up the one collected replay from within the collection brings the count from 1/20 to
    // 0/20 and shows the empty notice.
    await tap(first().btnCollect)
    expect([hall.labCollected.string, hall.empty.active]).toEqual(['收藏数: 0/20', true])

    // The tournament list must follow a change made in the collection, so its button offers
    // collecting again.
    await open(1, 2)
    expect(first().labCollect.string).toBe('收藏')
    await tap(first().btnPlay)
    const view = Game.play.battle.ui!
    expect([Game.play.battle.opened, view.funcId, view.videoType]).toEqual([true, 5800, 1])
    expect(view.play!.origin.uid).toBe(replayProfile.replayUid)
    await open(1, 2)
    expect(first().labPlayed.string).toBe(String(playedTimes + 1))
  })

  test('answers once what can not be done', async () => {
    await open(1, 2)
    const { replayUid } = first().data.replayProfile
    // Sends the request directly, past the buttons that would hold it back, and returns just the
    // toasts that came after it by cutting off the number counted before.
    const answers = async (request: typeof MsgSrvVideo.AdmireReq | typeof MsgSrvVideo.CollectReq, uid: string) => {
      const before = client.toasts().length
      Game.msg.sendSrv(request, { group: ReplayGroup.Classic, replayUid: uid })
      await client.settle()
      return client.toasts().slice(before)
    }
    // The first collecting merely sets the scene and its answer is dropped; the second one is the
    // duplicate under test.
    await answers(MsgSrvVideo.CollectReq, replayUid)
    expect(await answers(MsgSrvVideo.CollectReq, replayUid)).toEqual(['这份已经吃过了'])
    expect(await answers(MsgSrvVideo.AdmireReq, 'gone')).toEqual(['录像已过期'])
  })

  test('shares once in half a minute, and only what the chat lets through', async () => {
    await open(1, 2)
    // The chat refuses the first message and accepts the ones after it.
    const shareVideo = vi.spyOn(ChatContentTool, 'shareVideo').mockReturnValueOnce(false).mockReturnValue(true)
    const share = async () => {
      await tap(first().btnShare)
      // An attempt that is turned down early may open no window, so the button inside is tapped
      // only when there is one.
      if (VideoShareMan.getIns().opened) await tap(VideoShareMan.getIns().ui!.btnCross)
    }
    await share()
    await share()
    expect(client.toasts().at(-1)).toBe('分享太频繁了，请稍等一会儿...')
    // The refused first attempt has already started the waiting time: the second one never reaches
    // the chat, and the server has not been told of any share.
    expect([shareVideo.mock.calls.length, client.sent(MsgSrvVideo.ShareReq).length]).toEqual([1, 0])
    client.frames(30000)
    await share()
    const { replayProfile } = first().data
    expect(shareVideo.mock.lastCall).toEqual([20, expect.objectContaining({ replayUid: replayProfile.replayUid })])
    expect(client.toasts().at(-1)).toBe('分享成功')
  })

  test('shows a hero as it fought, in whichever cell it stood', async () => {
    await open(1, 2)
    const shown = vi.spyOn(HeroOBMan.getIns(), 'open').mockImplementation(() => {})
    const { side2 } = first().data.replayProfile
    // Positions count from 1 and cells from 0, hence `pos - 1` below. Taking the highest position
    // tests the lookup by position: with heroes at 1, 2 and 5, the last one stands in cell 4
    // although it is third in the list.
    const last = side2.hs.toSorted((a, b) => b.pos - a.pos)[0]!
    await tap(first().teams[1]!.heroes[last.pos - 1]!)
    expect(client.sent(MsgSrvVideo.HeroReq)).toMatchObject([{ team: 2, pos: last.pos }])
    const { guildLevel } = client.server.world.people.find(side2.snapshot.uid!)!
    // Makes sure that the guild level compared below is a real one and not an empty default.
    expect(guildLevel).toBeGreaterThan(0)
    expect(shown.mock.lastCall).toMatchObject([
      { hero: { tid: last.tid, power: expect.any(Number) }, bg: { guildLevel } },
    ])
  })
})

describe('any fight', () => {
  test('can be watched again from the own records, with its statistics', async () => {
    // A hall that was closed a moment ago would still show the list of its last visit.
    Game.play.video.close()
    client.frames(11000)
    Game.msg.sendSrv(MsgSrvBattle.TestBattleReq, { idA: 1, idB: 2 })
    await client.settle()
    const fought = Game.play.battle.ui!.play!.origin
    await open(2)
    expect(first().data.replayProfile).toMatchObject({ replayUid: fought.uid, winner: fought.winner })
    await tap(first().btnStat)
    expect(stat.opened).toBe(true)
    await tap(stat.ui!.btnReplay)
    const { watchTimes: _watched, ...again } = Game.play.battle.ui!.play!.origin
    const { watchTimes: _times, ...before } = fought
    // Compared as text, which leaves out undefined properties but depends on the order of keys.
    expect(JSON.stringify(again.rounds)).toBe(JSON.stringify(before.rounds))
    expect(stat.opened).toBe(false)
  })

  test('belongs to the own records only if it was fought against a player', () => {
    const { world } = client.server
    // Relies on the fight of the test before, which put a replay into somebody's own records.
    const role = world.roles.all().find(({ replays }) => replays.own.length)!
    // Copies an existing replay under a new uid and another `funcId`, so that the kind of fight
    // decides whether it is listed.
    const fight = (funcId: number) =>
      shelfOf(world).add(role, { ...role.replays.own[0]!, uid: `of ${funcId}`, story: { funcId, level: 1 } })
    for (const funcId of [FuncId.QieCuo, FuncId.ZhuXian, FuncId.GuildBoss]) fight(funcId)
    const listed = shelfOf(world).list(role, ReplayGroup.Own)
    // The sparring added last comes before the earlier test fight; the story stage and the guild
    // boss are left out.
    expect(listed.map(({ replayProfile }) => replayProfile.story.funcId)).toEqual([FuncId.QieCuo, FuncId.BattleTest])
  })

  test('of a shared number comes over HTTP, and a number that nobody knows is called expired', async () => {
    Game.play.video.playVideo(1)
    await client.settle()
    expect(Game.play.battle.ui!.play!.origin.uid).toBe('exhibition-1')
    Game.play.video.playVideo(999999)
    await client.settle()
    expect(client.toasts().at(-1)).toBe('录像已过期')
  })
})

describe('the statistics of several fights', () => {
  test('ask for a record when its tab is opened, and put each answer into its own tab', async () => {
    const shelf = shelfOf(client.server.world)
    const uids = ['exhibition-1', 'exhibition-2', 'exhibition-3']
    const names = uids.map(uid => shelf.find(uid)!.sides[0].snapshot.base.name)
    // Earlier reports may already be in the log, so requests are counted from here.
    const asked = client.sent(MsgSrvBattle.BattleReportReq).length
    stat.close()
    stat.openByIds(uids)
    await client.settle()
    const view = stat.ui!
    const name = () => view.teams[0]!.labName.string
    // Three ids are given, but just the first tab's record has been asked for.
    expect([client.sent(MsgSrvBattle.BattleReportReq).length - asked, name()]).toEqual([1, names[0]])
    // Both tabs are tapped before any answer is in. The view ends on tab 1 and must show that
    // record, whichever answer arrives last.
    client.tap(view.tab.cells[2]!)
    client.tap(view.tab.cells[1]!)
    await client.settle()
    expect(name()).toBe(names[1])
    // Nothing is awaited here: the answer for tab 2 was stored while tab 1 was in front, so it
    // shows at once and the total stays at three requests.
    client.tap(view.tab.cells[2]!)
    expect(name()).toBe(names[2])
    expect(client.sent(MsgSrvBattle.BattleReportReq).length - asked).toBe(3)
    await tap(view.btnReplay)
    expect(Game.play.battle.ui!.play!.origin.uid).toBe(uids[2])
  })

  test('ignore answers that nobody waits for', async () => {
    stat.close()
    stat.openByNumIds([2, 3])
    await client.settle()
    expect(stat.opened).toBe(true)
    stat.close()
    // Passes a loaded replay on as a statistics answer after the window was closed; it must not
    // open the window again.
    Game.play.video.loadHttpVideo(2, replay => Game.msg.sendCli(MsgCliBattle.HttpStatisticsRec, replay))
    await client.settle()
    expect(stat.opened).toBe(false)
  })
})
