import { type Label, type LayoutNode, local, type Node, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { HCBaseCallBtnInfo } from '#game/play/heroCall/callBtn/HCBaseCallBtnInfo'
import { Area, Column, Cost, Frame, guideKey, Image, type Place, press, RedDot, Row, skin, Tag, Text } from '#kit'

export interface CallButtonProps<B extends HCBaseCallBtnInfo> extends Omit<Place, 'children'> {
  /** How this pool is paid. */
  of: new () => B
  ref: Sink<B>
  /** The call that players should rather make. */
  main?: boolean
  /** On a corner, while the price is in diamonds: what makes it worth it. */
  sale?: string
  guide?: string
  /** What it says before it knows its pool. */
  children?: string
}

/** Calls heroes: how many, what for, and what the player has of that. */
export function CallButton<B extends HCBaseCallBtnInfo>({
  of,
  ref,
  main,
  sale: percent,
  guide,
  children,
  ...place
}: CallButtonProps<B>): LayoutNode {
  const [heroCallBtn, haveNode, redPoint, btnFrom] = [local<Node>(), local<Node>(), local<Node>(), local<Node>()]
  const sale = percent ? local<Node>() : undefined
  const [callCount, costL, haveL] = [local<Label>(), local<Label>(), local<Label>()]
  const [costIcon, haveIcon] = [local<NativeImg>(), local<NativeImg>()]
  const parts = { heroCallBtn, callCount, costIcon, costL, haveNode, haveIcon, haveL, redPoint, btnFrom, sale }
  return (
    <Area
      width={420}
      height={212}
      {...place}
      add={[use(of as new () => HCBaseCallBtnInfo, parts, ref as Sink<HCBaseCallBtnInfo>)]}
    >
      <Row node={haveNode} top={0} centerX={0} gap={6} pad={[2, 8, 6, 16]} add={[skin('currency')]}>
        <Image ref={haveIcon} width={44} height={44} />
        <Text ref={haveL} look="count" />
        <Frame frame="plus" node={btnFrom} width={42} height={44} add={[press(undefined, 1.15, 'btn_coin')]} />
      </Row>
      <Area
        node={heroCallBtn}
        width={400}
        height={148}
        bottom={0}
        centerX={0}
        add={[skin(main ? 'button' : 'buttonQuiet'), press(), guideKey(guide)]}
      >
        {/* Without a price the call stands in the middle; the gap keeps the price's picture away from there. */}
        <Column y={4} gap={14}>
          <Text ref={callCount} look={main ? 'button' : 'buttonQuiet'} size={38}>
            {children}
          </Text>
          {/* Its picture tells what it is: the middle of the button is left to the call. */}
          <Cost ref={costIcon} iconSize={42} label={costL} look={main ? 'button' : 'buttonQuiet'} size={30} />
        </Column>
        {percent && (
          <Tag node={sale} left={-10} top={-14}>
            {percent}
          </Tag>
        )}
        <RedDot node={redPoint} active={false} right={-2} top={-4} />
      </Area>
    </Area>
  )
}
