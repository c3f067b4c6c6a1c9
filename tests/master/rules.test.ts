/*
 * Checks the pure rules for hallows, halos and vehicles against a handful of hand-made rows
 * instead of the game's real tables. The rules get a stand-alone lookup object, so no game or
 * server has to run. The rows are small enough to work out each expected number by hand, and most
 * expectations are written as sums that show which row adds what. A changed row therefore changes
 * the sums further down.
 */
import { describe, expect, it } from 'vitest'
import type { HallowRecord } from '#game/base/data/master/records'
import { refiningAttr, skillAttr, skillsInUse } from '#game/base/rules/hallows'
import { haloStep, teamHaloAttr, yokeTier } from '#game/base/rules/halos'
import type { Tables } from '#game/base/rules/tables'
import { vehicleDamage } from '#game/base/rules/vehicles'
import { TplType } from '#game/base/tpl/TplType'

/**
 * Attribute strings are "id:value" pairs joined by "#". Attribute 16 has attribute 1 as its
 * target, so a value of 500 there raises attribute 1 by 5%.
 */
const rows: Record<string, (Record<string, unknown> & { id: number })[]> = {
  [TplType.Attr]: [{ id: 1 }, { id: 2 }, { id: 16, additionTarget: 1 }],
  [TplType.HallowUpgrade]: [
    { id: 1, type: 1, grade: 1, total: 1000, per: 300, upAttr: '1:1' },
    { id: 2, type: 1, grade: 2, total: 1000, per: 250, upAttr: '1:10' },
    { id: 3, type: 1, grade: 3, total: 1000, per: 100, upAttr: '1:100' },
  ],
  [TplType.HallowSkill]: [
    { id: 1, type: 1, hGrade: 1, isActive: 1, skill1: 11, skill2: 12, skill3: 0, upAttr: '2:5' },
    { id: 2, type: 1, hGrade: 2, isActive: 0, skill1: 21, skill2: 22, skill3: 23, upAttr: '2:7' },
  ],
  [TplType.MasterHalo]: [1, 2, 3, 4].map(lv => ({ id: lv, type: 1, lv, upAttr: lv === 2 ? '1:30#16:500' : '1:30' })),
  [TplType.HaloYoke]: [
    { id: 10, upAttr: '1:10' },
    { id: 30, upAttr: '2:30' },
  ],
  [TplType.VehicleUpgrade]: [{ id: 1, protoId: 8, lv: 3, skillUp: 100, damagePer: 500 }],
  [TplType.VehicleYoke]: [{ id: 2, up: 300 }],
}
/**
 * Without a key the whole table comes back as an array; with a key, the row of that id, or null.
 * Keys may be strings, hence Number.
 */
const tables = {
  getInfo: (table: string, key?: number | string) =>
    key === undefined ? rows[table] : (rows[table]!.find(({ id }) => id === Number(key)) ?? null),
} as unknown as Tables

const layer = (level: number, unlockedSkills: number[], chooseSkill: number) => ({
  level,
  type: 1,
  unlockedSkills,
  chooseSkill,
})
/**
 * Layer 3 has no HallowSkill row, so its unlocked skill must add nothing and its choice must not
 * appear.
 */
const hallow: HallowRecord = {
  type: 1,
  grade: 3,
  times: 2,
  skills: { 2: layer(2, [1], 1), 1: layer(1, [1, 2], 2), 3: layer(3, [1], 1) },
}

describe('what a leader has makes it and its team stronger', () => {
  it('hallows: by each refining and each unlocked skill, whichever is in use', () => {
    // A finished grade counts total / per refinings, rounded up: 1000 / 300 gives 4, 1000 / 250
    // gives 4. The current grade counts its 2 times, so the sum is 4 + 40 + 200 = 244.
    expect(refiningAttr(tables, 1, 3, 2)).toEqual({ 1: 4 * 1 + 4 * 10 + 2 * 100 })
    // Layer 1 has two skills unlocked at 5 each and layer 2 has one at 7, which makes 17. The
    // chosen skill plays no part here.
    expect(skillAttr(tables, hallow)).toEqual({ 2: 2 * 5 + 7 })
    // Layer 1 is the active one and its choice 2 picks skill2, 12. Layer 2 is passive and its
    // choice 1 picks skill1, 21.
    expect([true, false].map(active => skillsInUse(tables, hallow, active))).toEqual([[12], [21]])
  })

  it('halos: by their levels and the tier of them all; percentages stay within', () => {
    const halos = [
      { type: 1, level: 3 },
      { type: 2, level: 7 },
    ]
    // The highest tier whose id the level reaches wins: 29 still gets tier 10, and 75 stays on 30,
    // the last one.
    expect([9, 10, 29, 30, 75].map(level => yokeTier(tables, [{ type: 1, level }])?.id)).toEqual([
      undefined, 10, 10, 30, 30,
    ]) // biome-ignore format: one line
    expect(teamHaloAttr(tables, halos, 1)).toEqual({ 1: (90 + 10) * 1.05 })
    // No halo row matches 9, so only the tier is left. Levels 3 + 7 = 10 reach tier 10, which
    // gives 10.
    expect(teamHaloAttr(tables, halos, 9)).toEqual({ 1: 10 })
    expect(teamHaloAttr(tables, [], 1)).toEqual({})
    // The next step is looked up: level 1 for a halo not yet owned, and nothing after the last
    // row, level 4.
    expect([undefined, 3, 4].map(level => haloStep(tables, 1, level)?.lv)).toEqual([1, 4, undefined])
  })

  it('vehicles: both bonuses on the same ground, cut to whole points', () => {
    const vehicle = { id: 8, name: '', quality: 3, protoId: 8, star: 1 }
    // The flat 100 is added first, then 5% and 3% are summed, not multiplied in turn: 2100 * 1.08
    // = 2268.
    expect(vehicleDamage(tables, { ...vehicle, damage: 2000 }, 3, 2)).toBe(2268)
    // 1143 * 1.08 = 1234.44, which loses its fraction.
    expect(vehicleDamage(tables, { ...vehicle, damage: 1043 }, 3, 2)).toBe(1234)
    // Level 99 and tier 99 have no rows, so the damage stays as it was.
    expect(vehicleDamage(tables, { ...vehicle, damage: 50 }, 99, 99)).toBe(50)
  })
})
