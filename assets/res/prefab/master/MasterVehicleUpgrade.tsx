/*
 * Lays out the dialog for strengthening a vehicle. The old and new vehicle stand side by side with
 * an arrow between them, level and bonus follow as from/to pairs, and below come a scrolling list
 * of effects, the cost and the button. The layout holds no logic: each ref or node hands a built
 * element to a field of MasterVehicleUpgradeView, which fills it.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import {
  MasterVehicleUpgradeDescCell,
  MasterVehicleUpgradeView,
} from '#game/play/master/vehicle/MasterVehicleUpgradeView'
import {
  Area,
  Button,
  Cell,
  Column,
  costCell,
  Frame,
  Heading,
  ItemSpot,
  List,
  ListBox,
  Popup,
  Rich,
  Row,
  Text,
} from '#kit'
import { Step } from '../../hero/grade'

/**
 * Content width; the popup adds 112 to it and comes out 848 wide.
 */
const WIDTH = 736

const Vehicle = ({ node, name }: { node: Sink<Node>; name: Sink<Label> }): LayoutNode => (
  <Column gap={8}>
    <ItemSpot node={node} />
    <Text ref={name} />
  </Column>
)

/**
 * One effect line. The width matches the list's 16 inset on both sides: 736 - 32 = 704. The
 * description starts at 176, which leaves 160 for the level text before the two run into each
 * other.
 */
const effectCell = prefab(MasterVehicleUpgradeDescCell, view => (
  <Area width={WIDTH - 32} height={56}>
    <Rich ref={view.lv} left={16} centerY={0} />
    <Text ref={view.desc} look="note" left={176} centerY={0} />
  </Area>
))

export default prefab(MasterVehicleUpgradeView, view => (
  <Popup title="载具强化" close={view.btnClose} width={WIDTH + 112}>
    <Row gap={64}>
      <Vehicle node={view.oldGrid} name={view.oldVName} />
      <Frame frame="arrow" />
      <Vehicle node={view.newGrid} name={view.newVName} />
    </Row>
    <Heading>【强化加成】</Heading>
    <Step name="强化等级:" from={view.labLevel} to={view.labNextLevel} room={168} />
    <Step name="等级加成:" from={view.labDamage} to={view.labNextDamage} room={168} />
    <Heading>【强化效果】</Heading>
    <ListBox width={WIDTH} height={152} flow="free">
      <List ref={view.list} cell={effectCell} gap={4} pad={[4, 0]} left={16} right={16} top={12} bottom={12} />
    </ListBox>
    <Text ref={view.maxLv} look="note" />
    <Cell of={costCell} ref={view.cost} />
    <Button node={view.upgradeBtn}>强化</Button>
  </Popup>
))
