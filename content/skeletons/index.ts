import { battleEffects } from './battle-effects'
import { figureRecipe } from './figures'
import type { SkeletonRecipe } from './recipe'
import { uiEffects } from './ui-effects'
import { thingSkeletons } from './things'

/** The first recipe that knows a path makes it. */
export const skeletonRecipes: SkeletonRecipe[] = [figureRecipe, battleEffects, uiEffects, thingSkeletons]
