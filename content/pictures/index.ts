import { frameRecipes } from './frames'
import { iconRecipes } from './icons'
import { kitchenRecipes } from './kitchen'
import { portraitRecipes } from './portraits'
import type { Recipe } from './recipe'

/** The first recipe that fits a path draws it. */
export const pictureRecipes: Recipe[] = [...portraitRecipes, ...iconRecipes, ...frameRecipes, ...kitchenRecipes]
