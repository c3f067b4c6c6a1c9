/*
 * Tests the server's rules for spices and the workshop by sending requests to a fresh TestPlayer,
 * with no client or window involved. The random tests work out the expected result first with the
 * shared rules from the game's code, then ask the server and compare bag, levels and counters with
 * it. Each has a dice with a fixed seed of its own, so a failing round comes up again on the next
 * run. The remaining tests walk through wearing, washing and selling by hand with known numbers.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgSrvBag, MsgSrvHero, MsgSrvNotice, MsgSrvSpicesMaking } from '#game/base/msg/MsgDef'
import { feedSpice, spiceStep, spiceWorth, surplusReturns, washReturns } from '#game/base/rules/spices'
import { planDraws, workshopSlots } from '#game/base/rules/workshop'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { heroes as cast } from '../../content/cast'
import { propIds } from '../../content/goods'
import { heroTid } from '../../content/stars'
import { worldTables } from '../../content/table'
import { spiceTid } from '../../content/tables/spices'
import { Dice } from '../../server/battle/dice'
import { drawSpice } from '../../server/features/bag/workshop'
import { give } from '../../server/goods/bag'
import { countOf, itemsOf, type OwnedItem, wornBy } from '../../server/goods/owned'
import { bornAttrs, washAttrs } from '../../server/goods/randomAttrs'
import { rowsOf } from '../../server/rows'
import { TestPlayer } from '../server/player'

const { Spices, Prop, Wealth } = ItemType
let me: TestPlayer

// Each test gets its own player, so bags and workshop counters start anew. Level 60 is set
// directly on the role.
beforeEach(() => {
  me = new TestPlayer()
  me.role.player.level = 60
})

/**
 * Returns the items just given, which lets the tests change them in place.
 */
const own = (type: number, tid: number, num = 1) => give(me.player, [{ type, tid, num }]) as OwnedItem[]
const spice = (pos: number, quality: number) => own(Spices, spiceTid(pos, quality))[0]!

function hero(star: number) {
  const member = cast.find(({ bornStar }) => bornStar === 5)!
  own(ItemType.Hero, heroTid(member, star))
  // Relies on a new hero being added at the end of the list.
  return me.role.heroes.at(-1)!
}

test('a meal brings what its preview says, to the last drop, for 1000 random meals', () => {
  const dice = new Dice(7)
  const roll = (most: number) => Math.floor(dice.roll() * (most + 1))
  const feeds = rowsOf(TplType.SpicesLevelProp)
  // Counts at the moment it is called. Both uses come after the meal, so it tells what was handed
  // back.
  const before = (id: number) => countOf(me.role, Prop, id)
  let topped = 0
  for (let round = 0; round < 1000; round++) {
    me.role.items = []
    const quality = 1 + roll(4)
    // The eater's level is 9 at most, so there is still a step above it, and its experience stays
    // below what that step takes.
    const eater = Object.assign(spice(1 + roll(7), quality), { level: roll(9) })
    eater.exp = roll(spiceStep(worldTables, quality, eater.level! + 1)! - 1)
    const eaten = Array.from({ length: roll(4) }, () =>
      Object.assign(spice(1 + roll(7), 1 + roll(4)), {
        level: roll(10),
        exp: 3,
        randomNum: dice.chance(20) ? roll(3) : 0,
      }),
    )
    const items = feeds.filter(() => dice.chance(50)).map(({ id }) => ({ type: Prop, tid: id, num: 1 + roll(3) }))
    if (!eaten.length && !items.length) continue
    give(me.player, items)

    const props = items.reduce((sum, { tid, num }) => sum + feeds.find(({ id }) => id === tid)!.exp * num, 0)
    // Starts from the worth of the props and adds that of each eaten spice.
    const added = eaten.reduce((sum, each) => sum + spiceWorth(worldTables, each), props)
    const { level, rest, top } = feedSpice(worldTables, eater, added)
    // Washes on eaten spices are paid back in any case, while surplus experience is only returned
    // when the top level has been reached.
    const back = [...washReturns(worldTables, eaten), ...surplusReturns(worldTables, top ? rest : 0)]
    const had = eater.exp + added
    // What each level climbed has cost. Going from level 2 to 5 gives three steps, those for
    // levels 3, 4 and 5; together with the rest they must add up to all the eater had.
    const climbed = Array.from(
      { length: level - eater.level! },
      (_, i) => spiceStep(worldTables, quality, eater.level! + i + 1)!,
    )
    // Nothing comes from nowhere.
    expect(climbed.reduce((sum, exp) => sum + exp, rest)).toBe(had)

    me.ask(MsgSrvHero.SpicesLevelUpReq, {
      spiceUid: eater.uid,
      costUids: eaten.map(({ uid }) => uid),
      consume: { items },
    })
    // At the top nothing is kept as experience, because the rest goes back as props.
    expect([eater.level, eater.exp]).toEqual([level, top ? 0 : rest])
    expect(itemsOf(me.role, Spices)).toEqual([eater])
    // An entry whose tid is 0 compares 0 with 0 and passes; any other must be in the bag in just
    // the promised number.
    for (const { tid, num } of back) expect(tid && before(tid)).toBe(tid && num)
    const kept = feeds.reduce((sum, { id, exp }) => sum + exp * before(id), 0)
    if (top) {
      topped++
      // Props can't give back the rest exactly. What is lost may not be negative and must be less
      // than the smallest prop is worth.
      expect(rest - kept).toBeGreaterThanOrEqual(0)
      expect(rest - kept).toBeLessThan(Math.min(...feeds.map(({ exp }) => exp)))
    } else expect(kept).toBe(0)
  }
  // Makes sure that the branch for the top level was really taken often enough to mean something.
  expect(topped).toBeGreaterThan(50)
})

test('heroes wear what fits, as many as their star allows, and get back what they take off', () => {
  const wearer = hero(5)
  const rack = [1, 2, 3, 4, 5].map(pos => spice(pos, 3))
  const wear = (index: number, pos: number, heroUid = wearer.uid) =>
    me.ask(MsgSrvHero.SpicesOnReq, { heroUid, spiceUid: rack[index]!.uid, pos })
  const worn = () => Object.keys(wornBy(wearer, Spices)).map(Number)
  // Both are refused: the first spice belongs in place 1 and not 2, and the second request names a
  // hero who doesn't exist.
  wear(0, 2)
  wear(0, 1, 'somebody else')
  expect(worn()).toEqual([])
  for (const index of rack.keys()) wear(index, index + 1)
  // Five stars allow four spices, so the fifth is turned away. With the two refusals above that
  // makes three toasts.
  expect(worn()).toEqual([1, 2, 3, 4])
  expect(me.told(MsgSrvNotice.ToastRec)).toHaveLength(3)

  // A full rack can still change its spices.
  const better = spice(1, 5)
  me.ask(MsgSrvHero.SpicesOnReq, { heroUid: wearer.uid, spiceUid: better.uid, pos: 1 })
  expect(wornBy(wearer, Spices)[1]!.uid).toBe(better.uid)
  // The same place named twice holds one spice.
  me.ask(MsgSrvHero.SpicesOffReq, { heroUid: wearer.uid, posList: ['1', 1, 7] })
  expect(me.told(MsgSrvHero.SpicesOffRec)).toEqual([{ heroUid: wearer.uid, posList: [1] }])
  expect(itemsOf(me.role, Spices).filter(({ uid }) => uid === better.uid)).toHaveLength(1)
})

test('a wash waits to be kept, locks what it is told to, and a reset pays it back', () => {
  const washed = spice(2, 5)
  const { spiceExtract, clingFilm } = propIds
  own(Prop, spiceExtract, 20)
  own(Prop, clingFilm, 10)
  own(Wealth, 0, 100000)
  const purse = () => [
    countOf(me.role, Prop, spiceExtract),
    countOf(me.role, Prop, clingFilm),
    countOf(me.role, Wealth, 0),
  ]
  const gold = purse()[2]!
  const body = { spiceUid: washed.uid, lockPos: [] }
  // Copied, because the spice is the server's own object; a plain reference would change with it
  // and the comparison could never fail.
  const first = structuredClone(washed.randomAttrs)
  // With no wash waiting and none ever made, neither saving nor resetting may change or cost
  // anything.
  me.ask(MsgSrvHero.SpicesWashSaveReq, body)
  me.ask(MsgSrvHero.SpicesAttResetReq, body)
  expect([washed.randomAttrs, purse()]).toEqual([first, [20, 10, gold]])

  // One wash takes 5 extract and 5000 gold, and the locked place takes 1 film. The result waits in
  // randomAttrsTemp, with the type at place 1 unchanged.
  me.ask(MsgSrvHero.SpicesWashReq, { ...body, lockPos: [1] })
  expect(washed.randomAttrs).toEqual(first)
  expect(washed.randomAttrsTemp![1]!.type).toBe(first![1]!.type)
  expect(purse()).toEqual([15, 9, gold - 5000])
  const rolled = structuredClone(washed.randomAttrsTemp)
  me.ask(MsgSrvHero.SpicesWashSaveReq, body)
  expect([washed.randomAttrs, washed.randomAttrsTemp]).toEqual([rolled, {}])
  // This lock list takes 3 films, from 9 to 6, while the extract and gold cost the same as before.
  me.ask(MsgSrvHero.SpicesWashReq, { ...body, lockPos: [2, 1, 1] })
  expect(purse()).toEqual([10, 6, gold - 10000])
  me.ask(MsgSrvHero.SpicesAttResetReq, body)
  // Two washes took 10 extract and 10000 gold, and all of it returns, although the second was
  // never saved. The films don't: the count goes from 6 to 1, so the reset takes 5 more.
  expect(purse()).toEqual([20, 1, gold])
  expect([washed.randomNum, washed.randomAttrsTemp]).toEqual([0, {}])
})

test('washes never double an attribute, and what is at its top stays there', () => {
  const dice = new Dice(3)
  const tid = spiceTid(3, 5)
  for (let round = 0; round < 300; round++) {
    const attrs = bornAttrs(dice, tid)
    attrs[2]!.level = 10
    // Place 2 is locked in two rounds out of three. In the others its type may change, but its
    // level has to stay at 10 all the same.
    const after = washAttrs(dice, tid, attrs, round % 3 ? [2] : [])
    expect(new Set(Object.values(after).map(({ type }) => type)).size).toBe(2)
    expect(after[2]!.level).toBe(10)
    if (round % 3) expect(after[2]!.type).toBe(attrs[2]!.type)
  }
})

test('filling the workshop takes what was announced, for 1000 random purses', () => {
  const dice = new Dice(11)
  const roll = (most: number) => Math.floor(dice.roll() * (most + 1))
  const slots = workshopSlots(worldTables)
  for (let round = 0; round < 1000; round++) {
    const { workshop } = me.role
    // In three rounds out of ten there is at most one piece of material, too little for a draw
    // that takes two. Gold goes up to 60000, enough for 15 draws at 4000.
    const [material, gold] = [dice.chance(30) ? roll(1) : roll(80), roll(60000)]
    me.role.items = []
    if (material) own(Prop, propIds.spicePaste, material)
    if (gold) own(Wealth, 0, gold)
    // Anything from an empty workshop to a full one, with the counters anywhere up to their limits
    // of 3 free draws and 10 for gold.
    Object.assign(workshop, { tempItems: Array(roll(slots)).fill(101), freeCallTime: roll(3), m0CallTime: roll(10) })
    const occupied = workshop.tempItems.length
    // The draws that each means could pay for, rounded down: 7 pieces of material make 3 draws and
    // 9000 gold makes 2.
    const plan = planDraws({
      empty: slots - occupied,
      free: 3 - workshop.freeCallTime,
      gold: 10 - workshop.m0CallTime,
      byMaterial: Math.floor(material / 2),
      byGold: Math.floor(gold / 4000),
    })
    // Read before the request, which raises both counters on the same workshop object.
    const [free, paid] = [workshop.freeCallTime, workshop.m0CallTime]
    me.ask(MsgSrvSpicesMaking.SpicesMakingAllPrayPerformReq, null)
    expect([
      workshop.tempItems.length - occupied,
      workshop.freeCallTime - free,
      workshop.m0CallTime - paid,
      material - countOf(me.role, Prop, propIds.spicePaste),
      gold - countOf(me.role, Wealth, 0),
    ]).toEqual([plan.draws, plan.free, plan.gold, plan.material * 2, plan.gold * 4000])
  }
})

test('the workshop draws by the odds that it shows', () => {
  const dice = new Dice(5)
  const draws = 20000
  // Only the rewards of the group that is drawn from below count towards the sum of weights.
  const rewards = rowsOf(TplType.SpicesMakingReward).filter(({ group }) => group === 2)
  const sum = rewards.reduce((sum, { showweight }) => sum + showweight, 0)
  const drawn = new Map<number, number>()
  for (let i = 0; i < draws; i++) {
    const { rewardId } = drawSpice(dice, 2)
    drawn.set(rewardId, (drawn.get(rewardId) ?? 0) + 1)
  }
  // A reward that was never drawn counts as 0. Its share may differ from the shown one by less
  // than 0.012, which is 240 of the 20000 draws.
  for (const { id, showweight } of rewards)
    expect(Math.abs((drawn.get(id) ?? 0) / draws - showweight / sum)).toBeLessThan(0.012)
})

test('the workshop gives everything out once, and sells only its waste', () => {
  const { workshop } = me.role
  const rewards = rowsOf(TplType.SpicesMakingReward)
  // Found by its reward text, which has to begin with type 3 and the tid of the dregs.
  const waste = rewards.find(({ reward }) => reward.startsWith(`3:${propIds.spiceDregs}:`))!.id
  workshop.tempItems = [101, waste, 102, waste]
  // The sale takes out both pieces of waste for 600 gold together and keeps the other two in their
  // order.
  me.ask(MsgSrvSpicesMaking.SpicesMakingOneForSalecReq, null)
  expect(me.told(MsgSrvSpicesMaking.SpicesMakingBagChangeRec)).toEqual([{ tempItems: [101, 102] }])
  expect(countOf(me.role, Wealth, 0)).toBe(600)
  // The second request finds the workshop empty, so there are two spices in the bag and just one
  // message about them.
  me.ask(MsgSrvSpicesMaking.SpicesMakingReceivecReq, null)
  me.ask(MsgSrvSpicesMaking.SpicesMakingReceivecReq, null)
  expect(itemsOf(me.role, Spices)).toHaveLength(2)
  expect(me.told(MsgSrvBag.SpicesAddRec)).toHaveLength(1)
})
