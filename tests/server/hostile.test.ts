/*
 * Sends nonsense to the handlers of all features and checks that they answer, do not throw, and
 * leave counts and uids sound. Before each test a furnished player and dice with a fixed seed are
 * put into `one` and `dice`, which the helpers read. `fieldsOf` learns which fields a handler
 * looks at, `anything` fills them, and `wealth` and `pieces` measure the player before and after.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import {
  MsgSrvBag,
  MsgSrvBattle,
  MsgSrvChat,
  MsgSrvGuide,
  MsgSrvHero,
  MsgSrvLogin,
  MsgSrvPlayer,
  MsgSrvWild,
} from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, PropType } from '#game/base/util/def/Type'
import { answer } from '../../server/answer'
import { Dice } from '../../server/battle/dice'
import { features } from '../../server/features'
import { give } from '../../server/goods/bag'
import { isCount } from '../../server/goods/items'
import { gearKinds, itemsOf, type OwnedHero, wornBy } from '../../server/goods/owned'
import { putOn } from '../../server/goods/wear'
import { rowsOf } from '../../server/rows'
import { furnish } from '../../tools/gm'
import { TestPlayer } from './player'

const ROUNDS = 20
/**
 * The strings include a lone surrogate and names that plain objects inherit, which a careless
 * lookup would find. Of the numbers, 1e15 is still a safe integer but ten of them added up are
 * not, and doubling 1e308 gives Infinity.
 */
const junk = [
  ...[null, true, -1, 0, 0.5, 1e15, 1e308, '', '1', '-1', '\ud800', '__proto__', 'constructor'],
  ...[{}, [], [null], [[]], [{}], 'x'.repeat(2000)],
]

let one: TestPlayer
let dice: Dice
/**
 * Relies on a roll below 1. An empty list gives undefined in spite of the `!`, so the player needs
 * items, heroes and mails before their uids can be picked.
 */
const pick = <T>(list: readonly T[]): T => list[Math.floor(dice.roll() * list.length)]!

/** Something that a request might hold: nonsense, small numbers, or what the player really has. */
function anything(depth = 0): unknown {
  const { items, heroes, mails, friends } = one.role
  // One roll decides the kind: 30 in 100 junk, 20 a number from 0 to 7, 10 a tid, 20 a uid or
  // friend, and 10 each a list or an object.
  const kind = dice.roll()
  if (kind < 0.3) return pick(junk)
  if (kind < 0.5) return Math.floor(dice.roll() * 8)
  if (kind < 0.6) return pick([...items, ...heroes]).tid
  // From depth 3 on, whatever would have been a list or an object ends here, which bounds the
  // recursion.
  if (kind < 0.8 || depth > 2) return pick([pick(items).uid, pick(heroes).uid, pick(mails).uid, pick(friends)])
  const inner = () => anything(depth + 1)
  // `inner()` runs once for the filled list, so half of the lists name the same value twice. That
  // is the case handlers easily count double.
  if (kind < 0.9) return dice.chance(50) ? Array(2).fill(inner()) : [inner(), inner()]
  const fields = ['type', 'tid', 'num', 'uid', 'uidList', 'items', 'options', 'funcId', 'positions', 'grids']
  return Object.fromEntries(fields.filter(() => dice.chance(70)).map(field => [field, inner()]))
}

/** What a handler reads of its request. */
function fieldsOf(msg: string): string[] {
  const fields = new Set<string>()
  // Every read is noted and yields undefined. A handler that stops at the first missing field
  // therefore reveals only the fields read up to there.
  const spy = new Proxy({}, { get: (_, field) => void fields.add(String(field)) })
  // This is a real request and may change the player, so callers should renew the role afterwards.
  answer(one.player, msg, spy)
  return [...fields]
}

/** How much the player has of everything. */
function wealth(): Record<string, number> {
  const sums: Record<string, number> = { heroes: one.role.heroes.length }
  // Several stacks of one tid are added up. Worn pieces are not in the bag and so not in these
  // sums.
  for (const { type, tid, num } of one.role.items) sums[`${type}:${tid}`] = (sums[`${type}:${tid}`] ?? 0) + num
  return sums
}

/** Everything that is a thing of its own, whether it lies in the bag or is worn; treasures stay in the bag. */
function pieces(): string[] {
  const { items, heroes } = one.role
  const kinds = gearKinds.filter(type => type !== ItemType.Treasure)
  // Worn gear is added so that taking a piece off only moves it and leaves the length unchanged.
  const worn = heroes.flatMap(hero => kinds.flatMap(type => Object.values(wornBy(hero, type))))
  return [...items, ...heroes, ...worn].map(({ uid }) => uid)
}

beforeEach(() => {
  // Townsfolk answer after a thought.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  one = new TestPlayer()
  // The same seed for each test makes its rolls independent of the tests that ran before it.
  dice = new Dice(1)
  furnish({ world: one.world } as Parameters<typeof furnish>[0], one.role)
  one.world.joined(one.player, one.role, () => {})
  one.ask(MsgSrvLogin.RoleDataInitReq, null)
})
afterEach(() => {
  vi.useRealTimers()
})

/** Requests that are content without an answer. */
const quiet: string[] = [
  MsgSrvPlayer.NoteBookWriteReq,
  MsgSrvGuide.RecordTask,
  MsgSrvChat.ChatPrivateDeleteReq,
  MsgSrvBattle.ResultReq,
  MsgSrvWild.LarderFirstReq,
]

test.each([
  ['somebody with everything', () => {}],
  [
    'a new player',
    () => {
      one = new TestPlayer()
      one.ask(MsgSrvLogin.RoleDataInitReq, null)
    },
  ],
])('%s who asks for nothing that makes sense is answered all the same', (_, come) => {
  // Has to come before `send` is wrapped, because it may put another player into `one`.
  come()
  let answers = 0
  const { send } = one.player
  one.player.send = (msg, body) => {
    answers++
    send(msg, body)
  }
  const silent = features
    .flatMap(({ handlers }) => Object.keys(handlers ?? {}))
    .filter(msg => {
      // Only answers sent during the call count. Collecting the names of silent messages makes a
      // failure list them all.
      answers = 0
      answer(one.player, msg, null)
      return !answers && !quiet.includes(msg)
    })
  expect(silent).toEqual([])
})

test('a list that names something twice, or what no list holds, brings nothing', () => {
  const { role } = one
  const bagOf = (type: number) => itemsOf(role, type).filter(({ lock }) => !lock)
  const [badge] = bagOf(ItemType.Badge).map(({ uid }) => uid)
  const [hero] = role.heroes as [OwnedHero]
  // Puts something on places 1 to 3, so that the requests to take off have something to act on.
  for (const [index, piece] of itemsOf(role, ItemType.Equip).slice(0, 3).entries())
    putOn(one.player, hero, ItemType.Equip, index + 1, piece.uid)
  const [vehicle] = bagOf(ItemType.Vehicle)
  const uid = hero.uid
  const pack = rowsOf(TplType.GiftPack).find(({ type, num }) => type === PropType.ChosenGift && num === 1)!.id
  give(one.player, [{ type: ItemType.Prop, tid: pack, num: 5 }])
  const before = pieces().length
  // Covers the same place as number and as string, names every array has, a plain repeat, numbers
  // that are no index, and two values that are no arrays although they have a length.
  const positions = [[1, '1'], ['length'], ['__proto__'], [1, 1], [1.5], [-1], [null], 'length', { length: 1, 0: 1 }]
  for (const list of positions) {
    const said = JSON.stringify(list)
    const props = wealth()
    one.ask(MsgSrvBag.ItemZXUseReq, { tid: pack, indexes: list as number[], num: 1 })
    expect(wealth(), said).toEqual(props)
    one.ask(MsgSrvHero.EquipOffReq, { heroUid: uid, posList: list as number[] })
    one.ask(MsgSrvHero.SpicesOffReq, { heroUid: uid, posList: list as number[] })
    // Taking off may be partly granted here, which moves pieces into the bag and changes `wealth`.
    // Hence only the number of pieces and their uniqueness are compared.
    expect([pieces().length, new Set(pieces()).size], said).toEqual([before, before])
  }
  const twice = (uid?: string) => [uid!, uid!]
  const worth = (ask: () => void) => {
    const start = structuredClone(role)
    ask()
    const after = JSON.stringify(wealth())
    // Puts the old state back into the same role object, so each request compared starts from
    // equal goods and `role` stays valid.
    one.player.role = Object.assign(role, start)
    return after
  }
  const split = (uids: string[]) => worth(() => one.ask(MsgSrvPlayer.VehicleSplitReq, { uids }))
  const melt = (runeUids: string[]) => worth(() => one.ask(MsgSrvHero.BadgeDecompositionReq, { runeUids }))
  expect([split(twice(vehicle!.uid)), melt(twice(badge))]).toEqual([split([vehicle!.uid]), melt([badge!])])
})

test('whatever a client sends, every handler bears it, no count goes wrong and nothing is there twice', () => {
  const { role } = one
  const start = structuredClone(role)
  const renew = () => {
    // Clones again on each renewal, since requests change the nested objects and would otherwise
    // spoil `start`.
    one.player.role = Object.assign(role, structuredClone(start))
  }
  const messages = features.flatMap(({ handlers, guestHandlers }) => Object.keys({ ...handlers, ...guestHandlers }))
  for (const msg of messages) {
    const fields = fieldsOf(msg)
    for (let round = 0; round < ROUNDS; round++) {
      // Rounds 0 and 10 start afresh. In between, the changes pile up, so later requests meet a
      // player already altered by earlier ones.
      if (round % 10 === 0) renew()
      const given = Object.fromEntries(fields.filter(() => dice.chance(95)).map(field => [field, anything()]))
      // The trip through JSON leaves only what can arrive over a connection; undefined fields
      // vanish, for instance. Round 0 sends a piece of junk in place of the whole body.
      const body = JSON.parse(JSON.stringify(round ? given : pick(junk)))
      const before = wealth()
      const said = `${msg} ${JSON.stringify(body)?.slice(0, 300)}`
      expect(() => answer(one.player, msg, body), said).not.toThrow()
      const after = wealth()
      const counts = Object.values(after)
      // The safe integer test also rules out NaN, Infinity and fractions.
      expect(counts.every(Number.isSafeInteger) && Math.min(...counts) >= 0, said).toBe(true)
      const uids = pieces()
      expect(new Set(uids).size, said).toBe(uids.length)
      for (const field of ['num', 'count'])
        if (fields.includes(field) && !isCount(given[field])) expect(after, said).toEqual(before)
    }
  }
}, 240000)
