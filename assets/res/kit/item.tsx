import type { Label, LayoutNode, Node, Sink } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { press } from './button'
import { Image } from './image'
import { Area, type Flow, type Place, Row } from './place'
import { Frame, skin } from './skin'
import { Text } from './text'

export interface SlotProps extends Omit<Place, 'children'> {
  /** Side of the square. */
  size?: number
  /** 0 to 8 colours the frame; without one the slot is an empty hollow. */
  quality?: number
  ref?: Sink<NativeImg>
  icon?: string
  label?: Sink<Label>
  /** The count in the corner. */
  children?: string | number
  /** A plus that invites to put something in. */
  plus?: boolean
}

/**
 * A square with a picture in a frame of its quality, for places of a fixed kind. Where code puts a finished item icon,
 * use `<Area node={view.ctn} width={144} height={144} />`.
 */
export const Slot = ({
  size = 144,
  quality,
  ref,
  icon,
  label,
  children,
  plus,
  add = [],
  ...place
}: SlotProps): LayoutNode => (
  <Area
    {...place}
    width={size}
    height={size}
    add={[skin(quality === undefined ? 'slot' : `img/base/atlas/grid/item_grid${quality}`), ...add]}
  >
    {(icon || ref) && <Image ref={ref} url={icon} width={size} height={size} />}
    {plus && <Frame frame="plus" width={size * 0.42} height={size * 0.44} />}
    {(label || children !== undefined) && (
      <Text
        ref={label}
        look="count"
        size={Math.max(24, Math.round(size * 0.19))}
        right={size * 0.085}
        bottom={size * 0.045}
      >
        {children}
      </Text>
    )}
  </Area>
)

export interface CostProps extends Omit<Flow, 'children'> {
  ref?: Sink<NativeImg>
  icon?: string
  label?: Sink<Label>
  /** "120", or "80/120". */
  children?: string | number
  /** Red: the player has too little. */
  short?: boolean
}

/** What something costs: a small picture and an amount. */
export const Cost = ({ ref, icon, label, children, short, ...flow }: CostProps): LayoutNode => (
  <Row gap={6} {...flow}>
    <Image ref={ref} url={icon} width={44} height={44} />
    <Text ref={label} look={short ? 'bad' : 'body'}>
      {children}
    </Text>
  </Row>
)

export interface PurseProps extends CostProps {
  /** Where the player gets more. */
  more?: Sink<Node>
}

/** What the player owns of a currency, on a dark pill. */
export const Purse = ({ ref, icon, label, children, more, width = 212, ...place }: PurseProps): LayoutNode => (
  <Area {...place} width={width} height={52} add={[skin('currency')]}>
    <Image ref={ref} url={icon} width={64} height={64} left={-20} centerY={0} />
    <Text ref={label} look="count" width={width - 96} fit align="center" x={more ? -2 : 14}>
      {children}
    </Text>
    {more && (
      <Frame
        frame="plus"
        node={more}
        width={50}
        height={52}
        right={-6}
        centerY={-1}
        add={[press(undefined, 1.15, 'btn_coin')]}
      />
    )}
  </Area>
)
