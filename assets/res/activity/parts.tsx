import { type LayoutNode, type Sink, use } from '#engine'
import { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { type Flow, Rich, Veil } from '#kit'

/** How long an activity still runs. */
export const TimeLeft = ({ ref, ...place }: Omit<Flow, 'children'> & { ref: Sink<LabelCountDown> }): LayoutNode => (
  <Veil {...place}>
    <Rich look="onDark" size={26} add={[use(LabelCountDown, {}, ref)]} />
  </Veil>
)
