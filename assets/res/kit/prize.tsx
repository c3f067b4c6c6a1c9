import { type LayoutNode, local, type Node, type Sink, use } from '#engine'
import { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import { Area, type Place } from './place'
import { Frame } from './skin'

/** Dull beside a chest that can be opened. */
const WAITING = '#d3c3b4'

export interface PrizeBoxProps extends Omit<Place, 'children'> {
  /** Views write `state`: 0 not yet, 1 ready, 2 opened. */
  ref?: Sink<BoxPrize>
  /** Looks opened until the view writes its state. */
  opened?: boolean
}

/** A reward chest that jumps while it can be opened. Views hear touches on its `node`. */
export function PrizeBox({ ref, opened = false, add = [], ...place }: PrizeBoxProps): LayoutNode {
  const [imgClose, imgReady, imgOpen, select] = [local<Node>(), local<Node>(), local<Node>(), local<Node>()]
  return (
    <Area
      width={104}
      height={100}
      {...place}
      add={[use(BoxPrize, { imgClose, imgReady, imgOpen, select }, ref), ...add]}
    >
      <Frame node={select} frame="glow" active={false} width={150} height={150} />
      <Frame node={imgClose} frame="chest" color={WAITING} active={!opened}>
        <Frame node={imgReady} frame="chestReady" active={false} />
      </Frame>
      <Frame node={imgOpen} frame="chestOpen" active={opened} />
    </Area>
  )
}
