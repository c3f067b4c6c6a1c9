import type { Children, LayoutNode, Node, Sink } from '#engine'
import { Column, Text, TIP_WIDTH } from '#kit'

/** The room within the sunk field of a tip. */
export const PART_WIDTH = TIP_WIDTH - 56

interface PartProps {
  node?: Sink<Node>
  title: string
  children: Children
}

/** One source of a piece's strength, in its tip. */
export const TipPart = ({ node, title, children }: PartProps): LayoutNode => (
  <Column node={node} width={PART_WIDTH} gap={6} cross="start">
    <Text look="heading" size={28}>
      {title}
    </Text>
    {children}
  </Column>
)
