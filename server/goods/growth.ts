import type { ItemRecord } from '#game/base/data/bag/records'
import { rebirthRefund, talentRefund } from '#game/base/rules/recycle'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { propIds } from '../../content/goods'
import { worldTables } from '../../content/table'
import { rowsOf } from '../rows'
import { sumItems } from './items'
import type { OwnedHero } from './owned'

export const gold = (num: number) => ({ type: ItemType.Wealth, tid: WealthType.W0, num })
export const heroExp = (num: number) => ({ type: ItemType.Wealth, tid: WealthType.W4, num })
export const flame = (num: number) => ({ type: ItemType.Prop, tid: propIds.flame, num })

/** What all levels up to that one cost. */
export function priceOfLevels(level: number): ItemRecord[] {
  const paid = rowsOf(TplType.HeroLevel).filter(({ id }) => id > 1 && id <= level)
  const sum = (column: 'm0' | 'heroExp') => paid.reduce((total, row) => total + row[column], 0)
  return [gold(sum('m0')), heroExp(sum('heroExp'))]
}

/** A hero as the rules of what comes back take it. */
export const invested = ({ tid, level, grade, talentOn }: OwnedHero) => ({
  tid,
  level,
  grade,
  mapPos: talentOn?.mapPos,
})

/** What went into heroes that others used up: it comes back to the player. */
export const leftovers = (heroes: readonly OwnedHero[]): ItemRecord[] =>
  sumItems(
    heroes.map(invested).flatMap(hero => [...rebirthRefund(worldTables, hero), ...talentRefund(worldTables, hero)]),
  )
