import type { HeroRow } from '#game/base/data/rows/heroes'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import { GRADE_UP_PROP } from './growth'
import { gradeRow } from './hero'
import { type Amount, amountsOf, mergeAmounts } from './prices'
import { rowsBy, type Tables } from './tables'
import { talentSlots } from './talent'

// What comes back of a hero: windows promise it, and the server gives the same. What it wears is not in these lists.

/** The essence of the first camp; those of the others follow. */
const ESSENCE = 100047
/** What a hero is rolled back to. */
export const ROLLED_BACK_STAR = 5

/** A hero as far as things went into it. */
export interface Invested {
  tid: number
  /** Its own ones, not those that the world tree lends. */
  level: number
  grade: number
  /** Talent slots that were unlocked. */
  mapPos?: Readonly<Record<string, boolean>>
}

const formsOf = rowsBy(TplType.Hero, 'protoId')
const materialsOf = rowsBy(TplType.BackOff, 'star', 'camp')

const rowOf = (tables: Tables, { tid }: Invested) => tables.getInfo(TplType.Hero, tid)!
const heroes = (tid: number, num = 1): Amount => ({ type: ItemType.Hero, tid, num })
const essences = (camp: number, num: number): Amount => ({ type: ItemType.Prop, tid: ESSENCE + camp - 1, num })
const wealth = (tid: number, num: number): Amount => ({ type: ItemType.Wealth, tid, num })

/** The row of the hero's character with five stars. */
export const fiveStarForm = (tables: Tables, protoId: number): HeroRow | undefined =>
  formsOf(tables, protoId).findLast(({ star }) => star === ROLLED_BACK_STAR)

/** The heroes of its own kind that rose into this star from the fifth on; those above it are taken apart, too. */
export function copiesIn(tables: Tables, { protoId, star }: HeroRow): Amount[] {
  const before = formsOf(tables, protoId).find(form => form.star === star - 1)
  if (star <= ROLLED_BACK_STAR || !before) return []
  const step = amountsOf(before.costHero).flatMap(entry => {
    const copy = entry.type === ItemType.Hero ? tables.getInfo(TplType.Hero, entry.tid) : null
    if (!copy || copy.star <= ROLLED_BACK_STAR) return [entry]
    return wholeCopy(tables, copy).map(part => ({ ...part, num: part.num * entry.num }))
  })
  return mergeAmounts([...step, ...copiesIn(tables, before)])
}

/** The same, and the hero itself with five stars. */
export function wholeCopy(tables: Tables, row: HeroRow): Amount[] {
  const base = fiveStarForm(tables, row.protoId)
  return mergeAmounts([...copiesIn(tables, row), ...(base ? [heroes(base.id)] : [])])
}

/** What unlocking the hero's talent slots took. */
export function talentRefund(tables: Tables, hero: Invested): Amount[] {
  const { camp, protoId } = rowOf(tables, hero)
  const price = tables.getInfo(TplType.TalentGridUnlock, camp)
  const open = talentSlots.filter(slot => hero.mapPos?.[slot])
  const items = open.flatMap(slot => {
    const [star = 0, count = 0] = String(price?.[`costSelf${slot}`] ?? '')
      .split(':')
      .map(Number)
    const copy = formsOf(tables, protoId).find(form => form.star === star)
    const parts = !copy ? [] : star <= ROLLED_BACK_STAR ? [heroes(copy.id)] : wholeCopy(tables, copy)
    return [...amountsOf(price?.[`backDot${slot}`]), ...parts.map(part => ({ ...part, num: part.num * count }))]
  })
  return mergeAmounts(items)
}

/** What a hero leaves behind that is given up: its talents first. */
export function exileYield(tables: Tables, hero: Invested): { talents: Amount[]; yields: Amount[] } {
  const { camp, star } = rowOf(tables, hero)
  const byStar = tables.getInfo(TplType.ExileStar, star)
  const yields = [
    ...amountsOf(tables.getInfo(TplType.ExileLv, hero.level)?.ret),
    ...amountsOf(tables.getInfo(TplType.ExileGrade, hero.grade)?.ret),
    ...amountsOf(byStar?.ret),
    essences(camp, byStar?.bottle ?? 0),
  ]
  return { talents: talentRefund(tables, hero), yields: mergeAmounts(yields) }
}

/** What a hero's levels and grades cost. */
export function rebirthRefund(tables: Tables, hero: Invested): Amount[] {
  const { protoId } = rowOf(tables, hero)
  const items: Amount[] = []
  for (let level = hero.level; level >= 1; level--) {
    const row = tables.getInfo(TplType.HeroLevel, level)
    if (row) items.push(wealth(WealthType.W4, row.heroExp), wealth(WealthType.W0, row.m0))
  }
  for (let grade = hero.grade; grade >= 0; grade--) {
    const row = gradeRow(tables, protoId, grade)
    if (!row) continue
    items.push({ type: ItemType.Prop, tid: GRADE_UP_PROP, num: row.costItem }, wealth(WealthType.W0, row.costM0))
  }
  return mergeAmounts(items)
}

/** What comes back beside the hero itself when it is rolled back: its copies, then all that was spent on it. */
export function rollBackRefund(tables: Tables, hero: Invested): { copies: Amount[]; materials: Amount[] } {
  const row = rowOf(tables, hero)
  const byStar = tables.getInfo(TplType.BackReStar, row.star)
  const materials = [
    ...amountsOf(materialsOf(tables, row.star, row.camp)[0]?.costHero),
    ...amountsOf(byStar?.restone),
    essences(row.camp, byStar?.rebottle ?? 0),
    ...amountsOf(tables.getInfo(TplType.BackReGold, hero.level)?.ret),
    ...amountsOf(tables.getInfo(TplType.BackReGrade, hero.grade)?.ret),
  ]
  const copies = copiesIn(tables, row)
  const isCopy = ({ type, tid }: Amount) => copies.some(copy => copy.type === type && copy.tid === tid)
  const all = mergeAmounts([...copies, ...materials, ...talentRefund(tables, hero)])
  return { copies: all.filter(isCopy), materials: all.filter(item => !isCopy(item)) }
}
