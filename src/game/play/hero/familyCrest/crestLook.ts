/*
 * Turns table rows into what the crest windows show: a camp's name with its colour, and a step's
 * cost split into plain items and the entry paid with heroes. Both functions only read, so they
 * can be called as often as a view redraws.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { FamilyCrestRow } from '#game/base/data/familyCrest/rows'
import { entriesOf } from '#game/base/rules/prices'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool, VirtualType } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

const colors = ['#66abff', '#f9594c', '#3cdfa8', '#f3aa85', '#eabd6b', '#a471ff']

export function getNameAndColor(camp: number): { name: string; color: string } {
  const row = Game.tpl.getInfo(TplType.FamilyCrestBasis, camp)
  return row
    ? { name: LangTool.getStr(row.name), color: colors[camp - 1] ?? '#ffffff' }
    : { name: '无', color: '#ffffff' }
}

export interface CrestPrice {
  items: string[]
  /** The entry that asks for heroes, as written and as read. */
  heroes?: { entry: string; item: ItemRecord }
}

export function crestPrice({ cost }: FamilyCrestRow): CrestPrice {
  const entries = entriesOf(cost)
  // An entry begins with its type number, and `parseInt` stops at the first character that is no
  // digit, so the rest of the entry does not disturb the comparison.
  const asksForHeroes = (entry: string) => Number.parseInt(entry, 10) === VirtualType.HeroByCampStar
  const entry = entries.find(asksForHeroes)
  // `heroes` is absent when no entry asks for them, which callers take as nothing to choose.
  return {
    items: entries.filter(each => !asksForHeroes(each)),
    heroes: entry ? { entry, item: ItemTool.parseItemStr(entry) } : undefined,
  }
}
