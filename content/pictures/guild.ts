/*
 * Makes the guild's pictures: one tall hall backdrop, six hanging cloths and six emblems. The
 * cloth and the emblem of a flag are separate pictures, so a back of one number can be shown with
 * an icon of another.
 */
import { places } from '../looks'
import { field } from './backgrounds'
import { darker, down, lighter, type Picture, picture, shape, stroke } from './draw'
import { solidGlyph } from './glyphs'
import { type Recipe, recipe } from './recipe'

/**
 * The number in the path minus one is the index, here and in the emblems: back1 takes entry 0,
 * back6 entry 5. Both lists need six entries to serve {1-6}.
 */
const cloths = ['#d9503f', '#3f8fd0', '#5aa648', '#8d62c4', '#e0962e', '#3fa8a0']
const emblems = ['chef-toque', 'cooking-pot', 'knife-fork', 'bowl-of-rice', 'chili-pepper', 'teapot']

/** A cloth that hangs from a rod and ends in a tail. */
const cloth = (color: string): Picture =>
  picture(180, 220, () =>
    [
      shape('M26 20H154V176L90 206 26 176Z', down(lighter(color, 0.25), color, darker(color, 0.2)), {
        stroke: darker(color, 0.6),
        'stroke-width': 4,
      }),
      shape('M38 30H142V168L90 192 38 168Z', 'none', { stroke: '#ffdf94', 'stroke-width': 3, opacity: 0.85 }),
      stroke('M14 18H166', '#7a4222', 14, { 'stroke-linecap': 'round' }),
      stroke('M16 15H164', '#d89a54', 5, { 'stroke-linecap': 'round' }),
    ].join(''),
  )

export const guildRecipes: Recipe[] = [
  recipe('img/guild/hall', () => picture(1080, 2400, () => field(places.kitchen), { quality: 74 })),
  recipe('img/guild/flag/back{1-6}', id => cloth(cloths[Number(id) - 1]!)),
  recipe('img/guild/flag/icon{1-6}', id =>
    picture(100, 100, () => solidGlyph(emblems[Number(id) - 1]!, 50, 50, 92, '#fff3dc')),
  ),
]
