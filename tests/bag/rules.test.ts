/*
 * Checks bag rules without a server: the percentages told for weights, the jobs and camps a gear
 * box offers, the order in which spare vehicles go, and what a halo brings. The first two tests
 * hand cases straight to the functions. The vehicle and halo tests fill the tables through
 * startState first and then add what the player owns, because the functions under test look both
 * up instead of taking them as arguments.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import type { VehicleRecord } from '#game/base/data/bag/records'
import type { EquipBoxRow } from '#game/base/data/bag/rows'
import { campsOf, jobsOf } from '#game/base/rules/boxes'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { chancesOf, chanceText } from '#game/play/bag/prop/chances'
import { attrsAt, attrsToCome, skillsOf } from '#game/play/bag/prop/haloLevels'
import { VehicleOperate, vehicleBatch } from '#game/play/bag/propsell/vehicles'
import { startState } from '../data/state'

// Shares are cut to thousandths of a percent, a tiny or zero share before the last is raised to
// 0.001%, and the last defined weight takes the rest. Seven equal weights show it: 6 × 14.285 is
// 85.71, which leaves 14.29.
test.each([
  [
    [1, 1, 1],
    ['33.333%', '33.333%', '33.334%'],
  ],
  [
    [1, 2, 3, 4],
    ['10%', '20%', '30%', '40%'],
  ],
  [
    [3, 3, 3, 3, 3, 3, 3],
    [...Array(6).fill('14.285%'), '14.29%'],
  ],
  [
    [1, 1000000],
    ['0.001%', '99.999%'],
  ],
  [
    [0, 5, 5],
    ['0.001%', '50%', '49.999%'],
  ],
  [[7], ['100%']],
  [
    [undefined, 5, undefined],
    ['', '100%', ''],
  ],
  // More unlikely things than there are parts: what is left for the last one is nothing, not less.
  [
    [1000000, 1, 1, 1, 0],
    ['99.999%', '0.001%', '0.001%', '0.001%', ''],
  ],
])('the weights %j are told as %j', (weights, texts) => {
  expect(chancesOf(weights).map(chanceText)).toEqual(texts)
})

// Without race all six jobs are offered. A campxd fixes the camps and wins over campzx, so 6
// beside '3#4' gives [6] and free is false, while chosen follows from campzx. A bare number works
// as a list of one.
test.each<[Partial<EquipBoxRow>, number[], ReturnType<typeof campsOf>]>([
  [{ race: '2#5' }, [2, 5], { camps: [], free: true, chosen: false }],
  [{ campxd: '1#2' }, [1, 2, 3, 4, 5, 6], { camps: [1, 2], free: false, chosen: false }],
  [{ race: 3, campzx: '3#4' }, [3], { camps: [3, 4], free: true, chosen: true }],
  [{ campxd: 6, campzx: '3#4' }, [1, 2, 3, 4, 5, 6], { camps: [6], free: false, chosen: true }],
])('a box with %j offers the jobs %j', (row, jobs, camps) => {
  const box = { id: 1, type: 1, quality: 1, elite: 0, ...row }
  expect([jobsOf(box), campsOf(box)]).toEqual([jobs, camps])
})

describe('spare vehicles', () => {
  const vehicle = (id: number, star: number) => ({
    id,
    name: '车',
    quality: 2,
    protoId: 1,
    star,
    sell: '0:0:10',
    backGet: '0:0:3',
  })
  let state: ReturnType<typeof startState>
  beforeEach(() => {
    state = startState({
      [TplType.Vehicle]: [vehicle(1, 1), vehicle(2, 2)],
      [TplType.VehicleUpgrade]: [{ id: 1, protoId: 1, lv: 3, splitOrBackGet: '0:1:7' }],
    })
    // The level 0 vehicle stands last on purpose: it must still be the first to go, so the order
    // of the list can't decide.
    state.data.bag.vehicle.init({
      list: [
        { tid: 2, uid: 'best', level: 5 },
        { tid: 2, uid: 'good', level: 3 },
        { tid: 1, uid: 'plain', level: 0 },
        { tid: 2, uid: 'raw', level: 0 },
      ] as VehicleRecord[],
    })
  })

  test('are taken apart, the least improved first, and the best one stays', () => {
    const batch = vehicleBatch(VehicleOperate.Split)
    const [twoStars, oneStar] = batch.candidates()
    expect([twoStars!.num, oneStar!.num]).toEqual([2, 1])
    expect(batch.gains({ itemData: twoStars!, selectNum: 1 })).toEqual([{ type: 0, tid: 0, num: 10 }])
    // The second piece is 'good' at level 3, so its upgrade row adds 7 to the plain 2 × 10.
    expect(batch.gains({ itemData: twoStars!, selectNum: 2 })).toEqual([
      { type: 0, tid: 0, num: 20 },
      { type: 0, tid: 1, num: 7 },
    ])
    batch.send([{ itemData: twoStars!, selectNum: 1 }])
    expect(state.sent.at(-1)).toEqual(['4.4011', { uids: ['raw'] }])
  })

  test('go back only if they have something to give back', () => {
    expect(
      vehicleBatch(VehicleOperate.Back)
        .candidates()
        .map(({ tid, num }) => [tid, num]),
    ).toEqual([[2, 2]])
  })
})

test('a halo tells its attributes at a level, and each of its skills once', () => {
  const level = (lv: number, skill: number | null = null) => ({ id: lv, type: 1, lv, upAttr: '1:100', skill })
  startState({
    [TplType.Attr]: [
      { id: 1, name: '攻击' },
      { id: 16, name: '攻击加成', additionTarget: 1 },
    ],
    [TplType.MasterHalo]: [level(1, 11), level(2, 12), level(3, 11), { ...level(4, 21), upAttr: '16:5000' }],
    [TplType.Skill]: [
      { id: 11, protoId: 11, level: 1 },
      { id: 12, protoId: 11, level: 2 },
      { id: 21, protoId: 21, level: 1 },
    ],
  })
  expect(attrsToCome(1)).toEqual([{ type: 1, value: 0 }])
  // Levels add up, so three times 100 is 300. Level 4 adds attribute 16, which raises its target,
  // attribute 1, by 5000 in 10000: 300 becomes 450 and 16 isn't listed itself.
  expect([3, 4].map(lv => attrsAt(1, lv))).toEqual([[{ type: 1, value: 300 }], [{ type: 1, value: 450 }]])
  Game.data.player.haloData.itemDics[1] = { type: 1, level: 3 }
  // Skills 11 and 12 share a protoId and count as one, told at its first level. Skill 21 needs
  // level 4, and the halo set above is at 3.
  expect(skillsOf(1).map(({ skillId, unlockLv, haloUnlock }) => [skillId, unlockLv, haloUnlock])).toEqual([
    [11, 1, true],
    [21, 4, false],
  ])
})
