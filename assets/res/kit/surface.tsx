import type { Label, LayoutNode, Sink } from '#engine'
import { Area, Column, type Flow, type FlowType, flowing } from './place'
import { Frame, type FrameName, skin } from './skin'
import { Text } from './text'

export interface SurfaceProps extends Flow {
  /** How the children lie; "free": each where it says itself. */
  flow?: FlowType | 'free'
}

/** A frame with children in it, as large as they need unless it has a size. */
export function surface(frame: FrameName, { flow = 'column', add = [], ...props }: SurfaceProps): LayoutNode {
  const parts = [skin(frame), ...add]
  if (flow !== 'free') return Area(flowing(flow, { ...props, add: parts }))
  const { gap, pad, align, cross, ...place } = props
  return Area({ ...place, add: parts })
}

/** A part of a window that belongs together. */
export const Panel = (props: SurfaceProps): LayoutNode => surface('panel', { pad: [28, 28, 32, 28], gap: 16, ...props })

/** A sunk field, for lists and whatever lies in a window as in a tray. */
export const ListBox = (props: SurfaceProps): LayoutNode => surface('list', { pad: 16, gap: 8, ...props })

/** One of several things on a panel or in a tray: children side by side. `on` marks the one that asks for attention. */
export const Card = ({ on, ...props }: SurfaceProps & { on?: boolean }): LayoutNode =>
  surface(on ? 'rowOn' : 'row', { flow: 'row', pad: [16, 28, 20, 28], gap: 20, ...props })

/** Dark and see-through, for texts on pictures. */
export const Veil = (props: SurfaceProps): LayoutNode =>
  surface('veil', { flow: 'row', pad: [8, 20], gap: 8, ...props })

export interface HeadingProps extends Omit<Flow, 'children'> {
  ref?: Sink<Label>
  children?: string
}

/** Names a section of a window: a text on a strip that fades out to both sides. */
export const Heading = ({ ref, children, ...place }: HeadingProps): LayoutNode => (
  <Area width={560} height={52} {...place} add={[skin('heading')]}>
    <Text ref={ref} look="heading" size={32}>
      {children}
    </Text>
  </Area>
)

/** A fine line between two things. */
export const Divider = (props: Flow): LayoutNode => <Frame frame="line" width={800} height={4} {...props} />

export interface BubbleProps extends SurfaceProps {
  /** Where the little arrow points from; "none" for tips that float. */
  arrow?: 'down' | 'up' | 'none'
}

/** A tip or a spoken line, with an arrow to what it is about. */
export const Bubble = ({ arrow = 'down', children, ...props }: BubbleProps): LayoutNode =>
  surface('bubble', {
    pad: [24, 32, 28, 32],
    gap: 8,
    cross: 'start',
    ...props,
    children: [
      children,
      arrow === 'down' && <Frame frame="bubbleTip" width={44} height={30} bottom={-18} centerX={0} />,
      arrow === 'up' && <Frame frame="bubbleTip" width={44} height={30} scaleY={-1} top={-24} centerX={0} />,
    ],
  })

export interface EmptyProps extends Omit<Flow, 'children'> {
  /** What is missing and how to get it, in one short sentence. */
  children?: string
  ref?: Sink<Label>
}

/** Stands where a list has nothing to show; the view shows and hides it by its `node`. */
export const Empty = ({ ref, children = '这里还没有东西', ...place }: EmptyProps): LayoutNode => (
  <Column gap={16} {...place}>
    <Frame frame="empty" />
    <Text ref={ref} look="note">
      {children}
    </Text>
  </Column>
)
