/*
 * Draws a row of six small images and hands them to PositionSetBindingCell as one ordered array.
 */
import { type LayoutNode, local, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { PositionSetBindingCell } from '#game/play/position/PositionSetBindingCell'
import { Image, type Place, Row } from '#kit'

const COUNT = 6

/** The camps of a team. */
export function Leaves({ ref, ...place }: Place & { ref: Sink<PositionSetBindingCell> }): LayoutNode {
  // Each handle serves twice, in the component's array and as an image's ref, so the array's order
  // is the order in the row.
  const leaves = Array.from({ length: COUNT }, () => local<NativeImg>())
  return (
    <Row {...place} gap={2} add={[use(PositionSetBindingCell, { leaves }, ref)]}>
      {leaves.map(leaf => (
        <Image ref={leaf} width={40} height={40} />
      ))}
    </Row>
  )
}
