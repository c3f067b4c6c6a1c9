import type { LayoutNode, Node, Sink } from '#engine'
import { Area, Dot, Image, press, RedDot, skin, Text } from '#kit'

interface DoorProps {
  node: Sink<Node>
  name: string
  icon: string
  height?: number
  dots?: readonly number[]
  /** A red dot that the view lights by itself. */
  dot?: Sink<Node>
}

/** A large way to a room of its own. */
export const Door = ({ node, name, icon, height = 264, dots, dot }: DoorProps): LayoutNode => (
  <Area node={node} width={320} height={height} add={[skin('row'), press()]}>
    <Image url={icon} width={148} height={148} y={36} />
    <Text look="heading" size={32} y={-80}>
      {name}
    </Text>
    {dots && <Dot dots={dots} right={8} top={4} />}
    {dot && <RedDot node={dot} right={8} top={4} />}
  </Area>
)
