/*
 * Checks the rules of the manor against small tables made by hand, so that each expected number
 * can be worked out from `rows`. `tables` serves these rows, while `lounge` and `manor` build the
 * records the rules take. Bonuses count in ten-thousandths: 2000 is a fifth more, and 10000 as a
 * factor changes nothing.
 */
import { describe, expect, it } from 'vitest'
import type { ManorRecord } from '#game/base/data/manor/records'
import {
  appointmentBonus,
  idleFactors,
  maxBonus,
  outputOf,
  raised,
  stepOf,
  totalBonus,
  warehouseIncome,
} from '#game/base/rules/manor'
import type { Tables } from '#game/base/rules/tables'
import { TplType } from '#game/base/tpl/TplType'

const hero = (id: number, protoId: number, star: number) => ({ id, protoId, star })
const step = (bonusId: number, conditionsOk: number, conditionsNum: number) => ({
  id: bonusId * 100 + conditionsOk,
  buildingId: 101,
  bonusId,
  conditionsOk,
  conditionsNum,
  lv: 1,
})
/**
 * What a building pays is the middle number of its order: 101 pays 3, 103 pays 9 and 105 pays 0.
 */
const rows: Record<string, object[]> = {
  [TplType.ManorBasis]: [
    { id: 1, exp: 200, manorMoney: 100, hangRwd: '0:9:20' },
    { id: 2, exp: 500, manorMoney: 2000, hangRwd: '0:9:31' },
  ],
  [TplType.ManorBuilding]: Array.from({ length: 7 }, (_, index) => ({
    id: 101 + index,
    resources: `0:${[3, 4, 9, 10, 0, 8, 7][index]}`,
    isAcc: index === 2 ? 1 : null,
  })),
  [TplType.ManorHousekeeperAddition]: [
    { id: 1, buildingId: 101, type: 1, hero: '7#8', star: 5, ypos: 1000, npos: 100 },
    { id: 2, buildingId: 101, type: 2, hero: '7#8#9', star: 4, ypos: 500, npos: 50 },
  ],
  [TplType.ManorOtherAddition]: [step(1, 10, 100), step(2, 50, 7), step(1, 20, 200), step(1, 30, 300)],
  [TplType.Hero]: [hero(75, 7, 5), hero(76, 7, 6), hero(95, 9, 5), hero(70, 7, -5)],
  [TplType.ZhuXian]: [{ id: 4, hangRwd: '0:3:12#0:4:5' }],
}
const tables = {
  getInfo: (table: string, key?: number) =>
    key === undefined ? (rows[table] ?? []) : (rows[table]?.find(row => (row as { id: number }).id === key) ?? null),
} as Tables

/**
 * The housekeeper takes one place besides the members. An id of 0 means that a place is empty.
 */
const lounge = (housekeeper: number, members: number[] = [], enabled = true) => ({
  id: 101,
  enabled,
  enabledGrids: 1 + members.length,
  housekeeper,
  members,
})
const manor = (level: number, receptionRoom = lounge(0), count = 0): ManorRecord => ({
  level,
  name: '',
  idMap: {},
  hang: { lastHangGotTime: 0 },
  conditions: { conditionMap: { 1: count } },
  receptionRoom,
})

describe('bonuses of the manor', () => {
  // A keeper starts from `ypos` and gets `npos` for each star above the row's own: 1000 + (6 - 5)
  // * 100 = 1100 for hero 76. Hero 95 isn't in the first row and falls to the second, 500 + 50.
  // Hero 70 would get 1000 - 10 * 100 = 0 from the first row, so the second is used as well.
  it.each([
    ['nobody', 0, [], 0],
    ['one of its own keepers', 76, [], 1100],
    ['another keeper', 95, [], 550],
    ['members, whoever they are', 0, [76, 0, 95], 150 + 100],
    ['a keeper whose own rating comes to nothing', 70, [], 500 - 9 * 50],
  ])('counts %s', (_, housekeeper, members, bonus) => {
    // Members count by the second row even if they are among its own keepers: six stars give 150
    // and five give 100, while the empty seat between them adds nothing.
    expect(appointmentBonus(tables, lounge(housekeeper, members))).toBe(bonus)
  })

  it.each([
    [9, undefined, 10],
    [10, 10, 20],
    [25, 20, 30],
    [30, 30, undefined],
    [100, 30, undefined],
  ])('reaches steps by a count of %i', (count, reached, next) => {
    const group = [step(1, 10, 100), step(1, 20, 200), step(1, 30, 300)]
    const found = stepOf(group, count)
    expect([found.reached?.conditionsOk, found.next?.conditionsOk]).toEqual([reached, next])
    // A group with a single step counts as reached even at 0, whereas a longer one has nothing
    // reached below its first step.
    expect(stepOf(group.slice(0, 1), 0).reached).toBe(group[0])
  })

  it('counts heroes and conditions only where the building is open', () => {
    // Level 1 gives 200, the keeper 1100 and the step at 20 another 200. The 7 comes from the
    // group with a single step, though its condition of 50 isn't met.
    expect(totalBonus(tables, manor(1, lounge(76), 20), 101)).toBe(200 + 1100 + 200 + 7)
    expect(totalBonus(tables, manor(1, lounge(76, [], false), 20), 101)).toBe(200)
    expect(totalBonus(tables, manor(2), 103)).toBe(2000)
    // Takes the best of each part, among them 500 from level 2 and 300 from the last step.
    expect(maxBonus(tables, 101)).toBe(500 + 1100 + 5 * 200 + 300 + 7)
  })

  it('pays what it shows: whole units a minute, from the warehouse or with the main story', () => {
    // 103 is paid by the manor's level, 31 at level 2; 101 by stage 4 of the story, 12. Neither
    // source lists what 105 pays.
    expect([outputOf(tables, 103, 2, 4), outputOf(tables, 101, 2, 4), outputOf(tables, 105, 2, 4)]).toEqual([
      31,
      12,
      undefined,
    ])
    expect(raised(31, 2000)).toBe(37)
    // Rounded down per minute before the minutes are counted: 31 * 1.2 = 37.2 becomes 37, and ten
    // minutes make 370, not 372.
    expect(warehouseIncome(tables, manor(2), 10)).toEqual([{ type: 0, tid: 9, num: 370 }])
    const vip = { protagonistExpUp: 1.1, coinUp: 1, heroExpUp: 1 }
    // The bonus is added to the VIP factor and not multiplied with it: 11000 + 500 = 11500.
    expect(idleFactors(vip, [{ id: 3, bonus: 500 }, { id: 10, bonus: 70 }])).toEqual({ 0: 10000, 3: 11500, 4: 10000, 10: 10070 }) // biome-ignore format: a line
  })
})
