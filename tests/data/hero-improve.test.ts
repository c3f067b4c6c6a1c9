/*
 * Checks the yes-or-no answers behind upgrade hints, such as whether a hero can rise, be paid for
 * or wear something better, and the locks that keep a hero from being used. The tables are rebuilt
 * before each test, while own, props and money fill the bag that HeroTool reads through Game.data.
 * Each of these calls replaces the former contents, so the order of calls inside a test matters.
 * Toasts, boxes and requests are collected in state, where the lock tests look for them.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { HeroRecord } from '#game/base/data/bag/records'
import { MsgSrvBattle, MsgSrvHero } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'
import { startState } from './state'

let state: ReturnType<typeof startState>

/**
 * All heroes share protoId 10, which ties them to both HeroGrade rows; without a nextId a hero has
 * no further star.
 */
const hero = (id: number, star: number, camp: number, more = {}) => ({
  id,
  protoId: 10,
  star,
  camp,
  job: 1,
  maxGrade: 1,
  maxLevel: 40,
  ...more,
})

beforeEach(() => {
  state = startState({
    [TplType.Global]: [
      { id: 430, param: 5 },
      { id: 1400, param: 30 },
      { id: 1401, param: 10 },
      { id: 110007, param: 5 },
    ],
    [TplType.Attr]: [{ id: 1, cp: 1 }],
    [TplType.Hero]: [
      hero(14, 4, 1, { nextId: 15, costItem: '3:8:1', costHero: '12:41:1' }),
      hero(15, 5, 1, { xlSkill: 60 }),
      hero(25, 5, 2),
    ],
    [TplType.HeroGrade]: [
      { id: 1, protoId: 10, maxLevel: 20, skillNum: 1, costM0: 0, costItem: 0 },
      { id: 2, protoId: 10, maxLevel: 40, skillNum: 2, costM0: 100, costItem: 3 },
    ],
    [TplType.HeroLevel]: Array.from({ length: 40 }, (_, i) => ({ id: i + 1, m0: 50, heroExp: i })),
    [TplType.VirtualHero]: [
      { id: 999050, star: 5, camp: 0 },
      { id: 999041, star: 4, camp: 1 },
    ],
    [TplType.Prop]: [
      { id: 7, type: 11 },
      { id: 8, type: 1 },
    ],
    [TplType.UpStarProp]: [{ id: 7, star: 5, camp: 2 }],
    [TplType.Equip]: [
      { id: 1, type: 1, job: 1, onLevel: 1, attr: '1:10' },
      { id: 2, type: 1, job: 1, onLevel: 9, attr: '1:20' },
    ],
    [TplType.BadgeOpen]: [
      { id: 1, level: 10, star: 4 },
      { id: 2, level: 10, star: 6 },
    ],
    [TplType.Badge]: [{ id: 1 }],
    [TplType.Spices]: [{ id: 1, type: 1, pos: 3 }],
    [TplType.SpicesLimit]: [{ id: 1, star: 5, num: 1 }],
    [TplType.TalentGridOpen]: [1, 2, 3, 4].map(id => ({ id, needStar: 4 + id })),
    [TplType.TalentGridUnlock]: [{ id: 1, costItem1: '3:8:1', costSelf1: '5:1' }],
    [TplType.FamilyCrestLimit]: [
      { id: 1, num: 10, lv: 3 },
      { id: 2, num: 20, lv: 6 },
    ],
    [TplType.FamilyCrestUpLv]: [{ id: 1, type: 2, lv: 3, cost: '3:8:1#12:41:1', logo: 1 }],
    [TplType.PositionSet]: [
      { id: 1001, funcId: 1000, type: 1, preset: 1, groupId: 1, name: '主线' },
      { id: 2001, funcId: 2000, type: 2, preset: 1, groupId: 1, name: '竞技场' },
    ],
    [TplType.PositionBinding]: [],
    [TplType.LangText]: [
      { id: 904057, text: '防守' },
      { id: 904058, text: '在{s0}{s1}中' },
      { id: 904059, text: '从{s0}{s1}下阵？' },
      { id: 904690, text: '已锁定' },
      { id: 904691, text: '解锁？' },
    ],
  })
})

/**
 * Uids follow the argument order, h0, h1 and so on, which is why locks and teams can name them
 * beforehand. Called without arguments it empties the hero bag.
 */
function own(...records: Partial<HeroRecord>[]): HeroData[] {
  Game.data.bag.hero.init({ list: records.map((record, i) => ({ uid: `h${i}`, tid: 15, num: 1, ...record })) })
  return Game.data.bag.hero.list
}
/**
 * Each number becomes a separate stack of the same tid. Props of other tids vanish with the call,
 * and no numbers at all leave the bag empty.
 */
const props = (tid: number, ...nums: number[]) =>
  Game.data.bag.prop.init({ list: nums.map((num, i) => ({ uid: `p${i}`, tid, num })) })
const money = (gold: number, heroExp: number) =>
  Game.data.bag.wealth.init({
    list: [
      { uid: 'w0', tid: 0, num: gold },
      { uid: 'w4', tid: 4, num: heroExp },
    ],
  })

// The price of a level is read from the row of the level to be reached: from 10 to 11 it is 50
// gold and 10 experience, so 9 is too little. At level 20 a hero of grade 0 is at its cap and pays
// for the grade instead: 100 gold and 3 of prop 100001. Level 30 in grade 1 is below the cap of 40
// and well funded, so its refusal comes from a separate limit.
it.each([
  ['below the cap, paid', { level: 10 }, [50, 10, 0], true],
  ['below the cap, too little experience', { level: 10 }, [50, 9, 0], false],
  ['at the cap of its grade, paid', { level: 20 }, [100, 0, 3], true],
  ['at the cap of its grade, material missing', { level: 20 }, [100, 999, 2], false],
  ['at the last cap', { level: 40, grade: 1 }, [999, 999, 999], false],
  ['on a lent level', { level: 10, shareLevel: 20 }, [999, 999, 999], false],
  ['too far ahead of the world tree', { level: 30, grade: 1 }, [999, 999, 0], false],
] as const)('level or grade: %s', (_, record, [gold, exp, flames], can) => {
  money(gold, exp)
  props(100001, flames)
  expect(HeroTool.canLevelOrGradeUp(own(record)[0])).toBe(can)
})

describe('hero costs', () => {
  // The owner h1 is the second record passed to own, so the lock must sit on that one.
  const manual = { ownerUid: 'h1', manual: true }

  it('take free heroes first, then star-up props, and locked heroes only when asked to', () => {
    own({}, { lock: manual })
    props(7, 1)
    // One free hero and one prop make the two five-star heroes asked for. The third argument
    // leaves the locked hero out.
    expect(HeroTool.costHeroEnough(['11:5:2'], null, true)).toBe(true)
    props(7)
    expect(HeroTool.costHeroEnough(['11:5:2'], null, true)).toBe(false)
    // Without the third argument the locked hero counts as well, which makes two even with no prop
    // left.
    expect(HeroTool.costHeroEnough(['11:5:2'])).toBe(true)
  })

  it('count nothing twice', () => {
    const [self] = own({})
    // The only hero is claimed by the first cost, since 1:15 names it exactly, and is then gone
    // for the second.
    expect(HeroTool.costHeroEnough(['1:15:1', '11:5:1'])).toBe(false)
    // A hero passed as the second argument is kept out of its own price.
    expect(HeroTool.costHeroEnough(['1:15:1'], self)).toBe(false)
    own()
    props(7, 3)
    expect(HeroTool.costHeroEnough(['11:5:2'])).toBe(true)
    // Each cost could be met alone from three props, but together they need four.
    expect(HeroTool.costHeroEnough(['11:5:2', '11:5:2'])).toBe(false)
  })

  // The first number is a list of camps, one per digit: 1234 holds 3 but not 5.
  it.each([
    [1234, 3, true],
    [1234, 5, false],
    [3, 3, true],
    [3, 1, false],
  ])('camps %i hold %i: %s', (camps, camp, inCamp) => {
    expect(HeroTool.isInCamp(camps, camp)).toBe(inCamp)
  })

  it('decide on star-ups, with another hero than the one that rises', () => {
    props(8, 1)
    expect(HeroTool.canUpStar(own({ tid: 14 })[0])).toBe(false)
    // Hero 14 needs prop 8 and one four-star hero of camp 1. It fits that description itself, so
    // only a second one can pay.
    expect(HeroTool.canUpStar(own({ tid: 14 }, { tid: 14 })[0])).toBe(true)
    props(8)
    expect(HeroTool.canUpStar(own({ tid: 14 }, { tid: 14 })[0])).toBe(false)
    expect(HeroTool.canUpStar(own({ tid: 15 }, { tid: 14 })[0])).toBe(false)
  })

  it('decide on talent slots and crests', () => {
    props(8, 1)
    // Prop 8 is in the bag here and in the next check, so the missing second hero alone decides.
    expect(HeroTool.canTalentUnlockGrid(own({})[0])).toBe(false)
    expect(HeroTool.canTalentUnlockGrid(own({}, {})[0])).toBe(true)
    // Slot 1 is already unlocked, and slot 2 asks for star 6 while this hero has 5.
    expect(HeroTool.canTalentUnlockGrid(own({ talentOn: { map: {}, mapPos: { 1: true } } }, {})[0])).toBe(false)

    const crest = { type: 2, level: 3, times: 0 }
    Game.data.familyCrestData.data.list = [{ ...crest, type: 1 }, crest]
    Game.data.familyCrestData.getItemByType = type => Game.data.familyCrestData.data.list![type - 1]
    // The bag still holds two five-star heroes, and neither pays the four-star part of the price.
    expect(HeroTool.canFamilyCrestBetter()).toBe(false)
    own({ tid: 14 })
    // Type 1 has no row in FamilyCrestUpLv, so it cannot rise whatever the bag holds.
    expect([HeroTool.canFamilyCrestBetter(), HeroTool.canFamilyCrestBetter(1)]).toEqual([true, false])
    // The leader must be further.
    vi.spyOn(Game.data.player, 'level', 'get').mockReturnValueOnce(10)
    // The mocked level serves a single read. FamilyCrestLimit pairs 10 with crest level 3, which
    // this crest already has.
    expect(HeroTool.canFamilyCrestBetter(2)).toBe(false)
  })
})

it('suggests equipment that the hero may wear and that is stronger', () => {
  Game.data.bag.equip.init({ list: [1, 2].map(tid => ({ uid: `e${tid}`, tid })) })
  const wearing = { equipsOn: { equipMap: { 1: { uid: 'e', tid: 1 } } } }
  const can = (record: Partial<HeroRecord>) => HeroTool.canEquipBetter(own(record)[0])
  // Level 4 gets no hint although piece 1 asks for level 1 only, so hints as a whole begin later.
  // At level 5 piece 1 is worn and piece 2 needs 9; at level 9 its 20 beats the worn 10.
  expect([can({ level: 4 }), can({ level: 5 }), can({ level: 5, ...wearing }), can({ level: 9, ...wearing })]).toEqual([
    false,
    true,
    false,
    true,
  ])
})

it('suggests badges, spices and talents for open, empty slots', () => {
  const { badge, spices } = Game.data.bag
  const [strong] = own({ level: 10 })
  expect([HeroTool.canBadgeBetter(strong), HeroTool.canSpicesBetter(strong)]).toEqual([false, false])
  badge.init({ list: [{ uid: 'b', tid: 1 }] })
  spices.init({ list: [{ uid: 's', tid: 1 }] })
  // Both slots ask for level 10, but slot 2 also wants star 6.
  expect([1, 2].map(slot => HeroTool.canBadgeBetter(strong, slot))).toEqual([true, false])
  expect([2, 3].map(position => HeroTool.canSpicesBetter(strong, position))).toEqual([false, true])
  // A star-5 hero may carry one spice. Filling place 1 uses that up, so place 3 is no longer
  // suggested although it is empty.
  strong.spicesDic[1] = spices.list[0]
  expect(HeroTool.canSpicesBetter(strong)).toBe(false)

  // Slot 1 holds talent 5 and slot 2 is unlocked but empty, so a hint needs a talent other than 5.
  strong.talent = { map: { 1: 5 }, mapPos: { 1: true, 2: true } }
  const { talent } = Game.data.guild.myGuildData
  talent.getUnlockTalents = () => [5]
  expect(HeroTool.canTalentEquipOn(strong)).toBe(false)
  talent.getUnlockTalents = () => [5, 6]
  expect(HeroTool.canTalentEquipOn(strong)).toBe(true)
})

describe('locks', () => {
  const lock = { ownerUid: 'h0', heroFight: true, manual: true }

  // Runs after the outer set-up, which has just replaced the whole state. The team makes the
  // heroFight lock traceable to the arena by name.
  beforeEach(() => {
    const team = { posNum: 1, tid: 1, grids: [{ uid: 'h0', pos: 1 }] }
    Game.data.position.data = { 2000: { funcId: 2000, positions: [team] } }
  })

  it('are told by the first kind that is asked for', () => {
    const [locked, free] = own({ lock }, {})
    expect([HeroTool.checkLock(locked), HeroTool.checkLock(free, 1)]).toEqual([true, false])
    // The third argument narrows the question to the kinds it lists; this hero is locked, but not
    // by heroShare.
    expect(HeroTool.checkLock(locked, 1, { heroShare: 1 })).toBe(false)
    expect(state.toasts).toEqual([])
    // With 1 as second argument a lock also shows a toast. Both kinds apply here, and the fight is
    // reported before the manual lock.
    HeroTool.checkLock(locked, 1)
    HeroTool.checkLock(locked, 1, { manual: 1 })
    expect(state.toasts).toEqual(['在竞技场防守中', '已锁定'])
  })

  it('can be lifted by the player', () => {
    const [locked] = own({ lock })
    HeroTool.checkLock(locked, 2)
    HeroTool.checkLock(locked, 2, { manual: 1 })
    // With 2 the player is asked first, and nothing is sent until a box is confirmed.
    expect([state.boxes.map(({ text }) => text), state.sent]).toEqual([['从竞技场防守下阵？', '解锁？'], []])
    for (const { yesCallback } of state.boxes) yesCallback()
    // Each kind of lock is lifted by its own request: leaving the formation for a fight, switching
    // the lock for a manual one.
    expect(state.sent).toEqual([
      [MsgSrvBattle.PositionOffOneHeroReq, { heroUid: 'h0' }],
      [MsgSrvHero.LockChangeReq, { uid: 'h0' }],
    ])
  })
})
