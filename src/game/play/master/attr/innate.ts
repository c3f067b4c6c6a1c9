import { type AttrDic, addAll } from '#game/base/rules/attrs'
import { AttrType } from '#game/base/util/def/Type'

/** Everybody has these from the start: windows add them to what was gained. */
export const innate: Readonly<AttrDic> = { [AttrType.A30]: 15000, [AttrType.A10]: 10000 }

/** Adds them where something was gained. */
export function addInnate(attr: AttrDic): void {
  const gained = Object.entries(innate).filter(([type]) => attr[Number(type)])
  addAll(attr, Object.fromEntries(gained))
}
