import type { ItemData } from '#game/base/data/bag/ItemData'
import { ItemType } from '#game/base/util/def/Type'

/** Something that can be used up to improve something else. */
export interface Material {
  itemData: ItemData
  selectNum: number
  /** What one brings, such as experience. */
  worth: number
}

export const leftOf = ({ itemData, selectNum }: Material): number => (itemData.num ?? 1) - selectNum

/** Picks in the order of the list until that much is there, and answers how much it became. */
export function pickWorth<M extends Material>(
  materials: readonly M[],
  needed: number,
  spares: (material: M) => boolean = () => false,
): number {
  let gained = 0
  for (const material of materials) {
    const { worth } = material
    if (gained >= needed) break
    if (!leftOf(material) || !worth || spares(material)) continue
    const count = Math.min(leftOf(material), Math.ceil((needed - gained) / worth))
    material.selectNum += count
    gained += count * worth
  }
  return gained
}

/** The props among picked materials, as requests name them. */
export const pickedProps = (picked: readonly Material[]) =>
  picked
    .filter(({ itemData }) => itemData.type === ItemType.Prop)
    .map(({ itemData: { type, tid }, selectNum }) => ({ type, tid, num: selectNum }))
