import type { HeroRow } from '#game/base/data/rows/heroes'
import { once, rowsBy } from '#game/base/rules/tables'
import { TplType } from '#game/base/tpl/TplType'

const LEGENDARY_STAR = 5

/** All forms of a character. */
export const formsOf = rowsBy(TplType.Hero, 'protoId')

/** Characters of the atlas that never had fewer than five stars, by their numbers. */
export const legends = once(tables =>
  tables
    .getInfo(TplType.Tujian)
    .map(({ id }) => Number(id))
    .filter(protoId => {
      const forms = formsOf(tables, protoId)
      return forms.length > 0 && forms.every(({ star }) => star >= LEGENDARY_STAR)
    })
    .sort((a, b) => a - b),
)

/** The forms in which a legend is shown to those who don't have it. */
export const bornForms = (forms: readonly HeroRow[]): HeroRow[] => forms.filter(({ star }) => star === LEGENDARY_STAR)
