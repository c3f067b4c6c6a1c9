/*
 * Popup for turning spare furniture back into material. The upper list holds the pieces to pick
 * from, narrowed by size tabs and a filter bar, and the lower one shows its own cells under the
 * note about what is returned. One button selects in bulk and the other carries out the recycling.
 */
import { prefab } from '#engine'
import { FurRecoveryCell, FurRecoveryView, huishouCell } from '#game/play/heroRoom/FurRecovery/FurRecoveryView'
import { Area, Button, CloseHint, Empty, ItemSpot, List, ListBox, Popup, Row, Tabs, Text } from '#kit'
import { ChosenMark } from '../../bag/choose'
import { FurFilterBar } from '../../heroRoom/filter'

/**
 * Six cells of 156 take 936, which fits the width of 960 with 24 to spare.
 */
const [WIDTH, CELL] = [960, 156]

/**
 * The mark comes after the item so that it is drawn over it.
 */
const piece = prefab(FurRecoveryCell, view => (
  <Area width={CELL} height={CELL}>
    <ItemSpot node={view.ctn} />
    <ChosenMark node={view.select2} top={6} />
  </Area>
))
/**
 * Same size as the cell above but without a mark, since nothing is picked in the lower list.
 */
const chosen = prefab(huishouCell, view => (
  <Area width={CELL} height={CELL}>
    <ItemSpot node={view.ctn} />
  </Area>
))

/**
 * Each list is 16 lower than its box: 624 in 640, which is four cells of 156, and 324 in 340.
 */
export default prefab(FurRecoveryView, view => (
  <Popup title="家具回收" width={1064} gap={16}>
    <Tabs ref={view.tab} labels={['全部', '大型家具', '中型家具', '小型家具']} width={WIDTH} />
    <ListBox flow="free" width={WIDTH} height={640}>
      <List ref={view.RecList} cell={piece} pad={[8, 8]} width={WIDTH} height={624} renderMax={12} />
      <Empty node={view.none}>这里没有闲着的家具</Empty>
    </ListBox>
    <FurFilterBar wide ref={view.filter} />
    <Text look="note">拆下来的料会变成老榆木板，强化花掉的也一起退回</Text>
    <ListBox flow="free" width={WIDTH} height={340}>
      <List ref={view.RewardList} cell={chosen} pad={[8, 8]} width={WIDTH} height={324} renderMax={12} />
    </ListBox>
    <Row gap={40}>
      <Button node={view.yjxzBtn} kind="quiet">
        一键选择
      </Button>
      <Button node={view.huishouBtn}>回收</Button>
    </Row>
    <CloseHint />
  </Popup>
))
