/*
 * Maps the paths of equipment windows to functions that build what each window shows: a hero and
 * one of the pieces it wears. As the entries are functions, each call dresses a hero anew.
 */
import type { HeroData } from '#game/base/data/bag/HeroData'
import { EquipData } from '#game/base/data/bag/items'
import type { EquipRecord } from '#game/base/data/bag/records'
import { hero } from '../../tools/owned'

/** A hero with a suit of its job, one piece of which has come far. */
function dressed(piece: Partial<EquipRecord>, quality = 6): { equipData: EquipData; heroData: HeroData } {
  const heroData = hero()
  const { job, camp } = heroData.tpl
  // The tid is put together from quality, job and slot: quality 6, job 3 and slot 2 give 732.
  for (const slot of [1, 2, 3, 4])
    heroData.equipDic[slot] = new EquipData({ tid: (quality + 1) * 100 + job * 10 + slot, uid: `worn${slot}`, num: 1 })
  // The order of the spread matters: `piece` may replace the camp mark, as `campMark: 0` does, but
  // never the uid, number or tid.
  const record = { campMark: camp, ...piece, uid: 'sample', num: 1, tid: heroData.equipDic[2]!.tid }
  heroData.equipDic[2] = new EquipData(record)
  return { equipData: heroData.equipDic[2], heroData }
}

export default {
  'bag/equip/EquipTip': () => ({ ...dressed({ level: 7, grade: 2 }), from: 2 }),
  'bag/equip/EquipLevel': () => dressed({ level: 3, exp: 40 }, 4),
  'bag/equip/EquipGrade': () => dressed({ level: 10, grade: 2 }),
  'bag/equip/EquipMark': () => dressed({ campMark: 0 }),
  'bag/equip/EquipRemark': () => dressed({}),
  'bag/equip/EquipMarkResult': () => dressed({}),
}
