import { prefab } from '#engine'
import { ActCMonthSignItemCell } from '#game/play/activity/monthSign/ActCMonthSignItemCell'
import { ActCMonthSignView } from '#game/play/activity/monthSign/ActCMonthSignView'
import {
  Area,
  Bubble,
  Column,
  Frame,
  FullList,
  Image,
  ItemSpot,
  itemCell,
  List,
  ListBox,
  PrizeBox,
  Progress,
  palette,
  press,
  Rich,
  RoundButton,
  Row,
  skin,
  Tag,
  Text,
  Veil,
} from '#kit'
import { TimeLeft } from '../../activity/parts'

const CELL = { width: 192, height: 216 }

const day = prefab(ActCMonthSignItemCell, view => (
  <Area {...CELL} add={[press()]}>
    <Area name="appear" {...CELL}>
      <Area node={view.ndBg1} {...CELL} add={[skin('row')]} />
      <Area node={view.ndBg2} {...CELL} add={[skin('rowOn')]} />
      <Text ref={view.labDay} look="note" top={14} centerX={0} />
      <ItemSpot node={view.ctx} size={128} top={52} centerX={0} />
      <Area node={view.ndGotted} {...CELL}>
        <Frame frame="veil" width={148} height={140} y={-10} opacity={150} />
        <Frame frame="tick" scale={1.4} y={-10} />
      </Area>
      <Area node={view.ndAgain} {...CELL}>
        <Tag color={palette.mainDeep} bottom={8} centerX={0} scale={0.9}>
          再领一次
        </Tag>
      </Area>
      <Area node={view.ndNext} {...CELL}>
        <Tag ref={view.labNext} color={palette.link} bottom={8} centerX={0} scale={0.9} />
      </Area>
    </Area>
  </Area>
))

const BAR = 780
/** Where the boxes stand along the bar. */
const steps = [8, 16, 24, 30]

export default prefab(ActCMonthSignView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/activity/sign" left={0} right={0} top={-40} height={420} />
    <Column left={36} top={24} cross="start" gap={12}>
      <Text look="title" size={64}>
        每日签到
      </Text>
      <TimeLeft ref={view.labTime} />
      <Veil>
        <Rich ref={view.rtCount} look="onDark" size={26} />
      </Veil>
    </Column>
    <RoundButton face="help" node={view.btnTip} right={20} top={20} />
    <Area width={1040} height={210} top={264} centerX={0} add={[skin('panel')]}>
      <Progress ref={view.progress} width={BAR} height={28} x={-20} y={16} />
      {steps.map((step, index) => (
        <Column gap={0} x={(step / 30 - 0.5) * BAR - 20} y={4}>
          <PrizeBox ref={view.boxes[index]!} />
          <Text look="note" size={24}>{`累计${step}天`}</Text>
        </Column>
      ))}
    </Area>
    <ListBox flow="free" left={12} right={12} top={486} bottom={12}>
      <List
        ref={view.list}
        cell={day}
        left={12}
        right={12}
        top={10}
        bottom={12}
        gap={[8, 8]}
        pad={[12, 0, 12, 22]}
        renderMax={10}
      />
    </ListBox>
    <Area node={view.prizeTip} active={false} width={600} height={200} centerX={0} top={470}>
      <Bubble arrow="up" top={0} centerX={0}>
        <Row>
          <FullList ref={view.prizes} cell={itemCell} gap={12} />
        </Row>
      </Bubble>
    </Area>
  </Area>
))
