/*
 * Paints the city's backdrop at a given hour as separate pictures: sky, cloud, distant houses,
 * paved square, the shops at its rim and a rope for lanterns. palette makes a function that tints
 * base colours with the hour's light and then its haze, so one set of colours serves different
 * times of day. Buildings are stacked from storey and roof, which both measure upwards from their
 * lower edge y. Shapes are strings joined in painting order, so later ones cover earlier ones.
 */
import {
  across,
  at,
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
  type Picture,
  picture,
  shape,
  stroke,
} from '../draw'
import { letters } from '../letters'
import { cloud, ridge } from '../scenery'
import type { Hour } from './hours'

/** Colours of things as the hour shows them; `far` from 0, near, to 1, lost in the haze. */
const palette =
  ({ light, strength, haze }: Hour, far = 0) =>
  (color: string) =>
    mix(mix(color, light, strength), haze, far)

const lit = ['#fff6c8', '#ffcf6a', '#ffab3e']

/** A curved roof of tiles; x and y are the left end and the height of its lower edge. */
function roof(x: number, y: number, w: number, h: number, color: string): string {
  const lip = w * 0.07 + 14
  const body = `M${x - lip} ${y - 8}C${x + w * 0.06} ${y - 6} ${x + w * 0.12} ${y - h * 0.62} ${x + w * 0.17} ${y - h}H${x + w * 0.83}C${x + w * 0.88} ${y - h * 0.62} ${x + w * 0.94} ${y - 6} ${x + w + lip} ${y - 8}Q${x + w / 2} ${y + 22} ${x - lip} ${y - 8}Z`
  const count = Math.max(6, Math.round(w / 20))
  // Each rib starts in the middle of its slice of the overhanging eave and ends in the same slice
  // of the narrower ridge, so the outer ribs lean inwards. With x 0 and w 200 there are 10, and
  // the first runs from -15.2 to 40.6. The feet at y + 12 lie below the eave, whose lowest point
  // is y + 7, and the clip trims them.
  const ribs = Array.from({ length: count }, (_, index) => {
    const part = (index + 0.5) / count
    const foot = x - lip + (w + lip * 2) * part
    return `M${foot} ${y + 12}Q${x + w * part} ${y - h * 0.3} ${x + w * (0.17 + 0.66 * part)} ${y - h}`
  }).join('')
  return [
    shape(body, down(lighter(color, 0.3), color, darker(color, 0.18))),
    group(
      { 'clip-path': clip(shape(body, '#000')) },
      stroke(ribs, darker(color, 0.42), 5, { opacity: 0.5 }),
      stroke(ribs, lighter(color, 0.5), 2, { opacity: 0.4, transform: 'translate(-4 0)' }),
    ),
    stroke(`M${x - lip} ${y - 8}Q${x + w / 2} ${y + 22} ${x + w + lip} ${y - 8}`, darker(color, 0.5), 9),
    stroke(`M${x - lip} ${y - 11}Q${x + w / 2} ${y + 18} ${x + w + lip} ${y - 11}`, mix(color, '#ffd98a', 0.7), 4),
    box(x + w * 0.14, y - h - 12, w * 0.72, 18, 8, darker(color, 0.3)),
    box(x + w * 0.14, y - h - 12, w * 0.72, 6, 3, lighter(color, 0.3), { opacity: 0.7 }),
  ].join('')
}

/** A lattice window with light behind it. */
function pane(x: number, y: number, w: number, h: number, wood: string, on: boolean): string {
  const glass = on ? down(...lit) : down('#8fa8b8', '#6f8798')
  return [
    on ? box(x - 14, y - 14, w + 28, h + 28, 18, '#ffcf6a', { opacity: 0.22, filter: blur(9) }) : '',
    box(x - 5, y - 5, w + 10, h + 10, 5, darker(wood, 0.35)),
    box(x, y, w, h, 3, glass),
    stroke(
      `M${x + w / 3} ${y}V${y + h}M${x + (w * 2) / 3} ${y}V${y + h}M${x} ${y + h * 0.34}H${x + w}M${x} ${y + h * 0.68}H${x + w}`,
      darker(wood, 0.25),
      4,
    ),
  ].join('')
}

/** One storey: wall, posts and windows under its own roof. */
function storey(
  x: number,
  y: number,
  w: number,
  h: number,
  colors: { wall: string; wood: string; roof: string },
  seed: string,
  dark = 0.2,
): string {
  // Each window takes one roll, from left to right, and is lit when the roll exceeds dark: 0.2
  // leaves about one in five unlit.
  const roll = dice(seed)
  // About one window for every 105 units, and at least one. A wall of 360 gets 3, each 60 wide at
  // a pitch of 120; a wall of 170 gets 2, each 47.6 wide at a pitch of 85.
  const count = Math.max(1, Math.round(w / 105))
  const pitch = w / count
  const size = Math.min(60, pitch * 0.56)
  // The shade under the roof goes on before the panes, so lit windows keep their brightness. One
  // post more than there are windows puts a post at both ends too.
  return [
    box(x, y - h, w, h, 0, across(lighter(colors.wall, 0.18), colors.wall, darker(colors.wall, 0.16))),
    box(x, y - h, w, 40, 0, down('#3a1710 0 0.45', '#3a1710 1 0')),
    Array.from({ length: count }, (_, index) =>
      pane(x + pitch * (index + 0.5) - size / 2, y - h * 0.72, size, h * 0.42, colors.wood, roll() > dark),
    ).join(''),
    Array.from({ length: count + 1 }, (_, index) =>
      box(x + pitch * index - 6, y - h, 12, h, 2, across(lighter(colors.wood, 0.2), darker(colors.wood, 0.2))),
    ).join(''),
    box(x - 8, y - 20, w + 16, 20, 3, down(lighter(colors.wood, 0.25), darker(colors.wood, 0.12))),
  ].join('')
}

/** The heavens, drawn small: they are soft. */
export function heavens(hour: Hour): Picture {
  const [w, h] = [540, 1200]
  const roll = dice('stars')
  const { sky, haze, night } = hour
  const [sx, sy] = [395, 250]
  // Stars stay above 560, where the haze band begins. Ridges and haze come last, so they cover the
  // lower part of the sun's glow.
  return picture(
    w,
    h,
    () =>
      [
        box(0, 0, w, h, 0, down(`${sky[0]} 0`, `${sky[1]} 0.4`, `${sky[2]} 0.64`)),
        night
          ? Array.from({ length: 46 }, () =>
              disc(roll() * w, roll() * 560, 0.7 + roll() * 1.5, '#fff4d0', { opacity: 0.4 + roll() * 0.6 }),
            ).join('') +
            disc(sx, sy, 120, outwards([0.5, 0.5, 0.5], '#ffeec0 0 0.5', '#ffeec0 0.4 0.16', '#ffeec0 1 0')) +
            disc(sx, sy, 38, down('#fffbe2', '#ffe2a0')) +
            disc(sx - 12, sy - 8, 7, '#f2d08a', { opacity: 0.6 }) +
            disc(sx + 12, sy + 12, 5, '#f2d08a', { opacity: 0.6 })
          : disc(sx - 60, 620, 420, outwards([0.5, 0.5, 0.5], '#fffbe4 0 0.95', '#fff3c4 0.3 0.5', '#fff3c4 1 0')),
        ridge(w, 560, 130, mix(haze, sky[1], 0.55), 'far1', 760, 6),
        ridge(w, 640, 110, mix(haze, sky[1], 0.3), 'far2', 760, 5),
        box(0, 560, w, 240, 0, down(`${haze} 0 0`, `${haze} 0.7 1`, `${haze} 1 1`)),
      ].join(''),
    { quality: 80 },
  )
}

export const puffOfCloud = ({ sky, night }: Hour): Picture =>
  picture(360, 150, () => cloud(180, 108, 1.05, night ? mix(sky[1], '#d8a8d8', 0.4) : '#ffffff', night ? 0.5 : 0.85))

/** The houses across the square, with the tower of the kitchen god between them. Its foot is the square's far edge. */
export function town(hour: Hour): Picture {
  const [w, h] = [1200, 1060]
  const far = palette(hour, hour.night ? 0.3 : 0.34)
  const colors = (wall: string, tiles: string) => ({ wall: far(wall), wood: far('#7a4222'), roof: far(tiles) })
  const red = colors('#f6d6a6', '#b84a36')
  const green = colors('#f2dcb4', '#4c8a80')
  const blue = colors('#efd0a0', '#4d6f94')
  // Builds a house from the ground up. Each floor is 14 narrower on both sides, and its wall,
  // painted later, covers the upper part of the roof beneath and leaves the eaves showing. In
  // house(300, 170, 2, 170) the first eave lies at 904, and the second wall stands on 890, 142
  // wide.
  const house = (x: number, width: number, floors: number, tall: number, look: typeof red, seed: string) =>
    Array.from({ length: floors }, (_, index) => {
      const inset = index * 14
      const foot = h - index * tall
      return (
        storey(x + inset, foot, width - inset * 2, tall, look, `${seed}${index}`) +
        roof(x + inset, foot - tall + 14, width - inset * 2, 64, look.roof)
      )
    }).join('')
  const tower = () =>
    Array.from({ length: 5 }, (_, index) => {
      const width = 270 - index * 34
      const foot = h - index * 150
      return (
        storey(600 - width / 2, foot, width, 150, red, `t${index}`, 0) +
        roof(600 - width / 2 - 14, foot - 136, width + 28, 70 - index * 4, red.roof)
      )
    }).join('')
  // Two houses stand behind the tower and four are painted after it. The outermost run past the
  // picture, from -20 and to 1220, so no gap opens at the sides. The haze goes over all of them
  // and thickens towards the foot.
  return picture(
    w,
    h,
    () =>
      [
        house(300, 170, 2, 170, blue, 'a'),
        house(735, 180, 2, 190, green, 'b'),
        tower(),
        stroke('M600 232V130', far('#e0a83c'), 10),
        disc(600, 182, 17, far('#ffd25a')),
        disc(600, 138, 10, far('#ffd25a')),
        house(-20, 240, 3, 180, green, 'c'),
        house(200, 210, 2, 160, red, 'd'),
        house(810, 190, 2, 150, blue, 'e'),
        house(970, 250, 3, 175, red, 'f'),
        box(0, h - 260, w, 260, 0, down(`${hour.haze} 0 0`, `${hour.haze} 1 ${hour.night ? 0.45 : 0.6}`)),
      ].join(''),
    { quality: 78 },
  )
}

/** The square's paving, with a round carving where the greeting spirit stands. */
export function square(hour: Hour): Picture {
  const [w, h] = [1200, 1130]
  const near = palette(hour)
  const stone = near(hour.night ? '#a88a92' : '#e2b888')
  // The height is 0.26 of the width, the same flattening that the carved dots use, so that both
  // read as circles lying on the ground.
  const ring = (y: number, rx: number, color: string, width: number, more = {}) =>
    `<ellipse cx="600" cy="${y}" rx="${rx}" ry="${rx * 0.26}" fill="none" stroke="${color}" stroke-width="${width}"${Object.entries(
      more,
    )
      .map(([key, value]) => ` ${key}="${value}"`)
      .join('')}/>`
  // Height of the vanishing point, above the picture's top edge: the joints between the columns of
  // tiles run towards 600 -170.
  const eye = -170
  // Upper edges of the rows as shares of the height. The steps between them grow from 0.05 to
  // 0.22, which makes nearer rows deeper; the last row has no successor and ends at h.
  const depth = [0, 0.05, 0.115, 0.2, 0.31, 0.45, 0.63, 0.85].map(part => part * h)
  const columns = 15
  // Takes an x measured along the bottom edge and draws it towards 600 as y gets higher. 790 stays
  // 790 at the bottom but becomes about 625 at y 0, where the factor is 170 / 1300.
  const slope = (x: number, y: number) => 600 + (x - 600) * ((y - eye) / (h - eye))
  const tiles = () =>
    depth.flatMap((top, row) => {
      const foot = depth[row + 1] ?? h
      const roll = dice(`row${row}`)
      return Array.from({ length: columns }, (_, index) => {
        const shift = row % 2 ? 0.5 : 0
        // Tile edges along the bottom, 190 apart: index 7 in an even row spans 410 to 600.
        const [a, b] = [index + shift - 0.5, index + shift + 0.5].map(place => 600 + (place - columns / 2) * 190)
        const tone = mix(stone, roll() > 0.5 ? '#fff0d2' : '#8a4a34', roll() * 0.16)
        return shape(
          `M${slope(a!, top)} ${top}H${slope(b!, top)}L${slope(b!, foot)} ${foot}H${slope(a!, foot)}Z`,
          tone,
          { stroke: darker(stone, 0.34), 'stroke-width': 1 + row * 0.45, 'stroke-opacity': 0.5 },
        )
      })
    })
  const glow = hour.night ? '#ffb45a' : '#fff6d8'
  const middle = 320
  // The plain stone has to lie under the tiles: the farthest row reaches only from about 401 to
  // 774 at its upper edge, and the stone fills the sides.
  return picture(
    w,
    h,
    () =>
      [
        box(0, 0, w, h, 0, stone),
        ...tiles(),
        box(0, 0, w, 130, 0, down(`${hour.haze} 0 0.85`, `${hour.haze} 1 0`)),
        oval(600, middle, 520, 160, outwards([0.5, 0.5, 0.5], `${glow} 0 0.7`, `${glow} 0.6 0.25`, `${glow} 1 0`)),
        ring(middle, 360, darker(stone, 0.3), 16, { opacity: 0.45 }),
        ring(middle - 3, 360, lighter(stone, 0.5), 5, { opacity: 0.8 }),
        ring(middle, 308, darker(stone, 0.3), 6, { opacity: 0.4 }),
        ...Array.from({ length: 16 }, (_, index) => {
          const turn = (index / 16) * Math.PI * 2
          return oval(600 + Math.cos(turn) * 334, middle + Math.sin(turn) * 334 * 0.26, 15, 6, darker(stone, 0.3), {
            opacity: 0.42,
          })
        }),
        box(0, h * 0.5, w, h * 0.5, 0, down('#3a1710 0 0', '#3a1710 1 0.55')),
      ].join(''),
    { quality: 76 },
  )
}

interface Shop {
  tiles: string
  awning: string
  wall: string
  /** Painted on the board that hangs beside the window. */
  sign: string
}

/** A tall shop at the rim of the square, seen from the front: two storeys over an open kitchen. */
export function shop(hour: Hour, { tiles, awning, wall, sign }: Shop, mirrored: boolean): Picture {
  const [w, h] = [430, 1220]
  const near = palette(hour)
  const look = { wall: near(wall), wood: near('#7a4222'), roof: near(tiles) }
  const cloth = near(awning)
  const strips = 8
  const [left, right, kitchen] = [40, 390, h - 400]
  const sw = (right - left + 40) / strips
  const roll = dice(sign)
  // Jars stand on the shelf at kitchen + 142, so their height is taken off that line. A roll has
  // to stay below 1, or the index would leave the four colours.
  const jars = () =>
    Array.from({ length: 7 }, (_, index) => {
      const color = ['#d9603f', '#e8b04a', '#7fa65a', '#6aa3b8'][Math.floor(roll() * 4)]!
      const tall = 34 + roll() * 26
      return box(
        66 + index * 44,
        kitchen + 142 - tall,
        34,
        tall,
        9,
        across(lighter(color, 0.35), color, darker(color, 0.3)),
      )
    }).join('')
  // Tiers are 28 apart, and the lowest ends at kitchen + 262, where the counter top begins. The
  // middle stack leaves out its top tier and carries three pale rounds instead.
  const bowls = () =>
    [110, 215, 320]
      .map(
        (x, index) =>
          [2, 1, 0]
            .slice(index === 1 ? 1 : 0)
            .map(
              level =>
                box(x - 46, kitchen + 236 - level * 28, 92, 26, 8, across('#f0cf94', '#d9a45c', '#b47a38')) +
                stroke(`M${x - 44} ${kitchen + 249 - level * 28}H${x + 44}`, '#9a6428', 3, { opacity: 0.6 }),
            )
            .join('') +
          (index === 1
            ? [-28, 0, 28].map(dx => disc(x + dx, kitchen + 204, 17, down('#fffdf4', '#f0dcbc'))).join('')
            : ''),
      )
      .join('')
  // The lower roof follows both storeys because it bridges the space between them, from 420 to
  // 490. Jars and bowls come before the counter, and the awning comes after them with its shadow,
  // so that it hangs in front.
  const body = () =>
    [
      oval(215, h - 6, 230, 18, '#2b1609', { opacity: 0.35, filter: blur(7) }),
      storey(left + 34, 420, right - left - 68, 210, look, `${sign}2`, 0.1),
      roof(left + 30, 224, right - left - 60, 96, look.roof),
      storey(left, kitchen, right - left, 330, look, `${sign}1`, 0),
      roof(left, 500, right - left, 90, look.roof),
      box(left - 4, kitchen - 96, right - left + 8, 14, 3, look.wood),
      ...Array.from({ length: 12 }, (_, index) =>
        box(left + 4 + index * 30, kitchen - 84, 8, 62, 2, darker(look.wood, 0.1)),
      ),
      box(left - 4, kitchen - 30, right - left + 8, 14, 3, darker(look.wood, 0.15)),
      // The kitchen.
      box(left, kitchen, right - left, 400, 0, look.wood),
      box(left + 14, kitchen, right - left - 28, 300, 0, down('#ffe9a0', '#ffb852 0.6', '#d9742e')),
      box(60, kitchen + 142, 310, 10, 2, darker(look.wood, 0.1)),
      jars(),
      bowls(),
      box(left - 12, kitchen + 262, right - left + 24, 24, 8, down('#ffd9a0', '#c98a4a')),
      box(left, kitchen + 286, right - left, 112, 4, down(lighter(look.wood, 0.2), darker(look.wood, 0.2))),
      stroke(
        `M${left + 70} ${kitchen + 296}V${h - 8}M${left + 140} ${kitchen + 296}V${h - 8}M${left + 210} ${kitchen + 296}V${h - 8}M${left + 280} ${kitchen + 296}V${h - 8}`,
        darker(look.wood, 0.4),
        4,
        { opacity: 0.5 },
      ),
      // The awning, with its shadow on what stands below.
      box(left, kitchen + 92, right - left, 40, 0, down('#3a1710 0 0.45', '#3a1710 1 0')),
      ...Array.from({ length: strips }, (_, index) => {
        const x = left - 20 + index * sw
        const color = index % 2 ? near('#fff6e2') : cloth
        // Tops are 0.91 times as far apart as hems, and each is exactly as wide as that spacing,
        // so neighbours meet without gaps: the first strip spans 28.9 to 73.3 above and 20 to
        // 68.75 below.
        const top = 30 + (x - 30) * 0.91 + 8
        return shape(
          `M${top} ${kitchen - 26}H${top + sw * 0.91}L${x + sw} ${kitchen + 72}a${sw / 2} 24 0 0 1 ${-sw} 0Z`,
          down(lighter(color, 0.25), color, darker(color, 0.16)),
        )
      }),
      box(left - 2, kitchen - 36, right - left + 4, 16, 6, darker(cloth, 0.35)),
    ].join('')
  const board = () =>
    box(-52, 0, 104, 196, 14, darker(cloth, 0.5)) +
    box(-46, 6, 92, 184, 10, down(lighter(cloth, 0.1), darker(cloth, 0.2))) +
    box(-38, 14, 76, 168, 6, 'none', { stroke: '#ffd98a', 'stroke-width': 3 }) +
    [...sign]
      .map((character, index) =>
        letters(character, 0, (sign.length === 1 ? 122 : 84) + index * 74, sign.length === 1 ? 74 : 62, '#ffe9b0'),
      )
      .join('')
  // Just the body is flipped. The board is added outside that group, at 430 - 330 = 100, because
  // inside it the characters would read backwards.
  return picture(
    w,
    h,
    () =>
      (mirrored ? group({ transform: `translate(${w} 0) scale(-1 1)` }, body()) : body()) +
      at(mirrored ? 100 : 330, 560, stroke('M0 -26V4', '#5a3018', 8), board()),
    { quality: 80 },
  )
}

/**
 * sign also seeds the dice for windows and jars, so renaming a shop can change those as well.
 */
export const shops: Record<'left' | 'right', Shop> = {
  left: { tiles: '#c04a36', awning: '#e04a38', wall: '#f8dcae', sign: '面馆' },
  right: { tiles: '#3f8a84', awning: '#2f9a96', wall: '#f6e0b8', sign: '糖水' },
}

/** The rope that lanterns hang on; `sag` is how deep it hangs. */
export const garlandRope = (sag: number): Picture =>
  picture(
    1200,
    sag + 24,
    () =>
      stroke(`M0 8Q600 ${sag * 2 + 8} 1200 8`, '#4a2416', 6) + stroke(`M0 6Q600 ${sag * 2 + 6} 1200 6`, '#a8703c', 2),
  )
