/*
 * Turns a node's mask component into one of two things on its view: a clip for a plain upright
 * rectangle, or else a painted shape that serves as the library's mask. applyMask can run again at
 * any change, first takes away what no longer fits and reuses what does.
 */
import { Mask } from '../components/mask'
import type { Node } from '../core/node'
import { Draw } from './batcher'
import { ClipEffect, isUpright } from './clip'
import { solidPolygon, solidRect } from './paint-shapes'
import { boxOf } from './paint-sprite'
import type { Painter } from './painter'
import { regionOf } from './textures'
import { type NodeView, QuadView } from './view'

const SEGMENTS = 64

/** Gives a view the mask that its node asks for now. */
export function applyMask(painter: Painter, view: NodeView): void {
  const { node } = view
  const mask = node.getComponent(Mask)
  const wanted = mask?.enabled ? mask : null
  const clip = wanted?.type === 'rect' && !wanted.inverted && isUpright(node)
  if (view.clip && !clip) {
    view.removeEffect(view.clip)
    view.clip = null
  }
  if (view.maskShape && (!wanted || clip)) {
    // The view lets go of the shape before it is destroyed.
    view.mask = null
    view.maskShape.destroy()
    view.maskShape = null
  }
  if (!wanted) return
  if (clip) {
    // A clip needs no refresh: it reads the node's box and transform when it is executed.
    if (!view.clip) view.addEffect((view.clip = new ClipEffect(view)))
    return
  }
  const shape = view.maskShape ?? new QuadView()
  paintShape(painter, node, wanted)
  painter.finish(shape)
  if (!view.maskShape) {
    view.maskShape = shape
    // Index 0 is reserved for the shape; the mirror counts the node's children from 1 while there
    // is one.
    view.addChildAt(shape, 0)
  }
  view.setMask({ mask: shape, inverse: wanted.inverted })
}

function paintShape(painter: Painter, node: Node, mask: Mask): void {
  const { left, top, right, bottom } = boxOf(node)
  painter.begin(Draw.Cutout)
  if (mask.type === 'ellipse') {
    // Starts at the middle of the right side; point 16 of 64, a quarter turn on, is the middle of
    // the bottom.
    const points = Array.from({ length: SEGMENTS }, (_, i) => {
      const turn = (i / SEGMENTS) * Math.PI * 2
      return {
        x: left + ((right - left) * (1 + Math.cos(turn))) / 2,
        y: top + ((bottom - top) * (1 + Math.sin(turn))) / 2,
      }
    })
    solidPolygon(painter, points, 0xffffffff)
    return
  }
  // Until its picture is there, the mask is as large as the node.
  const region = mask.type === 'picture' && mask.spriteFrame ? regionOf(mask.spriteFrame, node) : null
  if (!region) solidRect(painter, left, top, right, bottom, 0xffffffff)
  else {
    const { texture, u0, v0, u1, v1 } = region
    painter.rect(texture, left, top, right, bottom, u0, v0, u1, v1, 0xffffffff)
  }
}
