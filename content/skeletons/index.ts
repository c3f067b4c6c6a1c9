import { activitySkeletons } from './activities'
import { battleEffects } from './battle-effects'
import { campRecipe } from './camp'
import { cityStreets } from './city'
import { crestEffects } from './crests'
import { figureRecipe } from './figures'
import type { SkeletonRecipe } from './recipe'
import { storeSkeletons } from './store'
import { summonEffects } from './summon'
import { thingSkeletons } from './things'
import { uiEffects } from './ui-effects'

/** The first recipe that knows a path makes it. */
export const skeletonRecipes: SkeletonRecipe[] = [
  figureRecipe,
  campRecipe,
  battleEffects,
  uiEffects,
  cityStreets,
  summonEffects,
  storeSkeletons,
  activitySkeletons,
  crestEffects,
  thingSkeletons,
]
