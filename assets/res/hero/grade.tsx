import type { Label, LayoutNode, Sink } from '#engine'
import { Area, Frame, Text } from '#kit'

const WIDTH = 560

interface StepProps {
  name: string
  from: Sink<Label>
  to: Sink<Label>
}

/** A value, and what it becomes. */
export const Step = ({ name, from, to }: StepProps): LayoutNode => (
  <Area width={WIDTH} height={56}>
    <Text left={16} centerY={0}>
      {name}
    </Text>
    <Text ref={from} right={208} centerY={0} />
    <Frame frame="arrow" width={40} height={42} right={138} centerY={0} />
    <Text ref={to} look="good" right={20} centerY={0} />
  </Area>
)
