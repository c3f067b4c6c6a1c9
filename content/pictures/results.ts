/*
 * Draws the two tall backdrops for the end of a fight, a bright stage for a win and a wet street
 * for a loss. Both are built around one floor height, and their layers are joined back to front,
 * so the order of the terms decides what hides what. The street borrows its houses, stalls and
 * lanterns from the scenery pieces and takes its puddles and drops from one seeded sequence.
 */
import { across, blur, box, dice, disc, down, group, outwards, oval, picture, shape, stroke } from './draw'
import { type Recipe, recipe } from './recipe'
import { garland, house, lantern, stall } from './scenery'

/**
 * The beams, the stage and the glows use 540, half of W, as a plain number, so a new width means
 * changing those too.
 */
const [W, H] = [1080, 2400]
/** Where the best hero's feet are. */
const FLOOR = 1180

/** Beams from behind the stage. */
const beams = (color: string, strength: number) =>
  Array.from({ length: 18 }, (_, index) =>
    shape(
      `M540 ${FLOOR - 250} L${540 - 150} -900 H${540 + 150} Z`,
      down(`${color} 0 ${strength}`, `${color} 1 ${strength * 0.35}`),
      { transform: `rotate(${index * 20} 540 ${FLOOR - 250})` },
    ),
  ).join('')

/** Hangs from the top, is tied at the side, and falls to the floor. */
const curtain = (side: 1 | -1) => {
  const folds = Array.from({ length: 4 }, (_, index) => {
    // The folds lie 54 apart at the top, 24 at the tie and 40 at the foot. Each is 66, 34 and 50
    // wide there, so neighbours overlap by 10 to 12 and no gap opens.
    const [top, tied, foot] = [index * 54 - 30, index * 24 - 20, index * 40 - 24]
    return shape(
      `M${top} -10 H${top + 66} C${top + 62} 420 ${tied + 34} 600 ${tied + 30} 720 C${tied + 32} 860 ${foot + 48} 960 ${foot + 50} ${FLOOR + 20} Q${foot + 24} ${FLOOR + 44} ${foot} ${FLOOR + 20} C${foot} 960 ${tied - 4} 860 ${tied - 4} 720 C${tied} 600 ${top} 420 ${top} -10 Z`,
      across('#8f1d18', '#d8382a 0.45', '#f0614a 0.6', '#a3241c'),
    )
  }).join('')
  // The right curtain is the left one mirrored: x becomes 1080 - x, so the cord's end at 92 lands
  // at 988. The cord follows the folds to lie on top, its wide dark stroke forming an edge around
  // the light one.
  return group(
    { transform: side === 1 ? '' : `translate(${W} 0) scale(-1 1)` },
    folds,
    stroke('M-20 704 Q50 738 92 706', '#a8701c', 26),
    stroke('M-20 702 Q50 736 92 704', '#f7cf5c', 18),
  )
}

/** A round table as a stage. */
const stage = (cloth: string, rim: string) =>
  oval(540, FLOOR + 56, 452, 92, '#2b1609', { opacity: 0.35, filter: blur(12) }) +
  shape(`M100 ${FLOOR + 6} V${FLOOR + 54} A440 84 0 0 0 980 ${FLOOR + 54} V${FLOOR + 6} Z`, across(rim, cloth, rim)) +
  oval(540, FLOOR + 6, 440, 84, '#fff6e4') +
  oval(540, FLOOR + 4, 420, 76, down('#fffdf6', cloth))

/**
 * The stage comes last so that it covers the curtains' feet. The garland's rope sags by 0.14 of
 * its 1120 span, to about 217 at the middle.
 */
const feast = () =>
  picture(
    W,
    H,
    () =>
      box(0, 0, W, H, 0, down('#c22a1d', '#ef6a22 0.3', '#ffab3d 0.52', '#e8641c 0.72', '#8f2a12')) +
      beams('#ffe9a6', 0.12) +
      disc(540, FLOOR - 260, 760, outwards([0.5, 0.5, 0.5], '#ffe9a8 0 0.8', '#ffd070 0.4 0.4', '#ffc25a 1 0')) +
      curtain(1) +
      curtain(-1) +
      garland(-20, 60, W + 20, 60, 9, 1, ['#f2c14e', '#e8442f']) +
      stage('#ffd98a', '#d9822b'),
    { quality: 82 },
  )

/** After closing time, in the rain. */
const rain = () =>
  picture(
    W,
    H,
    () => {
      // The 14 puddle rings take four rolls each and the drops come after them, so one more ring
      // shifts the numbers of every drop.
      const roll = dice('rain')
      // The ground starts at FLOOR + 20, where the houses have their feet, and is painted after
      // them; it hides the lowest 10 units of the stalls, which stand at FLOOR + 30.
      return (
        box(0, 0, W, H, 0, down('#26324f', '#40557a 0.34', '#5b7391 0.5', '#33415f 0.7', '#1d2540')) +
        disc(540, FLOOR - 300, 640, outwards([0.5, 0.5, 0.5], '#c9dcec 0 0.5', '#a9c2da 0.5 0.2', '#8fabc8 1 0')) +
        group(
          { opacity: 0.75 },
          house(-90, FLOOR + 20, 330, 760, '#5a6a8a', '#34415f', 'rl', false),
          house(W - 240, FLOOR + 20, 340, 640, '#566585', '#303c58', 'rr', false),
        ) +
        group({ opacity: 0.6 }, stall(190, FLOOR + 30, 200, '#5a6f96'), stall(W - 400, FLOOR + 30, 200, '#5a6f96')) +
        lantern(110, 380, 1.3, '#c9744a') +
        lantern(W - 120, 480, 1.1, '#c9744a') +
        box(0, FLOOR + 20, W, H - FLOOR - 20, 0, down('#4b5d7d', '#1d2540')) +
        Array.from({ length: 14 }, () =>
          oval(roll() * W, FLOOR + 60 + roll() * 240, 50 + roll() * 90, 6 + roll() * 8, 'none', {
            stroke: '#c9dcec',
            'stroke-width': 3,
            opacity: 0.3,
          }),
        ).join('') +
        oval(540, FLOOR + 30, 330, 54, '#c9dcec', { opacity: 0.16 }) +
        Array.from({ length: 150 }, () => {
          const [x, y, length] = [roll() * (W + 200), roll() * H, 50 + roll() * 70]
          // Drops lean left as they fall: one of length 100 ends 22 to the left and 100 down.
          return stroke(`M${x} ${y}l${-length * 0.22} ${length}`, '#dcebf7', 2.5, { opacity: 0.1 + roll() * 0.22 })
        }).join('')
      )
    },
    { quality: 82 },
  )

/** What stands behind the end of a fight. */
export const resultRecipes: Recipe[] = [recipe('img/battle/win', feast), recipe('img/battle/lose', rain)]
