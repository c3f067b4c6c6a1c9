/*
 * Builds a two-tab popup: one page for sweeping with its rewards, the other a folding list of
 * stages that still lack stars. The popup includes the two pages as prefabs of their own, each
 * bound to its own view class, and the second page nests its cells, so that a chapter holds a list
 * of checkpoints. Nothing here sets data. The refs and nodes handed to the view fields are the
 * parts that the game code fills, shows and listens to.
 */
import { Include, prefab } from '#engine'
import { FsmFillStarCell } from '#game/play/wild/findSweetMap/FsmFillStarCell'
import { FsmFillStarLayerCell } from '#game/play/wild/findSweetMap/FsmFillStarLayerCell'
import { FsmFillStarView } from '#game/play/wild/findSweetMap/FsmFillStarView'
import { FsmSweepingFillStarView } from '#game/play/wild/findSweetMap/FsmSweepingFillStarView'
import { FsmSweepView } from '#game/play/wild/findSweetMap/FsmSweepView'
import {
  Area,
  Button,
  CloseHint,
  Column,
  Empty,
  FoldList,
  Frame,
  FullList,
  Heading,
  List,
  ListBox,
  namedItemCell,
  Popup,
  press,
  Stars,
  skin,
  TabPages,
  Tabs,
  Text,
} from '#kit'

const WIDTH = 848
const PAGE = { width: WIDTH, height: 900 }
const BAR = { width: WIDTH - 32, height: 96 }
const ROW = { width: WIDTH - 64, height: 104 }

const sweeps = prefab(FsmSweepView, view => (
  <Column {...PAGE} gap={20} pad={[20, 0]}>
    <Text ref={view.labNum} look="heading" />
    <Heading>扫荡奖励</Heading>
    <ListBox>
      <List ref={view.rewards} cell={namedItemCell} width={WIDTH - 32} height={392} gap={8} />
      <Empty node={view.none} left={0} right={0} centerY={0}>
        有了星星才有奖励
      </Empty>
    </ListBox>
    <Text look="note">三星通关达到的关卡越高，扫荡奖励越丰富</Text>
    <Button node={view.btnSweep} dot={view.dot} size="large">
      扫荡1次
    </Button>
  </Column>
))

const checkpoint = prefab(FsmFillStarLayerCell, view => (
  <Area {...ROW} add={[skin('row')]}>
    <Text ref={view.labName} left={32} centerY={2} />
    <Stars of={3} stars={view.stars} x={40} y={2} />
    <Button node={view.btnGo} size="small" width={160} height={76} right={20} centerY={2}>
      前往
    </Button>
  </Area>
))

/**
 * The chapter is anchored at its top edge, so it can grow downward when unfolded while the bar
 * stays put. The checkpoint list starts at y = -(96 + 8) = -104, which is 8 below the bar. It has
 * to follow BAR.height, or it would cover the bar or leave a hole.
 */
const chapter = prefab(FsmFillStarCell, view => (
  <Area {...BAR} anchorY={1}>
    <Area node={view.btnFold} {...BAR} anchorY={1} add={[skin('row'), press(undefined, 1.01)]}>
      <Text ref={view.labName} look="heading" left={32} centerY={2} />
      <Area node={view.arrow} width={80} height={80} right={16} centerY={2}>
        <Frame frame="arrow" angle={-90} scale={0.6} />
      </Area>
    </Area>
    <FullList ref={view.list} cell={checkpoint} flow="column" gap={8} anchorY={1} y={-BAR.height - 8} />
  </Area>
))

const missing = prefab(FsmFillStarView, view => (
  <Column {...PAGE} gap={16} pad={[20, 0]}>
    <ListBox>
      <FoldList ref={view.list} cell={chapter} width={BAR.width} height={760} gap={8} />
      <Empty node={view.none} left={0} right={0} centerY={0}>
        没有缺星的关卡
      </Empty>
    </ListBox>
    <Text look="note">集齐星数可解锁章节宝箱奖励</Text>
  </Column>
))

/**
 * Labels and pages are matched by position: the first label goes with sweeps, the second with
 * missing, so reorder both together.
 */
export default prefab(FsmSweepingFillStarView, view => (
  <Popup title="扫荡补星">
    <Tabs ref={view.tab} labels={['扫荡', '补星']} width={560} />
    <Area {...PAGE}>
      <TabPages tab={view.tab}>
        <Include prefab={sweeps} />
        <Include prefab={missing} />
      </TabPages>
    </Area>
    <CloseHint />
  </Popup>
))
