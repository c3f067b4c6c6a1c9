import { type LayoutNode, local, Mask, type Node, ScrollView, type Sink, use } from '#engine'
import { ScrollArrow } from '#game/base/ui/comp/ScrollArrow'
import { Area } from './place'
import { Frame } from './skin'
import { Tabs, type TabsProps } from './tabs'

export interface ScrollTabsProps extends TabsProps {
  /** Of what is seen; each tab keeps `tabWidth`. */
  width: number
  tabWidth?: number
  /** Views bring the first tab back into sight through it. */
  scroll?: Sink<ScrollView>
}

/** A tab bar with more tabs than fit: it scrolls sideways, and an arrow shows while there are more. */
export function ScrollTabs({
  scroll,
  width,
  tabWidth = 176,
  gap = 8,
  labels,
  y,
  top,
  centerX,
  ...tabs
}: ScrollTabsProps): LayoutNode {
  const [arrow, content] = [local<Node>(), local<Node>()]
  const long = labels.length * (tabWidth + gap) - gap
  // The red dots stand above the tabs' upper edges.
  const height = 96
  const view = use(ScrollView, { vertical: false, horizontal: true, content }, scroll)
  return (
    <Area width={width} height={height} y={y} top={top} centerX={centerX}>
      <Area width={width} height={height} add={[view, use(Mask), use(ScrollArrow, { arrow })]}>
        <Area node={content} width={long + 12} height={height} anchorX={0} x={-width / 2}>
          <Tabs {...tabs} labels={labels} width={long} gap={gap} left={0} bottom={0} />
        </Area>
      </Area>
      <Frame node={arrow} frame="arrow" scale={0.6} right={-32} centerY={-4} />
    </Area>
  )
}
