/*
 * Gives a shared result its two pieces: the button that posts it and the caption that is shown
 * above it. The button is a plain function that puts `HCCallResultShare` on its own area, while
 * the caption is a prefab that is placed through `Cell`. The hero page uses both.
 */
import { type LayoutNode, local, prefab, type Sink, type Sprite, use } from '#engine'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { HCCallResultShare } from '#game/play/heroCall/CallResult/share/HCCallResultShare'
import { HCCallResultShareShow } from '#game/play/heroCall/CallResult/share/HCCallResultShareShow'
import { Area, Column, CountDown, Image, type Place, press, Rich, Row, skin, Text } from '#kit'
import { pie } from './pie'

/** Posts into the chat, and rests for ten seconds. */
export function ShareButton({ ref, ...place }: Omit<Place, 'children'> & { ref: Sink<HCCallResultShare> }): LayoutNode {
  // Handles for the waiting time: `pie` fills `spBar` with a radial sprite over the chat picture,
  // and `CountDown` fills `labTime`. The number comes after the pie so that the pie doesn't cover
  // it. The 10 is only the text it starts with.
  const [labTime, spBar] = [local<LabelCountDown>(), local<Sprite>()]
  return (
    <Area
      width={120}
      height={136}
      {...place}
      add={[use(HCCallResultShare, { labTime, spBar }, ref), press(undefined, 1.1)]}
    >
      <Area width={96} height={100} top={0} centerX={0} add={[skin('round')]}>
        <Image url="img/city/atlas/dish_chat" width={72} height={70} y={4} />
        <Area width={96} height={100} opacity={220} add={[pie('roundQuiet', spBar)]} />
        <CountDown ref={labTime} look="count" size={36} y={4}>
          10
        </CountDown>
      </Area>
      <Text look="count" bottom={0} centerX={0}>
        分享
      </Text>
    </Area>
  )
}

/** Whose result it is. */
export const shareCaption = prefab(HCCallResultShareShow, view => (
  <Column gap={8} pad={[16, 40]} add={[skin('veil')]}>
    <Rich ref={view.rh01} look="onDark" size={32} />
    <Row pad={[4, 24]}>
      <Rich ref={view.rh02} look="onDark" size={30}>
        {'<u><color=#32e48e>我也去召唤</color></u>'}
      </Rich>
    </Row>
  </Column>
))
