import { type LayoutNode, local, Mask, type Node, ScrollView, type Sink, use } from '#engine'
import { ScrollArrow } from '#game/base/ui/comp/ScrollArrow'
import type { Tab } from '#game/base/ui/comp/Tab'
import { TabFollow } from '#game/base/ui/comp/TabFollow'
import { Area, Row } from './place'
import { Frame } from './skin'
import { Tabs, type TabsProps } from './tabs'

export interface ScrollTabsProps extends Omit<TabsProps, 'ref'> {
  ref: Sink<Tab>
  /** Of what is seen; each tab is at least `tabWidth` wide. */
  width: number
  /** Room for the red dots above the tabs' upper edges, too. */
  height?: number
  /** How far the arrow stands beyond the right edge. */
  arrowRoom?: number
  /** Views bring the first tab back into sight through it. */
  scroll?: Sink<ScrollView>
}

/** A tab bar with more tabs than fit: it scrolls sideways, by itself to the selected one, and an arrow shows while there are more. */
export function ScrollTabs({
  ref,
  scroll,
  width,
  height = 96,
  arrowRoom = 64,
  tabWidth = 176,
  gap = 8,
  x,
  y,
  top,
  bottom,
  centerX,
  ...tabs
}: ScrollTabsProps): LayoutNode {
  const [arrow, content] = [local<Node>(), local<Node>()]
  // No tab is cut by the edge.
  const seen = Math.floor((width + gap) / (tabWidth + gap))
  const share = tabs.labels.length > seen ? (width + gap) / seen - gap : tabWidth
  const view = use(ScrollView, { vertical: false, horizontal: true, content }, scroll)
  return (
    <Area width={width} height={height} x={x} y={y} top={top} bottom={bottom} centerX={centerX}>
      <Area
        width={width}
        height={height}
        add={[view, use(Mask), use(ScrollArrow, { arrow }), use(TabFollow, { tab: ref as never })]}
      >
        <Row node={content} height={height} cross="end" pad={[0, 12, 0, 0]} anchorX={0} x={-width / 2}>
          <Tabs {...tabs} ref={ref} tabWidth={share} gap={gap} />
        </Row>
      </Area>
      <Frame node={arrow} frame="arrow" scale={0.6} right={-arrowRoom} centerY={-4} />
    </Area>
  )
}
