/*
 * Builds a row of leaf images and hands them to the PositionSetBindingCell sitting on that row.
 * Each call makes its own set, so two sides never share leaves.
 */
import { type LayoutNode, local, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { PositionSetBindingCell } from '#game/play/position/PositionSetBindingCell'
import { Area, Effect, Image, type Place, Row } from '#kit'

const COUNT = 6

export interface LeavesProps extends Place {
  ref: Sink<PositionSetBindingCell>
  /** The leaves glow while their binding is active. */
  glow?: boolean
}

/** The camps of a team. */
export function Leaves({ ref, glow, ...place }: LeavesProps): LayoutNode {
  // Handles are needed before the elements exist, because the component on the row and the images
  // inside it refer to the same ones.
  const leaves = Array.from({ length: COUNT }, () => local<NativeImg>())
  // Without glow this stays empty, so effects[index] is undefined and no effect is made.
  const effects = glow ? leaves.map(() => local<SpineEffect>()) : []
  return (
    <Row {...place} gap={2} add={[use(PositionSetBindingCell, { leaves, effects }, ref)]}>
      {leaves.map((leaf, index) => (
        <Area width={40} height={40}>
          {effects[index] && <Effect ref={effects[index]} scale={0.35} />}
          <Image ref={leaf} width={40} height={40} />
        </Area>
      ))}
    </Row>
  )
}
