import type { Node, Sprite } from '#engine'
import { MathTool } from '#game/base/util/tool/MathTool'

/** From the ring's edge to the middle of its line. */
const LINE = 3

/** Fills a ring by a share, and puts a mark to the end of the filled part. */
export function showRing(ring: Sprite, end: Node, share: number): void {
  const fill = Math.min(1, share)
  ring.fillRange = fill
  const { x, y } = MathTool.getPosByAngle(fill, ring.node.width / 2 - LINE)
  end.setPosition(x, y)
}
