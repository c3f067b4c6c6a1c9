/*
 * Exercises the bag: giving, finding, paying and removing things, and the messages that tell the
 * client. Goods and prices are written as type:tid:num, joined by #, and reach the player through
 * give or reward. Payment first checks the whole need and then takes it, so the tests compare the
 * counts before and after a refusal. Reading messages with told also clears them, which some tests
 * use to leave out what the setup sent.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgSrvBag, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { give, remove, reward } from '../../server/goods/bag'
import { payChosen } from '../../server/goods/chosen'
import { kinds } from '../../server/goods/kinds'
import { countOf, findItem, wornBy } from '../../server/goods/owned'
import { pay } from '../../server/goods/pay'
import { rowsOf } from '../../server/rows'
import { TestPlayer } from './player'

let one: TestPlayer
beforeEach(() => {
  one = new TestPlayer()
})
const count = (type: number, tid: number) => countOf(one.role, type, tid)

test('every kind can be given, found and taken away', () => {
  // The keys of an object are strings, so the type is turned back into a number below.
  for (const [type, { table, added }] of Object.entries(kinds)) {
    const kind = Number(type)
    const { id } = rowsOf(table).at(-1) as { id: number }
    const before = count(kind, id)
    const [thing] = give(one.player, [{ type: kind, tid: id, num: 2 }])
    // Two are given, whether as one stack or as two pieces, and told in a single message.
    expect([kind, count(kind, id) - before, one.told(added).length]).toEqual([kind, 2, 1])
    remove(one.player, [thing!.uid])
    expect(one.told(MsgSrvBag.DeleteRec)).toEqual([{ type: kind, uidList: [thing!.uid] }])
  }
})

test('a price is paid in full or not at all', () => {
  give(one.player, '0:0:100#3:100001:5#2:101:1')
  const gold = count(0, 0)
  // Three times the price needs 6 of the prop and 5 are there. The 30 gold would suffice, but must
  // stay untouched.
  expect(pay(one.player, '0:0:10#3:100001:2', 3)).toBe(false)
  expect(one.told(MsgSrvNotice.ShortageRec)).toEqual([{ item: { type: 3, tid: 100001, num: 6 } }])
  // One row named twice is one need.
  expect(pay(one.player, '3:100001:3#3:100001:3')).toBe(false)
  expect([count(0, 0), count(3, 100001)]).toEqual([gold, 5])
  // Drops the changes told so far, so that the next check sees those of the payment alone.
  one.told(MsgSrvBag.ChangeNumRec)
  expect(pay(one.player, `0:0:${gold}#3:100001:5`)).toBe(true)
  const purse = one.role.items.find(item => item.type === 0 && item.tid === 0)!
  expect(one.told(MsgSrvBag.ChangeNumRec)).toEqual([{ type: 0, changes: [{ uid: purse.uid, num: 0 }] }])
  // Gold that runs out keeps its row with 0, as the purse shows; a prop that runs out loses its
  // row.
  expect([count(0, 0), one.role.items.some(({ tid }) => tid === 100001)]).toEqual([0, false])
  // Both '0' and null are prices of nothing and count as paid.
  expect([pay(one.player, '0'), pay(one.player, null)]).toEqual([true, true])
})

test('pieces are paid without the locked one and the one that must stay', () => {
  const { id } = rowsOf(kinds[ItemType.Badge].table)[0]!
  const [locked, target, plain] = give(one.player, [{ type: ItemType.Badge, tid: id, num: 3 }])
  Object.assign(locked!, { lock: true })
  // Of three pieces one is locked and one is the target, so a price of 2 cannot be met, but a
  // price of 1 takes the plain one.
  expect(pay(one.player, `5:${id}:2`, 1, target!.uid)).toBe(false)
  expect(pay(one.player, `5:${id}:1`, 1, target!.uid)).toBe(true)
  expect([locked, target, plain].map(item => !!findItem(one.role, ItemType.Badge, item!.uid))).toEqual([
    true,
    true,
    false,
  ])
})

test('a hero that leaves gives back what it wore', () => {
  const hero = one.role.heroes[0]!
  const { id } = rowsOf(kinds[ItemType.Equip].table)[0]!
  const [sword] = give(one.player, [{ type: ItemType.Equip, tid: id }])
  // The sword leaves the bag before it is put on the hero, so that it is in one place at a time.
  remove(one.player, [sword!.uid])
  wornBy(hero, ItemType.Equip)[1] = sword as never
  expect(findItem(one.role, ItemType.Equip, sword!.uid)).toEqual({ item: sword, hero, pos: 1 })
  remove(one.player, [hero.uid])
  // Found without hero and pos: it is back in the bag.
  expect(findItem(one.role, ItemType.Equip, sword!.uid)).toEqual({ item: sword })
})

test('a reward is shown before it works, and experience counts at once', () => {
  reward(one.player, '0:3:100000#0:16:100')
  expect(one.told(MsgSrvNotice.RwdRec)[0]!.reward!.items).toHaveLength(2)
  expect(one.role.player.level).toBeGreaterThan(5)
  expect(one.role.player).toMatchObject({ vip: 1, vipPoint: 100 })
  // The capacity is told although no expansion was made.
  expect(one.told(MsgSrvBag.KuoRongRec)).toEqual([{ capacity: { 1: 220 }, expandTimes: { 1: 0 } }])
})

test('a price in heroes takes those that were chosen, or what stands in for them', () => {
  const { player, role } = one
  const born = rowsOf(TplType.Hero).filter(({ star }) => star === 5)
  const water = born.find(({ camp }) => camp === 1)!.id
  const fire = born.find(({ camp }) => camp === 2)!.id
  // a and target are of water, b is of fire. The target is the hero that must not be spent.
  const [a, target, b] = give(player, `1:${water}:2#1:${fire}:1`).map(({ uid }) => uid) as [string, string, string]
  // Two of water, one of anything, all of star 5; a prop may stand in for one of water.
  const price = '12:51:2#11:5:1#0:0:10'
  // The prop's tid ends in the 51 of the price part it stands in for.
  const riceBall = { type: 3, tid: 101300 + 51, num: 1 }
  const choose = (ofWater: string[], any: string[], items = [riceBall]) =>
    payChosen(
      player,
      price,
      {
        cs: {
          options: [
            { type: 12, tid: 51, uidList: ofWater },
            { type: 11, tid: 5, uidList: any },
          ],
        },
        dogCost: { items },
      },
      target,
    )
  give(player, '0:0:10')
  // The choice is right, but the rice ball is not owned yet.
  expect(choose([a], [b])).toBeNull()
  give(player, [riceBall])
  const before = [role.heroes.length, count(0, 0), count(3, riceBall.tid)]
  const wrong = [choose([b], [a]), choose([a], [a]), choose([a], [target]), choose([a, b], []), choose([a], [b], [])]
  expect(wrong).toEqual([null, null, null, null, null])
  expect([role.heroes.length, count(0, 0), count(3, riceBall.tid)]).toEqual(before)
  expect(choose([a], [b])!.map(({ uid }) => uid)).toEqual([a, b])
  // Two heroes, 10 gold and the rice ball are gone; the ball saved the second hero of water.
  expect([role.heroes.length, count(0, 0), count(3, riceBall.tid)]).toEqual([before[0]! - 2, before[1]! - 10, 0])
})
