/*
 * Lays out a popup for picking vehicles from a list and seeing, in a second list, the items they
 * would yield. The title and the confirm button get their words from the view, so one layout can
 * serve more than one action.
 */
import { prefab } from '#engine'
import { MasterVehicleSplitOrBackView } from '#game/play/master/vehicle/MasterVehicleSplitOrBackView'
import { Button, Empty, List, ListBox, namedItemCell, Popup, Row, Text } from '#kit'
import { vehicleCell } from '../../master/vehicleCell'

const WIDTH = 848

/**
 * The empty notice lies in the same box as the vehicle list, so the view should show it just when
 * there is nothing to pick.
 */
export default prefab(MasterVehicleSplitOrBackView, view => (
  <Popup title={view.labTitle} close={view.btnClose}>
    <ListBox width={WIDTH} height={680} flow="free">
      <List ref={view.list} cell={vehicleCell} gap={8} pad={[8, 0]} left={28} right={28} top={12} bottom={12} />
      <Empty node={view.none}>没有多出来的车</Empty>
    </ListBox>
    <Row width={WIDTH} align="between">
      <Text look="note">【获得道具】</Text>
      <Button node={view.btnFilter} kind="quiet" size="small">
        筛选
      </Button>
    </Row>
    <ListBox width={WIDTH} height={200} flow="free">
      <List ref={view.gains} cell={namedItemCell} gap={8} horizontal left={16} right={16} top={6} bottom={6} />
    </ListBox>
    <Row gap={48}>
      <Button node={view.btnAll} kind="quiet">
        全选
      </Button>
      <Button ref={view.btnSure} />
    </Row>
  </Popup>
))
