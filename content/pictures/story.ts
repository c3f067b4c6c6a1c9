/*
 * Draws the stand for the pot and three backgrounds for story text, then ties them to image paths.
 * The drawing functions return markup alone; size and insets are set in the recipes and must fit
 * the numbers used here.
 */
import { blur, box, down, oval, picture } from './draw'
import { type Recipe, recipe } from './recipe'

/** Where the pot stands, or will stand. */
const trivet = () =>
  oval(150, 62, 146, 42, '#2b1609', { opacity: 0.3, filter: blur(5) }) +
  oval(150, 58, 142, 42, '#6b3414') +
  oval(150, 52, 142, 42, down('#e0a468', '#a8652f')) +
  oval(150, 52, 120, 32, 'none', { stroke: '#7a4222', 'stroke-width': 4, opacity: 0.55 }) +
  oval(150, 52, 84, 21, 'none', { stroke: '#7a4222', 'stroke-width': 4, opacity: 0.45 })

/** What somebody says stands on paper, what the story tells on the night itself. */
const paper = () =>
  box(6, 10, 108, 104, 30, '#2b1609', { opacity: 0.35, filter: blur(4) }) +
  box(4, 4, 112, 104, 30, '#b8723c') +
  box(8, 8, 104, 96, 26, down('#fffdf4', '#fbeccb')) +
  box(15, 15, 90, 82, 20, 'none', { stroke: '#e6c291', 'stroke-width': 2 })
/**
 * Not quite opaque, so the scene behind stays faintly visible, unlike on `paper`.
 */
const night = () =>
  box(4, 4, 112, 104, 30, '#1d1210', { opacity: 0.82 }) +
  box(12, 12, 96, 88, 22, 'none', { stroke: '#c99a62', 'stroke-width': 2, opacity: 0.6 })
/**
 * Each radius is half its box's height, which makes the ends half circles.
 */
const plate = () =>
  box(4, 6, 112, 62, 31, '#2b1609', { opacity: 0.35, filter: blur(3) }) +
  box(4, 3, 112, 62, 31, '#a34708') +
  box(8, 7, 104, 54, 27, down('#ffb457', '#f2801f'))

/**
 * The corners of `paper` and `night` end at 4 + 30 = 34, inside the insets of 40.
 */
export const storyRecipes: Recipe[] = [
  recipe('img/zhuxian/atlas/trivet', () => picture(300, 110, trivet)),
  recipe('img/zhuxian/scenario/atlas/wzd1', () => picture(120, 120, paper, { insets: [40, 40, 40, 40] })),
  recipe('img/zhuxian/scenario/atlas/wzd2', () => picture(120, 120, night, { insets: [40, 40, 40, 40] })),
  recipe('img/zhuxian/scenario/atlas/name', () => picture(120, 74, plate, { insets: [40, 20, 40, 20] })),
]
