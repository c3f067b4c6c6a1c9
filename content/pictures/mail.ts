/*
 * Draws an envelope in two states, chosen by the digit in the path; anything but 1 counts as
 * sealed.
 */
import { group, picture, stroke } from './draw'
import { ball, form, slab } from './figure/form'
import { type Recipe, recipe } from './recipe'

const PAPER = '#ffe3b3'

const sealed = () =>
  form(slab(8, 26, 104, 74, 10), PAPER, { line: 5, light: [-4, -5] }) +
  form('M8 36 Q8 26 18 26 H102 Q112 26 112 36 L66 70 Q60 74 54 70 Z', '#fff0d2', { line: 5, light: [-3, -4] }) +
  form(ball(60, 70, 14), '#e0452f', { line: 4, light: [-3, -3] })

/**
 * Back to front: raised flap, letter, then the pocket, whose notched top edge hides the letter's
 * lower part. Only the third line of writing stops short, at 66 instead of 86.
 */
const opened = () =>
  form('M10 44 L54 10 Q60 6 66 10 L110 44 V70 H10 Z', '#e9c28a', { line: 5 }) +
  form(slab(22, 20, 76, 66, 4), '#fffdf6', { line: 4 }) +
  group({}, ...[34, 46, 58].map((y, i) => stroke(`M34 ${y}H${i === 2 ? 66 : 86}`, '#d8b98f', 4))) +
  form('M8 46 L54 76 Q60 80 66 76 L112 46 V90 Q112 100 102 100 H18 Q8 100 8 90 Z', PAPER, { line: 5, light: [-4, -5] })

/** An envelope: 0 sealed, 1 opened. */
export const mailRecipes: Recipe[] = [
  recipe('img/mail/envelope{0,1}', read => picture(120, 108, () => (read === '1' ? opened() : sealed()))),
]
