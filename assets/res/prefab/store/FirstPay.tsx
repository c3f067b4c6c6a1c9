/*
 * Builds the first payment popup with two tab pages that share a promotional header and a pair of
 * buttons. The first page lists days as cards of three rewards each; the second has seven day
 * marks above one reward list. Both page views supply the FirstPayPage fields, which is why Pitch
 * and Buttons can serve either.
 */
import { type Fields, Include, type LayoutNode, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import type { FirstPayPage } from '#game/play/store/firstpay/FirstPayPage'
import { FirstPaySlot, STOFirstPayMainListCell } from '#game/play/store/firstpay/STOFirstPayMainListCell'
import { STOFirstPayTabPannel } from '#game/play/store/firstpay/STOFirstPayTabPannel'
import { FirstPayDayMark, STOFirstPayTabPannel2 } from '#game/play/store/firstpay/STOFirstPayTabPannel2'
import { STOFirstPayView } from '#game/play/store/firstpay/STOFirstPayView'
import {
  Area,
  Button,
  Cell,
  Column,
  Frame,
  Image,
  ItemSpot,
  List,
  namedRewardCell,
  Popup,
  press,
  Rich,
  Row,
  skin,
  TabPages,
  Tabs,
  Text,
  Veil,
} from '#kit'

/**
 * Used for the tab container and for both pages, so their content keeps the same bounds.
 */
const PAGE = { width: 880, height: 1120 }

/**
 * The veil and tick are grouped under iconGotted and placed after the item, so showing that node
 * dims the reward and ticks it at once.
 */
const slot = prefab(FirstPaySlot, view => (
  <Area width={128} height={128}>
    <ItemSpot node={view.ctx} size={124} />
    <Area node={view.iconGotted} width={124} height={124}>
      <Frame frame="veil" width={118} height={118} opacity={130} />
      <Frame frame="tick" scale={1.2} />
    </Area>
  </Area>
))

/**
 * The negative gap makes up for the scaling: a 128 slot advances 108, close to the 107.5 it draws
 * at 0.84, so the slots nearly touch without overlapping.
 */
const dayCell = prefab(STOFirstPayMainListCell, view => (
  <Area width={276} height={440} add={[skin('row')]}>
    <Text ref={view.labDay} look="heading" size={30} top={16} centerX={0} />
    <Column top={72} centerX={0} gap={-20}>
      {[0, 1, 2].map(index => (
        <Cell of={slot} ref={view.slots[index]!} scale={0.84} />
      ))}
    </Column>
  </Area>
))

/**
 * The selected background, tick and dot are separate nodes, so a day can be selected, ticked and
 * dotted independently. The row skin stays underneath when xuanzhong is hidden.
 */
const dayMark = prefab(FirstPayDayMark, view => (
  <Area width={116} height={148} add={[press()]}>
    <Area left={0} right={0} top={0} bottom={0} add={[skin('row')]} />
    <Area node={view.xuanzhong} left={0} right={0} top={0} bottom={0} add={[skin('rowOn')]} />
    <Text ref={view.labDay} look="note" size={24} top={8} centerX={0} />
    <ItemSpot node={view.ctx} size={88} y={-14} />
    <Frame node={view.mask} frame="tick" y={-14} />
    <Frame node={view.shouchong} frame="redDot" width={32} height={34} right={-2} top={-4} />
  </Area>
))

/**
 * The three words surround live data: the view's labNum is followed by the first, then the second
 * and third form the next line. The first therefore has to read on from a number.
 */
interface PitchProps {
  view: Fields<FirstPayPage>
  /** "元赢得无忧开局 附赠", "3天", "资源持续领" */
  words: readonly [string, string, string]
}

/** Who comes along, and for how much. */
const Pitch = ({ view, words: [start, days, rest] }: PitchProps): LayoutNode => (
  <Area width={880} height={560} top={0} centerX={0}>
    <Image url="img/store/firstpay" left={0} right={0} top={0} bottom={0} />
    <Image ref={view.portrait} width={480} height={576} right={-16} bottom={0} />
    <Text ref={view.labName} look="title" size={52} left={36} top={36} />
    <Image ref={view.quality} width={132} height={84} left={36} top={112} />
    <Column left={36} top={216} cross="start" gap={4}>
      <Row gap={8}>
        <Text ref={view.labNum} look="title" size={76} color="#ffe07a" />
        <Text look="count" size={32}>
          {start}
        </Text>
      </Row>
      <Row gap={8}>
        <Text look="title" size={52} color="#ffe07a">
          {days}
        </Text>
        <Text look="count" size={32}>
          {rest}
        </Text>
      </Row>
    </Column>
    <Veil left={28} bottom={28}>
      <Rich ref={view.rtPayment} look="onDark" />
    </Veil>
    <Button kind="quiet" size="small" node={view.btnPlay} right={24} bottom={24}>
      看看TA
    </Button>
  </Area>
)

/**
 * Both buttons occupy the same spot at the bottom, so the view has to show one at a time. It
 * returns an array and is called as a plain function, which puts the buttons directly among the
 * page's children. One is bound through node and the other through ref, so the view receives
 * different kinds of object.
 */
const Buttons = ({ view }: { view: Fields<FirstPayPage> }): LayoutNode[] => [
  <Button node={view.btnPay} width={320} bottom={0} centerX={0}>
    充点小钱
  </Button>,
  <Button ref={view.btnGet} width={320} bottom={0} centerX={0}>
    领取
  </Button>,
]

/**
 * Three day cards fit without scrolling: 3 × 276 + 2 × 12 + 8 of padding is 860 of 872. The left
 * arrow is the right one mirrored by a negative scaleX. At y -220 the arrows lie 780 below the
 * page's top, near the list's middle at 788, so move them along with the list.
 */
const first = prefab(STOFirstPayTabPannel, view => (
  <Area {...PAGE}>
    <Pitch view={view} words={['元赢得无忧开局 附赠', '3天', '资源持续领']} />
    <List
      ref={view.list}
      cell={dayCell}
      horizontal
      width={872}
      height={440}
      gap={12}
      pad={[0, 4]}
      top={568}
      centerX={0}
    />
    <Frame node={view.arrowLeft} frame="arrow" scaleX={-0.7} scaleY={0.7} left={-36} y={-220} />
    <Frame node={view.arrowRight} frame="arrow" scale={0.7} right={-36} y={-220} />
    {Buttons({ view })}
  </Area>
))

/**
 * Seven marks take 7 × 116 + 6 × 10 = 872 of the 880 page, so an eighth would not fit. They end at
 * 576 + 148 = 724, just above the reward box at 736. The list also receives view.center, which the
 * first page's list does not.
 */
const second = prefab(STOFirstPayTabPannel2, view => (
  <Area {...PAGE}>
    <Pitch view={view} words={['元打造梦幻开局 附赠', '7天', '豪礼持续领']} />
    <Row gap={10} top={576} centerX={0}>
      {[0, 1, 2, 3, 4, 5, 6].map(index => (
        <Cell of={dayMark} ref={view.days[index]!} />
      ))}
    </Row>
    <Area width={880} height={264} top={736} centerX={0} add={[skin('list')]}>
      <Text ref={view.labDay} look="note" top={12} centerX={0} />
      <List
        ref={view.list}
        center={view.center}
        cell={namedRewardCell}
        horizontal
        width={820}
        height={204}
        gap={16}
        pad={6}
        bottom={8}
        centerX={0}
      />
    </Area>
    {Buttons({ view })}
  </Area>
))

/**
 * The order of labels, dot types and pages must agree. The included pages are bound to view.pages
 * as well, so the popup's view can reach them by tab index.
 */
export default prefab(STOFirstPayView, view => (
  <Popup close={view.btnClose} width={992}>
    <Tabs
      ref={view.tab}
      labels={['萌新首充', '豪华赠礼']}
      width={600}
      dotTypes={[[DotType.StoreFirstPayTab1], [DotType.StoreFirstPayTab2]]}
    />
    <TabPages tab={view.tab} {...PAGE}>
      <Include prefab={first} ref={view.pages[0]} />
      <Include prefab={second} ref={view.pages[1]} />
    </TabPages>
  </Popup>
))
