/*
 * Checks what a `World` writes to its save folder and what the next `World` on the same folder
 * makes of it. Each test has a temporary folder of its own, and each `open` stands for a start of
 * the server, so whatever a later world knows must have come from the files.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../../server/features'
import { World } from '../../server/world'

let folder: string
const open = () => new World(folder, () => 1_700_000_000_000)

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'saves-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

test('accounts and roles outlive the server, without a word of the password', () => {
  const first = open()
  // The first login of a name creates the account. This name looks like a path, yet its file has
  // to stay inside `folder`, where three files are counted below.
  const token = first.accounts.login('../阿福', 'secret-word')!
  const role = first.roles.create({ account: '../阿福', srvId: 1, name: '阿福', sex: 1 })
  role.player.level = 5
  // `changed` alone leaves the writing to a timer; `save` does it at once.
  first.changed(role)
  first.save()
  expect(readdirSync(folder)).toHaveLength(3)
  const texts = readdirSync(folder).map(file => readFileSync(join(folder, file), 'utf8'))
  // The token isn't stored as text either, though the next world still recognises its owner.
  expect(texts.filter(text => text.includes('secret-word') || text.includes(token))).toEqual([])

  const next = open()
  expect([next.accounts.owner(token), next.accounts.owner('')]).toEqual(['../阿福', null])
  expect(next.accounts.login('../阿福', 'other')).toBeNull()
  expect(next.accounts.login('../阿福', 'secret-word')).not.toBeNull()
  expect(next.roles.of('../阿福')).toEqual([role])
})

test('a damaged save is put aside, and everybody else plays on', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {})
  const first = open()
  const { token, role } = first.enrol('阿福')
  first.enrol('小灶')
  // Finds the account file by its content; the salt right after the name tells it from other files
  // that mention 小灶.
  const [account] = readdirSync(folder).filter(name =>
    readFileSync(join(folder, name), 'utf8').includes('"name":"小灶","salt"'),
  )
  // Three kinds of damage: valid JSON without the needed fields, JSON that breaks off, and a bare
  // null. The role file isn't that of 阿福, whose role is still found below.
  writeFileSync(join(folder, account!), '{"name":"小灶"}')
  writeFileSync(join(folder, 'role-1.json'), '{"id":')
  writeFileSync(join(folder, 'server.json'), 'null')

  const next = open()
  expect([next.accounts.owner(token), next.roles.get(role.id)?.name]).toEqual(['阿福', '阿福'])
  // With the damaged account out of the way the name is free again, so any password is taken as
  // its first.
  expect(next.accounts.login('小灶', 'new')).not.toBeNull()
  const aside = readdirSync(folder).filter(name => name.includes('.broken-'))
  // The damaged files are renamed with their content untouched, so something can still be rescued
  // from them by hand.
  expect(aside.map(name => readFileSync(join(folder, name), 'utf8')).sort()).toEqual([
    'null',
    '{"id":',
    '{"name":"小灶"}',
  ])
  expect(logged).toHaveBeenCalledTimes(3)
  logged.mockRestore()
})

test('a disk that takes nothing for a while stops nobody, and gets everything later', () => {
  // Switched on before the world is opened, so that its timers run on the fake clock.
  vi.useFakeTimers()
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {})
  const world = open()
  const { role } = world.enrol('阿福')
  const file = join(folder, `role-${role.id}.json`)
  // A folder in its place can't be written over.
  rmSync(file)
  mkdirSync(join(file, 'full'), { recursive: true })
  role.player.level = 7
  world.changed(role)
  // The first attempt falls within these two seconds, fails and is logged once.
  vi.advanceTimersByTime(2000)
  expect(logged).toHaveBeenCalledOnce()
  rmSync(file, { recursive: true })
  // No further `changed` is needed: the failed write is tried again by itself within the next ten
  // seconds.
  vi.advanceTimersByTime(10000)
  expect(open().roles.get(role.id)?.player.level).toBe(7)
  logged.mockRestore()
  vi.useRealTimers()
})
