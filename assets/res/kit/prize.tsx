import { type LayoutNode, local, type Node, type Sink, use } from '#engine'
import { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import { Area, type Place } from './place'
import { Frame } from './skin'

export interface PrizeBoxProps extends Omit<Place, 'children'> {
  /** Views write `state`: 0 not yet, 1 ready, 2 opened. */
  ref?: Sink<BoxPrize>
  /** Looks opened until the view writes its state. */
  opened?: boolean
}

/** A reward chest that jumps while it can be opened. Views hear touches on its `node`. */
export function PrizeBox({ ref, opened = false, add = [], ...place }: PrizeBoxProps): LayoutNode {
  const [imgClose, imgOpen, select] = [local<Node>(), local<Node>(), local<Node>()]
  return (
    <Area width={104} height={100} {...place} add={[use(BoxPrize, { imgClose, imgOpen, select }, ref), ...add]}>
      <Frame node={select} frame="glow" active={false} width={150} height={150} />
      <Frame node={imgClose} frame="chest" active={!opened} />
      <Frame node={imgOpen} frame="chestOpen" active={opened} />
    </Area>
  )
}
