/*
 * Introduces one badge skill in a popup: icon and name on top, the rich text description in a list
 * box below, and a closing hint.
 */
import { prefab } from '#engine'
import { BadgeSkillTipView } from '#game/play/bag/badge/skillTip/BadgeSkillTipView'
import { CloseHint, Column, ItemSpot, ListBox, Popup, Rich, Row, Text, TIP_WIDTH } from '#kit'

/**
 * The description is TIP_WIDTH - 56 wide because the list box pads 28 on the left and 28 on the
 * right.
 */
export default prefab(BadgeSkillTipView, view => (
  <Popup title="技能介绍" width={TIP_WIDTH + 112}>
    <Row width={TIP_WIDTH} gap={24}>
      <ItemSpot node={view.icon} />
      <Column gap={12} cross="start">
        <Text ref={view.labName} look="heading" width={560} fit />
        <Row gap={24}>
          <Text look="note">被动技能</Text>
          <Text look="note">无冷却时间</Text>
        </Row>
      </Column>
    </Row>
    <ListBox width={TIP_WIDTH} pad={[24, 28, 28, 28]} cross="start">
      <Rich ref={view.decs} width={TIP_WIDTH - 56} />
    </ListBox>
    <CloseHint />
  </Popup>
))
