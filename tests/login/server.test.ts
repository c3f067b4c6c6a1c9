import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { World } from '../../server/world'

let folder: string
const open = () => new World(folder, () => 1_700_000_000_000)

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'saves-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

test('accounts and roles outlive the server, without a word of the password', () => {
  const first = open()
  const token = first.accounts.login('../阿福', 'secret-word')!
  const role = first.roles.create({ account: '../阿福', srvId: 1, name: '阿福', sex: 1 })
  role.player.level = 5
  first.changed(role)
  first.save()
  expect(readdirSync(folder)).toHaveLength(3)
  const texts = readdirSync(folder).map(file => readFileSync(join(folder, file), 'utf8'))
  expect(texts.filter(text => text.includes('secret-word') || text.includes(token))).toEqual([])

  const next = open()
  expect([next.accounts.owner(token), next.accounts.owner('')]).toEqual(['../阿福', null])
  expect(next.accounts.login('../阿福', 'other')).toBeNull()
  expect(next.accounts.login('../阿福', 'secret-word')).not.toBeNull()
  expect(next.roles.of('../阿福')).toEqual([role])
})

test('a broken save stops the server instead of being written over', () => {
  writeFileSync(join(folder, 'role-1.json'), '{"id":')
  expect(open).toThrow(/role-1.json' is broken/)
})
