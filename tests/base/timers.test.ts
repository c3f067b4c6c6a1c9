/*
 * Checks the scheduling of TimerTool, where a callback is known by the pair of owner and function.
 * Nothing runs by itself: at() sets the time and makes one update, which is one pass and one
 * frame. TimerTool is shared by all tests, so owner() remembers each owner it hands out and
 * beforeEach clears their callbacks.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { clock } from '#engine'
import { TimerTool } from '#game/base/util/TimerTool'

let now = 0
const runs: string[] = []
const at = (time: number) => {
  now = time
  TimerTool.update()
}
const owners: object[] = []
const owner = (fields = {}) => {
  owners.push({ ...fields })
  return owners.at(-1)!
}
const note = (name: string) => () => void runs.push(`${name}@${now}`)

beforeEach(() => {
  clock.now = () => now
  now = 0
  for (const o of owners.splice(0)) TimerTool.clearAll(o)
  runs.length = 0
})

test('a loop runs once after a stall and goes on at its own grid', () => {
  TimerTool.loop(1000, owner(), note('a'))
  // At 10500 the loop is nine runs behind but makes only one. The next is due at 11000, on the
  // grid of the start, not at 11500.
  for (const time of [999, 1000, 10500, 10999, 11000]) at(time)
  expect(runs).toEqual(['a@1000', 'a@10500', 'a@11000'])
})

test('scheduling a pair again postpones it; other owners and functions go on', () => {
  const [one, two] = [owner(), owner()]
  const f = note('f')
  TimerTool.once(50, one, f)
  TimerTool.once(50, two, f)
  TimerTool.once(50, one, note('g'))
  now = 30
  // Only this pair starts over, now due at 30 + 50 = 80. The same function for the other owner
  // still runs at 50.
  TimerTool.once(50, one, f)
  at(50)
  expect(runs).toEqual(['f@50', 'g@50'])
  at(80)
  expect(runs.at(-1)).toBe('f@80')
  at(500)
  expect(runs).toHaveLength(3)
})

test('clearing all of an owner ends both kinds of its callbacks, and nobody else’s', () => {
  const [one, two] = [owner(), owner()]
  for (const [who, name] of [
    [one, 'one'],
    [two, 'two'],
  ] as const) {
    TimerTool.loop(10, who, note(name))
    TimerTool.frameLoop(1, who, note(`${name} frame`))
  }
  TimerTool.clearAll(one)
  at(10)
  expect(runs).toEqual(['two@10', 'two frame@10'])
})

test('no delay calls at once with the arguments, and a failure reaches the caller', () => {
  const call = vi.fn()
  TimerTool.loop(0, null, call, ['a', 2])
  expect(call.mock.calls).toEqual([['a', 2]])
  const fail = () => {
    throw new Error('mine')
  }
  // With no delay the call is direct, so the error reaches the caller; an error within a pass is
  // logged instead.
  expect(() => TimerTool.once(0, null, fail)).toThrow('mine')
})

describe('within a pass', () => {
  test('a callback may clear itself and one behind it, and what it adds waits', () => {
    const me = owner()
    const second = note('second')
    const first = () => {
      // Both loops are due at 20, but the first removes the second before its turn. Frame
      // callbacks come after timed ones in a pass, so the added frame still runs at 20, while the
      // added timer waits for the next update.
      runs.push('first')
      TimerTool.clear(me, first)
      TimerTool.clear(me, second)
      TimerTool.once(1, me, note('later'))
      TimerTool.frameOnce(1, me, note('frame'))
    }
    TimerTool.loop(10, me, first)
    TimerTool.loop(10, me, second)
    at(20)
    expect(runs).toEqual(['first', 'frame@20'])
    at(40)
    expect(runs).toEqual(['first', 'frame@20', 'later@40'])
  })

  test('a failing callback is logged and keeps its schedule; a destroyed owner is dropped', () => {
    const logged = vi.spyOn(console, 'error').mockImplementation(() => {})
    const gone = owner({ isValid: true }) as { isValid: boolean }
    const bad = vi.fn(() => {
      throw new Error('no')
    })
    TimerTool.loop(10, owner(), bad)
    TimerTool.loop(10, gone, note('gone'))
    // An interval of 2 means every second pass, here those at 20 and 40.
    TimerTool.frameLoop(2, owner(), note('frames'))
    at(10)
    gone.isValid = false
    at(20)
    at(30)
    at(40)
    expect(bad).toHaveBeenCalledTimes(4)
    expect(logged.mock.calls[0]![0]).toBe('TimerTool中调用发生错误')
    expect(runs).toEqual(['gone@10', 'frames@20', 'frames@40'])
    logged.mockRestore()
  })
})
