import { activityRecipes } from './activities'
import { backgroundRecipes } from './backgrounds'
import { bondRecipes } from './bonds'
import { cityRecipes } from './city/signs'
import { counterRecipe } from './counter'
import { dungeonRecipes } from './dungeons'
import { frameRecipes } from './frames'
import { guildRecipes } from './guild'
import { housingRecipes } from './housing'
import { iconRecipes } from './icons'
import { mailRecipes } from './mail'
import { manorRecipes } from './manor'
import { marketRecipes } from './market'
import { markRecipes } from './marks'
import { portraitRecipes } from './portraits'
import { rankRecipes } from './ranks'
import type { Recipe } from './recipe'
import { resultRecipes } from './results'
import { storeRecipes } from './store'
import { storyRecipes } from './story'
import { streetRecipes } from './street'
import { summonRecipes } from './summon'
import { textIconRecipes } from './text-icons'
import { timeHouseRecipes } from './timeHouse'
import { wildRecipes } from './wild'
import { worldRecipes } from './world'
import { worldTreeRecipes } from './worldTree'

/** The first recipe that fits a path draws it. */
export const pictureRecipes: Recipe[] = [
  ...backgroundRecipes,
  counterRecipe,
  ...resultRecipes,
  ...cityRecipes,
  ...portraitRecipes,
  ...iconRecipes,
  ...frameRecipes,
  ...streetRecipes,
  ...summonRecipes,
  ...storyRecipes,
  ...timeHouseRecipes,
  ...worldRecipes,
  ...worldTreeRecipes,
  ...mailRecipes,
  ...bondRecipes,
  ...dungeonRecipes,
  ...wildRecipes,
  ...manorRecipes,
  ...guildRecipes,
  ...housingRecipes,
  ...marketRecipes,
  ...storeRecipes,
  ...activityRecipes,
  ...rankRecipes,
  ...markRecipes,
  ...textIconRecipes,
]
