import { dungeons } from '../dungeons'
import { scenicCard, slip } from './marks'
import { type Recipe, recipe } from './recipe'

const byPicture = new Map(dungeons.map(dungeon => [dungeon.picture, dungeon]))

const heat = ['清淡', '微辣', '中辣', '特辣', '变态辣']
const colors = ['#55a836', '#d8942a', '#e8702a', '#dc3f2b', '#8a3fb0']

export const dungeonRecipes: Recipe[] = [
  recipe(`img/dailyCopy/{${[...byPicture.keys()].join(',')}}`, name => {
    const { place, keeper } = byPicture.get(name!)!
    // A hero stands taller than a pest, and fits below the bar and beside the title only when smaller.
    return scenicCard(1080, 620, place, keeper, undefined, keeper < 90000 ? 0.72 : 1)
  }),
  recipe('img/dailyCopy/atlas/difficulty{1-5}', level =>
    slip(heat[Number(level) - 1]!, colors[Number(level) - 1]!, level === '5' ? 112 : 92, 44, 0),
  ),
]
