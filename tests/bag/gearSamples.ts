/*
 * Supplies sample data for the badge and equipment windows, keyed by the path of the view. Each
 * entry is a function, so nothing is built before it is asked for and no two calls share an object
 * that a window might change.
 */
import { BadgeData } from '#game/base/data/bag/BadgeData'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { EquipData } from '#game/base/data/bag/items'
import type { BadgeAttrs, EquipRecord } from '#game/base/data/bag/records'
import { hero } from '../../tools/owned'

/** A hero with a suit of its job, one piece of which has come far. */
function dressed(piece: Partial<EquipRecord>, quality = 6): { equipData: EquipData; heroData: HeroData } {
  const heroData = hero()
  const { job, camp } = heroData.tpl
  for (const slot of [1, 2, 3, 4])
    heroData.equipDic[slot] = new EquipData({ tid: (quality + 1) * 100 + job * 10 + slot, uid: `worn${slot}`, num: 1 })
  // The order of the spread matters: a piece may replace the camp mark, as the unmarked sample
  // does with 0, but not uid, num or tid, which come after it.
  const record = { campMark: camp, ...piece, uid: 'sample', num: 1, tid: heroData.equipDic[2]!.tid }
  heroData.equipDic[2] = new EquipData(record)
  return { equipData: heroData.equipDic[2], heroData }
}

/** A badge as it grows: two attributes, two skills, and what the last recast made of them. */
function badge(tid: number, reCast: BadgeAttrs = {}): { badgeData: BadgeData } {
  // Closes the gap between the two ranges of tid: 1 to 5 become 0 to 4, and 10001 goes on with 5.
  const place = tid > 5 ? tid - 10001 + 5 : tid - 1
  // For tid 5 the place is 4, which gives (100 + 4) × 100 + 1 = 10401 and (200 + 4) × 100 + 1 =
  // 20401.
  const attrIds = [1, 2].map(slot => (slot * 100 + place) * 100 + 1)
  const skillIds = tid < 3 ? [] : [20000901, 20000601]
  // Badge 10011 gets 10 / 5 = 2 of these, 10016 gets 15 / 5 = 3; up to 10010 there are none.
  const levelAttrIds = tid > 10010 ? [1101, 1104, 1107].slice(0, Math.floor((tid - 10001) / 5)) : []
  return { badgeData: new BadgeData({ tid, uid: 'sample', num: 1, attrIds, skillIds, levelAttrIds, reCast }) }
}

export default {
  'bag/badge/BadgeTip': () => ({ ...badge(10007), from: 1 }),
  'bag/badge/BadgeSwitch': () => ({ heroData: hero(), type: 1 }),
  'bag/badge/BadgeStrengthening': () => badge(10005),
  'bag/badge/BadgeLevelUp': () => [[20000001, 20000002]],
  'bag/badge/BadgeBreakthrough': () => badge(5),
  'bag/badge/recasting/BadgeRecasting': () => badge(5, { attrIds: [10403, 20402], skillIds: [20000601, 20000901] }),
  'bag/badge/recasting/BadgeAttrRecasting': () => badge(10016, { levelAttrIds: [1102, 1103, 1105] }),
  'bag/badge/recasting/BadgeSkillRecasting': () => badge(10008),
  'bag/badge/recasting/BadgeLuckyRecasting': () => ({ ...badge(10008), useLuckyItem: true, skillType: 4 }),
  'bag/equip/EquipTip': () => ({ ...dressed({ level: 7, grade: 2 }), from: 2 }),
  'bag/equip/EquipLevel': () => dressed({ level: 3, exp: 40 }, 4),
  'bag/equip/EquipGrade': () => dressed({ level: 10, grade: 2 }),
  'bag/equip/EquipMark': () => dressed({ campMark: 0 }),
  'bag/equip/EquipRemark': () => dressed({}),
  'bag/equip/EquipMarkResult': () => dressed({}),
}
