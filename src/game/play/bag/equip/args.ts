import type { HeroData } from '#game/base/data/bag/HeroData'
import type { EquipData } from '#game/base/data/bag/items'
import type { EquipRef } from './messages'

/** What the windows of one piece are opened with. */
export interface EquipArgs {
  equipData: EquipData
  /** Who wears it; nobody while it lies in the bag. */
  heroData?: HeroData | null
}

/** How requests name the piece. */
export function refTo({ equipData, heroData }: EquipArgs): EquipRef {
  const equipUid = equipData.uid!
  return heroData ? { equipUid, heroUid: heroData.uid!, pos: equipData.tpl.type } : { equipUid }
}
