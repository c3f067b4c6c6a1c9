/*
 * Builds the full screen for strengthening a treasure, in two parts: a stage that ends 700 above
 * the bottom, and a panel anchored to the bottom. The four seats give the places of view.cells by
 * index, so both must keep the same order. Each part that tells of a next step has its own node,
 * which lets the view drop it when there is none.
 */
import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { TreasureStrengtheningView } from '#game/play/bag/treasure/TreasureStrengtheningView'
import { treasureStrengtheningCell } from '#game/play/bag/treasure/treasureStrengtheningCell'
import {
  Area, attrStep, Button, Cell, Column, costCell, Frame, FullList, Image, ItemSpot, ListBox, press, Row, Screen, skin,
  Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 984
/**
 * Common width of the lines in the panel, so that stars, attributes and equipment slots line up;
 * the box has 984 - 48 = 936 inside its padding.
 */
const ROW = 860
/** The seats of the blessed around the table, from the left. */
const seats = [
  { x: -400, y: -230 },
  { x: -140, y: -320 },
  { x: 140, y: -320 },
  { x: 400, y: -230 },
]

/**
 * Made once here, and used for the three attribute lines.
 */
const attrRow = attrStep(ROW)

/**
 * The plus and the lock lie over the item in the middle of the slot, each with its own node, so
 * the view can show a state without rebuilding the cell.
 */
const blessing = prefab(treasureStrengtheningCell, view => (
  <Area width={168} height={168} add={[skin('slot'), press()]}>
    <ItemSpot node={view.ctn} size={152} />
    <Frame node={view.jia} frame="plus" width={68} height={70} />
    <Frame node={view.lock} frame="lock" width={60} height={60} />
  </Area>
))

/**
 * Starts without children, leaving the stars to the view. The fixed height of 48 keeps the line
 * from collapsing while it is empty.
 */
const Stars = ({ node }: { node: Sink<Node> }): LayoutNode => <Row node={node} height={48} gap={2} />

/** A floating treasure amid those it blesses; below, what the next star brings, and its price. */
export default prefab(TreasureStrengtheningView, view => (
  <Screen title="宝物强化" back={view.close} topBar>
    <Area left={0} right={0} top={0} bottom={700}>
      <Area width={980} height={320} y={-170} add={[skin('img/hero/spices/wheel')]} />
      <Area width={720} height={720} y={70} opacity={170} add={[skin('glow')]} />
      <Area y={90}>
        <Image ref={view.icon} width={480} height={480} />
      </Area>
      {seats.map((seat, index) => (
        <Cell of={blessing} ref={view.cells[index]} {...seat} />
      ))}
    </Area>
    <Column width={WIDTH} bottom={28} centerX={0} gap={20}>
      <ListBox width={WIDTH} pad={[20, 24, 24, 24]}>
        <Text ref={view.labName} look="heading" />
        <Row width={ROW} gap={20} align="center">
          <Text look="note">宝物等级</Text>
          <Stars node={view.leftList} />
          <Row node={view.rightStars} gap={20}>
            <Frame frame="arrow" width={40} height={42} />
            <Stars node={view.rightList} />
          </Row>
        </Row>
        {[0, 1, 2].map(index => (
          <Cell of={attrRow} ref={view.attrs[index]} />
        ))}
        <Area width={ROW} height={56}>
          <Text left={68} centerY={0}>
            装备栏位
          </Text>
          <Row right={20} centerY={0}>
            <Text ref={view.labPlay} />
            <Area node={view.nextPlay} width={188} height={42}>
              <Frame frame="arrow" width={40} height={42} left={30} />
              <Text ref={view.labNextPlay} look="good" right={0} centerY={0} />
            </Area>
          </Row>
        </Area>
        <Row gap={32}>
          <Text ref={view.tip} look="good" />
          <Text ref={view.skill} look="note" />
        </Row>
      </ListBox>
      <Column node={view.growing} gap={12}>
        <FullList ref={view.costItem} cell={costCell} gap={48} />
        <Button node={view.str} size="large">
          强化
        </Button>
      </Column>
    </Column>
  </Screen>
))
