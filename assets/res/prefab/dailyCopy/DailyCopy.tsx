/*
 * Builds the window for the daily dungeons: a row of tabs picks the dungeon, a list shows its
 * stages with rewards and an action, and a panel at the bottom offers to sweep everything at once.
 * Each tab is a DungeonTab whose component goes into a ref that the Tab component on the row
 * shares. DailyCopyView receives the Tab, the list and the remaining labels and buttons, and the
 * stage cells in turn hold reward cells.
 */
import { type Label, type LayoutNode, local, type Node, prefab, type Ref, type Sink, use } from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import { DailyCopyCheckpointCell } from '#game/play/dailyCopy/DailyCopyCheckpointCell'
import { DailyCopyRewardCell } from '#game/play/dailyCopy/DailyCopyRewardCell'
import { DailyCopyTabCell } from '#game/play/dailyCopy/DailyCopyTabCell'
import { DailyCopyView } from '#game/play/dailyCopy/DailyCopyView'
import {
  Area,
  Button,
  buttonPrice,
  Cell,
  Frame,
  Image,
  ItemSpot,
  List,
  ListRow,
  Panel,
  press,
  RoundButton,
  Row,
  Screen,
  skin,
  TabFace,
  Tag,
  Text,
  Title,
  Veil,
} from '#kit'

/**
 * Also the number of dots the view must provide, since tabDots is read at indexes 0 to 5. Six tabs
 * of 164 with gaps of 8 take 1024 of the 1080 units, so a seventh would not fit.
 */
const TABS = 6
const REWARDS = 3
/**
 * Shared by the stage row and the list that holds it, so that their widths cannot drift apart.
 */
const CELL = { width: 1000, height: 224 }

const rewardCell = prefab(DailyCopyRewardCell, view => (
  <Area width={116} height={116}>
    <ItemSpot node={view.ctn} size={116} />
    <Tag node={view.shoutong} left={-10} top={-18}>
      首通
    </Tag>
  </Area>
))

/**
 * The sweep button, the challenge button and the locked plate occupy the same spot and are all
 * built active, so the cell class must leave just one of them showing. In the locked version, the
 * plate takes the upper 84 of 124 units and the power text uses the 40 beneath it.
 */
const stageCell = prefab(DailyCopyCheckpointCell, view => (
  <ListRow {...CELL} frame="row">
    <Row left={24} top={12} gap={12} pad={[4, 24, 4, 4]} add={[skin('veil')]}>
      <Image ref={view.imgName} />
      <Text ref={view.title} look="count" size={30} />
    </Row>
    <Row left={32} bottom={22} gap={20}>
      {Array.from({ length: REWARDS }, (_, index) => (
        <Cell of={rewardCell} ref={view.rewards[index]} width={116} height={116} />
      ))}
    </Row>
    <Area node={view.btnSweep} width={240} height={100} right={36} centerY={4} add={[skin('button'), press()]}>
      <Text ref={view.labSweep} look="button" size={34} y={5}>
        扫荡
      </Text>
      <Cell of={buttonPrice} ref={view.costSweep} y={5} />
    </Area>
    <Button node={view.btnCheckpoint} width={240} height={100} right={36} centerY={4}>
      挑战
    </Button>
    <Tag node={view.recommended} right={28} top={40}>
      荐
    </Tag>
    <Area node={view.btnNo} width={240} height={124} right={36} centerY={4} add={[press()]}>
      <Area node={view.locked} width={240} height={84} top={0} add={[skin('buttonOff')]}>
        <Row gap={4} y={4}>
          <Frame frame="lock" width={44} height={44} />
          <Text ref={view.labLevel} look="count" />
        </Row>
      </Area>
      <Text ref={view.labPower} look="small" width={240} fit align="center" bottom={4} />
    </Area>
  </ListRow>
))

function DungeonTab({ cell, dot }: { cell: Sink<DailyCopyTabCell>; dot: Sink<Node> }): LayoutNode {
  // TabFace fills these refs and the names below, and DailyCopyTabCell gets the very same ones, so
  // the component can switch the looks and write both labels without searching the node tree.
  const [normalNode, selectNode] = [local<Node>(), local<Node>()]
  const names: [Ref<Label>, Ref<Label>] = [local(), local()]
  return (
    <TabFace
      width={164}
      normalNode={normalNode}
      selectNode={selectNode}
      names={names}
      dot={dot}
      add={[use(DailyCopyTabCell, { normalNode, selectNode, names }, cell)]}
    />
  )
}

/**
 * The list ends 356 above the bottom, and the panel reaches up to 224 + 124 = 348, which leaves 8
 * units between them; change these numbers together. The tick lies inside its empty box at the
 * same size, so showing or hiding gou is enough to toggle the picture.
 */
export default prefab(DailyCopyView, view => {
  // Created inside the builder, so each build of the window has its own refs. Their order is the
  // tab order.
  const cells = Array.from({ length: TABS }, () => local<DailyCopyTabCell>())
  return (
    <Screen>
      <Image ref={view.imgBg} backdrop width={1080} height={620} top={0} centerX={0} />
      <Title title={view.name} width={560} top={148} centerX={0} />
      <RoundButton face="help" node={view.tip} right={24} top={152} />
      <Veil left={28} top={440}>
        <Text ref={view.number} look="onDark" />
      </Veil>
      <Row top={524} centerX={0} gap={8} add={[use(Tab, { cells }, view.tab)]}>
        {cells.map((cell, index) => (
          <DungeonTab cell={cell} dot={view.tabDots[index]!} />
        ))}
      </Row>
      <List
        ref={view.list}
        cell={stageCell}
        width={CELL.width}
        top={612}
        bottom={356}
        centerX={0}
        gap={8}
        pad={[8, 0]}
      />
      <Panel flow="free" width={1016} height={124} bottom={224} centerX={0}>
        <Row node={view.charge} left={36} centerY={2} gap={12}>
          <Frame frame="checkOff" width={60} height={62}>
            <Frame frame="checkOn" node={view.gou} width={60} height={62} />
          </Frame>
          <Text ref={view.lab} />
        </Row>
        <Button node={view.btnAll} dot={view.dotAll} width={300} height={96} right={28} centerY={4}>
          一键扫荡
        </Button>
      </Panel>
    </Screen>
  )
})
