/*
 * Builds the list of things that can be spent on levelling a piece. Each entry starts with nothing
 * selected and carries its worth and the caller's handlers, so the cells can change the selection
 * through the entry itself.
 */
import { EquipData, type PropData } from '#game/base/data/bag/items'
import { equipWorth } from '#game/base/rules/strengthen'
import { TplType } from '#game/base/tpl/TplType'
import { QualityType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { Material } from '../materials'
import type { EquipLevelCell } from './EquipLevelCell'
import type {} from './rows'

/** Something that a piece can be fed with. */
export interface EquipMaterial extends Material {
  itemData: PropData | EquipData
  minusHandler(cell: EquipLevelCell): void
  plusHandler(cell: EquipLevelCell): void
}

type Handlers = Pick<EquipMaterial, 'minusHandler' | 'plusHandler'>

export const isEternal = ({ itemData }: EquipMaterial): boolean =>
  itemData instanceof EquipData && itemData.tpl.quality >= QualityType.Q6

/** What the bag holds for a piece: props, then equipment of other kinds, the plainest first. */
export function materialsFor(equip: EquipData, handlers: Handlers): EquipMaterial[] {
  const { bag } = Game.data
  const entry = (itemData: EquipMaterial['itemData'], worth: number) => ({ itemData, selectNum: 0, worth, ...handlers })
  // A prop without a row in EquipLevelProp gives no entry.
  const props = bag.prop.list.flatMap(prop => {
    const row = Game.tpl.getInfo(TplType.EquipLevelProp, prop.tid)
    return row ? entry(prop, row.exp) : []
  })
  // filter makes a new array, so sorting leaves the bag's own list alone. Lower quality comes
  // first, then the higher level, then the lower camp; a missing level or camp counts as 0.
  const equips = bag.equip.list
    .filter(({ tid }) => tid !== equip.tid)
    .sort((a, b) => a.tpl.quality - b.tpl.quality || (b.level ?? 0) - (a.level ?? 0) || (a.camp ?? 0) - (b.camp ?? 0))
  return [...props.reverse(), ...equips.map(equip => entry(equip, equipWorth(Game.tpl, equip)))]
}
