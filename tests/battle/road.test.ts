/*
 * Takes a fight from the developer's launcher through the server to the battle view, then checks
 * the speed at which fights run. The first test starts the client that the second goes on using,
 * so the second cannot run alone.
 */
import { afterAll, expect, test } from 'vitest'
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import { BattleDebugMan } from '#game/play/battle/BattleDebugMan'
import { BattleTween } from '#game/play/battle/BattleTween'
import type { BattleTestView } from '#game/play/battleTest/BattleTestView'
import { startClient, type TestClient } from '../client'

let client: TestClient
// The client is created inside the first test and is still undefined here if starting it failed.
afterAll(() => client?.stop())

test('a developer starts a fight, and the server computes it', async () => {
  client = await startClient()
  await client.connect()
  kvcfg.debug = true
  const launcher = await client.open<BattleTestView>('battle/BattleTest')
  client.tap(launcher.btnFight)
  await client.settle()
  const { battle } = Game.play
  expect(battle.opened).toBe(true)
  expect(battle.ui!.play!.rounds.length).toBeGreaterThan(0)
  const panel = BattleDebugMan.getIns().ui!
  client.tap(panel.btnHide)
  client.frames(100)
  client.tap(panel.btnLast)
  client.tap(panel.btnGoto)
  expect(battle.ui!.roundIndex).toBe(battle.ui!.play!.rounds.length - 1)
  client.tap(battle.ui!.btnPlayRate)
  await client.settle()
  expect(client.sent('13.11')).toHaveLength(1)
  client.tap(panel.btnClose)
  expect(battle.opened).toBe(false)
})

test('fights run at the speed that the player chose last, from the first one on', async () => {
  const speeds = () => [Game.data.battle.playRate, BattleTween.playRate]
  // The chosen speed and the one applied differ: 1 runs at 1.2, while 2 runs at 2.
  expect(speeds()).toEqual([1, 1.2])
  Game.msg.sendSrv(MsgSrvBattle.SetPlayRateReq, { playRate: 2 })
  await client.settle()
  // Put back locally, so that the 2 seen after connecting must come from the server.
  Game.data.battle.playRate = 1
  await client.connect()
  expect(speeds()).toEqual([2, 2])
  expect(Game.data.player.musicOn).toBe(true)
})
