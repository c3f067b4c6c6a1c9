import { type Label, type LayoutNode, type Node, type Sink, Sprite, use } from '#engine'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { DotCompFollow } from '#game/play/dot/DotCompFollow'
import { Image } from './image'
import { CountDown } from './labels'
import { Area, type Flow, type Place, Row } from './place'
import { Frame, skin } from './skin'
import { Text } from './text'
import { palette } from './theme'

/** Something waits behind this. */
export const RedDot = (props: Place): LayoutNode => (
  <Frame name="red" frame="redDot" width={36} height={38} {...props} />
)

/** A red dot that shows while something waits behind any of these. */
export const Dot = ({ dots, ...place }: Place & { dots: readonly number[] }): LayoutNode => (
  <RedDot {...place} add={[use(DotCompFollow, { dotType: dots })]} />
)

export interface TagProps extends Omit<Flow, 'children'> {
  ref?: Sink<Label>
  /** Red if nothing is said. */
  color?: string
  children?: string
}

/** A short word on a coloured pill: 新, 限时, 已拥有. */
export const Tag = ({ ref, color = palette.bad, children, ...place }: TagProps): LayoutNode => (
  <Row pad={[6, 20, 8, 20]} {...place} add={[skin('whiteRound')]}>
    <Area left={3} right={3} top={3} bottom={3} color={color} add={[skin('whiteRound')]} />
    <Text ref={ref} look="onDark" size={24}>
      {children}
    </Text>
  </Row>
)

/** A time that runs, with a clock, on a dark pill: how long an offer stands, when something is ready. */
export const Clock = ({
  ref,
  children,
  ...place
}: Omit<Flow, 'children'> & { ref?: Sink<LabelCountDown>; children?: string }): LayoutNode => (
  <Row gap={8} pad={[4, 20, 8, 8]} {...place} add={[skin('veil')]}>
    <Frame frame="clock" width={44} height={44} />
    <CountDown ref={ref} look="onDark" size={28}>
      {children}
    </CountDown>
  </Row>
)

export interface StarsProps extends Flow {
  /** How many are lit, of how many. Views change them through `stars`. */
  count?: number
  of?: number
  size?: number
  /** The pictures of the stars. */
  stars?: { readonly [index: number]: Sink<Node> }
}

/** A row of stars; each lit one lies over its dark place and can be hidden. */
export const Stars = ({ count = 0, of = 5, size = 40, stars, ...flow }: StarsProps): LayoutNode => (
  <Row gap={-2} {...flow}>
    {Array.from({ length: of }, (_, i) => (
      <Frame frame="starOff" width={size} height={size}>
        <Frame frame="starOn" node={stars?.[i]} active={i < count} width={size} height={size} />
      </Frame>
    ))}
  </Row>
)

export interface AvatarProps extends Omit<Place, 'children'> {
  /** The head's picture. */
  ref?: Sink<NativeImg>
  url?: string
  /** The level, on a small plate at the foot. */
  level?: Sink<Label> | number
}

/** A player's or hero's head in a round frame. */
export const Avatar = ({ ref, url, level, width = 128, ...place }: AvatarProps): LayoutNode => (
  <Area {...place} width={width} height={width}>
    <Image ref={ref} url={url} round width={width * 0.82} height={width * 0.82} />
    <Area
      width={width}
      height={width}
      add={[use(Sprite, { sizeMode: 'custom' }), use(NativeImg, { url: AVATAR_FRAME })]}
    />
    {level !== undefined && (
      <Row pad={[0, 14]} bottom={-6} centerX={0} add={[skin('currency')]}>
        <Text ref={typeof level === 'number' ? undefined : level} look="count" size={24}>
          {typeof level === 'number' ? level : ''}
        </Text>
      </Row>
    )}
  </Area>
)
const AVATAR_FRAME = 'img/base/atlas/touxiangkuang'
