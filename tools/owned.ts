import type { HeroData } from '#game/base/data/bag/HeroData'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

/** The player's item of a kind: that one, or the first; else one as a window would show it to whoever has none. */
export function item<T extends ItemData>(type: number, tid?: number): T {
  const owned = Game.data.bag.getItemList(type)!.find(entry => tid === undefined || entry.tid === tid)
  if (!owned && tid === undefined) throw new Error(`the player has no item of kind ${type}`)
  return (owned ?? ItemTool.getData({ type, tid: tid!, num: 1 })) as T
}

export const hero = (tid?: number) => item<HeroData>(ItemType.Hero, tid)
