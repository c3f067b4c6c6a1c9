/*
 * Drives the battle movements by hand: `clock.now` is replaced by a variable, and `pass` moves it
 * on in steps of 10 ms, running the timers after each step. The tests begin a movement, let time
 * pass and then look at the target's numbers and at `ended`, where each handler leaves its name
 * when it completes. `now` runs on from test to test, so only differences in time count.
 */
import { beforeEach, expect, test } from 'vitest'
import { clock } from '#engine'
import { Handler } from '#game/base/util/Handler'
import { TimerTool } from '#game/base/util/TimerTool'
import { BattleTween } from '#game/play/battle/BattleTween'
import { StepLoop } from '#game/play/battle/StepLoop'

let now = 1000
let ended: string[] = []
const complete = (name: string) => new Handler(() => ended.push(name))

/** Runs frames of 10 ms. */
function pass(ms: number): void {
  // The end is read once before the first frame. A time between two frames is rounded up: 15 ms
  // would take two.
  for (const end = now + ms; now < end; ) {
    now += 10
    TimerTool.update()
  }
}

beforeEach(() => {
  clock.now = () => now
  BattleTween.clearAll()
  BattleTween.playRate = 1
  ended = []
})

test('moves numbers by their way done and ends exactly, on the first frame at or after the end', () => {
  const actor = { x: 100, y: 0, name: 'a' }
  BattleTween.to(actor, 105, { x: 200, y: -50, complete: complete('there') })
  pass(50)
  expect(actor.x).toBeCloseTo(100 + (50 / 105) * 100)
  pass(50)
  expect(ended).toEqual([])
  // 100 of 105 ms are over. The frame at 110 is the first one past the end, and there the numbers
  // must be exact, not carried beyond their goal.
  pass(10)
  expect([actor, ended]).toEqual([{ x: 200, y: -50, name: 'a' }, ['there']])
})

test.each([0, undefined, Number.NaN, -5, Number.POSITIVE_INFINITY])(
  'a duration of %s ends within the call and sets nothing',
  ms => {
    const actor = { x: 1 }
    expect(BattleTween.to(actor, ms as number, { x: 9, complete: complete('at once') })).toBeNull()
    expect([actor.x, ended]).toEqual([1, ['at once']])
  },
)

test('keys that are no numbers of the target only wait', () => {
  const actor = { name: 'a' } as { name: string; x?: number }
  BattleTween.to(actor as { name: string; x: number }, 100, { x: 5, complete: complete('waited') })
  pass(100)
  expect([actor, ended]).toEqual([{ name: 'a' }, ['waited']])
})

test('a new speed counts for the rest alone', () => {
  BattleTween.playRate = 1.2
  BattleTween.to({}, 1000, { complete: complete('end') })
  // 420 ms at 1.2 cover 504 of the 1000. The other 496 take about 165 ms at speed 3, so 160 are
  // too few and 170 enough.
  pass(420)
  BattleTween.playRate = 3
  pass(160)
  expect(ended).toEqual([])
  pass(10)
  expect(ended).toEqual(['end'])
})

test('speeds that would stop time for ever are not taken', () => {
  for (const rate of [0, -1, Number.NaN]) BattleTween.playRate = rate
  expect(BattleTween.playRate).toBe(1)
})

test('a pause holds the way done; what begins during it runs', () => {
  const actor = { x: 0 }
  BattleTween.to(actor, 100, { x: 100 })
  pass(40)
  BattleTween.pauseAll()
  BattleTween.to({}, 100, { complete: complete('later') })
  pass(5000)
  expect([actor.x, ended]).toEqual([40, ['later']])
  BattleTween.resumeAll()
  pass(50)
  expect(actor.x).toBeCloseTo(90)
  pass(10)
  expect(actor.x).toBe(100)
})

test('what is cleared neither moves on nor completes, also when an end of the same frame clears it', () => {
  const [a, b] = [{ x: 0 }, { x: 0 }]
  BattleTween.to(a, 100, { x: 1, complete: complete('a') })
  BattleTween.to(b, 100, { x: 1, complete: complete('b') })
  pass(50)
  BattleTween.clearTarget(a)
  pass(100)
  expect([a.x, ended]).toEqual([0.5, ['b']])
  // Both end on the same frame, and the end of `a` comes first. Its handler clears `b`, which must
  // then not complete although it is due.
  BattleTween.to(a, 100, { complete: new Handler(() => BattleTween.clearAll()) })
  BattleTween.to(b, 100, { complete: complete('too late') })
  pass(200)
  expect(ended).toEqual(['b'])
})

test('an end may start the same movement anew', () => {
  const actor = { x: 0 }
  const back = new Handler(() => void BattleTween.to(actor, 100, { x: 0, complete: complete('back') }))
  BattleTween.to(actor, 100, { x: 10, complete: back })
  pass(150)
  expect(actor.x).toBe(5)
  pass(50)
  expect([actor.x, ended]).toEqual([0, ['back']])
})

test('nobody can be moved who is not there', () => {
  expect(() => BattleTween.to(null as never, 100)).toThrow('BattleTween:target is null')
})

test('a hundred thousand steps that take no time end within one call', () => {
  const loop = new StepLoop()
  let left = 100000
  const step = () => {
    // With no duration the handler runs inside `to`, so `run` is entered again from within the
    // step. Plain nested calls would overflow the stack at this depth.
    if (--left) BattleTween.to(loop, 0, { complete: new Handler(() => loop.run(step)) })
  }
  loop.run(step)
  expect(left).toBe(0)
})
