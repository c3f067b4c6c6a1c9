import type { PlaceName } from '../looks'
import { scenicCard } from './marks'
import { type Recipe, recipe } from './recipe'

/** What waits outside the city, and who. */
const modes: Record<string, [place: PlaceName, host: number]> = {
  larder: ['larder', 90400],
  findSweetMap: ['teahill', 40070],
  trial: ['arena', 50200],
  elementTemple: ['icelake', 20200],
  worldBoss: ['ember', 90500],
}

export const wildRecipes: Recipe[] = [
  recipe(`img/wild/hub/{${Object.keys(modes).join(',')}}`, name => scenicCard(968, 240, ...modes[name!]!)),
]
