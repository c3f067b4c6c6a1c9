/*
 * Paints the evening food street of the login screen, the game's logo, small lamps and button
 * marks, and the loading bars. `place` turns a point of the street into a point of the picture,
 * and houses, lantern strings and paving lines go through it, so they share one perspective set by
 * `horizon`, `halfStreet` and `floor`. The sky and the gate use picture coordinates instead.
 * `street` stacks everything from far to near and lays dark shades over it at the end; each step
 * only returns markup, so that order alone decides what is hidden.
 */
import {
  at,
  blur,
  box,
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
} from './draw'
import { flatGlyph } from './glyphs'
import { letters } from './letters'
import { type Recipe, recipe } from './recipe'

/** Where the street ends, and where its houses stand at the nearest point, in units of the picture. */
const horizon = { x: 540, y: 1330 }
/**
 * At distance 0 the house fronts stand at 540 - 400 = 140 and 540 + 400 = 940.
 */
const halfStreet = 400
/**
 * The height of the viewer's eye above the paving. A point 560 high lands on the horizon's y of
 * 1330 at whatever distance, higher points appear above it and lower ones below.
 */
const floor = 560

/** A point of the street: across (-1 and 1 are the house fronts), height above the paving, distance from the viewer. */
function place(across: number, height: number, far: number): [number, number] {
  // Sizes shrink with distance: at 1 they are halved, so `place(-1, 0, 1)` gives x 340 and y 1610.
  // Negative distances lie nearer than the reference point and enlarge, but `far` must stay above
  // -1, where the division breaks down.
  const scale = 1 / (1 + far)
  return [horizon.x + across * halfStreet * scale, horizon.y + (floor - height) * scale]
}
/**
 * Give the points in order around the edge; a crosswise order would make the outline cut through
 * itself.
 */
const area = (...points: [number, number][]) =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`
/** A part of a house front, between two heights and two distances. */
const wall = (side: number, from: number, to: number, low: number, high: number) =>
  area(place(side, low, from), place(side, high, from), place(side, high, to), place(side, low, to))

/**
 * `from` and `to` are distances as `place` takes them, and `height` is measured from the paving.
 */
interface House {
  from: number
  to: number
  height: number
  wall: string
  awning: string
  /**
   * An empty text leaves out the cloth sign altogether.
   */
  sign: string
  /**
   * The ink of the sign, not the paint of the house, which is `wall`.
   */
  color: string
}

/**
 * Sorted from near to far, because `street` reverses the list to paint the far houses first. Each
 * `to` equals the next `from`, so no gap opens between the fronts. The first house starts at
 * -0.42, which puts its near edge at about x -150, outside the picture.
 */
const left: House[] = [
  { from: -0.42, to: 0.18, height: 1220, wall: '#8a4a3a', awning: '#d8453a', sign: '面', color: '#ffd45e' },
  { from: 0.18, to: 0.78, height: 1020, wall: '#7a4a52', awning: '#3f9f8a', sign: '汤', color: '#bff0c9' },
  { from: 0.78, to: 1.7, height: 1290, wall: '#9a5a3a', awning: '#ee8a35', sign: '包', color: '#ffe1a8' },
  { from: 1.7, to: 3.2, height: 1050, wall: '#7d4658', awning: '#d8453a', sign: '酒', color: '#ffc0b0' },
  { from: 3.2, to: 6, height: 1350, wall: '#8f5540', awning: '#f0b73c', sign: '', color: '#fff' },
]
/**
 * Follows the same rules as `left` but breaks at other distances, 0.1 against 0.18 for the first,
 * so the two sides do not mirror each other.
 */
const right: House[] = [
  { from: -0.42, to: 0.1, height: 1080, wall: '#7c4a44', awning: '#ee8a35', sign: '糖', color: '#ffd0dc' },
  { from: 0.1, to: 0.7, height: 1300, wall: '#92523a', awning: '#d8453a', sign: '烤', color: '#ffd45e' },
  { from: 0.7, to: 1.6, height: 1010, wall: '#7a4456', awning: '#4a8fd0', sign: '鲜', color: '#bfe6ff' },
  { from: 1.6, to: 3, height: 1270, wall: '#95583c', awning: '#3f9f8a', sign: '粥', color: '#fff0c8' },
  { from: 3, to: 6, height: 1120, wall: '#83505a', awning: '#d8453a', sign: '', color: '#fff' },
]

/** Cuts a stretch of the front into equal parts as the eye sees them: by distance. */
const parts = (from: number, to: number, count: number, gap = 0.14) =>
  Array.from({ length: count }, (_, i) => {
    // `gap` is a share of one step, half of it left free at either end. From 0 to 3 in 3 parts the
    // step is 1 and the first part runs from 0.07 to 0.93; a gap of 0 makes neighbours touch.
    const step = (to - from) / count
    return [from + step * (i + gap / 2), from + step * (i + 1 - gap / 2)] as const
  })

function house(side: number, { from, to, height, wall: color, awning, sign, color: ink }: House): string {
  // One value for the whole house, taken from its far end: none up to distance 0, then 0.12 for
  // each unit. A house ending at 3.2 gets 0.384, while one ending at 6 would get 0.72 and is held
  // at 0.55.
  const haze = Math.min(0.55, Math.max(0, to) * 0.12)
  // Fades a paint towards the evening sky. The lit windows and the shop's light do not pass
  // through it, so they stay bright in distant houses.
  const tone = (value: string, part = 1) => mix(value, '#f29a5c', haze * part)
  // The ledge between shop and upper floor. The lower roof, the awning and the windows are all
  // measured from it.
  const upper = height * 0.52
  // Slopes from the wall towards the middle of the street, ending 50 lower; a depth of 0.24 brings
  // that edge to 0.76 of the way across.
  const eaves = (h: number, depth: number) =>
    area(
      place(side, h, from),
      place(side * (1 - depth), h - 50, from),
      place(side * (1 - depth), h - 50, to),
      place(side, h, to),
    )
  // The slope starts at `h + 40` and drops 50, so its edge lies at `h - 10`, just where the
  // lighter board below begins. Change the 40 or the 50 and a gap or an overlap appears.
  const roof = (h: number, depth: number) =>
    [
      shape(eaves(h + 40, depth), tone('#3e2a3c')),
      shape(
        area(
          place(side * (1 - depth), h - 10, from),
          place(side * (1 - depth), h - 34, from),
          place(side * (1 - depth), h - 34, to),
          place(side * (1 - depth), h - 10, to),
        ),
        tone('#c98a4a'),
      ),
    ].join('')
  const windows = parts(from, to, 3).map(([a, b]) => {
    // The house must be tall enough for `low` to stay under `high`: 1010 gives about 615 and 880.
    const [low, high] = [upper + 90, height - 130]
    // Halfway by distance, which is where the upright bar belongs in perspective; halfway on the
    // picture would be a different spot. It also sets how thick both bars are.
    const middle = (a + b) / 2
    return [
      shape(wall(side, a, b, low, high), tone('#4a2620')),
      shape(wall(side, a + (b - a) * 0.08, b - (b - a) * 0.08, low + 16, high - 16), down('#fff0b0', '#ffb84e')),
      stroke(
        `M${place(side, low, middle).join(' ')}L${place(side, high, middle).join(' ')}`,
        tone('#6b3524'),
        9 / (1 + middle),
      ),
      stroke(
        `M${place(side, (low + high) / 2, a).join(' ')}L${place(side, (low + high) / 2, b).join(' ')}`,
        tone('#6b3524'),
        9 / (1 + middle),
      ),
    ].join('')
  })
  // The light reaches down to 130 and the counter, painted after it, rises to 170 and covers the
  // lowest 40.
  const shop = parts(from, to, 1, 0.12).map(([a, b]) =>
    [
      shape(wall(side, a, b, 0, upper - 120), tone('#4a2218')),
      shape(wall(side, a + 0.02, b - 0.02, 130, upper - 130), down('#fff6c4', '#ffca62 0.6', '#f08a2e')),
      // The counter, and what stands on it.
      shape(wall(side, a, b, 0, 170), tone('#a5622e')),
      shape(wall(side, a, b, 150, 176), tone('#e2a55c')),
    ].join(''),
  )
  // Eight touching strips slope from the wall out to 0.7 of the way across, alternating between
  // the awning's colour and cream.
  const stripes = parts(from, to, 8, 0).map(([a, b], i) =>
    shape(
      area(
        place(side, upper - 70, a),
        place(side * 0.7, upper - 185, a),
        place(side * 0.7, upper - 185, b),
        place(side, upper - 70, b),
      ),
      i % 2 ? tone('#fff1d6') : tone(awning),
    ),
  )
  // Cut into the same eight parts, so each flap hangs from its own stripe and shares its colour, a
  // little darker.
  const hem = parts(from, to, 8, 0).map(([a, b], i) =>
    shape(
      area(
        place(side * 0.7, upper - 185, a),
        place(side * 0.7, upper - 222, a + (b - a) * 0.2),
        place(side * 0.7, upper - 222, a + (b - a) * 0.8),
        place(side * 0.7, upper - 185, b),
      ),
      i % 2 ? tone('#ecd4ac') : tone(mix(awning, '#4a1c16', 0.2)),
    ),
  )
  // The shop comes before the lower roof and awning so that they hang over it, and the sign comes
  // last, in front of all. `Math.max` keeps the sign of the nearest houses at distance 0.06: the
  // first on the left would otherwise sit at -0.17 and be drawn larger.
  return [
    shape(wall(side, from, to, 0, height), tone(color)),
    shape(wall(side, from, from + (to - from) * 0.05, 0, height), tone('#4a2620')),
    ...windows,
    ...shop,
    roof(upper, 0.12),
    ...stripes,
    ...hem,
    roof(height, 0.24),
    sign ? banner(side * 0.76, upper + 330, Math.max(0.06, (from + to) / 2 - 0.05), sign, awning, ink) : '',
  ].join('')
}

/** A cloth sign that hangs across the street's direction. */
function banner(across: number, height: number, far: number, text: string, color: string, ink: string): string {
  // Only the hanging point goes through `place`. The cloth itself is drawn flat and scaled once,
  // so it faces the viewer; `scale` has to follow the same formula as there.
  const [x, y] = place(across, height, far)
  const scale = 1 / (1 + far)
  return group(
    { transform: `translate(${x} ${y}) scale(${scale})` },
    stroke('M-70 0 H70', '#5a2f1c', 14),
    box(-52, 4, 104, 224, 10, down(lighter(color, 0.12), color)),
    box(-43, 13, 86, 206, 6, 'none', { stroke: ink, 'stroke-width': 4, opacity: 0.75 }),
    letters(text, 0, 142, 74, ink, { line: 0 }),
    flatGlyph('steam', 0, 186, 38, ink),
  )
}

/**
 * The origin is the point it hangs from, with the body centred 60 below. The parts are drawn for a
 * size of 100, so 92 scales them by 0.92.
 */
const lantern = (x: number, y: number, size: number) =>
  group(
    { transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${(size / 100).toFixed(3)})` },
    disc(0, 60, 150, outwards([0.5, 0.5, 0.5], '#ffb84a 0 0.5', '#ffb84a 1 0')),
    stroke('M0 -6 V14', '#6b2a12', 5),
    oval(0, 60, 52, 44, outwards([0.5, 0.45, 0.6], '#fff3a8', '#ff9a3a 0.45', '#d8301e')),
    stroke('M-24 24 Q-40 60 -24 96 M24 24 Q40 60 24 96 M0 16 V104', '#c22a18', 3, { opacity: 0.6 }),
    box(-26, 12, 52, 11, 4, '#ffcf5a'),
    box(-26, 97, 52, 11, 4, '#ffcf5a'),
    stroke('M0 110 V140 M-8 110 V132 M8 110 V132', '#e0402a', 4),
  )

/** A string of lanterns from house to house. */
function string(far: number, height: number, sag: number, count: number): string {
  const [x0, y0] = place(-0.86, height, far)
  // This end hangs 40 higher than the other, so the string is not level.
  const [x1, y1] = place(0.86, height + 40, far)
  const drop = sag / (1 + far)
  // The factor `4 * t * (1 - t)` is 0 at both ends and 1 in the middle, so the string dips by
  // exactly `drop` there: a sag of 150 at distance 0.5 gives 100.
  const on = (t: number): [number, number] => [x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 4 * drop * t * (1 - t)]
  const line = Array.from({ length: 21 }, (_, i) =>
    on(i / 20)
      .map(v => v.toFixed(1))
      .join(' '),
  ).join('L')
  // The half step keeps lanterns off the walls: five of them hang at 0.1, 0.3, 0.5, 0.7 and 0.9.
  // They use the same `on` as the line and so hang from it.
  return [
    stroke(`M${line}`, '#5a2a1c', 5 / (1 + far)),
    ...Array.from({ length: count }, (_, i) => lantern(...on((i + 0.5) / count), 92 / (1 + far))),
  ].join('')
}

/** The gate at the end of the street. */
function gate(): string {
  // The numbers inside are picture units around the horizon point and are not scaled by distance.
  return at(
    horizon.x,
    horizon.y,
    oval(0, -20, 250, 220, outwards([0.5, 0.5, 0.5], '#fff2b8 0 0.95', '#ffcf6a 0.5 0.5', '#ffb050 1 0')),
    box(-66, -84, 12, 150, 2, '#a8452a'),
    box(54, -84, 12, 150, 2, '#a8452a'),
    box(-76, -76, 152, 34, 4, '#c9502e'),
    box(-48, -73, 96, 28, 3, '#4a2218'),
    letters('美食街', 0, -52, 24, '#ffdf7a', { line: 0 }),
    shape('M-100 -76 Q-84 -92 -60 -98 H60 Q84 -92 100 -76 Z', '#4f3344'),
    shape('M-70 -98 Q-52 -112 -36 -114 H36 Q52 -112 70 -98 Z', '#3e2a3c'),
  )
}

function paving(): string {
  const lines = [-1, -0.75, -0.5, -0.25, 0, 0.25, 0.5, 0.75, 1].map(across => {
    // The factor 1.02 puts the outermost lines just behind the house fronts, which are painted
    // later. Straight lines stay straight in perspective, so two ends are enough.
    const [x0, y0] = place(across * 1.02, 0, 5)
    const [x1, y1] = place(across * 1.02, 0, -0.6)
    return stroke(`M${x0} ${y0}L${x1} ${y1}`, '#7a3f34', 3, { opacity: 0.45 })
  })
  const rows = Array.from({ length: 15 }, (_, i) => {
    // The distance from the eye grows by 19% per row, from 0.42 to about 4.80, which crowds the
    // rows towards the horizon. The first two fall below the picture's bottom edge.
    const far = 0.42 * 1.19 ** i - 1
    const y = place(0, 0, far)[1]
    // `Math.max` stops rows nearer than 0 from growing thicker than 3.5.
    return stroke(`M0 ${y}H1080`, '#7a3f34', 3.5 / (1 + Math.max(0, far)), { opacity: 0.4 })
  })
  return [
    shape(`M0 ${horizon.y + 60}H1080V2400H0Z`, down('#ffb866', '#d47a4a 0.22', '#a4544a 0.6', '#5e3044')),
    ...rows,
    ...lines,
    oval(540, 1560, 330, 150, outwards([0.5, 0.5, 0.5], '#ffe9a0 0 0.55', '#ffe9a0 1 0')),
  ].join('')
}

function sky(): string {
  // Every star takes its x, y, size and opacity from this one sequence, in that order; an extra
  // call would shift all the stars after it.
  const roll = dice('food street')
  const stars = Array.from({ length: 46 }, () => {
    const [x, y, size] = [roll() * 1080, roll() * 760, 1.5 + roll() * 3]
    return shape(star(x, y, size * 2.2, size * 0.6, 4), '#fff3c9', { opacity: 0.35 + roll() * 0.6 })
  })
  // The opacity sits on the group, so the ovals do not grow denser where they overlap.
  const cloud = (x: number, y: number, s: number, opacity: number) =>
    group(
      { transform: `translate(${x} ${y}) scale(${s})`, opacity },
      oval(0, 0, 150, 26, '#ffb38a'),
      oval(-50, -18, 70, 30, '#ffb38a'),
      oval(40, -26, 84, 38, '#ffb38a'),
    )
  // The last colour is reached at 0.58 of 2400, y 1392, about where the paving starts at 1390.
  return [
    box(0, 0, 1080, 2400, 0, down('#2c2358', '#5b3478 0.2', '#b7506f 0.38', '#f58a55 0.5', '#ffc670 0.58')),
    ...stars,
    disc(800, 330, 190, outwards([0.5, 0.5, 0.5], '#fff0b8 0 0.5', '#fff0b8 1 0')),
    disc(800, 330, 78, down('#fffbe0', '#ffe08a')),
    disc(778, 310, 12, '#f5cd74', { opacity: 0.6 }),
    disc(818, 350, 17, '#f5cd74', { opacity: 0.5 }),
    cloud(250, 640, 1.1, 0.35),
    cloud(700, 760, 1.3, 0.4),
    cloud(480, 930, 1, 0.45),
    // Roofs far away.
    shape(
      'M250 1340V1150L300 1120L350 1150V1090L420 1050L490 1090V1140H590V1060L650 1020L710 1060V1110L770 1080L830 1110V1340Z',
      '#c4605f',
      { opacity: 0.65 },
    ),
  ].join('')
}

/** The food street in the evening: what the player sees first. */
function street(): string {
  // The copy matters: `reverse` works in place and would otherwise turn `left` and `right` around
  // for the next call.
  const houses = (side: number, list: House[]) => [...list].reverse().map(entry => house(side, entry))
  return [
    sky(),
    paving(),
    gate(),
    ...houses(-1, left),
    ...houses(1, right),
    string(2.6, 980, 90, 5),
    string(1.3, 1020, 120, 5),
    string(0.5, 1090, 150, 6),
    // Quiet ground for what stands at the head and at the foot.
    box(0, 0, 1080, 700, 0, down('#1e1540 0 0.55', '#1e1540 1 0')),
    box(0, 1640, 1080, 760, 0, down('#2b1330 0 0', '#2b1330 0.55 0.72', '#220e28 1 0.94')),
  ].join('')
}

/**
 * `tilt` and `rise` in `logo` hold one number per character, and the spacing of 198 centres four
 * of them on 445, half of the logo's width. A title of another length needs all three adjusted.
 */
const title = '流动厨房'

/** The game's name, in letters that dance a little, on a cloud of steam. */
function logo(): string {
  const tilt = [-7, 4, -4, 7]
  const rise = [10, -14, -14, 10]
  // Sets the whole title once, `dy` lower than its place. `options` is spread after the angle, so
  // an angle given there would win.
  const word = (color: string, options: object, dy = 0) =>
    [...title].map((char, i) =>
      letters(char, 148 + i * 198, 282 + rise[i]! + dy, 206, color, { angle: tilt[i]!, ...options }),
    )
  const curl = (x: number, y: number, s: number) =>
    group(
      { transform: `translate(${x} ${y}) scale(${s})` },
      stroke('M0 0 C-26 -26 26 -44 0 -74 C-20 -96 8 -112 14 -116', '#fff6dc', 13, { opacity: 0.9 }),
    )
  // The same word is laid three times: a blurred shadow 12 lower, a dark copy 8 lower that gives
  // the letters thickness, and the bright face. The steam lies between the shadow and the dark
  // copy, so the letters cover its lower ends.
  return [
    group({ filter: blur(10), opacity: 0.55 }, ...word('#2a0f1e', { edge: '#2a0f1e', line: 0.3 }, 12)),
    curl(350, 96, 0.62),
    curl(444, 90, 0.7),
    curl(540, 96, 0.62),
    ...word('#7a2412', { edge: '#7a2412', line: 0.3 }, 8),
    ...word('#ff9a24', { edge: '#9c2f12', line: 0.15, rim: '#fff4d6' }),
    // What the kitchen is about, on a ribbon.
    at(
      20,
      20,
      shape('M178 322 L126 356 L178 390 Z M672 322 L724 356 L672 390 Z', '#a3301c'),
      box(166, 314, 518, 76, 20, '#7a2412'),
      box(170, 316, 510, 68, 18, down('#f0563a', '#c9351f')),
      box(176, 321, 498, 58, 14, 'none', { stroke: '#ffd98a', 'stroke-width': 3, opacity: 0.8 }),
      letters('食灵开饭 · 一路飘香', 425, 364, 40, '#fff0c4', { line: 0 }),
    ),
  ].join('')
}

/** How busy a server is: a lamp. */
const lamp = (color: string) =>
  [
    disc(22, 22, 20, '#3b2013', { opacity: 0.35 }),
    disc(22, 21, 18, '#fff6e0'),
    disc(22, 21, 14, down(lighter(color, 0.4), color)),
    oval(18, 15, 6, 4, '#ffffff', { opacity: 0.75 }),
  ].join('')

/**
 * The street's size of 1080 by 2400 is repeated as plain numbers in `sky`, `paving` and the shades
 * of `street`, so it cannot be changed here alone.
 */
export const streetRecipes: Recipe[] = [
  recipe('img/login/street', () => picture(1080, 2400, street, { quality: 78 })),
  recipe('img/login/logo', () => picture(890, 430, logo, { quality: 84 })),
  recipe('img/login/atlas/lv', () => picture(44, 44, () => lamp('#3fae3a'))),
  recipe('img/login/atlas/hong', () => picture(44, 44, () => lamp('#e8402e'))),
  recipe('img/login/atlas/huang', () => picture(44, 44, () => lamp('#f0b42c'))),
  // Marks of the round buttons on the title screen.
  recipe('img/login/atlas/icon_*', glyph => picture(56, 56, () => flatGlyph(glyph, 28, 28, 52, '#7a4222'))),
  recipe('img/login/atlas/hui', () => picture(44, 44, () => lamp('#9c9388'))),
]

/** The bar of the loading screens and the track that it fills. */
export const loadingBar = new Map([
  ['img/dusk', picture(8, 256, () => box(0, 0, 8, 256, 0, down('#2c2358', '#5b3478 0.45', '#a24a6c 0.8', '#c9605f')))],
  [
    'img/jdt',
    picture(
      40,
      26,
      () =>
        [box(0, 0, 40, 26, 13, down('#ffe08a', '#ff9a2b')), box(8, 4, 24, 6, 3, '#ffffff', { opacity: 0.6 })].join(''),
      { insets: [13, 0, 13, 0] },
    ),
  ],
  ['img/jdtd', picture(48, 38, () => box(0, 0, 48, 38, 19, '#3b1d2c'), { insets: [19, 0, 19, 0] })],
])
