import type { Label, LayoutNode, Node, Sink } from '#engine'
import { Area, Frame, Text } from '#kit'

const WIDTH = 560

interface StepProps {
  node?: Sink<Node>
  /** Where the name changes. */
  label?: Sink<Label>
  name?: string
  from: Sink<Label>
  to: Sink<Label>
  /** For the new value; more where words stand with it. */
  room?: number
}

/** A value, and what it becomes. */
export const Step = ({ node, label, name, from, to, room = 118 }: StepProps): LayoutNode => (
  <Area node={node} width={WIDTH} height={56}>
    <Text ref={label} left={16} centerY={0}>
      {name}
    </Text>
    <Text ref={from} right={room + 90} centerY={0} />
    <Frame frame="arrow" width={40} height={42} right={room + 20} centerY={0} />
    <Text ref={to} look="good" right={20} centerY={0} />
  </Area>
)

/** A value that comes on top. */
export const Gain = ({ node, name, value }: { node?: Sink<Node>; name: string; value: Sink<Label> }): LayoutNode => (
  <Area node={node} width={WIDTH} height={56}>
    <Text left={16} centerY={0}>
      {name}
    </Text>
    <Text ref={value} look="good" right={20} centerY={0} />
  </Area>
)
