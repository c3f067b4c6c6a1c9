/*
 * Lays out the popup for raising a vehicle's star: the vehicle, its effect before and after the
 * step, the cost and the confirm button.
 */
import { type LayoutNode, prefab, type RichText, type Sink } from '#engine'
import { MasterVehicleUpstarView } from '#game/play/master/vehicle/MasterVehicleUpstarView'
import { Button, Column, FullList, Heading, ItemSpot, ListBox, Popup, Rich, Text } from '#kit'
import { vehicleCost } from '../../master/vehicleCost'

const WIDTH = 736

/**
 * A caption over a rich text, local to this layout and unrelated to the kit part of the same name.
 * The text is 736 - 56 = 680 wide, which is the box less its side pads of 28.
 */
const Effect = ({ text, children }: { text: Sink<RichText>; children: string }): LayoutNode => (
  <Column gap={8} cross="start">
    <Text look="heading" size={30}>
      {children}
    </Text>
    <Rich ref={text} width={WIDTH - 56} />
  </Column>
)

export default prefab(MasterVehicleUpstarView, view => (
  <Popup title="载具升星" close={view.btnClose} width={WIDTH + 112}>
    <ItemSpot node={view.ctn} size={164} />
    <ListBox width={WIDTH} pad={[24, 28, 28, 28]} gap={24} cross="start">
      <Effect text={view.descPre}>升星前</Effect>
      <Effect text={view.descNext}>升星后</Effect>
    </ListBox>
    <Heading>消耗</Heading>
    <FullList ref={view.costList} cell={vehicleCost} gap={20} />
    <Button node={view.btnSure}>升星</Button>
  </Popup>
))
