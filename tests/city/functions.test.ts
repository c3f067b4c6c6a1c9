/*
 * Checks the rules by which features open, using a few made-up table rows and no server. Each test
 * starts from a new state that records raised messages and toasts, and from a new FuncMan on top
 * of it. The tests then change level, vip, story or clock, and read which features were announced
 * and which refusals the player was shown.
 */
import { beforeEach, expect, test } from 'vitest'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { CommonMan } from '#game/play/common/CommonMan'
import { FuncMan } from '#game/play/func/FuncMan'
import { startState } from '../data/state'

/**
 * A zero sets no condition. Row 20 has two, which shows the order in which they are checked, and
 * row 10 waits for the server's third day.
 */
const rows = [
  { id: 10, serverDay: 3, level: 0, vip: 0, zhuXianId: 0 },
  { id: 20, serverDay: 0, level: 30, vip: 3, zhuXianId: 0 },
  { id: 30, serverDay: 0, level: 0, vip: 2, zhuXianId: 0 },
  { id: 40, serverDay: 0, level: 0, vip: 0, zhuXianId: 7 },
  { id: 50, serverDay: 0, level: 10, vip: 0, zhuXianId: 0 },
]
let state: ReturnType<typeof startState>
let func: FuncMan
const opened = () =>
  state.raised.filter(([id]) => id === 'func.open').map(([, body]) => (body as { funcId: number }).funcId)

beforeEach(() => {
  state = startState({
    [TplType.FuncOpen]: rows,
    [TplType.ZhuXian]: [{ id: 7, section: '1-7' }],
    [TplType.VipPrivilege]: [{ id: 0 }],
    [TplType.MasterUpGrade]: [{ id: 1, exp: 1 }],
  })
  func = new FuncMan()
  // Equal times put the server on its first day, so row 10 stays shut.
  Game.data.server.openTime = Game.data.server.nowTime = 1e12
})

/** What the server sends of a player, as far as it matters here. */
function know({ level = 1, stage = 0 }: { level?: number; stage?: number }): void {
  // The level is written past any event and before the story id, so it is in place by the time the
  // id is noticed.
  Object.assign(Game.data.player, { _level: level })
  Game.data.zhuXian.id = stage
}

test('nothing is open until level and story are known; then whatever has no row is, and it is said once', () => {
  // Either answer being true would make the whole expression true, so this holds both features
  // shut, even the one without a row.
  expect(func.checkOpen(20) || func.checkOpen(999)).toBe(false)
  Game.msg.sendCli('player.levelChange', { init: true })
  expect(func.funcIds).toBeUndefined()
  know({ level: 12 })
  // Level 12 meets only row 50, which asks for 10.
  expect([...func.funcIds!]).toEqual([50])
  expect(func.checkOpen(999)).toBe(true)
  expect(state.raised.filter(([id]) => id === 'func.init')).toHaveLength(1)
  expect(opened()).toEqual([])
})

test.each([
  [10, {}, '开服3天开启'],
  [20, { level: 20 }, '主角等级30级开启'],
  [20, { level: 30 }, 'vip等级3级开启'],
  [40, { stage: 6 }, '完成主线1-7开启'],
])('a refusal of %i names the first thing missing', (id, player, text) => {
  know(player)
  // The second argument keeps the refusal quiet; without it the same check shows one toast.
  expect(func.checkOpen(id, false)).toBe(false)
  expect(state.toasts).toEqual([])
  expect(func.checkOpen(id)).toBe(false)
  expect(state.toasts).toEqual([text])
})

test('features open one by one in the order of their ids, and never close', () => {
  know({})
  Object.assign(Game.data.player, { _level: 40, _vip: 5 })
  Game.msg.sendCli('player.levelChange', { init: false })
  // Row 10 still lacks the day and row 40 the story.
  expect(opened()).toEqual([20, 30, 50])
  // Falling back to level 1 must not close row 20, which asked for 30.
  Object.assign(Game.data.player, { _level: 1 })
  Game.data.zhuXian.id = 7
  expect(opened()).toEqual([20, 30, 50, 40])
  expect(func.checkOpen(20)).toBe(true)
})

test('the calendar sets the clock and calls the day, the week and the month apart', () => {
  // Created only for the handlers that it registers.
  new CommonMan()
  const day = 86400000
  for (const type of [2, 1, 9, 3]) Game.msg.exeMsg({ msg: '10000.100', body: { time: 1e12 + 2 * day, type } })
  expect(state.raised.map(([id]) => id).filter(id => id.startsWith('common.'))).toEqual([
    'common.crossWeek',
    'common.crossDay',
    'common.crossMonth',
  ])
  // The opening day counts as the first, so two days later it is the third.
  expect(Game.data.server.openDay).toBe(3)
})
