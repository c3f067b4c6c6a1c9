/*
 * Tests the element temple from two sides. The first tests work on a connected client and follow
 * doors, fights, sweeps and purchases through the windows. They share one role, and the second of
 * them moves the server's day on, so their order counts. The tests in the describe block send
 * requests as a bare TestPlayer, each with a new guest, and check what the server itself refuses
 * or stores.
 */
import { afterAll, beforeAll, describe, expect, it, test, vi } from 'vitest'
import { MsgSrvBattle, MsgSrvWild } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { BattleWinMan } from '#game/play/battle/win/BattleWinMan'
import { BuyNumToFunctionMan } from '#game/play/buyNumToFunction/BuyNumToFunctionMan'
import { RewardMan } from '#game/play/notice/RewardMan'
import type { ElementTempleCopyCell } from '#game/play/wild/elementTemple/ElementTempleCopyCell'
import { ElementTempleCopyMan } from '#game/play/wild/elementTemple/ElementTempleCopyMan'
import type { ElementTempleCopyView } from '#game/play/wild/elementTemple/ElementTempleCopyView'
import type { Role } from '../../server/feature'
import { startClient, type TestClient } from '../client'
import { depart } from '../position/depart'
import { TestPlayer } from '../server/player'

/** Open on the Wednesday on which tests live, as the one for the dark is. */
const WOOD = 3
/** A hero of the woods, and one of the waters. */
const [LEAF, WAVE] = [30401, 10401]

let client: TestClient
let role: Role
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  client = await startClient()
  // Enrolled before connecting to get hold of the server's role, which the tests strengthen
  // directly.
  role = client.server.world.enrol('坊主').role
  const heroes = [LEAF, LEAF, LEAF].map(tid => `item 1 ${tid} 1`)
  await client.connect('坊主', 'level 40', 'stage 30', 'item 0 1 1000', ...heroes)
  // Comes after the connection, since only then does the role own the heroes handed out by its
  // commands.
  for (const hero of role.heroes) Object.assign(hero, { level: 100, grade: 5 })
})
afterAll(() => client.stop())

const toast = () => client.toasts().at(-1)
const room = () => ElementTempleCopyMan.getIns().ui as ElementTempleCopyView
/**
 * Stages count from 1, cells from 0.
 */
const cell = (stage: number) => room().list.getCell(stage - 1) as ElementTempleCopyCell
/**
 * Tells which button a stage shows: 0 to sweep, 1 to challenge, 2 when it is barred, and -1 if
 * none is active.
 */
const buttons = (stage: number) => {
  const { btnSweep, btnChallenge, btnNo } = cell(stage)
  return [btnSweep, btnChallenge, btnNo].findIndex(({ active }) => active)
}

test('doors open by the day; a stage is won, swept, and goes on after a purchase', async () => {
  const temple = await client.open(Game.play.elementTemple)
  // On a Wednesday the third and the sixth room are open, as the two true values at places 2 and 5
  // say.
  expect(temple.changeNodes.map(({ active }) => active)).toEqual([false, false, true, false, false, true])
  client.tap(temple.doors[0]!)
  expect(toast()).toBe('每周1,周4,周7才会开启水族禁地')
  client.tap(temple.doors[6]!)
  expect(toast()).toBe('敬请期待')
  client.tap(temple.doors[WOOD - 1]!)
  await client.settle()
  expect([1, 2, 3].map(buttons)).toEqual([1, 2, 2])

  await depart(client, cell(1).btnChallenge)
  expect(Game.play.battle.opened).toBe(true)
  // The id of the fight is that of the temple plus the number of the room. Skipping ends the fight
  // at once instead of playing it out.
  Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId: FuncId.ElementTemple + WOOD, skip: true })
  await client.settle()
  expect(BattleWinMan.getIns().ui!.labTitle.string).toBe('木族禁地')
  BattleWinMan.getIns().close()
  Game.play.battle.close()
  await client.settle()
  // Winning stage 1 turns its button into a sweep and opens stage 2 for a challenge. One attempt
  // is left.
  expect([buttons(1), buttons(2), room().num.string]).toEqual([0, 1, '1'])

  // Uses the last attempt, so the dot on the door and the one of the whole temple both go out.
  client.tap(cell(1).btnSweep)
  await client.settle()
  RewardMan.getIns().close()
  expect([room().num.string, temple.dots[WOOD - 1]!.active, DotTool.isShow(DotType.ElementTempled)]).toEqual([
    '0',
    false,
    false,
  ])
  // With no attempt left the same button leads to the purchase, and confirming it carries out the
  // sweep. Of the 1000 at the start, 35 were added by rewards and 50 paid, which makes 985.
  client.tap(cell(1).btnSweep)
  await client.settle()
  client.tap(BuyNumToFunctionMan.getIns().ui!.yes)
  await client.settle()
  RewardMan.getIns().close()
  expect([Game.data.elementTempleData.getCanBuyTZNum(), Game.data.bag.wealth.getNum(1)]).toEqual([2, 1000 + 35 - 50])
})

test("doors follow the server's day, whatever the device takes for today", async () => {
  Game.play.elementTemple.close()
  // Moves the server from Wednesday to Thursday, when the first and the fourth room are open. That
  // agrees with the days 1, 4 and 7 in the toast above.
  await client.gm('days 1')
  const temple = await client.open(Game.play.elementTemple)
  expect(temple.changeNodes.map(({ active }) => active)).toEqual([true, false, false, true, false, false])
})

describe('the temple', () => {
  // Sends a challenge, or a sweep with mop, and returns how many fights the server started for it:
  // 0 means refused.
  const ask = (guest: TestPlayer, type: number, stage = 1, mop = false) => {
    guest.ask(MsgSrvWild.ElementTempleAttCopyReq, { type, stage, mop })
    return guest.told(MsgSrvBattle.PlayRec).length
  }

  it('refuses closed rooms, later stages and teams without heroes of its camp, and takes no attempt for it', () => {
    const guest = new TestPlayer()
    guest.role.player.level = 40
    const [hero] = guest.role.heroes
    hero!.tid = WAVE
    for (const other of guest.role.heroes.slice(1)) other.tid = WAVE
    // Room 1 is closed on this day and room 9 does not exist. The three requests for the wood room
    // come from a team of water heroes only, and two of them also ask for a stage or a sweep not
    // yet earned.
    expect([ask(guest, 1), ask(guest, WOOD), ask(guest, WOOD, 2), ask(guest, WOOD, 1, true), ask(guest, 9)]).toEqual([
      0, 0, 0, 0, 0,
    ])
    // A role that has made no attempt may have no record at all, which counts as 0 here.
    expect(guest.role.attempts[FuncId.ElementTemple]?.freeTimes[1] ?? 0).toBe(0)
    // A single hero of the right camp is enough to be let in.
    hero!.tid = LEAF
    expect(ask(guest, WOOD)).toBe(1)
  })

  it('keeps what was won by somebody who left before the end of the fight', () => {
    const guest = new TestPlayer()
    guest.role.player.level = 40
    for (const hero of guest.role.heroes) Object.assign(hero, { tid: LEAF, level: 100, grade: 5 })
    ask(guest, WOOD)
    // No result was asked for, yet the win is stored already. Only the report of it is held back.
    expect([guest.role.temple[WOOD], guest.told(MsgSrvWild.ElementTempleChallengeRec)]).toEqual([1, []])
  })
})
