import type { PropData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import { PropType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'

/** The star and camp of the heroes that a prop stands for; nothing for one that stands for itself. */
export function heroStandFor({ tpl, tid }: PropData): { star: number; camp: number } | null {
  if (tpl.type === PropType.AnyHero) return Game.tpl.getInfo(TplType.VirtualHero, tid)!
  if (tpl.type === PropType.StarUp) return Game.tpl.getInfo(TplType.UpStarProp, tid)!
  return null
}
