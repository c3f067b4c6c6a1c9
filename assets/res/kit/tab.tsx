import type { Label, LayoutNode, Node, Sink } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { Image } from './image'
import { Dot, RedDot } from './mark'
import { Area, type Place } from './place'
import { type FrameName, skin } from './skin'
import { Text } from './text'

const kinds = {
  /** Pills above the content of a window. */
  pill: { on: 'tabOn', off: 'tabOff', width: 220, height: 80, size: 32 },
  /** Tall tabs that stand on the foot of a screen. */
  nav: { on: 'navOn', off: 'navOff', width: 200, height: 140, size: 30 },
} as const satisfies Record<string, { on: FrameName; off: FrameName; width: number; height: number; size: number }>

export interface TabFaceProps extends Omit<Place, 'children'> {
  kind?: keyof typeof kinds
  /** The two looks, of which one is shown. */
  selectNode?: Sink<Node>
  normalNode?: Sink<Node>
  selected?: boolean
  /** The caption on each look, for tabs that code names. */
  names?: readonly [normal: Sink<Label>, selected: Sink<Label>]
  /** A picture above the caption, for tall tabs; or one for each look, when code chooses them. */
  icon?: string | readonly [normal: Sink<NativeImg>, selected: Sink<NativeImg>]
  /** Names the tab's red dot, hidden until the view shows it. */
  dot?: Sink<Node>
  /** Red dots that light up on the tab by themselves. */
  dotTypes?: readonly number[]
  /** Lies on both looks. */
  mark?: LayoutNode
  children?: string
}

/** How one tab looks: chosen and not chosen. */
export function TabFace({
  kind = 'pill',
  selectNode,
  normalNode,
  selected = false,
  names,
  icon,
  dot,
  dotTypes,
  mark,
  children,
  ...place
}: TabFaceProps): LayoutNode {
  const { on, off, size, ...box } = kinds[kind]
  const width = place.width ?? box.width
  const face = (chosen: boolean) => (
    <Area
      node={chosen ? selectNode : normalNode}
      active={chosen === selected}
      left={0}
      right={0}
      top={0}
      bottom={0}
      add={[skin(chosen ? on : off)]}
    >
      {icon && (
        <Image
          {...(typeof icon === 'string' ? { url: icon } : { ref: icon[chosen ? 1 : 0] })}
          width={68}
          height={68}
          y={24}
        />
      )}
      <Text
        ref={names?.[chosen ? 1 : 0]}
        look={chosen ? 'button' : kind === 'nav' ? 'onDark' : 'buttonQuiet'}
        size={icon ? size - 4 : size}
        width={width - 40}
        fit
        align="center"
        y={icon ? -28 : 2}
      >
        {children}
      </Text>
    </Area>
  )
  return (
    <Area {...box} {...place} width={width}>
      {face(false)}
      {face(true)}
      {mark}
      {dot && <RedDot node={dot} active={false} right={-2} top={-4} />}
      {dotTypes && <Dot dots={dotTypes} right={-2} top={-4} />}
    </Area>
  )
}
