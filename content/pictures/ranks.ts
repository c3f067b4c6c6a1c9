import { box, down, lighter, oval, shape } from './draw'
import { scenicCard } from './marks'
import { recipe } from './recipe'

/** Each place's middle, the height on which its player stands, and its metal. */
const steps = [
  [190, 474, '#b9c4cf'],
  [890, 490, '#d58a4e'],
  [540, 438, '#f5bd2f'],
] as const

/** Three steps on a square at night. */
export const rankRecipes = [
  // Where players stand on their own pages.
  recipe('img/space/square', () => scenicCard(1080, 1060, 'lantern')),
  recipe('img/rank/podium', () =>
    scenicCard(1080, 740, 'night', undefined, () =>
      steps
        .map(
          ([x, top, metal]) =>
            box(x - 166, top, 332, 800 - top, 18, down('#a65a30', '#7a3a20')) +
            box(x - 166, top, 332, 10, 5, lighter(metal, 0.2)) +
            shape(
              `M${x - 166} ${top + 4}L${x - 140} ${top - 44}H${x + 140}L${x + 166} ${top + 4}Z`,
              down('#e9b27a', '#c98450'),
            ) +
            oval(x, top - 20, 96, 17, metal),
        )
        .join(''),
    ),
  ),
]
