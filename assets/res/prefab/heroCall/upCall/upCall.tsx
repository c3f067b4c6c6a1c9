/*
 * Lays out the limited-time call panel: the featured hero with name and countdown, a prize bar on
 * the side, counters for the guaranteed results, and the buttons for one or ten calls. The layout
 * only hands nodes and components to the view, which fills in the texts, progress and prizes.
 * Later children lie over earlier ones, so the rays come first and the hero model after them, with
 * texts and buttons on top.
 */
import { type Fields, type LayoutNode, prefab, use } from '#engine'
import { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { HCUpCallBtnInfo } from '#game/play/heroCall/callBtn/pools'
import { HCUpCallPanelType1 } from '#game/play/heroCall/upCall/HCUpCallPanelType1'
import {
  Area,
  Column,
  Effect,
  FullList,
  itemCell,
  Panel,
  PrizeBox,
  Progress,
  press,
  Rich,
  RoundButton,
  Row,
  skin,
  Tag,
  Text,
} from '#kit'
import { CallButton } from '../../../heroCall/callButton'
import { HEARTH } from '../../../heroCall/reveal'

/**
 * Length of the prize bar, used three times. The progress is built 720 wide and turned by -90
 * degrees inside a holder 720 high, and the title sits at 720 / 2 + 64 = 424, clear of the upper
 * end. The four boxes get no position in this layout; box, prize and label of one stage share an
 * index from 0 to 3.
 */
const BAR = 720

/** Boxes along a bar that a round of calls fills from above. */
const Prizes = ({ view }: { view: Fields<HCUpCallPanelType1> }): LayoutNode => (
  <Area x={430} y={130}>
    <Text look="count" y={BAR / 2 + 64}>
      进度奖励
    </Text>
    <Area node={view.bar} width={34} height={BAR}>
      <Area angle={-90}>
        <Progress ref={view.progress} width={BAR} />
      </Area>
    </Area>
    {[0, 1, 2, 3].map(index => (
      <Area node={view.boxes[index]} width={140} height={132} add={[press(undefined, 1.08)]}>
        <PrizeBox ref={view.boxprizes[index]} />
        <Text ref={view.labActives[index]} look="count" size={24} bottom={0} centerX={0} />
      </Area>
    ))}
    <Panel node={view.prizeTip} x={-290} width={400} pad={[20, 24]} gap={12} cross="center">
      <Text ref={view.labPrize} />
      <FullList ref={view.prizeList} cell={itemCell} gap={12} />
    </Panel>
  </Area>
)

/**
 * One line on a dark strip with a live number between two fixed texts. Pass an empty string for
 * after when the sentence ends with the number, as the daily count does.
 */
const Count = ({ before, after, children }: { before: string; after: string; children: LayoutNode }): LayoutNode => (
  <Row gap={6} pad={[4, 20]} add={[skin('veil')]}>
    <Text look="onDark">{before}</Text>
    {children}
    <Text look="onDark">{after}</Text>
  </Row>
)

/**
 * The countdown component is added to the rich text's node and handed over through view.labTime,
 * so the view holds the timer and not the text. Both call buttons are built from the same cell
 * class; main and sale mark only the ten-call one.
 */
export default prefab(HCUpCallPanelType1, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Effect url="ui/common/rays" y={140} scale={1.2} />
    <Effect ref={view.model} x={-20} y={HEARTH + 40} scale={1.15} />
    <Column left={28} top={36} gap={8} cross="start">
      <Row gap={12}>
        <Text ref={view.heroName1} look="title" size={52} />
        <Tag color="#ff9a2b">UP</Tag>
      </Row>
      <Row gap={16}>
        <Text ref={view.heroName2} look="count" size={34} />
        <Text ref={view.heroType} look="count" size={28} />
      </Row>
      <Row pad={[4, 20]} add={[skin('veil')]}>
        <Rich look="onDark" add={[use(LabelCountDown, {}, view.labTime)]} />
      </Row>
    </Column>
    <RoundButton face="help" node={view.btnRule} right={20} top={8} />
    <Prizes view={view} />
    <Column left={28} bottom={264} gap={8} cross="start">
      <Count before="再召唤" after="次必得本期贵客">
        <Text ref={view.labFloorMain} look="number" size={34} />
      </Count>
      <Count before="再召唤" after="次必出五星食灵">
        <Text ref={view.labFloorSub} look="number" size={34} />
      </Count>
      <Count before="今日钻石召唤次数：" after="">
        <Text ref={view.labLastDia} look="number" size={30} />
      </Count>
    </Column>
    <Row gap={40} centerX={0} bottom={28}>
      <CallButton of={HCUpCallBtnInfo} ref={view.btnCallInfo_1} />
      <CallButton of={HCUpCallBtnInfo} ref={view.btnCallInfo_10} main sale="9折" />
    </Row>
  </Area>
))
