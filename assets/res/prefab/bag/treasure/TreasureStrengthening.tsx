import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { TreasureStrengtheningView } from '#game/play/bag/treasure/TreasureStrengtheningView'
import { treasureStrengtheningCell } from '#game/play/bag/treasure/treasureStrengtheningCell'
import {
  Area, attrStepCell, Button, Cell, Column, costCell, Frame, FullList, Image, ItemSpot, ListBox, press, Row, Screen, skin,
  Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 984
const ROW = 560

const blessing = prefab(treasureStrengtheningCell, view => (
  <Area width={168} height={168} add={[skin('slot'), press()]}>
    <ItemSpot node={view.ctn} size={152} />
    <Frame node={view.jia} frame="plus" width={68} height={70} />
    <Frame node={view.lock} frame="lock" width={60} height={60} />
  </Area>
))

const Stars = ({ node }: { node: Sink<Node> }): LayoutNode => <Row node={node} height={48} gap={2} />

/** Below a floating treasure: who is blessed, what the next star brings, and its price. */
export default prefab(TreasureStrengtheningView, view => (
  <Screen title="宝物强化" back={view.close} topBar>
    <Area left={0} right={0} top={0} bottom={1040}>
      <Area width={760} height={250} y={-170} add={[skin('img/hero/spices/wheel')]} />
      <Area width={440} height={440} opacity={150} add={[skin('glow')]} />
      <Image ref={view.icon} width={380} height={380} />
    </Area>
    <Column width={WIDTH} bottom={28} centerX={0} gap={20}>
      <Row gap={24}>
        {[0, 1, 2, 3].map(index => (
          <Cell of={blessing} ref={view.cells[index]} />
        ))}
      </Row>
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
          <Cell of={attrStepCell} ref={view.attrs[index]} />
        ))}
        <Area width={ROW} height={56}>
          <Text left={68} centerY={0}>
            装备栏位
          </Text>
          <Text ref={view.labPlay} right={208} centerY={0} />
          <Area node={view.nextPlay} width={178} height={56} right={0} centerY={0}>
            <Frame frame="arrow" width={40} height={42} left={0} centerY={0} />
            <Text ref={view.labNextPlay} look="good" right={20} centerY={0} />
          </Area>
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
