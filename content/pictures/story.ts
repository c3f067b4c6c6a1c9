import { blur, down, oval, picture } from './draw'
import { type Recipe, recipe } from './recipe'

/** Where the pot stands, or will stand. */
const trivet = () =>
  oval(150, 62, 146, 42, '#2b1609', { opacity: 0.3, filter: blur(5) }) +
  oval(150, 58, 142, 42, '#6b3414') +
  oval(150, 52, 142, 42, down('#e0a468', '#a8652f')) +
  oval(150, 52, 120, 32, 'none', { stroke: '#7a4222', 'stroke-width': 4, opacity: 0.55 }) +
  oval(150, 52, 84, 21, 'none', { stroke: '#7a4222', 'stroke-width': 4, opacity: 0.45 })

export const storyRecipes: Recipe[] = [recipe('img/zhuxian/atlas/trivet', () => picture(300, 110, trivet))]
