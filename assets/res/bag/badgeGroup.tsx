import type { Children, LayoutNode } from '#engine'
import { Card, Text } from '#kit'

interface BadgeGroupProps {
  title: string
  width: number
  height?: number
  children: Children
}

/** One kind of what a badge gives, on a card of its own. */
export const BadgeGroup = ({ title, children, ...size }: BadgeGroupProps): LayoutNode => (
  <Card flow="column" align="start" cross="start" pad={[16, 20, 20, 20]} gap={10} {...size}>
    <Text look="heading" size={28}>
      {title}
    </Text>
    {children}
  </Card>
)
