import { frameRecipes } from './frames'
import type { Recipe } from './recipe'

/** The first recipe that fits a path draws it. */
export const pictureRecipes: Recipe[] = [...frameRecipes]
