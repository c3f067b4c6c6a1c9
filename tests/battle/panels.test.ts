/*
 * Opens the windows around a fight and works them as a player or developer would, by taps or by
 * calling their click handlers. The buff lists and the debug panel need a battle view that is
 * already open, while the launcher sends a request and then waits for a record to arrive. Windows
 * load asynchronously, so `loaded` has to be awaited before their `ui` is used.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest'
import { type Node, TouchType } from '#engine'
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import { Handler } from '#game/base/util/Handler'
import { BattleDebugMan } from '#game/play/battle/BattleDebugMan'
import { BattleTween } from '#game/play/battle/BattleTween'
import { BattleBuffMan } from '#game/play/battle/buff/BattleBuffMan'
import { BattleBuffOneMan } from '#game/play/battle/buff/BattleBuffOneMan'
import type { BattleBuffCell, BattleBuffCell1, BattleBuffCell2 } from '#game/play/battle/buff/cells'
import { ResultType } from '#game/play/battle/record'
import { buffs } from '../../content/moves/buffs'
import { tap } from '../ui/game'
import { Game, loaded, note, open, record, said, startStage } from './stage'

beforeAll(startStage)
beforeEach(() => {
  // The windows are shared by all tests, so one left open would carry its state into the next
  // test.
  for (const window of [Game.play.battle, BattleBuffMan.getIns(), BattleBuffOneMan.getIns()]) window.close()
  said.length = 0
})

test('the buffs of a fight: by slot, ten kinds at most, and all of them in words', async () => {
  const kinds = Object.values(buffs).slice(0, 12)
  expect(kinds).toHaveLength(12)
  // The fourth kind is put on three times, with `rr` 0, 5 and 3. The other eleven come once, with
  // 0.
  const put = [...kinds, kinds[3]!, kinds[3]!].map(({ id }, index) => ({
    type: ResultType.BUFF_ADD,
    pid: 101,
    buff: { pid: index, tid: id, casterPid: 1, ra: 1, rr: index < 12 ? 0 : index === 12 ? 5 : 3 },
  }))
  const wait = { actorPid: 999, type: 0 } as const
  const view = await open(record([[note(...put, { type: ResultType.DEAD, pid: 102 }), wait]], { watchTimes: 1 }))
  tap(view.btnBuff.node)
  await loaded()
  const { list1 } = BattleBuffMan.getIns().ui!
  const slots = list1.datas.map(({ pos }) => pos)
  expect(slots).toEqual([...slots].sort((a, b) => a - b))
  const cellOf = (pid: number) => list1.cells[list1.datas.findIndex(entry => entry.pid === pid)] as BattleBuffCell
  expect(cellOf(102).die.active).toBe(true)
  const { list } = cellOf(101)
  // The list goes by id and not by the order in which the buffs were put on. It stops after ten,
  // so the stacked kind must be among the first ten ids for its cell to exist.
  const ids = kinds.map(({ id }) => id).sort((a, b) => a - b)
  expect(list.datas.map(({ tpl }) => tpl.id)).toEqual(ids.slice(0, 10))
  const stacked = ids.indexOf(kinds[3]!.id)
  expect((list.cells[stacked] as BattleBuffCell1).num.string).toBe('3')

  list.node.emit(TouchType.End)
  await loaded()
  const lines = BattleBuffOneMan.getIns().ui!.list.cells as BattleBuffCell2[]
  expect(lines).toHaveLength(12)
  expect(lines[stacked]!.labName.string).toBe(`【${kinds[3]!.name}】*3`)
  // Three instances share one line with one term, here 4 rounds. Kinds whose `rr` is 0 show no
  // term, as the next line checks.
  expect(lines[stacked]!.labCD.string).toBe('4回合后失效')
  // The remainder leads back to the first line should the stacked kind be the last of the twelve.
  expect(lines[(stacked + 1) % 12]!.labCD.string).toBe('')

  // They don't stay in front of what follows the fight.
  view.emitClose()
  expect([BattleBuffMan.getIns().opened, BattleBuffOneMan.getIns().opened]).toEqual([false, false])
})

test('developers change the speed, hold the fight and jump within it', async () => {
  const { play } = await open(record())
  const jumps: number[] = []
  const man = BattleDebugMan.getIns()
  man.open({ play: play!, gotoRound: new Handler((round: number) => jumps.push(round)) })
  await loaded()
  const panel = man.ui!
  // Its buttons are small and lie over each other while they are folded away.
  const press = (...buttons: Node[]) => {
    for (const currentTarget of buttons) panel.onClick({ currentTarget } as never)
  }
  const rate = (text: string, button: Node) => {
    panel.inputRate.string = text
    press(button)
    return [panel.inputRate.string, BattleTween.playRate]
  }
  // The big step is 1 and would lead below zero from 0.5, so the speed falls back to 1.0. From 1.2
  // it gives 2.2. Text that is no number stays in the field and leaves the speed alone.
  expect(rate('0.5', panel.btnMuchSlower)).toEqual(['1.0', 1])
  expect(rate('0.15', panel.btnSlower)).toEqual(['0.1', 0.1])
  expect(rate('1.2', panel.btnMuchFaster)).toEqual(['2.2', 2.2])
  expect(rate('fast', panel.btnSetRate)).toEqual(['fast', 2.2])

  // Pausing twice still means paused: the button doesn't toggle, and only the one for resuming is
  // left to see.
  press(panel.btnPause, panel.btnPause)
  expect([panel.paused, panel.btnPause.active, panel.btnResume.active]).toEqual([true, false, true])
  // There is nothing before round 1, so `btnPrevious` stays there. The field counts from 1 and the
  // handler from 0, and a jump also ends the pause.
  press(panel.btnFirst, panel.btnPrevious, panel.btnGoto)
  expect([panel.inputRound.string, panel.paused]).toEqual(['1', false])
  press(panel.btnLast, panel.btnNext, panel.btnGoto)
  panel.inputRound.string = '99'
  press(panel.btnGoto)
  // Three presses of `btnGoto` make two jumps, because round 99 lies beyond the record and is
  // passed over.
  expect(jumps).toEqual([0, play!.rounds.length - 1])
  Game.play.battle.close()
  expect(man.opened).toBe(false)
})

test('the test launcher lets two line-ups fight, also while it is closed', async () => {
  const { battleTest, battle } = Game.play
  battleTest.open()
  await loaded()
  const view = battleTest.ui!
  const [first, second] = view.list.datas
  view.inputFilter.string = String(second!.id)
  view.onClick({ currentTarget: view.btnFilter } as never)
  expect(view.list.datas).toContain(second)
  expect(view.list.datas).not.toContain(first)
  // The first line-up was already chosen for the left side and stays so although the filter hides
  // it. The click on a cell then fills the right side.
  tap(view.toggleRight.node)
  expect(view.toggleLeft.isChecked).toBe(false)
  view.list.node.emit('uiCellClick', 0, second)
  tap(view.btnFight)
  const { TestBattleReq, PlayRec } = MsgSrvBattle
  expect(said.filter(([id]) => id === TestBattleReq)).toEqual([[TestBattleReq, { idA: first!.id, idB: second!.id }]])
  battleTest.close()
  // With the launcher closed, a record for 5700 opens nothing. One for 1100 opens the battle view
  // all the same.
  Game.msg.exeMsg({ msg: PlayRec, body: { funcId: 5700, play: record() } })
  expect(battle.opened).toBe(false)
  Game.msg.exeMsg({ msg: PlayRec, body: { funcId: 1100, play: record() } })
  await loaded()
  expect([battle.opened, battle.ui!.endClose, battle.ui!.videoType]).toEqual([true, false, 2])
})
