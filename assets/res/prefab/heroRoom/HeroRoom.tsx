/*
 * Main screen of the rooms: tabs for three buildings over a list of rooms, a shelf of furniture
 * and a foot bar with the decorating actions.
 */
import { prefab } from '#engine'
import { HeroRoomView } from '#game/play/heroRoom/HeroRoomView'
import { Area, Button, Cell, FootGround, List, RoundButton, Row, Screen, Tabs } from '#kit'
import { ROOM, roomCell } from '../../heroRoom/room'
import { furnitureShelf } from '../../heroRoom/shelf'

/**
 * Height of the foot bar, which the room list and the shelf also measure from. The list ends at
 * 150, while the shelf starts at 138, so 12 of it lies behind the bar.
 */
const FOOT = 150

/**
 * The foot bar has to come after the shelf to cover that overlap, and the two buttons after the
 * list so that they lie over the rooms.
 */
export default prefab(HeroRoomView, view => (
  <Screen background="img/heroRoom/sky" topBar>
    <Tabs ref={view.tab} labels={['一号楼', '二号楼', '三号楼']} top={8} centerX={0} />
    <List ref={view.roomList} cell={roomCell} width={ROOM.width} top={96} bottom={FOOT} centerX={0} />
    <Row top={108} right={24} gap={12}>
      <Button node={view.FurTJBtn} kind="quiet" size="small">
        家具推荐
      </Button>
      <Button node={view.FurXQBtn} kind="quiet" size="small">
        属性详情
      </Button>
    </Row>
    <Cell of={furnitureShelf} ref={view.bag} bottom={FOOT - 12} centerX={0} />
    <Area left={0} right={0} bottom={0} height={FOOT}>
      <FootGround />
      <RoundButton face="back" node={view.close} left={16} centerY={0} />
      <Row right={20} centerY={0} gap={12}>
        <Button node={view.DecRoomBtn} width={250}>
          房间布置
        </Button>
        <Button node={view.OneKeyDecBtn} kind="quiet" width={250}>
          一键布置
        </Button>
        <Button node={view.FurCusBtn} kind="quiet" width={250}>
          全屋定制
        </Button>
      </Row>
    </Area>
  </Screen>
))
