/*
 * Checks that sports windows keep up with the server while they are open. One connected client
 * serves all tests, which run in order on the same role, so changes such as the day passed in the
 * first carry over. Some conditions are set directly on the server's role, and the client learns
 * of them with its next request.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { MsgSrvBattle, MsgSrvPoint } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/modules'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import type { ClassicFightCell } from '#game/play/sports/classic/ClassicFightCell'
import { ClassicGuessPage } from '#game/play/sports/classic/ClassicPages'
import { DIVISION_RACE } from '#game/play/sports/messages'
import type { WildModeCell } from '#game/play/wild/WildModeCell'
import { DAY } from '../../server/calendar'
import { startClient, type TestClient } from '../client'

let client: TestClient
const role = () => client.server.world.roles.of('坊主')[0]!

beforeAll(async () => {
  client = await startClient()
  await client.connect('坊主', 'level 30', 'item 1 20104 1')
})
afterAll(() => client.stop())

test('at midnight the guesses go on to the next round', async () => {
  const window = await client.open(Game.play.sprotClassic, 2)
  const { list } = window.node.getComponentInChildren(ClassicGuessPage)!
  // Kept as a number before midnight, because the list is filled anew when the day turns.
  const { round } = list.datas[0]!.fight
  await client.pass(DAY)
  expect(list.datas[0]!.fight.round).toBe(round + 1)
  // The first button stands for side 1. The choice is checked in the window's data and in the
  // server's role, where guesses are keyed by the fight's uid.
  client.tap((list.getCell(0) as ClassicFightCell).btnGuess[0]!)
  await client.settle()
  expect([list.datas[0]!.side, Object.keys(role().classic.guesses)]).toEqual([1, [list.datas[0]!.fight.uid]])
  Game.play.sprotClassic.close()
})

test('the hall tells how many fights are left, also after one', async () => {
  const { list } = await client.open(Game.play.sports)
  // Fetches the cell and its label on each call, so the second check sees what is shown then.
  const shown = () => (list.getCell(0) as WildModeCell).labLeft.string
  expect(shown()).toBe('剩余免费挑战:5')
  Game.msg.sendSrv(MsgSrvPoint.GetOpponentReq)
  // The rivals reach the client's data with this answer, and the challenge below takes its uid
  // from there.
  await client.settle()
  Game.msg.sendSrv(MsgSrvPoint.Challenge, { uid: Game.data.SportsData.Point.rivals[0]!.uid })
  Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: FuncId.Integral, skip: true })
  await client.settle()
  expect(shown()).toBe('剩余免费挑战:4')
})

test('a victory with all stars tells of the next division', async () => {
  // Five stars are a full division, so one more victory leads from division 1 to 2 with 0 stars.
  // Level 3000 makes that victory certain.
  Object.assign(role().race, { stars: 5 })
  for (const hero of role().heroes) hero.level = 3000
  // The stars were changed behind the client's back; this request brings its data up to date
  // before the challenge.
  Game.msg.sendSrv(MsgSrvPoint.GetpsReq)
  await client.settle()
  Game.play.SportStage.challenge()
  Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: DIVISION_RACE, skip: true })
  await client.settle()
  expect(BattleWinMan.getIns().ui!.labTip.string).toBe('升段啦：切菜工')
  expect(Game.data.SportsData.SportStage.data).toMatchObject({ division: 2, stars: 0 })
})
