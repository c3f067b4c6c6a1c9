/*
 * Lays out a medal's detail popup: icon with name and description, five captioned values, then the
 * wear button. The captions are fixed text, while the values are labels the view fills.
 */
import { type Label, type LayoutNode, prefab, type Sink } from '#engine'
import { HonourTipView } from '#game/play/space/honour/HonourTipView'
import { Area, Button, CloseHint, Column, Image, Popup, Row, skin, Text } from '#kit'

/**
 * The caption column is fixed at 150 so the values line up from row to row. A row takes 150 + 12 +
 * 520 = 682, within the 708 left by the popup's pads.
 */
const Line = ({ label, children }: { label: Sink<Label>; children: string }): LayoutNode => (
  <Row gap={12} cross="start">
    <Text look="note" width={150}>
      {children}
    </Text>
    <Text ref={label} width={520} />
  </Row>
)

/**
 * The wear button binds its label too, which lets the view swap the wording.
 */
export default prefab(HonourTipView, view => (
  <Popup width={820} pad={[56, 56, 56, 56]} gap={24}>
    <Row gap={32}>
      <Area width={200} height={200} add={[skin('slot')]}>
        <Image ref={view.icon} width={176} height={176} />
      </Area>
      <Column width={460} gap={12} cross="start">
        <Text ref={view.labName} look="heading" size={40} />
        <Text ref={view.labDesc} look="note" width={460} />
      </Column>
    </Row>
    <Column gap={12}>
      <Line label={view.labAttr}>基本属性:</Line>
      <Line label={view.labGoal}>达成目标:</Line>
      <Line label={view.labExp}>荣誉经验:</Line>
      <Line label={view.labGained}>获得时间:</Line>
      <Line label={view.labLeft}>有效期:</Line>
    </Column>
    <Button node={view.btnWear} label={view.labWear}>
      穿戴
    </Button>
    <CloseHint />
  </Popup>
))
