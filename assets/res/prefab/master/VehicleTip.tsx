/*
 * Lays out the vehicle detail popup: icon, name and description, three basic attributes, the skill
 * text, and a row of actions. VehicleTipView gets the elements through refs and nodes and decides
 * what they show. The popup has no close button of its own and ends with a CloseHint instead.
 */
import { prefab } from '#engine'
import { VehicleTipView } from '#game/play/master/vehicle/VehicleTipView'
import { Button, CloseHint, Column, Heading, ItemSpot, ListBox, Popup, Rich, Row, Text } from '#kit'

const WIDTH = 848

/**
 * The five buttons fill the row exactly: 5 × 160 + 4 × 12 = 848, so a sixth or a wider one would
 * not fit. The skill text is 848 - 56 wide because the box pads 28 on either side. The skill
 * detail sits in its own column node, so the view can treat it apart from the main text.
 */
export default prefab(VehicleTipView, view => (
  <Popup width={WIDTH + 112}>
    <Row width={WIDTH} gap={24}>
      <ItemSpot node={view.ctn} size={164} />
      <Column gap={12} cross="start">
        <Text ref={view.labName} look="heading" size={40} />
        <Text ref={view.vDesc} look="note" width={640} />
      </Column>
    </Row>
    <Heading>【基础属性】</Heading>
    <Row gap={40}>
      {[0, 1, 2].map(index => (
        <Text ref={view.attrs[index]} />
      ))}
    </Row>
    <Heading>【技能描述】</Heading>
    <ListBox width={WIDTH} pad={[24, 28, 28, 28]} gap={16} cross="start">
      <Rich ref={view.skillDesc} width={WIDTH - 56} />
      <Column node={view.nodeSkillDetail}>
        <Text ref={view.skillDetailDesc} look="good" />
      </Column>
    </ListBox>
    <Row node={view.nodeBtn} width={WIDTH} gap={12} align="center">
      <Button node={view.btnOn} kind="quiet" size="small" width={160}>
        穿戴
      </Button>
      <Button node={view.btnUpstar} kind="quiet" size="small" width={160}>
        升星
      </Button>
      <Button node={view.btnUpgrade} size="small" width={160}>
        强化
      </Button>
      <Button node={view.btnBack} kind="quiet" size="small" width={160}>
        回退
      </Button>
      <Button node={view.btnSplit} kind="quiet" size="small" width={160}>
        分解
      </Button>
    </Row>
    <CloseHint />
  </Popup>
))
