/*
 * Lays out the spice workshop: the row of mills by grade, two lines of news, the grid of slots,
 * side actions, and the prices with the buttons that start or stop the work. Small local pieces,
 * one for a slot and one for a price with its plus button, are reused inside the popup. The view
 * gets hold of everything through bound fields, and arrays such as grades and labGrades follow the
 * order of the mills.
 */
import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { SpicesMakingCell } from '#game/play/bag/spices/making/SpicesMakingCell'
import { SpicesMakingView } from '#game/play/bag/spices/making/SpicesMakingView'
import {
  Area, Button, Cell, Column, costCell, Frame, Image, ItemSpot, List, ListBox, Popup, Rich, RoundButton, Row, skin, Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 904
/**
 * Five slots fill the list's width: 5 × 176 = 880, which is WIDTH - 24. Its height of 3 × 168
 * shows three rows, so 15 slots are in sight, the same number as renderMax.
 */
const SLOT = 176
/** One for each grade of the workshop. */
const mills = [
  'img/icon/itempestle-mortar_green',
  'img/icon/itemstone-wheel_blue',
  'img/icon/itemdonkey_purple',
  'img/icon/itemwater-mill_orange',
  'img/icon/itemwindmill_red',
]

/**
 * The backing is a sibling of the item's area rather than its parent, so hiding or animating that
 * area leaves the empty slot in place.
 */
const slot = prefab(SpicesMakingCell, view => (
  <Area width={SLOT} height={SLOT - 8}>
    <Area width={152} height={152} add={[skin('slot')]} />
    <Area name="appear" width={SLOT} height={SLOT - 8}>
      <ItemSpot node={view.icon} />
    </Area>
  </Area>
))

/**
 * Where a price puts what it builds, so that one layout can serve two sets of view fields.
 */
interface PriceProps {
  /**
   * Left out where the view has no need to hide the whole price, as with the first of the two.
   */
  node?: Sink<Node>
  cost: Sink<CostCell>
  /**
   * Receives the node of the plus button, not its component.
   */
  more: Sink<Node>
}

/**
 * The button is scaled to 0.6, and the area of 56 around it sets the room it takes in the row.
 */
const Price = ({ node, cost, more }: PriceProps): LayoutNode => (
  <Row node={node} gap={8}>
    <Cell of={costCell} ref={cost} />
    <Area width={56} height={56}>
      <RoundButton face="plus" node={more} scale={0.6} />
    </Area>
  </Row>
)

/**
 * Each mill takes a fifth of the width, 904 / 5 = 180.8. The arrow is 36 wide and starts at -18,
 * so it is centred on the border with the mill before; the first mill has none. The automatic
 * start and stop buttons share one area of 264 × 104, so the view must show one at a time, and the
 * row keeps its width when they change places.
 */
export default prefab(SpicesMakingView, view => (
  <Popup title="香料制坊" close={view.close} help={view.tip} width={WIDTH + 96} pad={[88, 40, 48, 40]} gap={16}>
    <Row gap={0}>
      {mills.map((url, index) => (
        <Area node={view.grades[index]} width={WIDTH / mills.length} height={156}>
          <Image url={url} width={112} height={112} top={0} centerX={0} />
          <Text ref={view.labGrades[index]} look="note" bottom={4} centerX={0} />
          {index > 0 && <Frame frame="arrow" width={36} height={38} left={-18} centerY={20} />}
        </Area>
      ))}
    </Row>
    <Row width={WIDTH} align="between">
      <Column width={700} height={80} gap={4} cross="start" align="center">
        <Rich ref={view.labNews[0]} size={26} />
        <Rich ref={view.labNews[1]} size={26} />
      </Column>
      <Button node={view.details} kind="quiet" size="small" width={172}>
        详情
      </Button>
    </Row>
    <ListBox pad={12}>
      <List ref={view.list} cell={slot} width={WIDTH - 24} height={3 * (SLOT - 8)} renderMax={15} />
    </ListBox>
    <Row width={WIDTH} align="between">
      <Button node={view.shop} kind="quiet" size="small" width={208}>
        原料商铺
      </Button>
      <Button node={view.reward} kind="quiet" size="small" width={208}>
        奖励查看
      </Button>
      <Button node={view.sell} kind="quiet" size="small" width={208}>
        出售料渣
      </Button>
      <Button node={view.out} kind="quiet" size="small" width={208}>
        一键取出
      </Button>
    </Row>
    <Column height={100} gap={4} align="center">
      <Row gap={24}>
        <Text node={view.labFirst} look="note">
          研制优先消耗
        </Text>
        <Price cost={view.cost} more={view.leftAdd} />
        <Price node={view.payGold} cost={view.costGold} more={view.rightAdd} />
      </Row>
      <Row gap={24}>
        <Text ref={view.labFree} look="good" size={26} />
        <Text ref={view.labGold} look="note" />
      </Row>
    </Column>
    <Row gap={24}>
      <Button node={view.max} kind="quiet">
        一键满仓
      </Button>
      <Button ref={view.develop} dot={view.dotDevelop}>
        研制
      </Button>
      <Area width={264} height={104}>
        <Button node={view.auto} kind="quiet">
          自动研制
        </Button>
        <Button node={view.stop} kind="danger">
          停止研制
        </Button>
      </Area>
    </Row>
  </Popup>
))
