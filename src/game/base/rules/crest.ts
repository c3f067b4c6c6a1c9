import type { FamilyCrestRow } from '#game/base/data/familyCrest/rows'
import { TplType } from '#game/base/tpl/TplType'
import { type Attr, readAttrs } from './attrs'
import { rowsBy, type Tables } from './tables'

export interface CrestState {
  /** The camp. */
  type: number
  /** The level being worked on. */
  level: number
  /** Charges made at it. */
  times: number
}

const steps = rowsBy(TplType.FamilyCrestUpLv, 'type')
const stepsAt = rowsBy(TplType.FamilyCrestUpLv, 'type', 'lv')

/** How the level being worked on is passed; nothing at the last one. */
export const crestStep = (
  tables: Tables,
  { type, level }: { type: number; level: number },
): FamilyCrestRow | undefined => stepsAt(tables, type, level)[0]

/** The charges that fill a level. */
export const chargesOf = ({ ntMax, noteTo }: FamilyCrestRow): number => (ntMax ?? 0) / (noteTo || 1)

/** What a crest gives to heroes of its camp, by type. Attributes of levels to come stand in it with 0. */
export function crestAttrs(tables: Tables, { type, level, times }: CrestState): Attr[] {
  const sum: Attr[] = []
  for (const row of steps(tables, type)) {
    const factor = row.lv < level ? chargesOf(row) : row.lv === level ? times : 0
    for (const attr of row.upAtt ? readAttrs(row.upAtt) : []) {
      const known = sum.find(each => each.type === attr.type)
      if (known) known.value += factor * attr.value
      else sum.push({ type: attr.type, value: factor * attr.value })
    }
  }
  return sum.sort((a, b) => a.type - b.type)
}

/** The limit that keeps a crest from its next level, if the leader's own level does. */
export function crestHeld(tables: Tables, { level }: { level: number }, leaderLevel: number) {
  const limit = crestLimit(tables, leaderLevel)
  return limit && level >= limit.cutLv ? limit : undefined
}

/** From which leader level on the crest cap `lv` holds; nothing below the first and from the last row on. */
function crestLimit(tables: Tables, leaderLevel: number): { cutLv: number; nextLv: number } | undefined {
  const rows = tables.getInfo(TplType.FamilyCrestLimit)
  const index = rows.findIndex(
    ({ num }, i) => i + 1 < rows.length && num <= leaderLevel && leaderLevel < rows[i + 1]!.num,
  )
  return index < 0 ? undefined : { cutLv: rows[index]!.lv, nextLv: rows[index + 1]!.num }
}
