/*
 * Draws the shelf of the shop as a single stretchable picture, layered from shadow to highlights.
 */
import { box, darker, down, lighter, picture, stroke } from './draw'
import { type Recipe, recipe } from './recipe'

const WOOD = '#c4814a'

/** A plank that goods stand on; its grain stretches along. */
const shelf = () =>
  box(6, 20, 288, 30, 8, '#2b1609', { opacity: 0.28 }) +
  box(0, 0, 300, 20, 8, down(lighter(WOOD, 0.6), lighter(WOOD, 0.3))) +
  box(0, 14, 300, 24, 8, down(WOOD, darker(WOOD, 0.25))) +
  stroke('M20 7H280', darker(WOOD, 0.1), 2, { opacity: 0.35 }) +
  stroke('M4 20H296', lighter(WOOD, 0.75), 2, { opacity: 0.6 })

/**
 * Insets of 20 at the ends keep the corners, of radius 8, out of the part that stretches.
 */
export const marketRecipes: Recipe[] = [
  recipe('img/shop/atlas/shelf', () => picture(300, 52, shelf, { insets: [20, 4, 20, 4] })),
]
