import type { ItemsCell } from '#game/base/data/rows/cells'
import { TplType } from '#game/base/tpl/TplType'
import { entriesOf } from './prices'
import { rowsBy, type Tables } from './tables'

export type TalentSlot = 1 | 2 | 3 | 4
export const talentSlots: readonly TalentSlot[] = [1, 2, 3, 4]

const starsOf = rowsBy(TplType.Hero, 'protoId')

/** Copies of the character itself, from "star:count", as an entry of a price; nothing where it has no such star. */
export function getSelfCostHeroStr(tables: Tables, protoId: number, cell: ItemsCell | undefined): string | undefined {
  const [star, count] = String(cell ?? '').split(':')
  const copy = count && starsOf(tables, protoId).find(form => form.star === Number(star))
  return copy ? `1:${copy.id}:${count}` : undefined
}

export interface SlotPrice {
  heroes: string[]
  items: string[]
}

/** What a hero's talent slot costs, entry by entry. */
export function talentSlotPrice(tables: Tables, heroTid: number, slot: TalentSlot): SlotPrice {
  const hero = tables.getInfo(TplType.Hero, heroTid)
  const row = hero && tables.getInfo(TplType.TalentGridUnlock, hero.camp)
  if (!row) return { heroes: [], items: [] }
  const copies = getSelfCostHeroStr(tables, hero.protoId, row[`costSelf${slot}`])
  return {
    heroes: [...(copies ? [copies] : []), ...entriesOf(row[`costHero${slot}`])],
    items: entriesOf(row[`costItem${slot}`]),
  }
}
