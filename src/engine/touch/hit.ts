import { Mask } from '../components/mask'
import type { Node, Point } from '../core/node'
import { TouchArea } from './area'
import { TouchType } from './event'

const TYPES = Object.values(TouchType)

function takesTouches(node: Node): boolean {
  for (const type of TYPES) if (node.listeners.has(type)) return true
  for (const c of node.components) if (c instanceof TouchArea && c.running) return true
  return false
}

/** Whether a node's mask lets its children show at a point measured from the node's anchor. */
function shows(mask: Mask, point: Point): boolean {
  const { node } = mask
  const x = point.x / (node.width || 1e-9) + node.anchorX - 0.5
  const y = point.y / (node.height || 1e-9) + node.anchorY - 0.5
  const inside = mask.type === 'ellipse' ? x * x + y * y <= 0.25 : Math.abs(x) <= 0.5 && Math.abs(y) <= 0.5
  return inside !== mask.inverted
}

/** The frontmost node that takes touches at a point, which is measured from the anchor of `node`'s parent. */
export function findTarget(node: Node, point: Point): Node | null {
  if (!node.active) return null
  const local = node.fromParent(point)
  if (node.children.length) {
    const mask = node.getComponent(Mask)
    if (!mask?.running || shows(mask, local)) {
      const order = node.drawOrder()
      for (let i = order.length - 1; i >= 0; i--) {
        const found = findTarget(order[i]!, local)
        if (found) return found
      }
    }
  }
  return node.covers(local) && takesTouches(node) ? node : null
}
