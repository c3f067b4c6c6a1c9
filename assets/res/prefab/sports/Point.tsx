/*
 * Lays out the qualifying arena screen. The stage picture comes first and so lies behind three
 * rival cells. Below them, one panel shows the player's points, rank, free tries and tickets, and
 * another shows the season chests along a progress bar. A bottom row opens records, ranking,
 * prizes and shop.
 */
import { prefab } from '#engine'
import { PointRivalCell } from '#game/play/sports/point/PointRivalCell'
import { PointView } from '#game/play/sports/point/PointView'
import {
  Area,
  Button,
  Cell,
  Chest,
  Clock,
  Column,
  Effect,
  Heading,
  IconButton,
  Image,
  ownedCell,
  Panel,
  Progress,
  press,
  RoundButton,
  Row,
  Screen,
  Text,
  Veil,
} from '#kit'
import { playerHead } from '../../player/head'

/**
 * Number of chests and also the divisor for their spacing; the view's boxes and labBoxes must have
 * an entry for each index below it.
 */
const BOXES = 5
/**
 * Used for the bar and for the chest offsets, so the chests stay on the bar when it changes.
 */
const BAR = 820

/**
 * The figure and the fight button are bound as separate nodes, so pressing the model and
 * challenging can act differently. The model hangs 150 below the figure's centre, inside a scaled
 * parent that leaves the press area at 300 by 380.
 */
const rivalCell = prefab(PointRivalCell, view => (
  <Area width={332} height={700}>
    <Area node={view.figure} width={300} height={380} y={110} add={[press(undefined, 1.02)]}>
      <Area y={-150} scale={1.6}>
        <Effect ref={view.model} />
      </Area>
    </Area>
    <Veil flow="column" width={316} y={-136} gap={2} pad={[10, 12, 14, 12]}>
      <Text ref={view.labName} look="onDark" width={280} fit align="center" />
      <Text ref={view.labPower} look="count" size={26} />
      <Text ref={view.labPoints} look="count" size={26} />
    </Veil>
    <Button node={view.btnFight} width={240} y={-276}>
      挑战
    </Button>
  </Area>
))

/**
 * Three rivals take 3 × 332 + 2 × 12 = 1020 of the 1080 wide stage. Chest offsets run from the
 * bar's centre: index 0 gives (0.2 - 0.5) × 820 = -246 and index 4 gives 410, the bar's right end,
 * so each chest marks the end of its fifth. The holder is moved 20 left, which gives the last
 * chest more space at the panel's edge.
 */
export default prefab(PointView, view => (
  <Screen title="资格赛" back={view.btnClose} help={view.btnHelp} topBar>
    <Image url="img/sports/stage" width={1080} height={900} top={-136} centerX={0} />
    <Row gap={12} top={56} centerX={0}>
      {[0, 1, 2].map(index => (
        <Cell of={rivalCell} ref={view.rivals[index]!} width={332} height={700} />
      ))}
    </Row>
    <RoundButton face="round" icon="img/icon/itemclockwise-rotation_cream" node={view.btnRefresh} right={24} top={8} />
    <Clock ref={view.labTime} left={24} top={16} />
    <Column left={0} right={0} top={800} bottom={176} gap={16} align="center">
      <Panel flow="free" width={1040} height={196}>
        <Cell of={playerHead} ref={view.head} left={36} centerY={6} />
        <Row left={200} top={34} gap={16}>
          <Text look="note">积分</Text>
          <Text ref={view.labPoints} look="number" />
        </Row>
        <Row left={200} bottom={40} gap={16}>
          <Text look="note">排名</Text>
          <Text ref={view.labRank} look="number" />
        </Row>
        <Row left={476} top={34} gap={16}>
          <Text look="note">今日免费</Text>
          <Text ref={view.labFree} look="number" />
        </Row>
        <Row left={476} bottom={40} gap={16}>
          <Text look="note">试味券</Text>
          <Cell of={ownedCell} ref={view.tickets} />
          <RoundButton face="plus" node={view.btnTicket} scale={0.6} />
        </Row>
        <Button node={view.btnTeam} size="small" right={32} centerY={4}>
          阵容
        </Button>
      </Panel>
      <Panel flow="free" width={1040} height={248}>
        <Heading top={16} centerX={0}>
          赛季宝箱
        </Heading>
        <Row right={36} top={24} gap={8}>
          <Text look="note">已挑战</Text>
          <Text ref={view.labFights} look="number" size={30} />
        </Row>
        <Area width={BAR} height={140} bottom={20} centerX={-20}>
          <Progress ref={view.bar} width={BAR} height={30} y={10} />
          {Array.from({ length: BOXES }, (_, index) => (
            <Chest ref={view.boxes[index]!} label={view.labBoxes[index]!} x={((index + 1) / BOXES - 0.5) * BAR} />
          ))}
        </Area>
      </Panel>
    </Column>
    <Row gap={64} bottom={28} centerX={0}>
      <IconButton node={view.btnRecord} icon="img/enter/icon/scroll-unfurled_brown">
        战报
      </IconButton>
      <IconButton node={view.btnRank} icon="img/enter/icon/podium_gold">
        排行
      </IconButton>
      <IconButton node={view.btnPrizes} icon="img/enter/icon/trophy_gold">
        奖励
      </IconButton>
      <IconButton node={view.btnShop} icon="img/enter/icon/knife-fork_red">
        试味铺
      </IconButton>
    </Row>
  </Screen>
))
