/*
 * Turns the drawn parts of a figure into a skeleton of joints, with one picture for each part that
 * shows something. A part is first drawn small to find the pixels it fills, then drawn again at
 * full scale within that box, and its pivot is set so that the joint stays where the drawing has
 * it. The moves are baked once per scale and shared by the figures of that size. The recipe
 * decides which ids and sizes exist.
 */
import sharp from 'sharp'
import type { SkeletonData, SkeletonPart } from '../../src/engine/assets/asset'
import { cast } from '../cast'
import { type Picture, sketch } from '../pictures/draw'
import { type FigurePart, figureParts } from '../pictures/figure/figure'
import { cached } from '../pipeline/store'
import { skins } from '../wardrobe'
import { figureMoods } from './moods'
import { animation } from './motion'
import { figureMoves } from './moves'
import type { Skeleton, SkeletonRecipe } from './recipe'

type Box = [left: number, top: number, right: number, bottom: number]

/** Units of the screen per unit of the drawing. In battle, the hat of one stays below the feet of the next. */
const sizes = { battle: 0.36, camp: 0.8, ui: 1.5 }

/**
 * Keyed by scale, because the x and y of the moves are baked in units of the finished skeleton.
 */
const baked = new Map<number, SkeletonData['animations']>()

/** All figures of one size move alike. */
function movesAt(scale: number): SkeletonData['animations'] {
  let moves = baked.get(scale)
  if (!moves) {
    moves = Object.fromEntries(
      Object.entries(scale === sizes.ui ? { ...figureMoves, ...figureMoods } : figureMoves).map(
        ([name, { seconds, tracks }]) => [name, animation(seconds, tracks, scale)],
      ),
    )
    baked.set(scale, moves)
  }
  return moves
}

type Draw = (part: FigurePart, box: Box, scale: number) => Picture

/** The part of its room that a drawing really fills, or null when it is empty. */
async function filled(part: FigurePart, draw: Draw): Promise<Box | null> {
  const scale = 0.5
  // `room` counts outwards from the joint on all four sides, so left and top turn negative to make
  // a box.
  const [left, top, right, bottom] = part.room!
  const { svg } = draw(part, [-left, -top, right, bottom], scale)
  // The key is the text of the drawing: a changed drawing is measured anew, but a change to the
  // scan below leaves the key as it was. An empty part is stored as the text "null".
  const found = await cached(`filled ${svg}`, async () => {
    const { data, info } = await sharp(Buffer.from(svg)).ensureAlpha().raw().toBuffer({ resolveWithObject: true })
    let box: Box | null = null
    for (let y = 0; y < info.height; y++) {
      for (let x = 0; x < info.width; x++) {
        if (data[(y * info.width + x) * 4 + 3]! < 3) continue
        // Rows run downwards, so the first hit fixes the top and the latest hit is the bottom.
        box = box ? [Math.min(box[0], x), box[1], Math.max(box[2], x), y] : [x, y, x, y]
      }
    }
    return Buffer.from(JSON.stringify(box))
  })
  const box = JSON.parse(Buffer.from(found).toString()) as Box | null
  if (!box) return null
  const edge = 2
  // From pixels back to units around the joint. With 100 units of room on the left and the first
  // pixel at 40, the edge is 40 / 0.5 - 100 - 2 = -22. The last pixel counts with its whole width,
  // hence the + 1.
  return [
    box[0] / scale - left - edge,
    box[1] / scale - top - edge,
    (box[2] + 1) / scale - left + edge,
    (box[3] + 1) / scale - top + edge,
  ]
}

export async function figureSkeleton(id: number, size: keyof typeof sizes): Promise<Skeleton> {
  const scale = sizes[size]
  const pictures: Skeleton['pictures'] = new Map()
  const parts: SkeletonPart[] = [{ name: 'root', x: 0, y: 0, pivotX: 0, pivotY: 0, z: 0 }]
  const { made, frame } = sketch(() => figureParts(id))
  const draw: Draw = (part, [left, top, right, bottom], scale) => {
    // Pixels are whole, so the view box grows with the rounding instead of stretching the drawing:
    // 101 units at 0.36 need 37 pixels, which show 102.8 units.
    const width = Math.ceil((right - left) * scale)
    const height = Math.ceil((bottom - top) * scale)
    return frame(width, height, part.art!, { viewBox: `${left} ${top} ${width / scale} ${height / scale}` })
  }
  for (const part of made) {
    // Only windows show how a fight ended.
    if (part.name === 'frown' && size === 'battle') continue
    // The drawing counts y downwards and the skeleton upwards, so y and the angle change sign.
    const joint: SkeletonPart = {
      name: part.name,
      parent: part.parent ?? 'root',
      x: part.x * scale,
      y: -part.y * scale,
      pivotX: 0,
      pivotY: 0,
      z: part.z,
    }
    if (part.angle) joint.angle = -part.angle
    if (part.hidden) joint.opacity = 0
    // Added before the checks for art, since a part without a picture can still be the parent of
    // others.
    parts.push(joint)
    if (!part.art) continue
    const box = await filled(part, draw)
    if (!box) continue
    const drawn = draw(part, box, scale)
    const path = `spine/${id}/${size}/atlas/${part.name}`
    pictures.set(path, drawn)
    joint.picture = path
    // The joint's place as a share of the picture, from the left and from the bottom. A box from
    // -22 to 222 at 0.36 is 88 pixels wide, so pivotX is 7.92 / 88 = 0.09.
    joint.pivotX = (-box[0] * scale) / drawn.width
    joint.pivotY = 1 - (-box[1] * scale) / drawn.height
  }
  // The copy is shallow: the list of animations is the skeleton's own, but the baked tracks in it
  // are shared and must not be changed.
  return { data: { width: 300 * scale, height: 460 * scale, parts, animations: { ...movesAt(scale) } }, pictures }
}

/** spine/<id>/battle, also of other clothes; the same three times as large for windows (ui) and for the city (kanban). */
export const figureRecipe: SkeletonRecipe = {
  paths: [
    ...cast.flatMap(({ protoId, kind }) => [
      `${protoId}/battle`,
      `${protoId}/ui`,
      ...(kind === 'hero' ? [`${protoId}/kanban`] : []),
    ]),
    ...skins.flatMap(({ id }) => [`${id}/battle`, `${id}/ui`]),
  ],
  async make(path) {
    const found = /^(\d+)\/(battle|ui|kanban)$/.exec(path)
    const id = Number(found?.[1])
    if (!found || ![...cast.map(({ protoId }) => protoId), ...skins.map(skin => skin.id)].includes(id)) return null
    // `kanban` is built as `ui`, so both name the same picture paths.
    return figureSkeleton(id, found[2] === 'battle' ? 'battle' : 'ui')
  },
}
