import { backgroundRecipes } from './backgrounds'
import { frameRecipes } from './frames'
import { iconRecipes } from './icons'
import { portraitRecipes } from './portraits'
import type { Recipe } from './recipe'
import { streetRecipes } from './street'

/** The first recipe that fits a path draws it. */
export const pictureRecipes: Recipe[] = [...backgroundRecipes, ...portraitRecipes, ...iconRecipes, ...frameRecipes, ...streetRecipes]
