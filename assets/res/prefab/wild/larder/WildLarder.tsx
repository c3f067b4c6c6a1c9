/*
 * Lays out the larder screen: a banner with the climb's standing and some shortcuts, tabs, a list
 * of floors, and the count of sweeps left on the bottom bar. WildLarderView gets the tabs, the
 * list and the buttons, and a floor row is bound to its own WildLarderCell. State is shown by
 * choosing among controls that stand in one place.
 */
import { Mask, prefab, use } from '#engine'
import { WildLarderCell } from '#game/play/wild/larder/WildLarderCell'
import { WildLarderView } from '#game/play/wild/larder/WildLarderView'
import {
  Area,
  Button,
  barHeights,
  Frame,
  FullList,
  Image,
  List,
  ListRow,
  NamedTabs,
  NavBar,
  PrizeBox,
  press,
  RoundButton,
  Row,
  Screen,
  Tag,
  Text,
  Veil,
} from '#kit'
import { wildPrize } from '../../../wild/prize'

const CELL = { width: 1000, height: 208 }
const HEAD = 440
const TABS = 96

/**
 * Challenge, sweep, passed and locked share one 220 by 104 box, so the cell has to leave one of
 * them showing, or they would be drawn over each other. The locked area has press() too, although
 * it holds nothing but a lock picture.
 */
const floor = prefab(WildLarderCell, view => (
  <ListRow {...CELL} frame="row">
    <Row left={32} top={18} gap={4}>
      <Text look="note">第</Text>
      <Text ref={view.labFloor} look="heading" size={38} />
      <Text look="note">层</Text>
    </Row>
    <RoundButton face="help" node={view.btnInfo} scale={0.6} left={180} top={0} />
    <FullList ref={view.rewards} cell={wildPrize} gap={20} left={32} bottom={20} />
    <Area width={220} height={104} right={32} bottom={50}>
      <Button node={view.btnChallenge} width={220}>
        挑战
      </Button>
      <Button node={view.btnSweep} dot={view.dotSweep} kind="quiet" width={220}>
        扫荡
      </Button>
      <Tag node={view.passed} color="#9a8468">
        已通关
      </Tag>
      <Area node={view.locked} width={120} height={104} add={[press()]}>
        <Frame frame="lock" width={72} height={72} />
      </Area>
    </Area>
  </ListRow>
))

/**
 * HEAD and TABS stack the parts. The banner is 440 high but starts at -12, so it ends at 428; the
 * tabs start at 440 and the list at 440 + 96 = 536. The list is pinned at both ends, so its height
 * follows the screen and it stops 8 above the bottom bar. The two auto buttons share a place, as
 * the controls in a floor row do. The sweep count comes after NavBar, which puts it on top of the
 * bar.
 */
export default prefab(WildLarderView, view => (
  <Screen topBar>
    <Area width={1080} height={HEAD} top={-12} centerX={0} add={[use(Mask)]}>
      <Image ref={view.bg} backdrop width={1080} height={HEAD} />
      <Veil flow="column" left={32} top={36} pad={[16, 28]} gap={8} cross="start">
        <Text ref={view.labName} look="title" size={44} />
        <Text ref={view.labPassed} look="onDark" />
        <Text ref={view.labCamp} look="onDark" size={26} />
      </Veil>
      <Button node={view.btnRank} kind="quiet" size="small" right={28} top={32}>
        排行榜
      </Button>
      <Area node={view.btnGift} width={140} height={120} left={60} bottom={24} add={[press()]}>
        <PrizeBox ref={view.gift} />
      </Area>
      <Area width={260} height={104} right={28} bottom={28}>
        <Button node={view.btnAuto} width={260}>
          自动挑战
        </Button>
        <Button node={view.btnAutoing} kind="quiet" width={260}>
          挑战中…
        </Button>
      </Area>
    </Area>
    <NamedTabs ref={view.tab} tabWidth={148} gap={2} top={HEAD} centerX={0} />
    <List
      ref={view.list}
      cell={floor}
      width={CELL.width}
      top={HEAD + TABS}
      bottom={barHeights.bottom + 8}
      centerX={0}
      gap={8}
      pad={[8, 0]}
    />
    <NavBar back={view.close} />
    <Row x={-80} bottom={36} gap={16}>
      <Text look="onDark" size={32}>
        剩余扫荡次数：
      </Text>
      <Text ref={view.labSweep} look="title" />
      <RoundButton face="plus" node={view.btnAdd} scale={0.7} />
    </Row>
    <Button node={view.btnReward} kind="quiet" right={32} bottom={24}>
      奖励预览
    </Button>
  </Screen>
))
