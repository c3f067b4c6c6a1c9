import { type LayoutNode, prefab, type Sink, use } from '#engine'
import { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { ActCTimeLimitItemCount } from '#game/play/activity/timeLimit/ActCTimeLimitItemCount'
import { Area, type Flow, Frame, Image, press, Rich, skin, Text, Veil } from '#kit'

/** How long an activity still runs. */
export const TimeLeft = ({ ref, ...place }: Omit<Flow, 'children'> & { ref: Sink<LabelCountDown> }): LayoutNode => (
  <Veil {...place}>
    <Rich look="onDark" size={26} add={[use(LabelCountDown, {}, ref)]} />
  </Veil>
)

/** What the player has of an event's material, and the way to more. */
export const materialCount = prefab(ActCTimeLimitItemCount, view => (
  <Area width={260} height={60} add={[skin('currency')]}>
    <Image ref={view.icon} width={72} height={72} left={-16} centerY={0} />
    <Text ref={view.lab} look="count" x={4} />
    <Frame frame="plus" node={view.btnAdd} width={54} height={56} right={-4} centerY={-1} add={[press()]} />
  </Area>
))
