/*
 * Paints a sprite's frame into its node's box: stretched whole, sliced in nine, cut to a share of
 * one axis, or as a radial fan. `paintSprite` finds the texture region and the box, then hands
 * both to the way of drawing that the sprite's type asks for. Positions and texture coordinates
 * are derived from the same shares in the filled kinds, so a partly filled picture is cropped and
 * not squeezed.
 */
import type { SpriteFrame } from '../assets/asset'
import type { Sprite } from '../components/sprite'
import type { Node } from '../core/node'
import type { Painter } from './painter'
import { type Region, regionOf } from './textures'

interface Box {
  left: number
  top: number
  right: number
  bottom: number
}

/** The node's own area, from its anchor, y down. */
export function boxOf(node: Node): Box {
  const left = -node.width * node.anchorX
  // `anchorY` counts from the bottom: a node 100 high with 0.25 reaches from -75 to 25.
  const top = -node.height * (1 - node.anchorY)
  return { left, top, right: left + node.width, bottom: top + node.height }
}

export function paintSprite(painter: Painter, node: Node, sprite: Sprite, color: number): void {
  const frame = sprite.spriteFrame
  if (!frame || node.width === 0 || node.height === 0) return
  const region = regionOf(frame, node)
  if (!region) return
  const box = boxOf(node)
  if (sprite.type === 'sliced') paintSliced(painter, frame, region, box, color)
  else if (sprite.type === 'radial') paintRadial(painter, sprite, region, box, color)
  else {
    const { left, top, right, bottom } = box
    const { texture, u0, v0, u1, v1 } = region
    if (sprite.type === 'simple') painter.rect(texture, left, top, right, bottom, u0, v0, u1, v1, color)
    else {
      const [from, to] = filledPart(sprite)
      if (to <= from) return
      const x = (share: number) => left + (right - left) * share
      // Shares count from the bottom, for `v` too, so a vertical fill grows upwards: with a box
      // from -50 to 50, the shares 0 to 0.25 cover y 25 to 50 and the lowest quarter of the
      // picture.
      const y = (share: number) => bottom + (top - bottom) * share
      const u = (share: number) => u0 + (u1 - u0) * share
      const v = (share: number) => v1 + (v0 - v1) * share
      if (sprite.type === 'horizontal')
        painter.rect(texture, x(from), top, x(to), bottom, u(from), v0, u(to), v1, color)
      else painter.rect(texture, left, y(to), right, y(from), u0, v(to), u1, v(from), color)
    }
  }
}

function filledPart({ fillStart, fillRange }: Sprite): [number, number] {
  // A negative range fills backwards, and the ends are sorted and clamped: start 1 with range
  // -0.25 gives 0.75 to 1, start 0.8 with range 0.5 gives 0.8 to 1.
  const end = fillStart + fillRange
  const clamp = (share: number) => Math.min(1, Math.max(0, share))
  return [clamp(Math.min(fillStart, end)), clamp(Math.max(fillStart, end))]
}

/** Corners keep their size, edges stretch along one axis, the middle along both. */
function paintSliced(painter: Painter, frame: SpriteFrame, region: Region, box: Box, color: number): void {
  const [left, top, right, bottom] = frame.insets
  // A box smaller than its corners shrinks them, and keeps them round.
  const shrink = Math.min(1, (box.right - box.left) / (left + right || 1), (box.bottom - box.top) / (top + bottom || 1))
  // Only the places on screen shrink; the corners' texture parts below stay whole. Insets of 20
  // and 20 in a box 30 wide give a factor of 0.75 at most, so the corners take 15 each and the
  // middle column vanishes.
  const xs = [box.left, box.left + left * shrink, box.right - right * shrink, box.right]
  const ys = [box.top, box.top + top * shrink, box.bottom - bottom * shrink, box.bottom]
  const { texture, u0, v0, u1, v1 } = region
  const perX = (u1 - u0) / frame.width
  const perY = (v1 - v0) / frame.height
  const us = [u0, u0 + left * perX, u1 - right * perX, u1]
  const vs = [v0, v0 + top * perY, v1 - bottom * perY, v1]
  // An axis without insets has nothing to protect and shows the full picture at any size.
  const middleU = left + right ? middlePart(us[1]!, us[2]!, (xs[2]! - xs[1]!) * perX) : [u0, u1]
  const middleV = top + bottom ? middlePart(vs[1]!, vs[2]!, (ys[2]! - ys[1]!) * perY) : [v0, v1]
  for (let row = 0; row < 3; row++) {
    if (ys[row + 1]! - ys[row]! < 1e-3) continue
    const [vTop, vBottom] = row === 1 ? middleV : [vs[row]!, vs[row + 1]!]
    for (let col = 0; col < 3; col++) {
      if (xs[col + 1]! - xs[col]! < 1e-3) continue
      const [uLeft, uRight] = col === 1 ? middleU : [us[col]!, us[col + 1]!]
      painter.rect(texture, xs[col]!, ys[row]!, xs[col + 1]!, ys[row + 1]!, uLeft, vTop, uRight, vBottom, color)
    }
  }
}

/** A squeezed middle shows only its centre. Drawn whole, it would come from a coarser copy of the picture, and smear. */
function middlePart(from: number, to: number, room: number): [number, number] {
  // `room` is the middle's size on screen, in texture shares. With 0.4 to 0.6 and room for 0.1,
  // 0.05 goes from either side, leaving 0.45 to 0.55. With room to spare nothing is cut, and the
  // middle stretches.
  const cut = Math.max(0, to - from - room) / 2
  return [from + cut, to - cut]
}

/** A fan around the middle, from the right counter-clockwise, out to the box's edge. */
function paintRadial(painter: Painter, sprite: Sprite, region: Region, box: Box, color: number): void {
  const { fillStart, fillRange } = sprite
  const range = Math.min(1, Math.abs(fillRange))
  // A negative range starts earlier instead, so the fan below can go one way: start 0.25 with
  // range -0.25 runs from 0 to 0.25.
  const from = fillRange < 0 ? fillStart - range : fillStart
  if (range === 0) return
  // The corners of the box lie at odd eighths of the circle, measured in the box's own proportions.
  const stops = [from]
  // Without a stop at each corner it passes, a slice would cut straight across it. From 0 with
  // range 0.5 the stops are 0, 0.125, 0.375 and 0.5.
  for (let eighth = Math.floor(from * 8) - 1; eighth / 8 < from + range; eighth++)
    if (eighth % 2 !== 0 && eighth / 8 > from) stops.push(eighth / 8)
  stops.push(from + range)
  const { texture, u0, v0, u1, v1 } = region
  const edge = (turn: number): number[] => {
    const x = Math.cos(turn * Math.PI * 2)
    const y = -Math.sin(turn * Math.PI * 2)
    // Lengthens the direction until its larger part is 0.5, which is the edge of the unit box: an
    // eighth of a turn lands on the upper right corner.
    const reach = 0.5 / Math.max(Math.abs(x), Math.abs(y))
    return at(0.5 + x * reach, 0.5 + y * reach)
  }
  const at = (x: number, y: number): number[] => [
    box.left + (box.right - box.left) * x,
    box.top + (box.bottom - box.top) * y,
    u0 + (u1 - u0) * x,
    v0 + (v1 - v0) * y,
  ]
  const middle = at(0.5, 0.5)
  for (let i = 1; i < stops.length; i++) {
    const end = edge(stops[i]!)
    painter.quad(texture, [...middle, ...edge(stops[i - 1]!), ...end, ...end], color)
  }
}
