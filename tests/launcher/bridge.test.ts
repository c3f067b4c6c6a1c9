/*
 * Checks both directions of the bridge between client and host: `KVSDK` methods that become host
 * calls, and operations the host names through `execute`. Each test begins with a fresh host and a
 * fresh `KVSDK`, and `calls` turns the host's records into plain lists for comparison.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { keyboard, TestHost } from '#engine'
import { KVSDK } from '../../src/launcher/kvsdk'

let host: TestHost
let sdk: KVSDK
/**
 * Reads `host` at the time of the call, so after a test has replaced the host only the calls to
 * the new one are seen.
 */
const calls = () => host.calls.map(({ method, args }) => [method, ...args])

beforeEach(() => {
  host = new TestHost()
  sdk = new KVSDK()
  vi.spyOn(console, 'log').mockImplementation(() => {})
})
afterEach(() => {
  // The keyboard outlives a test, so a listener left on it could report a later key press as well.
  keyboard.off('keyup')
  host.leave()
  vi.restoreAllMocks()
})

test('the host gets orders and reports as text; signatures stay out of the log', () => {
  sdk.pay({ id: 7, item: '糖' })
  sdk.submit({ type: 1, signature: 'secret' })
  // Sharing makes no host call: the list below ends with the submit.
  sdk.share({ any: 1 })
  expect(calls()).toEqual([
    ['pay', '{"id":7,"item":"糖"}'],
    ['submit', '{"type":1,"signature":"secret"}'],
  ])
  expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain('secret')
})

test('the answer of a login goes to the latest caller', () => {
  const [first, second] = [0, 1].map(() => ({ success: vi.fn(), fail: vi.fn() }))
  sdk.login(first!)
  // The second login takes the place of the first, whose callbacks are dropped without an answer.
  sdk.login(second!)
  sdk.execute({ funcName: 'onLoginSuccss', param: { gameId: '1', channelCode: '2' } })
  expect(first!.success).not.toHaveBeenCalled()
  expect(second!.success).toHaveBeenCalledWith({ gameId: '1', channelCode: '2' })
})

test('the host reaches the listed operations and nothing else', () => {
  // Inherited members, `execute` itself, a public method that isn't listed and an unknown name are
  // all ignored without an error.
  for (const funcName of ['constructor', 'execute', 'toString', 'loadSubpackage', 'nothing']) sdk.execute({ funcName })
  expect([calls(), host.restarts]).toEqual([[], 0])
  sdk.execute({ funcName: 'onLogout' })
  expect(host.restarts).toBe(1)
})

test('switching the account starts the client anew: through the host, and at once in a browser', () => {
  sdk.logout()
  // With a host, `logout` only passes the wish on; the restart waits for the host to report
  // `onLogout`.
  expect([calls(), host.restarts]).toEqual([[['logout']], 0])
  host.leave()
  host = new TestHost({ isBrowser: true, isNative: false })
  sdk.logout()
  expect([calls(), host.restarts]).toEqual([[], 1])
})

test('the back key of the device goes to the host, other keys do not', () => {
  for (const key of ['a', 'GoBack']) {
    keyboard.press(key)
    keyboard.release(key)
  }
  expect(calls()).toEqual([['back']])
})

test('a mini game loads its two packages in turn and reports a failure', () => {
  const loaded: string[] = []
  const result = { success: vi.fn(), fail: vi.fn() }
  // An empty `broken` matches no package, so both load. With 'base' broken, 'play' is never asked
  // for, which is why only one name follows the first two.
  const load = (broken: string) => {
    host.leave()
    host = new TestHost({
      loadPackage: (name, done) => {
        loaded.push(name)
        done(name !== broken)
      },
    })
    sdk.loadSubpackage(result)
  }
  load('')
  expect([loaded, result.success.mock.calls, result.fail.mock.calls]).toEqual([['base', 'play'], [[{}]], []])
  load('base')
  expect([loaded.slice(2), result.fail.mock.calls]).toEqual([['base'], [[{}]]])
})
