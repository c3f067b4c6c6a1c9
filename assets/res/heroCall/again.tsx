import { type Label, type LayoutNode, local, type Node, type RichText, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { HCCallResultBtnInfo } from '#game/play/heroCall/callBtn/HCCallResultBtnInfo'
import { Area, Image, type Place, press, Rich, Row, skin, Text } from '#kit'

export interface AgainButtonProps extends Omit<Place, 'children'> {
  ref: Sink<HCCallResultBtnInfo>
  label?: Sink<Label>
}

/** Makes the last call once more; its price stands above it. */
export function AgainButton({ ref, label, ...place }: AgainButtonProps): LayoutNode {
  const [heroCallBtn, costIcon, costR] = [local<Node>(), local<NativeImg>(), local<RichText>()]
  // Without a caption of its own it says what the pool says: how many it calls.
  const callCount = label ? undefined : local<Label>()
  const parts = { heroCallBtn, costIcon, costR, ...(callCount && { callCount }) }
  return (
    <Area width={320} height={176} {...place} add={[use(HCCallResultBtnInfo, parts, ref)]}>
      <Row top={0} centerX={0} gap={8} pad={[2, 24, 6, 16]} add={[skin('currency')]}>
        <Image ref={costIcon} width={44} height={44} />
        <Rich ref={costR} look="onDark" />
      </Row>
      <Area node={heroCallBtn} width={320} height={116} bottom={0} centerX={0} add={[skin('button'), press()]}>
        <Text ref={label ?? callCount} look="button" size={38} y={5}>
          再来一次
        </Text>
      </Area>
    </Area>
  )
}
