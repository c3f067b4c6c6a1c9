/*
 * Paints one wide banner for each bond: the friends stand in a row before their place, which is
 * darkened towards the left.
 */
import { bonds } from '../bonds'
import { places } from '../looks'
import { field } from './backgrounds'
import { across, box, down, group, picture } from './draw'
import { bust } from './portraits'
import { type Recipe, recipe } from './recipe'

const [W, H] = [960, 300]

/** The friends of a bond before their place; its name is written to the left. */
export const bondRecipes: Recipe[] = [
  recipe(`img/hero/jb{1-${bonds.length}}`, number => {
    // Files count from 1 and the list from 0, so jb1 shows bonds[0].
    const { members, place } = bonds[Number(number) - 1]!
    // The outer busts stand at 420 and 860: three members are 220 apart, at 420, 640 and 860.
    const apart = 440 / (members.length - 1)
    return picture(
      W,
      H,
      () =>
        group({ transform: 'translate(0 -420) scale(0.889)' }, field(places[place])) +
        box(0, 0, W, H, 0, across('#3a1710 0 0.75', '#3a1710 0.45 0.25', '#3a1710 1 0')) +
        members
          .map((id, index) => bust(id, 420 + index * apart, 236 - (index % 2) * 24, 0.62, {}, ['weapon']))
          .join('') +
        box(0, H - 90, W, 90, 0, down('#3a1710 0 0', '#3a1710 1 0.55')),
      { quality: 84 },
    )
  }),
]
