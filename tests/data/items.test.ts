/*
 * Covers the path of an item from its text form, type:tid:num joined by #, to a record, a count in
 * the bag and an item object with name and score. Kinds such as 11 and 12 stand for any hero of a
 * star or camp and are turned into a prop that represents them. The same conversion therefore
 * shows up in parsing, in tips and in matching bag changes against costs.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { PropData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { PropTipMan } from '#game/play/bag/prop/PropTipMan'
import { startState } from './state'

beforeEach(() => {
  const hero = (id: number, star: number, camp: number) => ({ id, name: `hero${id}`, star, camp })
  // Heroes 1 and 2 have five stars in camps 1 and 6, hero 3 has four; the counts below rest on
  // this mix.
  startState({
    [TplType.Hero]: [hero(1, 5, 1), hero(2, 5, 6), hero(3, 4, 3)],
    [TplType.Prop]: [
      { id: 100023, name: '磨刀石', desc: '还可用{s0}次', type: 1 },
      { id: 7, name: '四星替身', type: 11, star: 4, camp: 2 },
      { id: 999050, name: '任意五星' },
    ],
    [TplType.PropGiftTimes]: [{ id: 100023, times: 5 }],
    [TplType.Badge]: [{ id: 1, name: '徽章' }],
    [TplType.BadgeAtt]: [
      { id: 1, score: 1.2 },
      { id: 2, score: 2 },
    ],
    [TplType.BadgeSkillScore]: [{ id: 9, score: 10 }],
    [TplType.Spices]: [
      { id: 1, type: 0 },
      { id: 2, type: 1 },
    ],
    [TplType.Vehicle]: [
      { id: 1, name: '小推车', quality: 5, star: 3 },
      { id: 2, name: '大推车', quality: 6, star: 3 },
    ],
  })
})

describe('item strings', () => {
  // A missing number stays missing and is not the same as 0. Virtual kinds build the prop's id
  // from star and camp: 12:53 becomes 999000 + 53.
  it.each([
    ['3:100023', { type: 3, tid: 100023 }],
    ['3:100023:', { type: 3, tid: 100023 }],
    ['3:100023:0', { type: 3, tid: 100023, num: 0 }],
    ['11:5:2', { type: 3, tid: 999050, num: 2 }],
    ['12:53:1', { type: 3, tid: 999053, num: 1 }],
    ['15:6:1', { type: 3, tid: 9060056, num: 1 }],
    ['17:5:1', { type: 3, tid: 9051234, num: 1 }],
    ['18:4:1', { type: 3, tid: 9140056, num: 1 }],
  ])('%s', (text, record) => {
    expect(ItemTool.parseItemStr(text)).toEqual(record)
  })

  it('list nothing when there is no text', () => {
    expect([ItemTool.splitStr2Arr(''), ItemTool.splitStr2Arr(null)]).toEqual([[], []])
    // Only empty text yields an empty list. A lone 0 is split like any other entry, and its absent
    // second part turns into NaN.
    expect(ItemTool.splitStr2Arr('0')).toEqual([{ type: 0, tid: Number.NaN }])
  })
})

describe('what the player owns', () => {
  beforeEach(() => {
    const { bag } = Game.data
    bag.hero.init({ list: [1, 2, 3].map(tid => ({ uid: `h${tid}`, tid, num: 1 })) })
    bag.prop.init({ list: [{ uid: 'p', tid: 7, num: 3 }] })
    bag.treasure.init({ list: [{ uid: 't', tid: 1, num: 1 }] })
  })

  // Kind 17 covers camps 1 to 4 and finds hero 1, kind 15 covers 5 and 6 and finds hero 2. A tid
  // may also come as text.
  it.each([
    [11, 5, 2],
    [12, 51, 1],
    [12, 52, 0],
    [15, 5, 1],
    [17, 5, 1],
    [18, 4, 3],
    [1, '3', 1],
    [14, 1, 0],
    [8, 1, 0],
  ])('kind %i of %s: %i', (type, tid, count) => {
    expect(ItemTool.getNumByType(type, tid)).toBe(count)
  })

  // Empty text and 0, as text or number, mean that nothing is asked. Every part has to be met, and
  // a part whose number is missing or unreadable counts as not met.
  it.each([
    ['', true],
    ['0', true],
    [0, true],
    ['11:5:2', true],
    ['11:5:3', false],
    ['3:7:3#11:5:2', true],
    ['3:7:4#11:5:2', false],
    ['3:7', false],
    ['3:7:x', false],
  ])('pays %s: %s', (cost, enough) => {
    expect(ItemTool.checkEnough(cost)).toBe(enough)
  })
})

it('merges items of one kind and shares the others', () => {
  const target = [{ type: 3, tid: 7, num: 2 }]
  const other = { type: 3, tid: 8, num: 1 }
  ItemTool.mergeItems(target, [{ type: 3, tid: 7, num: 1 }, other])
  // Merging gives 2 + 1 = 3 of item 7, which this doubles to 6.
  ItemTool.numItems(target, 2)
  expect(target).toEqual([
    { type: 3, tid: 7, num: 6 },
    { type: 3, tid: 8, num: 2 },
  ])
  // The new entry is the caller's own object, not a copy, so doubling the target has changed other
  // as well.
  expect(target[1]).toBe(other)
})

it('opens the tip of the prop that stands for a virtual kind, and none for a hero', () => {
  const open = vi.spyOn(PropTipMan.getIns(), 'open').mockImplementation(() => {})
  ItemTool.itemClick('11:5:1')
  ItemTool.itemClick('1:1:1')
  expect(open).toHaveBeenCalledOnce()
  const [{ propData }] = open.mock.calls[0] as [{ propData: PropData }]
  expect(propData.name).toBe('任意五星')
})

it('knows whether a change of the bag touches a cost', () => {
  // The cost 11:5:1 is compared in its converted form, prop 999050.
  expect(ItemTool.checkItemChange('3:7:1#11:5:1', { type: 3, list: [999050] })).toBe(true)
  expect(ItemTool.checkItemChange('3:7:1', { type: 4, list: [7] })).toBe(false)
  // A change that lists no tids matches nothing.
  expect(ItemTool.checkItemChange('3:7:1', { type: 3 })).toBe(false)
})

describe('items', () => {
  it('need a kind, and a row only when they are read', () => {
    expect(() => ItemTool.getData({ tid: 1 } as never)).toThrow('itemType未知')
    // Creating the item succeeds because its row is looked up on first use; the error comes with
    // the name.
    const unknown = ItemTool.getData({ type: 8, tid: 1 })
    expect(() => unknown.name).toThrow('未知的物品，type:8,tid:1')
  })

  it('are the same when one of them is any of its kind', () => {
    const [any, owned] = [{}, { uid: 'u' }].map(uid => ItemTool.getData({ type: 3, tid: 7, num: 1, ...uid }))
    // The comparison has a direction: an item without uid accepts any of its kind, but one with a
    // uid does not accept an item lacking it.
    expect([any.isSame(owned), owned.isSame(any), any.isSame(null)]).toEqual([true, false, false])
  })

  it('say how often a gift can still be used', () => {
    const gift = ItemTool.toData('3:100023')
    expect(gift.desc).toBe('还可用5次')
    Game.data.bag.giftTimesUpdate({ packUseTimes: { 100023: 2 } })
    // The text is worked out at each read, so the existing object shows 5 - 2 = 3 after the
    // update.
    expect(gift.desc).toBe('还可用3次')
  })

  it('follow their template', () => {
    Game.data.bag.vehicle.init({ list: [{ uid: 'v', tid: 1, level: 12 } as never] })
    const vehicle = Game.data.bag.vehicle.list[0]
    // Quality, star and level are packed into one number: 5 x 10000 + 3 x 100 + 12.
    expect(vehicle.getSortNum()).toBe(50312)
    vehicle.updateTid(2)
    // After the change of tid the object reads the new row, and the bag counts it under 2.
    expect([vehicle.name, vehicle.getSortNum(), Game.data.bag.vehicle.getNum(2)]).toEqual(['大推车', 60312, 1])
  })

  it('score badges by their attributes and skills', () => {
    const badge = { tid: 1, attrIds: [1, 1], levelAttrIds: [2], skillIds: [9] }
    // 1.2 + 1.2 + 2 + 10 = 14.4, rounded up to 15. A repeated attribute counts each time.
    expect(ItemTool.getData({ type: 5, ...badge } as never)).toMatchObject({ scoreNum: 15 })
    expect(ItemTool.getData({ type: 5, tid: 1 })).toMatchObject({ scoreNum: undefined })
  })

  it('list what a spice drew, except for materials', () => {
    // The keys are written out of order on purpose: the resulting list follows the slot numbers.
    // Row 1 has type 0, a material, and gets no list.
    const randomAttrs = { 2: { type: 1, level: 2 }, 1: { type: 5, level: 1 } }
    const spice = (tid: number) => ItemTool.getData({ type: 6, tid, randomAttrs } as never)
    expect(spice(1)).toMatchObject({ randomAttrs: undefined })
    expect(spice(2)).toMatchObject({ randomAttrs: [randomAttrs[1], randomAttrs[2]], randomAttrsTemp: [] })
  })
})
