/*
 * Lays out the battle pass shop: level and progress at the upper left, the token balance at the
 * upper right, then tabs and a list of goods. The panel class fills the header and the list, and
 * the goods cell switches its own lock, veil and sold-out text.
 */
import { prefab } from '#engine'
import { WarorderExchangeCell } from '#game/play/warorder/exchange/WarorderExchangeCell'
import { WarorderExchangePanel } from '#game/play/warorder/exchange/WarorderExchangePanel'
import {
  Area,
  Column,
  Frame,
  Image,
  ItemSpot,
  List,
  ListBox,
  ListRow,
  NamedTabs,
  PriceButton,
  Progress,
  Row,
  skin,
  Text,
} from '#kit'

/**
 * Three cells with two gaps of 16 take 1010 of the list's 1032 at the design width of 1080, so
 * there is little room to widen them.
 */
const CELL = { width: 326, height: 384 }

/**
 * The order of the children is the order of drawing. The veil covers the limit and the buy button,
 * while the item, the lock and the two messages come later and stay bright above it. It starts at
 * 64, below the name, which therefore stays readable on locked or sold-out goods.
 */
const goods = prefab(WarorderExchangeCell, view => (
  <ListRow {...CELL} frame="panel">
    <Text ref={view.labName} look="heading" size={28} width={280} fit align="center" top={22} centerX={0} />
    <Text ref={view.labLimit} look="note" size={24} bottom={122} centerX={0} />
    <Area node={view.btnBuy} width={220} height={84} bottom={28} centerX={0}>
      <PriceButton price={view.cost} width={220} />
    </Area>
    <Frame node={view.cover} frame="veil" left={14} right={14} top={64} bottom={20} opacity={150} />
    <ItemSpot node={view.item} top={72} centerX={0} />
    <Frame node={view.lock} frame="lock" scale={0.8} right={70} top={64} />
    <Text ref={view.labLock} look="onDark" size={28} bottom={56} centerX={0} />
    <Text node={view.soldOut} look="onDark" size={40} y={64}>
      售罄
    </Text>
  </ListRow>
))

export default prefab(WarorderExchangePanel, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Column left={36} top={24} cross="start" gap={16}>
      <Text look="title" size={56}>
        战令商城
      </Text>
      <Row gap={12}>
        <Text look="onDark">商城等级</Text>
        <Text ref={view.labLevel} look="count" size={36} color="#ffda59" />
        <Progress ref={view.bar} label={view.labExp} width={420} />
      </Row>
    </Column>
    <Column right={40} top={36} gap={6}>
      <Area width={240} height={60} add={[skin('currency')]}>
        <Image ref={view.imgToken} width={72} height={72} left={-16} centerY={0} />
        <Text ref={view.labToken} look="count" x={14} />
      </Area>
      <Text look="count" size={24}>
        战令币
      </Text>
    </Column>
    <NamedTabs ref={view.tab} top={190} centerX={0} />
    <ListBox flow="free" left={12} right={12} top={276} bottom={12}>
      <List ref={view.list} cell={goods} left={12} right={12} top={10} bottom={14} gap={16} pad={[12, 0, 12, 10]} />
    </ListBox>
  </Area>
))
