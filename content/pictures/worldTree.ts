/*
 * Draws a giant tree in its landscape and a single leaf, each as joined SVG text that a recipe
 * turns into a picture. Later shapes cover earlier ones, so the order of the lists is the depth:
 * sky, hills and ground, then the trunk, the crown from high to low, lanterns, specks of light and
 * the front bushes.
 */
import { across, blur, darker, dice, disc, down, lighter, outwards, oval, picture, shape, stroke } from './draw'
import { type Recipe, recipe } from './recipe'
import { bush, cloud, lantern, ridge, sky } from './scenery'

/**
 * Height of the ground at the picture's sides. The meadow, the shadow, the trunk's foot and the
 * front bushes are measured from it, but the boughs and bark lines are not, so moving it stretches
 * only the lowest part of the trunk.
 */
const ROOT = 1500

/** A trunk as thick as a house, and boughs that hold up the sky. */
const trunk = () => {
  const bark = '#8d5f3c'
  const wood = across(darker(bark, 0.3), lighter(bark, 0.2), bark, darker(bark, 0.35))
  // The same path twice, dark and then lighter at 0.55 of the width: a bough of 74 gets a light
  // core of 40.7 and keeps about 17 of dark on each side.
  const bough = (d: string, width: number) =>
    stroke(d, darker(bark, 0.22), width, { 'stroke-linecap': 'round' }) +
    stroke(d, lighter(bark, 0.08), width * 0.55, { 'stroke-linecap': 'round' })
  // The boughs come before the trunk so that it hides the ends where they start.
  return [
    bough('M540 980C420 860 260 800 90 690', 74),
    bough('M540 980C660 860 820 800 990 690', 74),
    bough('M500 800C430 640 330 540 250 420', 60),
    bough('M580 800C650 640 750 540 830 420', 60),
    shape(
      `M360 ${ROOT + 60}C430 1360 420 1120 400 860C400 720 440 560 470 400H610C640 560 680 720 680 860C660 1120 650 1360 720 ${ROOT + 60}C640 ${ROOT + 10} 620 ${ROOT + 90} 540 ${ROOT + 40}C460 ${ROOT + 90} 440 ${ROOT + 10} 360 ${ROOT + 60}Z`,
      wood,
    ),
    ...[452, 500, 556, 610].map((x, index) =>
      stroke(`M${x} ${1440 - index * 30}C${x - 24} 1200 ${x + 20} 980 ${x - 4} 640`, darker(bark, 0.4), 7, {
        opacity: 0.35,
      }),
    ),
    disc(540, 1060, 130, outwards([0.5, 0.5, 0.5], '#fff3b0 0 0.75', '#c8f0a0 0.45 0.3', '#c8f0a0 1 0')),
  ].join('')
}

const crown = (seed: string, count: number, y: number, spread: number, size: number, color: string) => {
  const roll = dice(seed)
  return Array.from({ length: count }, (_, index) => {
    // Puts each bush in the middle of its share of 1240, moved 80 to the left: six bushes run from
    // about 23 to 1057, so the outer ones are cut by the picture's edges.
    const x = ((index + 0.5) / count) * 1240 - 80
    return bush(x, y + (roll() - 0.5) * spread, size * (0.85 + roll() * 0.4), color)
  }).join('')
}

/** The world tree on a clear morning: whoever sits below it hears it breathe. */
const tree = () => {
  // Only the specks of light use these dice, four throws each: x, y, radius, opacity. Each crown
  // has its own seed, so changing one leaves the others as they are.
  const roll = dice('dew')
  return [
    sky(1080, 2400, '#8fcfd8', '#f6efc8'),
    cloud(180, 980, 1.3),
    cloud(900, 1090, 1.1),
    ridge(1080, 1260, 120, '#a9cfae', 'far', 1600),
    ridge(1080, 1370, 90, '#8dbd86', 'near', 1700),
    shape(
      `M0 ${ROOT}C280 ${ROOT - 60} 800 ${ROOT - 60} 1080 ${ROOT}V2400H0Z`,
      down('#9fcb6a', '#5f9a50 0.5', '#3f7a4a'),
    ),
    oval(540, ROOT + 60, 430, 70, '#2f5a34', { opacity: 0.35, filter: blur(14) }),
    trunk(),
    oval(540, 210, 760, 400, down('#4a9150', '#5ba357')),
    crown('high', 6, 160, 120, 2.5, '#4f9a52'),
    crown('middle', 7, 330, 150, 2.1, '#63ad58'),
    crown('low', 6, 500, 130, 1.6, '#7fc067'),
    bush(70, 700, 1.5, '#72b65f'),
    bush(1010, 700, 1.5, '#72b65f'),
    ...[
      [220, 610],
      [400, 560],
      [700, 570],
      [880, 620],
    ].map(([x, y]) => lantern(x!, y!, 0.8, '#f0a83c')),
    ...Array.from({ length: 46 }, () =>
      disc(roll() * 1080, 120 + roll() * 1300, 4 + roll() * 9, '#fffbd0', { opacity: 0.25 + roll() * 0.5 }),
    ),
    bush(60, ROOT + 90, 1.2, '#5f9f50'),
    bush(1030, ROOT + 110, 1.3, '#5f9f50'),
  ].join('')
}

/** A leaf on which a note can lie. */
const leaf = () =>
  shape('M80 6C136 24 158 84 132 132C112 162 48 162 28 132C2 84 24 24 80 6Z', down('#fdffe0', '#cfe9a0'), {
    stroke: '#5f9a50',
    'stroke-width': 8,
  }) + stroke('M80 18C84 60 82 110 80 142', '#9ccb74', 5, { opacity: 0.6 })

export const worldTreeRecipes: Recipe[] = [
  recipe('img/resonateTree/tree', () => picture(1080, 2400, tree, { quality: 80 })),
  recipe('img/resonateTree/leaf', () => picture(160, 164, leaf)),
]
