/*
 * Lays out the tutorial overlay, from back to front: a full dark sheet, a dark sheet with a hole,
 * the assistant's tip, a small bubble with an arrow, and the skip button. None of them starts
 * inactive, so GuideView has to choose what each step shows.
 */
import { BlockInput, Mask, prefab, use } from '#engine'
import { GuideView } from '#game/play/guide/GuideView'
import { Area, Button, Effect, Frame, skin, Text, TypedText } from '#kit'

/**
 * Tints both sheets.
 */
const DARK = '#2b1609'

/**
 * The inverted mask hides its child inside the ellipse, which leaves a clear spot in the far
 * larger dark sheet. BlockInput is on tipMask alone. The bubble is anchored at its top left
 * corner, so it grows right and down from its position.
 */
export default prefab(GuideView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Area
      node={view.tipMask}
      left={0}
      right={0}
      top={-200}
      bottom={-200}
      color={DARK}
      add={[skin('white'), use(BlockInput)]}
    />
    <Area node={view.spot} width={250} height={250} add={[use(Mask, { type: 'ellipse', inverted: true })]}>
      <Area node={view.dark} width={1080} height={2120} color={DARK} opacity={150} add={[skin('white')]} />
    </Area>
    <Area node={view.nodeTip} left={0} right={0} top={0} bottom={0}>
      <Area width={960} height={300} bottom={360} centerX={0}>
        <Effect url="40070/kanban" x={-330} y={96} scale={0.8} />
        <Area left={0} right={0} top={0} bottom={0} add={[skin('popup')]} />
        <Text look="heading" left={56} top={40}>
          小助手
        </Text>
        <TypedText ref={view.labTip} width={848} height={150} valign="top" size={32} left={56} top={100} />
        <Frame frame="arrow" scale={0.5} angle={-90} right={24} bottom={16} />
      </Area>
    </Area>
    <Area node={view.bubble} width={400} height={88} anchorX={0} anchorY={1} add={[skin('bubble')]}>
      <Text ref={view.labBubble} width={336} anchorX={0} anchorY={1} x={32} y={-22} />
      <Frame frame="bubbleTip" node={view.arrow} width={44} height={30} />
    </Area>
    <Button node={view.btnSkip} kind="quiet" size="small" top={140} right={32}>
      跳过
    </Button>
  </Area>
))
