import type { Label, LayoutNode, Node, Sink } from '#engine'
import { Area, type Children, Column, Dot, Frame, guideKey, Image, type Place, press, Row, skin, Text } from '#kit'
import { leaderFoot } from './foot'

/** The panel on which a page of the leader's screen stands. */
export const Foot = ({ height = leaderFoot, children }: { height?: number; children?: Children }): LayoutNode => (
  <Area left={20} right={20} bottom={16} height={height - 16} add={[skin('panel')]}>
    <Column width={984} top={28} bottom={36} centerX={0} align="between">
      {children}
    </Column>
  </Area>
)

interface WayProps extends Omit<Place, 'children' | 'node'> {
  node: Sink<Node>
  icon: string
  dotTypes?: readonly number[]
  /** For tutorials. */
  guide?: string
  children: string
}

/** Leads to a window beside the page: a round button with its name below. */
export const Way = ({ node, icon, dotTypes, guide, children, ...place }: WayProps): LayoutNode => (
  <Area node={node} width={128} height={136} {...place} add={[press(undefined, 1.08, 'btn_coin'), guideKey(guide)]}>
    <Frame frame="roundQuiet" top={0} centerX={0}>
      <Image url={icon} width={56} height={56} y={4} />
    </Frame>
    <Text look="count" size={26} bottom={0} centerX={0}>
      {children}
    </Text>
    {dotTypes && <Dot dots={dotTypes} right={10} top={-4} />}
  </Area>
)

/** Turns to a neighbour. */
export const Turn = ({ node, back, ...place }: Omit<Place, 'children'> & { back?: boolean }): LayoutNode => (
  <Frame frame="arrow" node={node} scaleX={back ? -1 : 1} {...place} add={[press()]} />
)

/** From one level or grade to the next. */
export const Rise = ({ from, to }: { from: Sink<Label>; to: Sink<Label> }): LayoutNode => (
  <Row gap={24}>
    <Text ref={from} look="heading" />
    <Frame frame="arrow" width={52} height={54} />
    <Text ref={to} look="number" />
  </Row>
)
