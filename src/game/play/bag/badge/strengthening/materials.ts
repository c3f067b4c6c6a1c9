import type { BadgeData } from '#game/base/data/bag/BadgeData'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { Material } from '../../materials'

/** Something that a badge can be fed with. */
export interface BadgeMaterial extends Material {
  /** Some more or fewer were picked. */
  updateLvUp(by: number): void
  /** Whether the picked ones leave room for more. */
  getChangeLvNum(): { isUp: boolean }
}

type Handlers = Pick<BadgeMaterial, 'updateLvUp' | 'getChangeLvNum'>
type Entry = Omit<Material, 'selectNum'>

/** What the bag holds for a badge: props, then other badges, the plainest first; never a locked one. */
export function materialsFor(badge: BadgeData, handlers: (entry: Entry) => Handlers): BadgeMaterial[] {
  const { bag } = Game.data
  const props = bag.prop.list.flatMap(itemData => {
    const row = Game.tpl.getInfo(TplType.BadgeLevelProp, itemData.tid)
    return row ? { itemData, worth: row.exp } : []
  })
  const badges = bag.badge.list
    .filter(({ uid, lock }) => uid !== badge.uid && !lock)
    .sort((a, b) => a.tid - b.tid || (a.scoreNum ?? 0) - (b.scoreNum ?? 0))
    .map(itemData => ({ itemData, worth: itemData.tpl.swallow ?? 0 }))
  return [...props, ...badges].map(entry => ({ ...entry, selectNum: 0, ...handlers(entry) }))
}
