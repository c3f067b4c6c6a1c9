/*
 * Lays out the trial ranking screen: a podium on top, a list of players, a strip for the player's
 * own place and four board tabs at the bottom. TrialRankView gets the podium, the list and the
 * strip, and a list row binds to a TrialRankCell. The place and value columns take their x from
 * COLUMNS in the headings, the rows and the strip, so they line up.
 */
import { prefab } from '#engine'
import { TrialRankCell } from '#game/play/wild/trial/TrialRankCell'
import { TrialRankView } from '#game/play/wild/trial/TrialRankView'
import {
  Area,
  Button,
  barHeights,
  Cell,
  Empty,
  Image,
  List,
  ListBox,
  ListRow,
  NavBar,
  Row,
  Screen,
  skin,
  Tabs,
  Text,
  Title,
} from '#kit'
import { playerHead } from '../../../player/head'
import { Podium } from '../../../rank/podium'

const ROW = { width: 1008, height: 136 }
/** Where the columns stand, from the middle: place, name, value. */
const COLUMNS = [-430, -100, 320] as const

/**
 * Name and power hang from the row's left edge instead of COLUMNS: left 280 in a row 1008 wide is
 * x = -224, to the right of the head at -300. COLUMNS[1] places just the heading text.
 */
const row = prefab(TrialRankCell, view => (
  <ListRow {...ROW} frame="row">
    <Text ref={view.num} look="heading" size={36} x={COLUMNS[0]} />
    <Cell of={playerHead} ref={view.hero} scale={0.74} x={-300} y={4} />
    <Row left={280} top={22} gap={8}>
      <Image ref={view.sex} width={34} height={34} />
      <Text ref={view.name1} />
    </Row>
    <Row left={280} bottom={22} gap={8}>
      <Text look="note">战力</Text>
      <Text ref={view.power} look="note" />
    </Row>
    <Text ref={view.place} look="number" size={32} x={COLUMNS[2]} />
  </ListRow>
))

/**
 * The strip repeats the row's layout with ROW and COLUMNS, so a change to one has to be made in
 * the other. In the strip, myNum and myIcon stand on the same spot, and myYes and myNo share the
 * whole strip, so one of those two has to be hidden. The strip reaches 132 + 10 = 142 above the
 * bottom bar and the list box ends at 152, which leaves 10 between them.
 */
export default prefab(TrialRankView, view => (
  <Screen topBar>
    <Podium ref={view.top} top={-30} centerX={0} />
    <Title title={view.title} top={-4} centerX={0} />
    <Button node={view.btnReward} kind="quiet" size="small" right={24} top={100}>
      奖励预览
    </Button>
    <ListBox flow="free" left={12} right={12} top={692} bottom={barHeights.bottom + 152}>
      {['排名', '玩家名称', '关卡'].map((head, index) => (
        <Text look="note" x={COLUMNS[index]!} top={18}>
          {head}
        </Text>
      ))}
      <List ref={view.list} cell={row} left={12} right={12} top={64} bottom={12} gap={10} pad={[4, 0, 10, 12]} />
      <Empty node={view.no}>什么都没有</Empty>
    </ListBox>
    <Area left={12} right={12} height={132} bottom={barHeights.bottom + 10} add={[skin('rowOn')]}>
      <Area node={view.myYes} {...ROW}>
        <Text ref={view.myNum} look="heading" size={36} x={COLUMNS[0]} />
        <Image ref={view.myIcon} width={96} height={96} x={COLUMNS[0]} />
        <Cell of={playerHead} ref={view.myHead} scale={0.74} x={-300} y={4} />
        <Row left={280} top={24} gap={8}>
          <Image ref={view.mySex} width={34} height={34} />
          <Text ref={view.myName} />
        </Row>
        <Row left={280} bottom={22} gap={8}>
          <Text look="note">战力</Text>
          <Text ref={view.myPower} look="note" />
        </Row>
        <Text ref={view.myPlace} look="number" size={32} x={COLUMNS[2]} />
      </Area>
      <Text node={view.myNo} look="note">
        暂无排名
      </Text>
    </Area>
    <NavBar back={view.close} />
    <Tabs ref={view.tab} labels={['冰霜榜', '烈焰榜', '神木榜', '地煞榜']} tabWidth={200} x={50} bottom={32} />
  </Screen>
))
