import { figureRecipe } from './figures'
import type { SkeletonRecipe } from './recipe'

/** The first recipe that knows a path makes it. */
export const skeletonRecipes: SkeletonRecipe[] = [figureRecipe]
