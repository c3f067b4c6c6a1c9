/*
 * Builds landscape pieces as strings of shapes that callers join back to front into a picture.
 * Larger pieces are made of smaller ones: houses of windows and eaves, garlands of lanterns,
 * stalls with steam, and grounds of floors or scattered marks. Where a piece takes a seed, its
 * details come from one sequence of rolls, so adding, removing or reordering a roll changes
 * whatever is drawn after it. Standing pieces take y as their foot and grow upwards, towards
 * smaller y.
 */
import {
  across,
  blur,
  box,
  clip,
  darker,
  dice,
  disc,
  down,
  group,
  lighter,
  mix,
  outwards,
  oval,
  shape,
  stroke,
  turned,
} from './draw'

/** Pieces of landscapes. They have no lines around them: figures stand out before them. x and y in the picture's own units. */

const smooth = (points: [number, number][]) =>
  points.reduce((d, [x, y], index) => {
    // The first point only opens the path; an empty list gives an empty string.
    if (!index) return `M${x} ${y}`
    const [px, py] = points[index - 1]!
    const middle = (px + x) / 2
    // Both control points sit halfway across, each at the height of its own end, so the curve is
    // level at every point and joins without a corner. From 0 100 to 40 60 this adds C20 100 20 60
    // 40 60.
    return `${d}C${middle} ${py} ${middle} ${y} ${x} ${y}`
  }, '')

/**
 * Gradient stops are colour, place and opacity. The sun's strength is the opacity at its centre;
 * 0.7 falls to 0.28 at 0.35 of the radius and to nothing at the rim.
 */
export const sky = (w: number, h: number, high: string, low: string, sun = 0.7) =>
  box(0, 0, w, h, 0, down(high, low)) +
  disc(
    w * 0.68,
    h * 0.62,
    w * 0.62,
    outwards([0.5, 0.5, 0.5], `#fffbe6 0 ${sun}`, `#fffbe6 0.35 ${sun * 0.4}`, '#fffbe6 1 0'),
  )

/**
 * Drawn around its own origin near the lower edge. The opacity of the group multiplies the fade,
 * so with 0.8 the underside ends at 0.08.
 */
export const cloud = (x: number, y: number, size: number, color = '#ffffff', opacity = 0.8) =>
  group(
    { transform: `translate(${x} ${y}) scale(${size})`, opacity },
    shape(
      'M-150 20 C-180 -14 -140 -46 -104 -34 C-92 -84 -20 -92 2 -50 C34 -82 96 -62 92 -24 C134 -32 164 0 146 22 Z',
      down(color, `${color} 0.5 0.9`, `${color} 1 0.1`),
    ),
  )

/**
 * Hills rise from y by at most rise, and foot is a height in the picture, not a distance: it has
 * to lie below y for the body to be filled downwards.
 */
export const ridge = (w: number, y: number, rise: number, color: string, seed: string, foot: number, steps = 7) => {
  const roll = dice(seed)
  // One point more than steps, so that the line starts at 0 and ends exactly at w.
  const points = Array.from({ length: steps + 1 }, (_, index): [number, number] => [
    (w * index) / steps,
    y - roll() * rise,
  ])
  return shape(`${smooth(points)}L${w} ${foot}H0Z`, down(lighter(color, 0.22), color))
}

const sheen = (d: string, color: string, width = 4, opacity = 0.5) => stroke(d, color, width, { opacity })

/**
 * The origin is near the top: the cord starts 20 above it, the body's middle is 34 below and the
 * tassels end at 88, all times size. The glow comes first to stay behind the body.
 */
export const lantern = (x: number, y: number, size: number, color = '#e8442f') =>
  turned(
    x,
    y,
    0,
    size,
    disc(0, 34, 74, outwards([0.5, 0.5, 0.5], '#ffe08a 0 0.55', '#ffb84a 0.5 0.18', '#ffb84a 1 0')) +
      stroke('M0 -20 V4', '#6b3414', 3) +
      oval(0, 34, 34, 28, across(darker(color, 0.25), color, lighter(color, 0.45), color, darker(color, 0.3))) +
      stroke('M-12 8 Q-20 34 -12 60 M12 8 Q20 34 12 60', darker(color, 0.25), 2, { opacity: 0.6 }) +
      box(-14, 3, 28, 7, 3, '#f2c14e') +
      box(-14, 59, 28, 7, 3, '#f2c14e') +
      stroke('M0 66 V88 M-5 66 V82 M5 66 V82', '#f2c14e', 2.5),
  )

/** A row of lanterns on a rope between two points. */
export const garland = (
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  count: number,
  size: number,
  colors: string[],
) => {
  // Taken from the horizontal distance alone, so a vertical rope does not sag.
  const sag = Math.abs(x2 - x1) * 0.14
  // The factor 4 * part * (1 - part) is 0 at both ends and 1 at the middle, where the rope hangs
  // lowest by the full sag.
  const at = (part: number): [number, number] => [
    x1 + (x2 - x1) * part,
    y1 + (y2 - y1) * part + sag * 4 * part * (1 - part),
  ]
  // A quadratic curve goes only halfway to its control point, hence twice the sag here. The drawn
  // rope then follows the same parabola as at, and the lanterns meet it.
  const [mx, my] = [(x1 + x2) / 2, (y1 + y2) / 2 + sag * 2]
  return (
    stroke(`M${x1} ${y1}Q${mx} ${my} ${x2} ${y2}`, '#6b3414', 4) +
    Array.from({ length: count }, (_, index) => {
      // The half step keeps lanterns off the ends: nine of them sit at 1/18, 3/18 and so on to
      // 17/18.
      const [x, y] = at((index + 0.5) / count)
      // The lantern's cord begins 20 above its origin, so this shift puts the cord's top on the
      // rope. Colours repeat when there are more lanterns than colours.
      return lantern(x, y + 20 * size, size, colors[index % colors.length])
    }).join('')
  )
}

/**
 * The pane is 4 smaller than the frame on each side, so w and h must be more than 8.
 */
const window = (x: number, y: number, w: number, h: number, lit: boolean, frame: string) =>
  box(x, y, w, h, 6, frame) +
  box(x + 4, y + 4, w - 8, h - 8, 4, lit ? down('#fff2b8', '#ffc65c') : down('#8fb7c9', '#6d93a8')) +
  stroke(`M${x + w / 2} ${y + 4}V${y + h - 4}M${x + 4} ${y + h / 2}H${x + w - 4}`, frame, 4)

/** A town house with a curved roof; y is its foot. */
export function house(
  x: number,
  y: number,
  w: number,
  h: number,
  wall: string,
  roof: string,
  seed: string,
  lit = true,
): string {
  const roll = dice(seed)
  const top = y - h
  // A height of 760 gives four storeys and 640 gives three; a low house still has one.
  const storeys = Math.max(1, Math.round(h / 190))
  const floors = Array.from({ length: storeys }, (_, floor) => {
    // Storeys are counted from the top, so floor 0 lies right under the roof.
    const fy = top + (h / storeys) * floor
    const fh = h / storeys
    const windows = Math.max(2, Math.round(w / 110))
    // A window is dark at a roll of 0.25 or less. An unlit house rolls nothing, as the test stops
    // at lit. Storey 0 gets no eaves here because the main roof covers its upper edge.
    return (
      Array.from({ length: windows }, (_, index) =>
        window(
          x + (w / windows) * (index + 0.5) - 26,
          fy + fh * 0.34,
          52,
          fh * 0.36,
          lit && roll() > 0.25,
          darker(wall, 0.45),
        ),
      ).join('') + (floor ? eaves(x - 14, fy, w + 28, 34, roof) : '')
    )
  }).join('')
  // The roof follows the storeys to lie over the wall's top. It and the beam reach 96 above the
  // wall, so a house needs more room than h: with its foot at 1200 and h 760, the beam starts at
  // 344.
  return [
    box(x, top, w, h, 0, across(lighter(wall, 0.2), wall, darker(wall, 0.2))),
    box(x, top, w, 46, 0, down('#2b1609 0 0.4', '#2b1609 1 0')),
    floors,
    eaves(x - 26, top, w + 52, 74, roof),
    box(x + w * 0.12, top - 96, w * 0.76, 30, 10, darker(roof, 0.15)),
  ].join('')
}

/**
 * A constant declared after house, so house can be called only once this module has run past this
 * line.
 */
const eaves = (x: number, y: number, w: number, h: number, color: string) => {
  const d = `M${x - 18} ${y + 6}C${x + 10} ${y} ${x + w * 0.1} ${y - h * 0.5} ${x + w * 0.16} ${y - h}H${x + w * 0.84}C${x + w * 0.9} ${y - h * 0.5} ${x + w - 10} ${y} ${x + w + 18} ${y + 6}Q${x + w / 2} ${y + 20} ${x - 18} ${y + 6}Z`
  // The tile lines lean towards the middle: their upper ends keep 0.7 of the distance from it,
  // close to the roof's flat top, which is 0.68 of its width.
  const tiles = Array.from({ length: Math.round(w / 22) }, (_, index) => {
    const tx = x + (w * (index + 0.5)) / Math.round(w / 22)
    return `M${tx} ${y + 12}L${x + w / 2 + (tx - x - w / 2) * 0.7} ${y - h}`
  }).join('')
  // The tile lines start at y + 12 but the roof's corners are at y + 6, so without the clip they
  // would stick out below the edge near both ends.
  return (
    shape(d, down(lighter(color, 0.25), color)) +
    group({ 'clip-path': clip(shape(d, '#000')) }, stroke(tiles, darker(color, 0.3), 4, { opacity: 0.45 })) +
    sheen(`M${x - 12} ${y + 6}Q${x + w / 2} ${y + 20} ${x + w + 12} ${y + 6}`, '#ffe2ac', 4, 0.6)
  )
}

/** A food stall; y is its foot. */
export function stall(x: number, y: number, w: number, color: string): string {
  const strips = 6
  const sw = w / strips
  // Each strip runs right, down and back left along an arc that hangs below it. Even strips take
  // the stall's colour and odd ones are cream.
  const awning = Array.from({ length: strips }, (_, index) =>
    shape(
      `M${x + index * sw} ${y - 300}H${x + (index + 1) * sw}V${y - 216}a${sw / 2} 26 0 0 1 ${-sw} 0Z`,
      index % 2 ? down('#fffaf0', '#f2dfbf') : down(lighter(color, 0.25), color),
    ),
  ).join('')
  // The bowls come before the counter, which hides their lower part, and the awning comes after
  // the posts to cover their tops. Steam is last and rises in front of the awning.
  return [
    oval(x + w / 2, y, w * 0.6, 22, '#2b1609', { opacity: 0.25, filter: blur(8) }),
    box(x + 14, y - 280, 14, 280, 4, '#8a5230'),
    box(x + w - 28, y - 280, 14, 280, 4, '#8a5230'),
    box(x + 20, y - 220, w - 40, 130, 0, down('#5b2f17', '#8a5230')),
    [0.22, 0.5, 0.78]
      .map(
        (part, index) =>
          oval(x + w * part, y - 118, 34, 14, index === 1 ? '#e08a3a' : '#c9d3da') +
          shape(`M${x + w * part - 32} ${y - 116}h64q-4 30 -32 30t-32 -30Z`, index === 1 ? '#b05a2a' : '#8d9aa5'),
      )
      .join(''),
    box(x, y - 96, w, 96, 10, down('#e2a468', '#b3713a')),
    box(x - 8, y - 104, w + 16, 18, 8, '#f3c793'),
    stroke(`M${x + 16} ${y - 52}H${x + w - 16}`, '#8a5230', 4, { opacity: 0.5 }),
    awning,
    box(x - 6, y - 312, w + 12, 16, 8, darker(color, 0.25)),
    steam(x + w * 0.5, y - 140, 1),
  ].join('')
}

export const steam = (x: number, y: number, size: number) =>
  turned(
    x,
    y,
    0,
    size,
    stroke('M0 0 C-34 -40 30 -66 -4 -116 M36 -8 C12 -36 54 -62 30 -98', '#ffffff', 17, {
      opacity: 0.32,
      filter: blur(6),
    }),
  )

/** Flagstones that run to a far point. */
function floor(w: number, y: number, h: number, color: string, vanish = 0.5, tiles = 9): string {
  // The far point lies a quarter of h above the floor's upper edge, so the lines are still apart
  // where the floor ends.
  const [vx, vy] = [w * vanish, y - h * 0.25]
  const rows = [0.05, 0.13, 0.24, 0.39, 0.59, 0.84]
  const lines = Array.from({ length: tiles * 2 + 5 }, (_, index) => {
    const x = ((index - 2) / tiles - 0.5) * w * 2 + w / 2
    // This comes to h / 1.25h, or 0.8, so at the upper edge a line keeps a fifth of its distance
    // from the far point: with that point at 500, a line from 1000 below ends at 600.
    const part = h / (y + h - vy)
    return `M${x} ${y + h}L${vx + (x - vx) * (1 - part)} ${y}`
  }).join('')
  return (
    box(0, y, w, h, 0, down(lighter(color, 0.32), `${color} 0.5`, darker(color, 0.26))) +
    stroke(lines, darker(color, 0.32), 4, { opacity: 0.35 }) +
    stroke(rows.map(part => `M0 ${y + h * part}H${w}`).join(''), darker(color, 0.32), 4, { opacity: 0.35 }) +
    stroke(rows.map(part => `M0 ${y + h * part + 4}H${w}`).join(''), lighter(color, 0.6), 3, { opacity: 0.3 }) +
    oval(w / 2, y + h * 0.36, w * 0.55, h * 0.3, outwards([0.5, 0.5, 0.5], '#fff6d8 0 0.5', '#fff6d8 1 0'))
  )
}

export const bush = (x: number, y: number, size: number, color: string) =>
  turned(
    x,
    y,
    0,
    size,
    shape(
      'M-104 6 C-140 -24 -108 -66 -76 -58 C-70 -104 -14 -112 4 -82 C30 -106 78 -90 76 -52 C116 -54 130 -14 102 6 Z',
      down(lighter(color, 0.25), darker(color, 0.12)),
    ),
    ...[
      [-62, -34, 24],
      [-8, -62, 28],
      [52, -36, 24],
      [4, -22, 22],
    ].map(([dx, dy, r]) =>
      stroke(`M${dx! - r!} ${dy! + 6}Q${dx} ${dy! - r!} ${dx! + r!} ${dy! + 4}`, lighter(color, 0.45), 7, {
        opacity: 0.5,
      }),
    ),
  )

export const bamboo = (x: number, y: number, h: number, w: number, color: string, lean: number, seed: string) => {
  const roll = dice(seed)
  // A joint for about every 130 of height; below 65 there are none, and the stalk has no leaves.
  const joints = Math.round(h / 130)
  return group(
    { transform: `rotate(${lean} ${x} ${y})` },
    box(x - w / 2, y - h, w, h, w / 3, across(lighter(color, 0.3), color, darker(color, 0.3))),
    ...Array.from({ length: joints }, (_, index) => {
      const jy = y - (h * (index + 0.5)) / joints
      // One roll picks the side for all three leaves of a joint; each leaf then rolls its angle,
      // size and colour.
      const side = roll() > 0.5 ? 1 : -1
      return (
        box(x - w / 2 - 3, jy, w + 6, 7, 3, lighter(color, 0.35)) +
        [0, 1, 2]
          .map(leaf =>
            turned(
              x + side * w * 0.5,
              jy,
              side * (50 + leaf * 28 + roll() * 16),
              0.7 + roll() * 0.6,
              shape('M0 0 C-14 -30 -10 -70 0 -96 C10 -70 14 -30 0 0 Z', mix(color, '#a8d06a', roll())),
            ),
          )
          .join('')
      )
    }),
  )
}

/** Shelves full of jars, tins and baskets. */
export function shelves(x: number, y: number, w: number, h: number, rows: number, wood: string, seed: string): string {
  const roll = dice(seed)
  const colors = ['#d9603f', '#e8b04a', '#7fa65a', '#6aa3b8', '#b07ab8', '#e9d8b4', '#c98a4d']
  const step = h / rows
  let out = box(x, y, w, h, 8, down(darker(wood, 0.42), darker(wood, 0.3)))
  for (let row = 0; row < rows; row++) {
    // The board's upper edge, on which the jars stand. With the board 18 high, it ends 6 below the
    // row, also on the last shelf.
    const foot = y + step * (row + 1) - 12
    let place = x + 18
    while (place < x + w - 60) {
      const jar = 44 + roll() * 48
      const tall = step * (0.42 + roll() * 0.3)
      const color = colors[Math.floor(roll() * colors.length)]!
      // The loop's test does not know the jar's width, so this keeps a wide one from passing the
      // shelf's right side. Jars are 44 to 92 wide.
      if (place + jar > x + w - 12) break
      const kind = roll()
      out +=
        kind < 0.6
          ? box(place, foot - tall, jar, tall, jar * 0.24, across(lighter(color, 0.4), color, darker(color, 0.25))) +
            box(place + jar * 0.12, foot - tall - 10, jar * 0.76, 16, 6, darker(wood, 0.1)) +
            box(place + jar * 0.16, foot - tall * 0.62, jar * 0.68, tall * 0.3, 4, '#fff3d8', { opacity: 0.85 })
          : shape(
              `M${place} ${foot - tall * 0.5}H${place + jar}L${place + jar * 0.84} ${foot}H${place + jar * 0.16}Z`,
              down(lighter(color, 0.2), color),
            ) +
            disc(place + jar * 0.36, foot - tall * 0.54, jar * 0.2, lighter(color, 0.5)) +
            disc(place + jar * 0.66, foot - tall * 0.52, jar * 0.2, lighter(color, 0.3))
      place += jar + 10 + roll() * 14
    }
    // The shadow under the board is painted before the next row, so the jars there stand in front
    // of it.
    out +=
      box(x - 8, foot, w + 16, 18, 5, down(lighter(wood, 0.3), wood)) +
      box(x, foot + 18, w, 20, 0, down('#2b1609 0 0.35', '#2b1609 1 0'))
  }
  return out
}

export type GroundKind = 'tiles' | 'grass' | 'planks' | 'earth' | 'sand'

const scattered = (
  w: number,
  y: number,
  h: number,
  count: number,
  seed: string,
  draw: (x: number, y: number, near: number, roll: number) => string,
) => {
  const roll = dice(seed)
  // The power draws marks towards the horizon: 0.5 becomes about 0.38. Sorting puts far ones first
  // so that near ones overlap them, and near grows from 0.45 to 1.45 with the depth.
  return Array.from({ length: count }, () => roll() ** 1.4)
    .sort((a, b) => a - b)
    .map(part => draw(roll() * w, y + h * part, 0.45 + part, roll()))
    .join('')
}

/** What the figures stand on, from the horizon to the lower edge. */
export function ground(kind: GroundKind, w: number, y: number, h: number, color: string, seed: string): string {
  // Tiles bring their own base and light from floor and leave the seed unused.
  if (kind === 'tiles')
    return (
      floor(w, y, h, color) +
      [
        [0.5, 12],
        [0.47, 4],
        [0.2, 5],
      ]
        .map(([size, line]) =>
          oval(w / 2, y + h * 0.35, w * size!, w * size! * 0.58, 'none', {
            stroke: lighter(color, 0.55),
            'stroke-width': line,
            opacity: 0.45,
          }),
        )
        .join('')
    )
  const base = box(0, y, w, h, 0, down(lighter(color, 0.34), `${color} 0.45`, darker(color, 0.22)))
  const light = oval(w / 2, y + h * 0.36, w * 0.6, h * 0.32, outwards([0.5, 0.5, 0.5], '#fff8dc 0 0.45', '#fff8dc 1 0'))
  // Above 0.86 the same roll also gives a flower and its colour: 0.9 gives 89, and 89 % 3 picks
  // the third.
  if (kind === 'grass')
    return (
      base +
      oval(w / 2, y + h * 0.4, w * 0.56, h * 0.3, mix(color, '#e8cf9a', 0.5), { opacity: 0.75, filter: blur(14) }) +
      light +
      scattered(
        w,
        y,
        h,
        90,
        seed,
        (x, gy, near, roll) =>
          stroke(
            `M${x} ${gy}q${-6 * near} ${-12 * near} ${-13 * near} ${-20 * near}M${x} ${gy}v${-28 * near}M${x} ${gy}q${6 * near} ${-12 * near} ${13 * near} ${-20 * near}`,
            roll > 0.5 ? darker(color, 0.16) : lighter(color, 0.3),
            4.5 * near,
            { opacity: 0.7 },
          ) +
          (roll > 0.86
            ? disc(x + 18 * near, gy - 12, 6 * near, ['#ffffff', '#ffd25a', '#f59ab0'][Math.floor(roll * 99) % 3]!)
            : ''),
      )
    )
  if (kind === 'planks') {
    // Planks widen towards the viewer: with h at 1000 the first is about 19 high and the last
    // about 117.
    const rows = Array.from({ length: 13 }, (_, index) => y + h * (index / 13) ** 1.55)
    const roll = dice(seed)
    return (
      base +
      rows
        .map((top, index) => {
          // The last plank has no next row and runs to the lower edge.
          const tall = (rows[index + 1] ?? y + h) - top
          const joint = w * (0.2 + roll() * 0.6)
          return (
            box(0, top, w, tall, 0, mix(color, index % 2 ? '#d9a873' : '#c9935c', 0.62)) +
            box(0, top, w, Math.max(3, tall * 0.07), 0, '#fff0d0', { opacity: 0.35 }) +
            box(0, top + tall - 4, w, 5, 0, '#5b2f17', { opacity: 0.4 }) +
            box(joint, top, 4, tall, 0, '#5b2f17', { opacity: 0.35 }) +
            stroke(`M${joint * 0.4} ${top + tall * 0.5}q60 ${-tall * 0.16} 150 0t120 0`, '#8a5a30', 3, { opacity: 0.3 })
          )
        })
        .join('') +
      light
    )
  }
  // Pebbles use the seed with a letter added, so they follow their own sequence and not that of
  // the patches.
  if (kind === 'earth')
    return (
      base +
      scattered(w, y, h, 34, seed, (x, gy, near, roll) =>
        oval(
          x,
          gy,
          74 * near * (0.6 + roll),
          13 * near * (0.6 + roll),
          roll > 0.5 ? lighter(color, 0.2) : darker(color, 0.16),
          { opacity: 0.5 },
        ),
      ) +
      light +
      scattered(
        w,
        y,
        h,
        22,
        `${seed}p`,
        (x, gy, near) =>
          oval(x, gy + 5 * near, 17 * near, 6 * near, '#2b1609', { opacity: 0.25 }) +
          oval(x, gy, 15 * near, 10 * near, down(lighter(color, 0.45), darker(color, 0.1))),
      )
    )
  // Sand is what remains, so a new kind without its own branch would be drawn as sand. The pale
  // ovals are each covered by a slightly smaller opaque one, which leaves two thin rings.
  return (
    base +
    [0.66, 0.62, 0.42, 0.4]
      .map((size, index) =>
        oval(w / 2, y + h * 0.4, w * size * 1.05, h * size * 0.52, index % 2 ? lighter(color, 0.22) : '#fff3d8', {
          opacity: index % 2 ? 1 : 0.7,
        }),
      )
      .join('') +
    light +
    scattered(w, y, h, 60, seed, (x, gy, near, roll) =>
      oval(x, gy, 7 * near, 3 * near, roll > 0.5 ? darker(color, 0.2) : lighter(color, 0.5), { opacity: 0.5 }),
    )
  )
}
