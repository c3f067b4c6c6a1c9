import { type Label, type LayoutNode, type Node, type Sink, use } from '#engine'
import { TallLists } from '#game/base/ui/comp/TallLists'
import { RoundButton } from './button'
import { Area, type Flow, flowing, type Place } from './place'
import { Frame, skin } from './skin'
import { Text } from './text'
import { frames } from './theme'

/** Fixed words, or the label that the view writes. */
export type Caption = string | Sink<Label>

export interface TitleProps extends Omit<Place, 'children'> {
  title: Caption
}

/** A window's name on a ribbon. */
export const Title = ({ title, width = 480, ...place }: TitleProps): LayoutNode => (
  <Area {...place} width={width} height={104} add={[skin('ribbon')]}>
    <Text ref={typeof title === 'string' ? undefined : title} look="title" width={width - 140} fit align="center" y={5}>
      {typeof title === 'string' ? title : ''}
    </Text>
  </Area>
)

export interface PopupProps extends Flow {
  title?: Caption
  /** The close button. A popup without one closes by its own buttons, or by a tap beside it. */
  close?: Sink<Node>
  help?: Sink<Node>
}

/**
 * A window over a part of the screen. Its children stand below each other; without a `height` it is as high as they need.
 * On tall screens its long lists show more.
 * The root of a layout: the dark ground behind it comes from the window manager.
 */
export function Popup({ title, close, help, width = 960, children, ...flow }: PopupProps): LayoutNode {
  const top = title === undefined ? 64 : 96
  const { add = [], ...place } = flowing('column', { pad: [top, 56, 64, 56], gap: 24, ...flow, width })
  return (
    <Area {...place} add={[skin('popup'), use(TallLists), ...add]}>
      {title !== undefined && <Title title={title} top={-36} centerX={0} />}
      {children}
      {help && <RoundButton face="help" node={help} left={-12} top={-16} />}
      {close && <RoundButton face="close" node={close} right={-12} top={-16} />}
    </Area>
  )
}

export interface ScreenProps extends Place {
  title?: Caption
  /** In the head; a screen with a `NavBar` has its way out there. */
  back?: Sink<Node>
  help?: Sink<Node>
  /** Another picture than the kitchen wall. */
  background?: string
  /** Leaves room for the city's bar with the player's money. */
  topBar?: boolean
  /** Leaves room for the city's menu at the foot. */
  bottomBar?: boolean
}

/** `top` reaches down to the level badge that hangs from the city's bar. */
export const barHeights = { top: 136, header: 112, bottom: 150 } as const

/**
 * A window that fills the screen, whatever its height: background, a head with title and ways out, and the space between
 * the bars. Hold the children at edges (`top`, `bottom`, `left`, `right`), so that tall phones get longer lists.
 */
export function Screen({
  title,
  back,
  help,
  background,
  topBar,
  bottomBar,
  children,
  ...place
}: ScreenProps): LayoutNode {
  const head = title === undefined && !back ? 0 : barHeights.header
  const top = (topBar ? barHeights.top : 0) + head
  return (
    <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0} {...place}>
      <Area left={0} right={0} top={-200} bottom={-200} add={[skin(background ?? frames.screen)]} />
      <Area left={0} right={0} top={top} bottom={bottomBar ? barHeights.bottom : 0}>
        {children}
      </Area>
      {head > 0 && (
        <Area left={0} right={0} top={topBar ? barHeights.top : 0} height={head}>
          {!topBar && <Frame frame="topBar" left={0} right={0} top={-200} bottom={-12} />}
          {title !== undefined && topBar && <Title title={title} width={520} centerX={0} centerY={-4} />}
          {title !== undefined && !topBar && (
            <Text
              ref={typeof title === 'string' ? undefined : title}
              look="title"
              size={46}
              width={560}
              fit
              align="center"
            >
              {typeof title === 'string' ? title : ''}
            </Text>
          )}
          {back && <RoundButton face="back" node={back} left={20} centerY={0} />}
          {help && <RoundButton face="help" node={help} right={20} centerY={0} />}
        </Area>
      )}
    </Area>
  )
}
