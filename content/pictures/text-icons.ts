import { TplType } from '#game/base/tpl/TplType'
import { type Tint, tints } from '../looks'
import { tables } from '../table'
import '../tables/money'
import { picture } from './draw'
import { solidGlyph } from './glyphs'
import { type Recipe, recipe } from './recipe'

const SIZE = 44

/** Currencies that stand within a text, named "kind-tid" as the texts name them. */
export const textIconRecipes: Recipe[] = tables.get(TplType.Wealth)!.rows.map(({ id, icon }) =>
  recipe(`img/notice/items/0-${id}`, () => {
    const [glyph, tint] = String(icon).split('_') as [string, Tint]
    return picture(SIZE, SIZE, () => solidGlyph(glyph, SIZE / 2, SIZE / 2, SIZE * 0.86, tints[tint]))
  }),
)
