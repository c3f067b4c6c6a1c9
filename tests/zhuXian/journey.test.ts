/*
 * Plays the story from its first stage to the end of the second chapter through one client,
 * collecting the words said on the way. Each turn of the loop starts a fight if none is shown,
 * reports its result, leaves the result window and listens. The server's role object tells how far
 * the player has come, and the totals are compared with the tables at the end.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { MsgSrvBattle, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import { MasterLevelUpMan } from '#game/play/master/MasterLevelUpMan'
import type { Role } from '../../server/feature'
import { startClient, type TestClient } from '../client'
import { depart } from '../position/depart'
import { listen } from './listen'

const TWO_CHAPTERS = 80
/** From here on victory leads straight into the next fight. */
const STRAIGHT_ON = 10

let client: TestClient
let role: Role
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  // Enrolled before the client connects under the same name, so the heroes are already strong when
  // the player enters.
  role = client.server.world.enrol('坊主').role
  for (const hero of role.heroes) Object.assign(hero, { level: 300, grade: 5 })
  // High enough that no new level is celebrated in between.
  await client.connect('坊主', 'level 150')
  Game.play.guide.close()
})
afterAll(() => client.stop())

test('the first two chapters are played as they are told: words, line-up, fight, result, words', {
  timeout: 180000,
}, async () => {
  const home = await client.open(Game.play.zhuXian)
  const heard: string[] = []
  // The server raises the stage on victory. A lost fight fails the check of the win window, so the
  // loop can't go on without end.
  while (role.stage < TWO_CHAPTERS) {
    const stage = role.stage + 1
    // After stage 10 the next fight is already open, so only stages 1 to 10 depart from home.
    if (!Game.play.battle.opened) {
      heard.push(...(await depart(client, home.btnBattle)))
    }
    // The stage stands in each pair so that a failure names it.
    expect([stage, Game.play.battle.ui!.play!.origin.story.level]).toEqual([stage, stage])
    Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: 1000, skip: true })
    await client.settle()
    const win = BattleWinMan.getIns()
    expect([stage, win.opened, Game.play.battle.opened]).toEqual([stage, true, false])
    // The last one is left by the way back.
    client.tap(stage === TWO_CHAPTERS ? win.ui!.return : win.ui!.sure)
    await client.settle()
    MasterLevelUpMan.getIns().close()
    await client.settle()
    heard.push(...(await listen(client)))
    // False after stage 9, true after 10, and false again after 80, which is left by the other
    // button.
    expect([stage, Game.play.battle.opened]).toEqual([stage, stage >= STRAIGHT_ON && stage < TWO_CHAPTERS])
  }
  const lines = Game.tpl.getInfo(TplType.ZhuXianScenario).filter(({ section }) => section <= TWO_CHAPTERS)
  expect(heard.length).toBe(lines.length)
  // One request for each stage proves that going straight on neither skips nor doubles a fight.
  expect(client.sent(MsgSrvZhuXian.BattleReq).length).toBe(TWO_CHAPTERS)
  expect(home.labChapter.string).toBe('第3章 红油山口')
})
