/*
 * Draws the backgrounds: places for fights, quiet cloth for windows, and the small pictures cut
 * from them. field() is the centre: it paints sky, stars or clouds, the scene of the place, the
 * ground and the darkened rims, and joins them as one string. Since later pieces cover earlier
 * ones, the order in each list is the order of depth. The scenes share one signature and are
 * chosen by the place's `scene`, with a matching kind of ground. The recipes at the end bind all
 * this to paths.
 */
import { billboards, type Place, places } from '../looks'
import {
  across,
  blur,
  box,
  darker,
  dice,
  disc,
  down,
  group,
  lighter,
  mix,
  outwards,
  oval,
  picture,
  shape,
  star,
  stroke,
  turned,
} from './draw'
import { figure } from './figure/figure'
import { flatGlyph } from './glyphs'
import { type Recipe, recipe } from './recipe'
import {
  bamboo,
  bush,
  cloud,
  type GroundKind,
  garland,
  ground,
  house,
  lantern,
  ridge,
  shelves,
  sky,
  stall,
  steam,
} from './scenery'

/**
 * Pennants in the arena alternate with `index % 2`, so both colours are needed there; the big
 * garland takes the same pair.
 */
const reds = ['#e8442f', '#f28a2c']
/**
 * Stops are written as colour, offset and opacity. The band is clear at its top, strongest at 60%
 * of its height and clear again at the bottom, so it veils what was drawn before it without a hard
 * edge.
 */
const haze = (w: number, y: number, h: number, color: string, strength = 0.75) =>
  box(0, y, w, h, 0, down(`${color} 0 0`, `${color} 0.6 ${strength}`, `${color} 1 0`))
/** Darker towards the edges, so that the middle and the controls at the rim read well. */
const vignette = (w: number, h: number, strength = 0.34) =>
  box(0, 0, w, h * 0.12, 0, down(`#2b1609 0 ${strength * 0.5}`, '#2b1609 1 0')) +
  box(0, h * 0.8, w, h * 0.2, 0, down('#2b1609 0 0', `#2b1609 1 ${strength * 1.3}`))

/**
 * `horizon` is the y at which the far view meets the land. y grows downwards, so `y - 90` lies
 * above the horizon and `y + 30` below it.
 */
type Scene = (place: Place, w: number, horizon: number) => string

/**
 * Keyed by every scene a Place can have: a new one won't compile until it has an entry here and in
 * `grounds`. Many positions are fixed for a width of 1080, and only some follow `w`, so a scene
 * isn't ready for other widths as it stands.
 */
const scenes: Record<Place['scene'], Scene> = {
  lake: ({ far }, w, y) =>
    [
      ridge(w, y - 90, 170, mix(far, '#dff0f0', 0.45), 'l1', y + 30),
      ridge(w, y - 20, 120, mix(far, '#9fc4b0', 0.4), 'l2', y + 30),
      haze(w, y - 150, 170, '#f2fbf8'),
      house(w * 0.68, y + 8, 150, 250, '#e9c9a0', '#4f7f86', 'pagoda'),
      box(0, y, w, 330, 0, down('#bfe4e8', far, darker(far, 0.2))),
      ...Array.from({ length: 22 }, (_, index) => {
        // Each ripple has its own dice, keyed by its index. The rolls are used up in the order x,
        // y, width, so an extra roll in between would change those after it.
        const roll = dice(`w${index}`)
        // With rolls from 0 to 1 the ripples lie 24 to 304 below the horizon, inside the water,
        // which is 330 deep.
        return oval(roll() * w, y + 24 + roll() * 280, 40 + roll() * 90, 3.5, '#ffffff', { opacity: 0.45 })
      }),
      ...[
        [140, 120, 1.2],
        [290, 210, 1.6],
        [880, 150, 1.3],
        [960, 250, 1.8],
      ].map(
        ([x, dy, s]) =>
          oval(x!, y + dy!, 42 * s!, 13 * s!, '#69a65c') +
          turned(
            x! + 6,
            y + dy! - 8 * s!,
            0,
            s!,
            shape('M-16 0 C-22 -16 -8 -22 0 -26 C8 -22 22 -16 16 0 Z', '#f7a8b8') +
              shape('M-7 0 C-10 -14 0 -26 0 -26 C0 -26 10 -14 7 0 Z', '#ffd6de'),
          ),
      ),
    ].join(''),
  // Each row is x, height, half the width and how much pale colour is mixed in, with 0.15 more at
  // the top. For the first, the foot runs from -130 to 370 and the tip lies at x = 140, 450 above
  // the horizon; the stalk is set 4 below that tip, so that it seems to grow from it.
  mountains: ({ far }, w, y) =>
    [
      ...[
        [120, 420, 250, 0.45],
        [420, 560, 320, 0.25],
        [780, 480, 300, 0.35],
        [1040, 380, 240, 0.5],
      ].map(
        ([x, h, half, fade]) =>
          shape(
            `M${x! - half!} ${y + 40}C${x! - half! * 0.5} ${y - h! * 0.3} ${x! - half! * 0.3} ${y - h!} ${x! + 20} ${y - h! - 30}C${x! + half! * 0.4} ${y - h! * 0.7} ${x! + half! * 0.5} ${y - h! * 0.2} ${x! + half!} ${y + 40}Z`,
            down(mix(far, '#ffe2c4', fade! + 0.15), mix(far, '#ffc99a', fade!)),
          ) +
          turned(
            x! + 20,
            y - h! - 26,
            24,
            1.3,
            stroke('M0 0 C-2 -18 8 -28 18 -32', '#5d9a3c', 11) +
              shape('M-24 8 C-20 -10 20 -10 24 8 L8 20 L0 8 L-10 20 Z', '#6fae45'),
          ),
      ),
      haze(w, y - 190, 230, '#ffe6cc'),
      ridge(w, y + 10, 90, darker(far, 0.1), 'm3', y + 110),
      shape(
        `M${w * 0.44} ${y + 4}C${w * 0.6} ${y + 40} ${w * 0.3} ${y + 60} ${w * 0.5} ${y + 120}H${w * 0.66}C${w * 0.5} ${y + 70} ${w * 0.7} ${y + 40} ${w * 0.5} ${y + 4}Z`,
        down('#ffd36a', '#f2582c'),
      ),
      steam(w * 0.3, y - 20, 1.8),
      steam(w * 0.8, y - 50, 2),
    ].join(''),
  // Two rows of stems with haze between them for depth. The sixteen pale ones stand 72 apart over
  // the whole width; the nine near ones leave a gap between 320 and 760, which keeps the middle
  // open. Their x values are listed by hand, so the list and the length of 9 have to change
  // together.
  bamboo: ({ far }, w, y) =>
    [
      ridge(w, y - 60, 80, lighter(far, 0.5), 'b1', y + 60),
      group(
        { opacity: 0.45 },
        ...Array.from({ length: 16 }, (_, index) =>
          bamboo(index * 72 + 10, y + 50, 900, 20, lighter(far, 0.45), (index % 3) - 1, `bf${index}`),
        ),
      ),
      haze(w, y - 330, 420, '#f4fbe2', 0.7),
      ...Array.from({ length: 9 }, (_, index) =>
        bamboo(
          [30, 110, 200, 320, 760, 860, 950, 1020, 1070][index]!,
          y + 90,
          1100,
          34,
          far,
          (index % 3) * 2 - 2,
          `bn${index}`,
        ),
      ),
      ...[90, 300, 800, 1010].map((x, index) => bush(x, y + 110, 1.1 + (index % 2) * 0.3, darker(far, 0.12))),
    ].join(''),
  // The three hills are given as x, height, half the width and paleness, and the curved line
  // across each is measured from the same numbers. The ears of grain come last, so they stand
  // before the hills and the mill.
  fields: ({ far }, w, y) =>
    [
      ...[
        [150, 250, 300, 0.5],
        [560, 320, 360, 0.35],
        [960, 260, 310, 0.45],
      ].map(
        ([x, h, half, fade]) =>
          shape(
            `M${x! - half!} ${y + 50}C${x! - half!} ${y - h!} ${x! + half!} ${y - h!} ${x! + half!} ${y + 50}Z`,
            down(mix(far, '#fffaf0', fade! + 0.3), mix(far, '#fff0d4', fade!)),
          ) +
          stroke(`M${x! - half! * 0.4} ${y - h! * 0.5}q${half! * 0.4} -50 ${half! * 0.8} 0`, darker(far, 0.12), 6, {
            opacity: 0.35,
          }),
      ),
      haze(w, y - 130, 170, '#fffaf0'),
      house(w * 0.1, y + 20, 170, 170, '#f5dcb4', '#c9743f', 'mill'),
      ridge(w, y + 30, 50, '#e5b95a', 'f3', y + 120),
      ...Array.from({ length: 56 }, (_, index) => {
        // Keyed by the stalk's index under a letter of its own, apart from the ripples, crowd and
        // stars.
        const roll = dice(`g${index}`)
        const x = roll() * w
        // The feet lie 90 to 116 below the horizon. field() lays the ground from 90 on after the
        // scene, so that the stalks rise from behind its edge.
        const foot = y + 90 + roll() * 26
        return (
          stroke(`M${x} ${foot}q${roll() * 14 - 7} -46 ${roll() * 22 - 6} -86`, '#c98f32', 4) +
          oval(x + 6, foot - 88, 7, 20, '#f3cf6e', { transform: `rotate(12 ${x + 6} ${foot - 88})` })
        )
      }),
    ].join(''),
  // The five houses at the back have their colours mixed with the sky's, which makes them seem
  // farther off than the two at the sides. Their heights repeat every three: 330, 450, 570, 330,
  // 450.
  lanterns: ({ far, sky: air }, w, y) => {
    // The red part of the sky's colour decides: '#2a2748' has 42 and is night, '#fff0d2' has 255
    // and is day. This needs a colour of the form #rrggbb. field() makes the same test, and the
    // two must agree, or lit-up houses would stand under a day sky.
    const night = Number.parseInt(air.slice(1, 3), 16) < 120
    const wall = night ? mix(far, '#8a6a8a', 0.3) : '#f1cf9f'
    return [
      group(
        { opacity: night ? 0.65 : 0.5 },
        ...[0, 1, 2, 3, 4].map(index =>
          house(
            index * 226 - 20,
            y + 30,
            200,
            330 + (index % 3) * 120,
            mix(wall, air, 0.4),
            mix(far, air, 0.35),
            `hf${index}`,
          ),
        ),
      ),
      haze(w, y - 170, 230, night ? '#e08a5a' : '#fff0d2', night ? 0.4 : 0.7),
      house(-70, y + 80, 300, 560, wall, far, 'hl'),
      house(w - 240, y + 80, 320, 500, wall, darker(far, 0.1), 'hr'),
      stall(210, y + 100, 230, '#e8553a'),
      stall(w - 470, y + 96, 230, '#4f9aa8'),
      garland(-20, y - 520, w + 20, y - 560, 9, 1.05, reds),
      garland(-20, y - 330, w + 20, y - 300, 7, 0.8, ['#f28a2c', '#f2c14e']),
    ].join('')
  },
  // The wall has thirteen rows of nine tiles, 124 apart across and 66 upwards, which leaves joints
  // of 6. Odd rows start 62 further left, half a step, so the joints are staggered. Window,
  // shelves and pans follow on top of the wall, and the worktop comes near the end to cover its
  // lower edge.
  kitchen: ({ far }, w, y) =>
    [
      box(0, 0, w, y + 100, 0, down('#ffedcc', '#f9d7a4')),
      ...Array.from({ length: 13 }, (_, row) =>
        Array.from({ length: 9 }, (_, index) =>
          box(
            index * 124 - (row % 2) * 62,
            y + 70 - row * 66,
            118,
            60,
            8,
            ['#fff6e2', '#fdeccb', '#fff1d6'][(index + row) % 3]!,
          ),
        ).join(''),
      ),
      box(330, y - 660, 420, 400, 26, '#b9743c'),
      box(352, y - 638, 376, 356, 14, down('#aee0ee', '#eaf8e0')),
      disc(620, y - 540, 46, '#fff6c4'),
      cloud(470, y - 470, 0.7),
      ridge(376, 0, 0, '#8fc07a', 'k', 0),
      shape(`M352 ${y - 330}q90 -60 190 -14t186 -20V${y - 282}H352Z`, '#8fc07a'),
      stroke(`M540 ${y - 638}V${y - 282}M352 ${y - 470}H728`, '#b9743c', 14),
      box(310, y - 272, 460, 26, 10, '#d9935a'),
      shelves(20, y - 560, 270, 420, 3, far, 'ka'),
      shelves(w - 290, y - 560, 270, 420, 3, far, 'kb'),
      stroke(`M330 ${y - 180}H750`, '#8a5230', 10),
      ...[380, 470, 560, 650, 720].map(
        (x, index) =>
          stroke(`M${x} ${y - 180}v${30 + (index % 2) * 16}`, '#8d9aa5', 7) +
          (index % 2
            ? disc(x, y - 96, 40, '#4d5560') + disc(x, y - 98, 31, '#69737f')
            : shape(`M${x - 30} ${y - 136}h60q-2 46 -30 46t-30 -46Z`, '#c9d3da')),
      ),
      box(-10, y + 20, w + 20, 90, 0, down('#e2a468', '#b3713a')),
      box(-10, y + 4, w + 20, 26, 8, '#f6cf9c'),
      steam(220, y - 10, 1.5),
      steam(860, y - 10, 1.5),
    ].join(''),
  // The shelves are 900 high, so with the usual horizon of 820 they begin 80 above the picture and
  // seem to go on upwards. At a width of 1080 a gap from 510 to 570 remains between them, and the
  // round sign in the middle is drawn last to cover part of it.
  shelves: ({ far }, w, y) =>
    [
      box(0, 0, w, y + 100, 0, down('#c9ae86', '#ecd9b4')),
      shelves(150, y - 900, 360, 900, 6, far, 'sa'),
      shelves(570, y - 900, 360, 900, 6, far, 'sb'),
      haze(w, y - 620, 720, '#fff3d6', 0.5),
      ...[0, w - 130].map(
        x =>
          box(x, 0, 130, y + 90, 0, across(lighter(far, 0.55), lighter(far, 0.3), darker(far, 0.1))) +
          box(x - 16, y + 40, 162, 60, 8, lighter(far, 0.35)) +
          stroke(`M${x + 34} 0V${y + 40}M${x + 66} 0V${y + 40}M${x + 98} 0V${y + 40}`, darker(far, 0.15), 6, {
            opacity: 0.35,
          }),
      ),
      disc(w / 2, y - 560, 190, outwards([0.5, 0.5, 0.5], '#fff6cf', '#ffe9a6 0.5 0.7', '#ffe9a6 1 0')),
      flatGlyph('knife-fork', w / 2, y - 560, 190, '#e0a032'),
    ].join(''),
  // Four tiers, the farthest first, so that each nearer one covers the foot of the one behind.
  // Their colour gets less pale towards the front. The pennants and the barrier come after the
  // crowd and stand before it.
  arena: ({ far }, w, y) =>
    [
      ...[0, 1, 2, 3].map(
        row =>
          shape(
            `M-40 ${y - 360 + row * 100}Q${w / 2} ${y - 250 + row * 116} ${w + 40} ${y - 360 + row * 100}V${y + 60}H-40Z`,
            down(mix(far, '#ffe6c2', 0.5 - row * 0.14), mix(far, '#d99a5c', 0.4 - row * 0.1)),
          ) +
          Array.from({ length: 26 }, (_, index) => {
            // Row and index together make the key. As the row has one digit, no two spectators
            // share one; from ten rows on, row 1 with index 12 and row 11 with index 2 would.
            const roll = dice(`c${row}${index}`)
            // Spectators sit 43 apart and shift by up to 14, so the row looks uneven but keeps its
            // order.
            const x = index * 43 + roll() * 14
            // 1 in the middle and 0 at both edges: at a width of 1080, x = 270 gives 0.75.
            // Multiplied by 54 + row * 8 it sinks the heads along the tier's edge, whose curve
            // sags by half the distance to its control point, 55 + row * 8. Change one and the
            // other has to follow.
            const bow = 1 - ((x - w / 2) / (w / 2)) ** 2
            // The body comes after the head and hides its chin: the head reaches down to -355, the
            // body starts at -360. The shirt takes the second roll, which must stay below 1 to hit
            // one of the five colours.
            return (
              disc(x, y - 372 + row * 100 + bow * (54 + row * 8), 17, ['#fbdcbf', '#f6d0b4', '#e5b48d'][index % 3]!, {
                opacity: 0.9,
              }) +
              box(
                x - 18,
                y - 360 + row * 100 + bow * (54 + row * 8),
                36,
                34,
                14,
                ['#d9603f', '#4f9aa8', '#7fa65a', '#e8b04a', '#b07ab8'][Math.floor(roll() * 5)]!,
              )
            )
          }).join(''),
      ),
      ...[60, 300, 780, 1020].map(
        (x, index) =>
          box(x - 5, y - 720, 10, 460, 4, '#8a5230') +
          shape(`M${x + 5} ${y - 712}h120l-26 34l26 34h-120Z`, down(lighter(reds[index % 2]!, 0.2), reds[index % 2]!)) +
          shape(star(x + 46, y - 678, 18, 8), '#ffe9a6'),
      ),
      box(0, y + 20, w, 80, 0, down('#b9743c', '#8f4d22')),
      ...Array.from({ length: 10 }, (_, index) => disc(index * 118 + 10, y + 56, 16, '#f2c14e')),
    ].join(''),
}

/**
 * Kept apart from the scenes because field() lays the ground after them, and several scenes share
 * a kind.
 */
const grounds: Record<Place['scene'], GroundKind> = {
  lake: 'planks',
  mountains: 'earth',
  bamboo: 'grass',
  fields: 'grass',
  lanterns: 'tiles',
  kitchen: 'tiles',
  shelves: 'tiles',
  arena: 'sand',
}

/** A place as seen by those who fight there: the ground lies where the figures stand. */
export function field(place: Place, w = 1080, h = 2400, horizon = 820): string {
  // Decides between stars and clouds, the colours of the sky and the tint of the bushes in the
  // corners.
  const night = Number.parseInt(place.sky.slice(1, 3), 16) < 120
  // The layers overlap on purpose so that no seam shows. With the defaults the sky ends at 880, a
  // mixed band runs from 760 to 960, and the ground fills 910 to 2400. The soft shadow from 906 to
  // 956 lies over the ground's upper edge, so it must come after it, and the vignette goes over
  // everything. Indoors, in the kitchen and among the shelves, no bushes are drawn.
  return [
    sky(
      w,
      horizon + 60,
      night ? '#2a2748' : mix(place.sky, '#5fb4e4', 0.62),
      night ? '#8a5a78' : place.sky,
      night ? 0.3 : 0.75,
    ),
    night
      ? Array.from({ length: 40 }, (_, index) => {
          // Forty stars in the upper 520, well above the usual horizon, with radii from 1.5 to 4.
          const roll = dice(`s${index}`)
          return disc(roll() * w, roll() * 520, 1.5 + roll() * 2.5, '#fff6d8', { opacity: 0.8 })
        }).join('')
      : cloud(220, 190, 1.1) + cloud(820, 300, 0.85) + cloud(560, 110, 0.6, '#ffffff', 0.6),
    box(0, horizon - 60, w, 200, 0, mix(place.sky, place.ground, 0.35)),
    scenes[place.scene](place, w, horizon),
    ground(grounds[place.scene], w, horizon + 90, h - horizon - 90, place.ground, place.name),
    box(0, horizon + 86, w, 50, 0, down('#2b1609 0 0.28', '#2b1609 1 0')),
    place.scene === 'kitchen' || place.scene === 'shelves'
      ? ''
      : [
          [20, 2],
          [1060, 2.3],
        ]
          .map(([x, size]) => bush(x!, h + 10, size!, mix(place.ground, night ? '#3a5a6a' : '#6fae45', 0.75)))
          .join(''),
    vignette(w, h),
  ].join('')
}

/**
 * The size equals the default width and height of field(), so a place fills the picture exactly.
 * The cloth asks for a lower quality than the places do.
 */
const large = (body: () => string, quality = 74) => picture(1080, 2400, body, { quality })

/** Quiet ground for full-screen windows: cream, with the marks of a kitchen cloth. */
const cloth = (high: string, low: string, line: string) =>
  large(
    () =>
      box(0, 0, 1080, 2400, 0, down(high, low)) +
      Array.from({ length: 10 }, (_, row) =>
        Array.from({ length: 5 }, (_, index) =>
          flatGlyph(
            ['knife-fork', 'cooking-pot', 'steam', 'chili-pepper'][(row + index * 3) % 4]!,
            index * 240 + (row % 2) * 120 + 50,
            row * 250 + 120,
            92,
            line,
            { opacity: 0.16 },
          ),
        ).join(''),
      ).join('') +
      disc(540, 700, 900, outwards([0.5, 0.5, 0.5], '#fffdf4 0 0.75', '#fffdf4 1 0')),
    70,
  )

/**
 * The names go into the braces of a recipe below, so a new place gets its background path without
 * a change here.
 */
const known = Object.keys(places) as (keyof typeof places)[]

/**
 * What stands in for a star or the braces of a path reaches the drawing function as its argument.
 * With a star any name may arrive, so those functions answer null for one they don't know; a list
 * in braces names its choices beforehand. For the cloth, 'warm' and 'cool' are tested and the
 * remaining tone, 'dark', falls to the last branch.
 */
export const backgroundRecipes: Recipe[] = [
  recipe('img/kit/screen', () => cloth('#fff5df', '#f6dcb0', '#c98f52')),
  recipe('img/kit/screen_{warm,cool,dark}', tone =>
    tone === 'warm'
      ? cloth('#ffd9a0', '#f2a561', '#a8521a')
      : tone === 'cool'
        ? cloth('#dff1ee', '#a9cfd0', '#3f7f86')
        : cloth('#6b4330', '#3a2117', '#f2c14e'),
  ),
  recipe('img/kit/empty', () =>
    picture(
      320,
      260,
      () =>
        oval(160, 226, 110, 18, '#5b2a10', { opacity: 0.18, filter: blur(5) }) +
        oval(160, 190, 128, 36, '#d9b98c') +
        oval(160, 184, 128, 36, down('#fffdf8', '#f3e2c4')) +
        oval(160, 182, 88, 22, '#efdcb9') +
        turned(160, 176, 0, 0.52, figure(90400, {}, ['weapon'])),
    ),
  ),
  recipe('img/battle/bg/*', name => (name! in places ? large(() => field(places[name as keyof typeof places])) : null)),
  recipe(`img/battle/bg/{${known.join(',')}}`, name => large(() => field(places[name as keyof typeof places]))),
  recipe('img/city/公告/*', name => {
    // Boards are looked up by the last part of the path; a name without a board gives no picture.
    const board = billboards[name!]
    if (!board) return null
    // Shows a strip of the full field. Scaled by 0.52 its 1080 become about 562, just enough for
    // the width of 560, and the shift of 330 leaves the part from about 635 to 1115, with the
    // horizon at 820 in it. The left half is darkened, fading out by the middle, and the figure
    // stands on the right, clear of that shade.
    return picture(
      560,
      250,
      () =>
        group({ transform: 'translate(0 -330) scale(0.52)' }, field(places[board.place])) +
        box(0, 0, 560, 250, 0, across('#3a1710 0 0.45', '#3a1710 0.5 0', '#3a1710 1 0')) +
        turned(430, 300, 0, 0.62, figure(board.protoId)),
      { quality: 84 },
    )
  }),
  recipe('img/scene/{lantern}', () => picture(120, 150, () => lantern(60, 32, 1))),
]
