import { Game } from '#game/Game'

/** A badge's attribute in words. */
export function attrWords(attrId: number, sep = ':'): string {
  const { type, value } = Game.data.bag.badge.getAttString(attrId)
  return `${type}${sep}${value}`
}
