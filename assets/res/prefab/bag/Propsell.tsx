/*
 * Lays out the bulk-sell popup. Quality checkboxes at the top and the item grid below are the two
 * ways of selecting; the horizontal list shows what the sale gives. Holding an item or its minus
 * badge repeats through separate handles, so amounts can go up or down from the cell.
 */
import { prefab, use } from '#engine'
import { HoldRepeat } from '#game/base/ui/comp/HoldRepeat'
import { BtnCell } from '#game/play/bag/propsell/BtnCell'
import { PropsellCell } from '#game/play/bag/propsell/PropsellCell'
import { PropsellView } from '#game/play/bag/propsell/PropsellView'
import { Area, Button, Cell, Empty, Frame, ItemSpot, List, ListBox, namedItemCell, Popup, press, Row, Text } from '#kit'

const SLOT = { width: 176, height: 212 }
/**
 * Five columns of 176 make 880; both lists and the summary row use this width.
 */
const WIDTH = 5 * SLOT.width

/**
 * The veil is centred on the item: it is 6 smaller, hence top 13 instead of 10. The minus badge
 * comes later in the tree and lies over the item's corner, so a touch there reaches its own
 * HoldRepeat.
 */
const entry = prefab(PropsellCell, view => (
  <Area {...SLOT}>
    <ItemSpot node={view.ctn} size={152} top={10} centerX={0} add={[use(HoldRepeat, {}, view.more)]} />
    <Frame node={view.mask} frame="veil" width={146} height={146} opacity={110} top={13} centerX={0} />
    <Frame
      node={view.sub}
      frame="minus"
      width={64}
      height={67}
      right={0}
      top={0}
      add={[press(), use(HoldRepeat, {}, view.less)]}
    />
    <Text ref={view.number} look="note" bottom={8} centerX={0} />
  </Area>
))

/**
 * Builds a separate cell prefab per name because the caption is fixed in the layout. The tick is a
 * child of the empty box, so toggling it leaves the box in place.
 */
const quality = (name: string) =>
  prefab(BtnCell, view => (
    <Row gap={8}>
      <Frame frame="checkOff" width={56} height={58}>
        <Frame frame="checkOn" node={view.gou} width={56} height={58} />
      </Frame>
      <Text ref={view.lab}>{name}</Text>
    </Row>
  ))

/**
 * Colour names map to view.btns by index, from 0 for green to 4 for red; reordering them would
 * attach captions to the wrong buttons.
 */
export default prefab(PropsellView, view => (
  <Popup title={view.title} close={view.no} help={view.btnTip} width={1024} gap={16}>
    <Row gap={40}>
      {['绿', '蓝', '紫', '橙', '红'].map((name, i) => (
        <Cell of={quality(name)} ref={view.btns[i]!} />
      ))}
    </Row>
    <ListBox>
      <Area width={WIDTH} height={4 * SLOT.height}>
        <List ref={view.list} cell={entry} width={WIDTH} height={4 * SLOT.height} renderMax={10} />
        <Empty node={view.noneImg}>什么都没有</Empty>
      </Area>
    </ListBox>
    <Row width={WIDTH} align="between">
      <Text look="note">【获得道具】</Text>
      <Text ref={view.selectNum} />
    </Row>
    <ListBox>
      <List ref={view.sellList} cell={namedItemCell} width={WIDTH} height={188} gap={8} horizontal />
    </ListBox>
    <Row gap={48}>
      <Button ref={view.allbtn} kind="quiet" />
      <Button ref={view.sellbtn} />
    </Row>
  </Popup>
))
