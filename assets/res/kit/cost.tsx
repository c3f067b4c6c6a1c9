import type { Label, LayoutNode, Node, Sink } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { press } from './button'
import { Image } from './image'
import { Area, type Flow, Row } from './place'
import { Frame, skin } from './skin'
import { Text, type TextLook } from './text'

export interface CostProps extends Omit<Flow, 'children'> {
  ref?: Sink<NativeImg>
  icon?: string
  iconSize?: number
  label?: Sink<Label>
  look?: TextLook
  /** Of the text. */
  size?: number
  /** "120", or "80/120". */
  children?: string | number
}

/** A small picture and an amount: a price, or what the player owns. */
export const Cost = ({ ref, icon, iconSize = 50, label, look, size, children, ...flow }: CostProps): LayoutNode => (
  <Row gap={6} {...flow}>
    <Image ref={ref} url={icon} width={iconSize} height={iconSize} />
    <Text ref={label} look={look} size={size}>
      {children}
    </Text>
  </Row>
)

export interface PurseProps extends Omit<CostProps, 'iconSize' | 'look' | 'size'> {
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
