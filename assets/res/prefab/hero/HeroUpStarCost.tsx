import { prefab } from '#engine'
import { HeroUpStarCostCell, HeroUpStarCostView } from '#game/play/hero/upStar/HeroUpStarCostView'
import { Area, Button, Frame, ItemSpot, List, Popup, press, Row, skin, Text } from '#kit'

const SIZE = 152

export const payerCell = prefab(HeroUpStarCostCell, view => (
  <Area width={SIZE} height={SIZE} add={[press()]}>
    <Area width={SIZE} height={SIZE} add={[skin('slot')]}>
      <Frame frame="plus" width={64} height={66} />
    </Area>
    <ItemSpot node={view.ctn} size={SIZE} />
    <Area node={view.mask} active={false} width={SIZE} height={SIZE}>
      <Frame frame="veil" width={SIZE - 8} height={SIZE - 8} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
    <Frame frame="lock" node={view.lock} active={false} right={4} bottom={4} />
  </Area>
))

export default prefab(HeroUpStarCostView, view => (
  <Popup title="选择材料">
    <Row gap={12}>
      <Text look="heading">已选择</Text>
      <Text ref={view.labNum} look="number" />
    </Row>
    <List ref={view.list} cell={payerCell} width={848} height={840} gap={16} pad={12} add={[skin('list')]} />
    <Row gap={40}>
      <Button node={view.no} label={view.noLab} kind="quiet" />
      <Button node={view.yes}>确定</Button>
    </Row>
  </Popup>
))
