/*
 * Exercises the page of another player and the fights for fun started from it, with one client
 * shared by the whole run. A second player is enrolled on the server before the client connects,
 * and the tests reach into the server's world directly to find that role or change it. Before each
 * test the page, both result windows and the battle are closed, so that a window left open earlier
 * can't pass for a new one. Changes reach the windows when the client settles, and checks made
 * before that see the state in between.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { MsgSrvBattle, MsgSrvQiecuo } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/modules'
import { VideoType } from '#game/play/battle/BattleDef'
import { QiecuoLoseMan } from '#game/play/battle/lose/QiecuoLoseMan'
import { getMvpTid } from '#game/play/battle/over/mvp'
import { QiecuoWinMan } from '#game/play/battle/win/QiecuoWinMan'
import { HeroOBMan } from '#game/play/hero/HeroOBMan'
import { SpacePlayerMan } from '#game/play/space/SpacePlayerMan'
import { befriend } from '../../server/features/friend/friends'
import { runGM } from '../../tools/gm'
import samples from '../battle/samples'
import { startClient, type TestClient } from '../client'

let client: TestClient
const page = () => SpacePlayerMan.getIns()
const funcId = FuncId.QieCuo

beforeAll(async () => {
  client = await startClient()
  const { role } = client.server.world.enrol('小满')
  for (const line of ['level 30', 'item 1 20104 1']) runGM(client.server, role, line)
  await client.connect('坊主', 'level 60', 'item 1 20104 1')
})
afterAll(() => client.stop())
beforeEach(() => {
  for (const man of [page(), QiecuoWinMan.getIns(), QiecuoLoseMan.getIns()]) man.close()
  Game.play.battle.close()
})

const man = () => client.server.world.roles.of('小满')[0]!

test('a page tells of whoever it shows now, and never acts for the one before', async () => {
  const view = await client.open(page(), { uid: 'town-60' })
  expect([view.labName.string, view.labPower.string]).toEqual([
    client.server.world.people.find('town-60')!.name,
    expect.stringMatching(/^\d{4,}$/),
  ])
  expect(view.labFriend.string).toBe('加好友')
  client.tap(view.list.cells[0]!)
  await client.settle()
  expect(HeroOBMan.getIns().opened).toBe(true)
  HeroOBMan.getIns().close()

  // Opens the page for somebody else without waiting. Until the client settles, a tap on the duel
  // button must send nothing, or the request could go to town-60, who was shown a moment ago.
  page().open({ uid: man().id })
  client.tap(view.btnDuel)
  expect(client.sent(MsgSrvQiecuo.StartQiecuoReq)).toEqual([])
  await client.settle()
  expect([view.labName.string, view.labGuild.string]).toEqual(['小满', '暂无协会'])
})

test('a friend can be talked to from the page', async () => {
  const { world } = client.server
  const view = await client.open(page(), { uid: man().id })
  // The friendship is made on the server while the page is already open, so the label has to
  // change without a second open.
  befriend(world, man(), world.roles.of('坊主')[0]!)
  await client.settle()
  expect(view.labFriend.string).toBe('私聊')
  client.tap(view.btnFriend)
  await client.settle()
  expect([page().opened, Game.play.chat.opened]).toEqual([false, true])
  Game.play.chat.close()
})

test('a fight for fun is watched, told of, and can be watched again from its beginning', async () => {
  const view = await client.open(page(), { uid: man().id })
  client.tap(view.btnDuel)
  await client.settle()
  expect([Game.play.battle.opened, Game.play.battle.ui!.videoType]).toEqual([true, VideoType.Live])
  Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId, skip: false })
  Game.play.battle.close()
  await client.settle()
  // The fight may end either way, so the test takes whichever result window has opened.
  const results = [QiecuoWinMan.getIns(), QiecuoLoseMan.getIns()]
  const result = results.find(({ opened }) => opened)!.ui!
  expect([result.labTitle.string, result.heroName.string]).toEqual(['切磋', expect.stringMatching(/./)])
  client.tap(result.replay)
  await client.settle()
  expect([results.some(({ opened }) => opened), Game.play.battle.ui!.videoType]).toEqual([false, VideoType.Replay])
})

test('after a lost fight for fun the best of the own side is named', async () => {
  const { play } = samples['battle/win/QiecuoWin']()
  // The sample fight is reused with side 2 as the winner, which makes side 1 the losing own side.
  const { heroName } = await client.open(QiecuoLoseMan.getIns(), { funcId, play: { ...play, winner: 2 } })
  const best = Game.tpl.getInfo(TplType.Hero, getMvpTid(play, 1)!)!
  // Without different best heroes on the two sides, the name check below couldn't tell which side
  // was used.
  expect(getMvpTid(play, 2)).not.toBe(best.id)
  expect(heroName.string).toBe(LangTool.getStr(best.name))
})

test('a result opens no window without its fight, and names nobody when nobody did anything', async () => {
  Game.msg.sendCli(MsgSrvQiecuo.QiecuoResultRec, { win: true })
  await client.settle()
  expect(QiecuoWinMan.getIns().opened).toBe(false)

  // Neither side has any fighters in its statistics, so there is no best hero to find: the model
  // stays hidden and the name empty.
  const nobody = { fighters: [] }
  const { play } = samples['battle/win/QiecuoWin']()
  const { modelBox, heroName } = await client.open(QiecuoWinMan.getIns(), {
    funcId,
    play: { ...play, stat: { 1: nobody, 2: nobody } },
  })
  expect([modelBox.active, heroName.string]).toEqual([false, ''])
})
