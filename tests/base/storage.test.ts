/*
 * Checks how StorageTool keeps its one record under the key 'larder', from the scrambled text up
 * to the write on a native device. open() stands for a restart: a fresh instance has to read what
 * the last one stored. The time in now runs on through all tests and moves only through pass(),
 * which also ticks the director so that delayed work gets its turn.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { clock, director, storage, TestHost } from '#engine'
import { StorageTool } from '#game/base/util/StorageTool'
import { scramble, unscramble } from '#game/base/util/scramble'

const EMPTY = '@ye1J2cyVUSiQiOIifQ=='
let now = 1
const pass = (ms: number) => {
  now += ms
  director.tick()
}
/** A new run of the client on the same device. */
function open(): StorageTool {
  Object.assign(StorageTool, { ins: null })
  return StorageTool.instance
}
beforeEach(() => {
  clock.now = () => now
  storage.remove('larder')
})

test('the record is stored scrambled and read back, also plain text and beyond the basic plane', () => {
  expect(`@${scramble('{"userID":""}')}`).toBe(EMPTY)
  for (const text of ['{}', '{"a":"中文é😀"}', 'x'.repeat(100)]) expect(unscramble(scramble(text))).toBe(text)
  storage.set('larder', '{"userID":"u","u":{"volume":3}}')
  expect(open().getConfigData('volume', 1)).toBe(3)
  // The first has the mark but no readable body, the second and third are JSON but no record, and
  // the last breaks off. Each has to end as an empty user id, not as an error.
  for (const broken of ['@***', 'null', '[1]', '{']) {
    storage.set('larder', broken)
    expect(open().getUserID()).toBe('')
  }
})

test('each account keeps its own settings, and empty values read as the default', () => {
  const first = open()
  first.setUserID('a')
  first.setConfigData('k', 5)
  first.setConfigData('zero', 0)
  expect(first.getConfigData('zero', 'default')).toBe('default')
  first.setUserID('b')
  expect(first.getConfigData('k')).toBeUndefined()
  const again = open()
  expect(again.getUserID()).toBe('b')
  again.setUserID('a')
  expect(again.getConfigData('k')).toBe(5)
})

test('a user id cannot hide the record itself', () => {
  const store = open()
  store.setUserID('good')
  store.setConfigData('k', 1)
  store.setGlobalData('seen', 7)
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {})
  // Names that every object inherits, the record's own userID field and a global key: none may
  // become an account, so reads give the default.
  for (const id of ['__proto__', 'userID', 'constructor', 'toString', 'seen']) {
    store.setUserID(id)
    store.setConfigData('polluted', 1)
    expect(store.getConfigData('k', 'none')).toBe('none')
  }
  expect(logged).toHaveBeenCalledWith('no account can not save')
  logged.mockRestore()
  expect('polluted' in {}).toBe(false)
  expect(store.getGlobalData('seen')).toBe(7)
  store.setUserID('good')
  expect(open().getConfigData('k')).toBe(1)
})

test('changes are written once, within five seconds; a native device has a file for them', () => {
  const device = new TestHost()
  const store = open()
  store.setUserID('a')
  const write = vi.spyOn(device.files, 'write')
  pass(5000)
  store.setConfigData('k', 1)
  store.setConfigData('k', 2)
  expect(write).not.toHaveBeenCalled()
  pass(5000)
  // Leaves time for a surplus write, which the count of one rules out.
  pass(5000)
  expect(write).toHaveBeenCalledTimes(1)
  expect(write.mock.calls[0]![0]).toBe('/data/conf')
  expect(open().getConfigData('k')).toBe(2)
  device.leave()
})
