/*
 * Lays out the first page of the world tree: six hero figures in a bow, and below them a panel of
 * shared seats. A figure's x is (index - 2.5) * 168 and its y is the bow value less 60, so index 0
 * stands at -420, -60 and index 2 at -84, -112. The fertilising panel starts hidden at the same
 * top as the figures, so the view has to show one in place of the other. Figures and level texts
 * are tied to the view by index, one pair for each bow entry.
 */
import { prefab } from '#engine'
import { TreeHeroCell } from '#game/play/resonateTree/tree/TreeHeroCell'
import { TreeView } from '#game/play/resonateTree/tree/TreeView'
import {
  Area,
  Button,
  Cell,
  CountDown,
  costCell,
  Effect,
  Frame,
  FullList,
  Image,
  ItemSpot,
  itemNameCell,
  List,
  ListRow,
  Panel,
  press,
  Rich,
  RoundButton,
  Row,
  skin,
  Text,
  Veil,
} from '#kit'

/**
 * Five seats fill a line exactly at a width of 1080: the panel and list insets take 96 and the
 * padding 44, leaving 940, which is 5 * 172 + 4 * 20. A larger seat would drop a line to four.
 */
const SEAT = 172

/**
 * The index into view.state is the contract with the cell class: 0 is a seated hero, 1 a free seat
 * with a plus, 2 a seat waiting on its countdown, 3 a locked seat. All four start hidden over the
 * same slot, so a seat looks empty until the view turns one on, and the one before it has to be
 * turned off.
 */
const seatCell = prefab(TreeHeroCell, view => (
  <ListRow width={SEAT} height={SEAT} add={[press()]}>
    <Area width={SEAT - 12} height={SEAT - 12} add={[skin('slot')]} />
    <Area node={view.state[0]} active={false}>
      <ItemSpot node={view.ico} size={SEAT - 12} />
    </Area>
    <Area node={view.state[1]} active={false}>
      <Frame frame="plus" width={72} height={75} />
    </Area>
    <Area node={view.state[2]} active={false}>
      <Frame frame="clock" width={64} height={64} y={24} />
      <CountDown ref={view.time} size={28} y={-38} />
    </Area>
    <Area node={view.state[3]} active={false}>
      <Frame frame="lock" scale={1.3} />
    </Area>
  </ListRow>
))

/** They stand in a bow around the trunk. */
const bow = [0, -34, -52, -52, -34, 0]

/** The first tab of the world tree. */
export default prefab(TreeView, view => (
  <Area active={false} left={0} right={0} top={0} bottom={0}>
    <Veil top={160} left={40}>
      <Text look="onDark">世界之树</Text>
      <Text ref={view.wordTreeLv} look="onDark" size={40} />
    </Veil>
    <RoundButton face="help" node={view.TS} right={24} top={152} />
    <Area node={view.heroModPanel} top={300} height={300} left={0} right={0}>
      {bow.map((y, index) => (
        <Area x={(index - 2.5) * 168} y={y - 60}>
          <Image url="img/city/atlas/shade" width={170} height={38} />
          <Effect ref={view.heroMod[index]} scale={1.05} />
          <Text ref={view.lvText[index]} look="count" size={28} y={-38} />
        </Area>
      ))}
    </Area>
    <Panel node={view.TwoPanel} active={false} top={300} centerX={0} width={840} gap={20}>
      <Text look="heading">为世界之树施肥</Text>
      <FullList ref={view.consume} cell={costCell} gap={36} />
      <Button node={view.TwoUpBtn}>升级</Button>
    </Panel>
    <Veil top={620} centerX={0} pad={[12, 28]}>
      <Rich ref={view.explainText} width={920} size={26} color="#fff3dc" align="center" />
    </Veil>
    <Area left={24} right={24} top={736} bottom={166} add={[skin('panel')]}>
      <Row left={40} right={40} top={20} height={84} align="between">
        <Row gap={12}>
          <Text look="heading">共享栏位</Text>
          <Text ref={view.heroNum} look="number" />
        </Row>
        <Row gap={12}>
          <Cell of={itemNameCell} ref={view.cost2} />
          <Text ref={view.propNum} look="number" size={32} />
          <RoundButton face="plus" node={view.proJiaBtn} scale={0.8} />
        </Row>
      </Row>
      <List ref={view.list} cell={seatCell} gap={20} pad={[8, 22]} left={24} right={24} top={112} bottom={28} />
    </Area>
  </Area>
))
