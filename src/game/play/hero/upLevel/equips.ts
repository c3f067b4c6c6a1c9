import type { HeroData } from '#game/base/data/bag/HeroData'
import type { EquipData } from '#game/base/data/bag/items'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'

export const EQUIP_SLOTS = [1, 2, 3, 4]

export interface RatedEquip {
  equipData: EquipData
  cp: number
}

/** The pieces in the bag that fit a slot of the hero, each with what it is worth to this hero. */
export const equipsFor = (hero: HeroData, slot: number): RatedEquip[] =>
  Game.data.bag.equip
    .getEquipByTypeAndJob(slot, hero.tpl.job)
    .map(equipData => ({ equipData, cp: HeroTool.getEquipCP(equipData, hero) }))

/** For each slot the strongest piece that the hero may wear, where it beats what is worn. */
export function betterEquips(hero: HeroData): EquipData[] {
  return EQUIP_SLOTS.flatMap(slot => {
    const worn = hero.equipDic[slot]
    let best = worn ? HeroTool.getEquipCP(worn, hero) : 0
    let chosen: EquipData | undefined
    for (const { equipData, cp } of equipsFor(hero, slot)) {
      if (equipData.tpl.onLevel > hero.showLevel || cp <= best) continue
      best = cp
      chosen = equipData
    }
    return chosen ?? []
  })
}
