/*
 * Tests the server's side of the bag by sending requests as a player and looking at what the role
 * owns afterwards. Each test gets a new TestPlayer, and own puts goods into the bag directly,
 * without a request. What the server answers is read back through told, which keeps the messages
 * of one kind in order. Many tests first send requests that must change nothing and then a valid
 * one, so that the counts show both.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import { MsgSrvBag, MsgSrvDecorate, MsgSrvHero, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { ItemType } from '#game/base/util/def/Type'
import { propIds } from '../../content/goods'
import { refusals } from '../../content/tables/texts'
import { give } from '../../server/goods/bag'
import { countOf, itemsOf } from '../../server/goods/owned'
import { TestPlayer } from '../server/player'

const { Wealth, Hero, Equip, Prop, Frag, Badge } = ItemType
let one: TestPlayer
beforeEach(() => {
  one = new TestPlayer()
})
const count = (type: number, tid: number) => countOf(one.role, type, tid)
/**
 * Goes past the requests, so it can set up goods that a player couldn't simply ask for.
 */
const own = (type: number, tid: number, num = 1) => give(one.player, [{ type, tid, num }])
const use = (tid: number, num = 1) => one.ask(MsgSrvBag.ItemUseReq, { type: Prop, tid, num })
const refused = () => one.told(MsgSrvNotice.ToastRec).map(({ contentId }) => contentId)

describe('using a prop', () => {
  test('gives all that a pack holds, for each piece, and no piece that isn’t there', () => {
    own(Prop, propIds.goldJar, 3)
    const gold = count(Wealth, 0)
    use(propIds.goldJar, 2)
    expect([count(Wealth, 0) - gold, count(Prop, propIds.goldJar)]).toEqual([2000, 1])
    // Only one jar is left, so a request for two must fail as a whole instead of opening the one.
    // The odd numbers after it must neither pay out nor add jars.
    use(propIds.goldJar, 2)
    for (const num of [0, -1, 0.5, Number.NaN]) use(propIds.goldJar, num)
    use(propIds.flame)
    expect([count(Wealth, 0) - gold, count(Prop, propIds.goldJar)]).toEqual([2000, 1])
  })

  test('draws one entry of a random pack for each piece', () => {
    own(Prop, propIds.surpriseGift, 100)
    use(propIds.surpriseGift, 100)
    const items = one.told(MsgSrvNotice.RwdRec)[0]!.reward!.items!
    const draws: Record<number, number> = {
      [propIds.expBento]: 5,
      [propIds.goldJar]: 5,
      [propIds.flame]: 20,
      [propIds.grandInvitation]: 1,
    }
    // Each entry hands out a fixed number of pieces, so dividing by it counts the draws: 40 flames
    // are two draws of 20. A hundred packs must come to exactly 100 draws, whichever entries came
    // up.
    expect(items.reduce((sum, { tid, num }) => sum + num! / draws[tid]!, 0)).toBe(100)
    expect(count(Prop, propIds.surpriseGift)).toBe(0)
  })

  test('gives what the player chose, as often as there is a pack', () => {
    own(Prop, propIds.chooseGift, 6)
    const choose = (indexes: number[]) => one.ask(MsgSrvBag.ItemZXUseReq, { tid: propIds.chooseGift, indexes, num: 1 })
    // None, too many, the same one twice, past the end and below zero: each is refused with a
    // toast of its own, hence five, and no pack is spent.
    for (const indexes of [[], [0, 1], [0, 0], [9], [-1]]) choose(indexes)
    expect([count(Prop, propIds.chooseGift), refused().length]).toEqual([6, 5])
    for (let i = 0; i < 6; i++) choose([0])
    // Six packs with five invitations each make 30.
    expect([count(Prop, propIds.grandInvitation), count(Prop, propIds.chooseGift)]).toEqual([30, 0])
  })

  test('opens a limited pack no more often than its text says', () => {
    own(Prop, propIds.openingGift, 2)
    for (let i = 0; i < 2; i++) use(propIds.openingGift)
    // The second request is refused before the pack is taken, so one stays in the bag and the
    // counter stays at 1.
    expect(count(Prop, propIds.openingGift)).toBe(1)
    expect(one.told(MsgSrvBag.GiftTimesRec).at(-1)).toEqual({ packUseTimes: { [propIds.openingGift]: 1 } })
    expect(refused()).toEqual([refusals.packUsedUp])
  })

  test('decorates the player once, and gives something else for the second', () => {
    own(Prop, propIds.titleCard, 2)
    const uid = itemsOf(one.role, Prop).find(({ tid }) => tid === propIds.titleCard)!.uid
    const shards = count(Wealth, 1)
    // Both cards lie under one uid, so the same request serves three times: the first puts the
    // title on, the second pays 100 of wealth 1 instead, and the third finds nothing left.
    for (let i = 0; i < 3; i++) one.ask(MsgSrvBag.ItemUseReq, { type: Prop, uid, num: 1 })
    expect(one.told(MsgSrvDecorate.ActiveRec)).toEqual([{ type: 4, item: { tid: 1001, expireTime: -1 } }])
    expect([count(Wealth, 1) - shards, count(Prop, propIds.titleCard)]).toEqual([100, 0])
  })
})

test('what spoils leaves the bag in time', () => {
  own(Prop, propIds.freshBento, 2)
  const [bento] = itemsOf(one.role, Prop).filter(({ tid }) => tid === propIds.freshBento)
  // The last moment before the end still counts as fresh; at expireTime itself the bento is gone.
  // Nothing is removed until settle runs.
  one.now = bento!.expireTime! - 1
  one.settle()
  expect(count(Prop, propIds.freshBento)).toBe(2)
  one.now++
  one.settle()
  expect(count(Prop, propIds.freshBento)).toBe(0)
})

test('the serial pack gives each stage once, as the leader reaches it', () => {
  own(Prop, propIds.growthGift)
  one.settle()
  // The pack's progress is kept under the uid of the item, which the client learns from this
  // message.
  const [uid] = Object.keys(one.told(MsgSrvBag.LianKaiLiBaoDataRec)[0]!.data.packs)
  const open = () => one.ask(MsgSrvBag.LianKaiLiBaoGetReq, { itemUid: uid! })
  const stage = () => one.told(MsgSrvBag.LianKaiLiBaoDataRec).at(-1)?.data.packs[uid!]?.tid
  // The leader's level is still too low, so nothing is claimed and the pack has no stage yet.
  open()
  expect(stage()).toBeUndefined()
  one.role.player.level = 12
  const invitations = count(Prop, propIds.invitation)
  open()
  // One request claims what the level allows and leaves the pack at stage 2. The next one finds
  // nothing new, and the pack itself stays in the bag.
  expect([stage(), count(Prop, propIds.expBento), count(Prop, propIds.invitation) - invitations]).toEqual([2, 5, 5])
  open()
  expect([count(Prop, propIds.expBento), count(Prop, propIds.growthGift)]).toEqual([5, 1])
})

describe('boxes of gear', () => {
  const order = (tid: number, body: { job: number; pos?: number; campMark?: number }) =>
    one.ask(MsgSrvBag.PropEquipZxReq, { tid, ...body })
  const gear = () => itemsOf(one.role, Equip).map(({ tid, campMark }) => [tid, campMark])

  test('give the piece of choice with its mark', () => {
    own(Prop, propIds.equipCrate)
    // Four orders that must fail: no mark, mark 6, job 7, and no position. The crate has to
    // survive them for the valid order below.
    order(propIds.equipCrate, { job: 2, pos: 3 })
    order(propIds.equipCrate, { job: 2, pos: 3, campMark: 6 })
    order(propIds.equipCrate, { job: 7, pos: 3, campMark: 1 })
    order(propIds.equipCrate, { job: 2, campMark: 1 })
    expect(gear()).toEqual([])
    order(propIds.equipCrate, { job: 2, pos: 3, campMark: 4 })
    // The tid is built from job and position: job 2 and position 3 give 523. The mark is kept
    // apart from it.
    expect([gear(), count(Prop, propIds.equipCrate)]).toEqual([[[523, 4]], 0])
  })

  test('give a whole set with one mark, or one piece, by chance', () => {
    own(Prop, 103422)
    // This box wants only a job: it gives all four positions, and the server draws the mark.
    order(103422, { job: 1 })
    const set = gear()
    expect(set.map(([tid]) => tid)).toEqual([511, 512, 513, 514])
    expect([1, 2, 3, 4]).toContain(set[0]![1])
    own(Prop, propIds.equipCrateRandom)
    order(propIds.equipCrateRandom, { job: 6 })
    // The four pieces of the set are still there, so five means that this box gave just one.
    expect(gear().length).toBe(5)
  })

  test('give a badge with the skills of choice', () => {
    own(Prop, propIds.stewBadgeBox)
    const order = (skills?: number[]) => one.ask(MsgSrvBag.PropBadgeZxReq, { tid: propIds.stewBadgeBox, skills })
    // No skills, too few, the same one twice and an unknown one are all turned down, and the box
    // stays for the valid order.
    for (const skills of [undefined, [20000001], [20000001, 20000001], [20000001, 1]]) order(skills)
    expect(count(Badge, 10001)).toBe(0)
    order([20000001, 20000401])
    expect(itemsOf(one.role, Badge)[0]!.skillIds).toEqual([20000001, 20000401])
    own(Prop, 103441)
    one.ask(MsgSrvBag.PropBadgeZxReq, { tid: 103441 })
    // This box takes no choice. The server draws the skills itself, and a set of size 2 shows that
    // they differ.
    expect(new Set(itemsOf(one.role, Badge)[1]!.skillIds).size).toBe(2)
  })
})

test('fragments become their hero, or for universal ones the one of choice, while there is room', () => {
  own(Frag, 340070, 45)
  own(Frag, 300003, 20)
  const before = one.role.heroes.length
  // A hero costs 20 pieces, so three would need 60 of the 45. The request fails whole; the next,
  // for two, leaves 5.
  one.ask(MsgSrvBag.FragMergeReq, { id: 340070, num: 3 })
  one.ask(MsgSrvBag.FragMergeReq, { id: 340070, num: 2 })
  expect([one.role.heroes.length - before, count(Frag, 340070)]).toEqual([2, 5])
  // Universal fragments name no hero, so the plain merge must refuse them, and the merge by choice
  // refuses a hero that isn't on offer.
  one.ask(MsgSrvBag.FragMergeReq, { id: 300003, num: 1 })
  one.ask(MsgSrvBag.FragZXMergeReq, { id: 300003, tid: 40401, num: 1 })
  expect(count(Frag, 300003)).toBe(20)
  one.ask(MsgSrvBag.FragZXMergeReq, { id: 300003, tid: 40071, num: 1 })
  expect([one.role.heroes.at(-1)!.tid, count(Frag, 300003)]).toEqual([40071, 0])
  // Fills the room for heroes. The refused merge must leave the fragments alone, 5 + 45 = 50.
  own(Hero, 40071, 200)
  own(Frag, 340070, 45)
  one.ask(MsgSrvBag.FragMergeReq, { id: 340070, num: 1 })
  expect([refused().at(-1), count(Frag, 340070)]).toEqual([refusals.bagFull, 50])
})

test('what nobody needs is sold for its price, all or nothing, and never what is locked', () => {
  const { whetstone, spicePaste, flame } = propIds
  own(Prop, whetstone, 5)
  own(Prop, spicePaste, 2)
  own(Frag, 340070, 4)
  const gold = count(Wealth, 0)
  const sell = (...items: [tid: number, num: number][]) =>
    one.ask(MsgSrvBag.PropSellReq, { items: items.map(([tid, num]) => ({ tid, num })) })
  // One paste too many spoils the whole sale, so the whetstones stay as well. A negative number
  // must not turn into goods for gold.
  sell([whetstone, 5], [spicePaste, 3])
  sell([flame, 1])
  sell([whetstone, -5])
  expect(count(Wealth, 0)).toBe(gold)
  sell([whetstone, 5], [spicePaste, 2])
  expect([count(Wealth, 0) - gold, count(Wealth, 19), count(Prop, whetstone)]).toEqual([1300, 4, 0])
  one.ask(MsgSrvBag.FragFenJieReq, { items: [{ tid: 340070, num: 4 }] })
  expect([count(Wealth, 4), count(Frag, 340070)]).toEqual([120, 0])

  own(Badge, 1, 2)
  const [locked, free] = itemsOf(one.role, Badge)
  // Sets the lock on the role's own record, as itemsOf hands that out. Unlike a sale, taking
  // badges apart skips the locked one and still goes through for the other: 1600 − 1300 = 300
  // gold.
  locked!.lock = true
  one.ask(MsgSrvHero.BadgeDecompositionReq, { runeUids: [locked!.uid, free!.uid] })
  expect([count(Badge, 1), count(Wealth, 0) - gold]).toEqual([1, 1600])
})
