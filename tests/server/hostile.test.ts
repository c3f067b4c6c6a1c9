import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { MsgSrvLogin } from '#game/base/msg/MsgDef'
import { answer } from '../../server/answer'
import { Dice } from '../../server/battle/dice'
import { features } from '../../server/features'
import { isCount } from '../../server/goods/items'
import { furnish } from '../../tools/gm'
import { TestPlayer } from './player'

const ROUNDS = 20
const junk = [
  ...[null, true, -1, 0, 0.5, 1e15, 1e308, '', '1', '-1', '\ud800', '__proto__', 'constructor'],
  ...[{}, [], [null], [[]], [{}], 'x'.repeat(2000)],
]

let one: TestPlayer
let dice: Dice
const pick = <T>(list: readonly T[]): T => list[Math.floor(dice.roll() * list.length)]!

/** Something that a request might hold: nonsense, small numbers, or what the player really has. */
function anything(depth = 0): unknown {
  const { items, heroes, mails, friends } = one.role
  const kind = dice.roll()
  if (kind < 0.3) return pick(junk)
  if (kind < 0.5) return Math.floor(dice.roll() * 8)
  if (kind < 0.6) return pick([...items, ...heroes]).tid
  if (kind < 0.8 || depth > 2) return pick([pick(items).uid, pick(heroes).uid, pick(mails).uid, pick(friends)])
  const inner = () => anything(depth + 1)
  if (kind < 0.9) return dice.chance(50) ? Array(2).fill(inner()) : [inner(), inner()]
  const fields = ['type', 'tid', 'num', 'uid', 'uidList', 'items', 'options', 'funcId', 'positions', 'grids']
  return Object.fromEntries(fields.filter(() => dice.chance(70)).map(field => [field, inner()]))
}

/** What a handler reads of its request. */
function fieldsOf(msg: string): string[] {
  const fields = new Set<string>()
  const spy = new Proxy({}, { get: (_, field) => void fields.add(String(field)) })
  answer(one.player, msg, spy)
  return [...fields]
}

/** How much the player has of everything. */
function wealth(): Record<string, number> {
  const sums: Record<string, number> = { heroes: one.role.heroes.length }
  for (const { type, tid, num } of one.role.items) sums[`${type}:${tid}`] = (sums[`${type}:${tid}`] ?? 0) + num
  return sums
}

beforeEach(() => {
  // Townsfolk answer after a thought.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  one = new TestPlayer()
  dice = new Dice(1)
  furnish({ world: one.world } as Parameters<typeof furnish>[0], one.role)
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
})
afterEach(() => {
  vi.useRealTimers()
})

test('whatever a client sends, every handler bears it, no count goes wrong and nothing is there twice', () => {
  const { role } = one
  const start = structuredClone(role)
  const renew = () => {
    one.player.role = Object.assign(role, structuredClone(start))
  }
  const messages = features.flatMap(({ handlers, guestHandlers }) => Object.keys({ ...handlers, ...guestHandlers }))
  for (const msg of messages) {
    const fields = fieldsOf(msg)
    for (let round = 0; round < ROUNDS; round++) {
      if (round % 10 === 0) renew()
      const given = Object.fromEntries(fields.filter(() => dice.chance(95)).map(field => [field, anything()]))
      const body = JSON.parse(JSON.stringify(round ? given : pick(junk)))
      const before = wealth()
      const said = `${msg} ${JSON.stringify(body)?.slice(0, 300)}`
      expect(() => answer(one.player, msg, body), said).not.toThrow()
      const after = wealth()
      const counts = Object.values(after)
      expect(counts.every(Number.isSafeInteger) && Math.min(...counts) >= 0, said).toBe(true)
      const uids = [...role.items, ...role.heroes].map(({ uid }) => uid)
      expect(new Set(uids).size, said).toBe(uids.length)
      for (const field of ['num', 'count'])
        if (fields.includes(field) && !isCount(given[field])) expect(after, said).toEqual(before)
    }
  }
})
