/*
 * Builds the popup for one talent, with its icon, labels and description above the buttons to take
 * it off or replace it.
 */
import { prefab } from '#engine'
import { HeroTalentTipView } from '#game/play/hero/talent/HeroTalentTipView'
import { Button, CloseHint, Column, Image, ListBox, Popup, Rich, Row, Text } from '#kit'

/**
 * The popup is 112 wider, at 848. The description is 56 narrower, at 680, because the box around
 * it pads 28 on either side.
 */
const WIDTH = 736

export default prefab(HeroTalentTipView, view => (
  <Popup width={WIDTH + 112}>
    <Row width={WIDTH} gap={24} cross="start">
      <Image ref={view.icon} width={144} height={144} />
      <Column gap={12} cross="start">
        <Row gap={16}>
          <Text ref={view.labName} look="heading" />
          <Text ref={view.labLevel} look="note" />
        </Row>
        <Text ref={view.labType} look="note" />
        <Rich ref={view.labCD} look="note" />
      </Column>
    </Row>
    <ListBox width={WIDTH} pad={[24, 28, 28, 28]} cross="start">
      <Rich ref={view.labDesc} width={WIDTH - 56} />
    </ListBox>
    <Row gap={40}>
      <Button node={view.btnOff} kind="quiet">
        卸下
      </Button>
      <Button node={view.btnChange}>替换</Button>
    </Row>
    <CloseHint />
  </Popup>
))
