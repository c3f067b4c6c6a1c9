/*
 * Lays out the fund pages of the store: a tab strip on top, and below it one page per fund with a
 * banner, a scrolling list of rewards and a button at the foot. Each prefab call ties a layout to
 * a game class, and the ref and node props hand the built parts to that class's fields, so texts,
 * icons and visibility are filled in at run time. The reward slot is shared by both cell kinds,
 * and the banner and buttons by both page kinds. The tab strip and the pages meet in view.tab.
 */
import type { Fields } from '#engine'
import { Include, type LayoutNode, prefab } from '#engine'
import type { FundPage } from '#game/play/store/fund/FundPage'
import { FundSlot } from '#game/play/store/fund/FundSlot'
import { STOCirculationFundCell } from '#game/play/store/fund/STOCirculationFundCell'
import { STOCirculationFundPannel } from '#game/play/store/fund/STOCirculationFundPannel'
import { STODisposableFundCell } from '#game/play/store/fund/STODisposableFundCell'
import { STODisposableFundPannel } from '#game/play/store/fund/STODisposableFundPannel'
import { STOFundView } from '#game/play/store/fund/STOFundView'
import {
  Area,
  Button,
  Cell,
  CountDown,
  Frame,
  GrowingPages,
  Image,
  ItemSpot,
  List,
  ListBox,
  ListRow,
  NamedTabs,
  palette,
  Row,
  skin,
  Text,
  Veil,
} from '#kit'

/**
 * The veil and tick sit together under view.gotted, after the item, so switching that one node
 * marks the reward as taken without touching the icon.
 */
const slot = prefab(FundSlot, view => (
  <Area width={128} height={128}>
    <ItemSpot node={view.ctx} size={120} />
    <Area node={view.gotted} width={120} height={120}>
      <Frame frame="veil" width={114} height={114} opacity={130} />
      <Frame frame="tick" scale={1.2} />
    </Area>
  </Area>
))

/**
 * Slot 0 stands at x -30 and slot 1 at 290, right under the two column headings of the ladder
 * page. Slots 2 and 3, at 218 and 362, are centred on the same 290; being 128 wide they leave 16
 * between them. Slot 1 would overlap both, so the column has room for either the single slot or
 * the pair.
 */
const step = prefab(STODisposableFundCell, view => (
  <ListRow width={1008} height={160}>
    <Area left={0} right={0} top={4} bottom={4} add={[skin('row')]} />
    <Frame node={view.passed} frame="tick" width={44} height={44} left={20} centerY={0} />
    <Text ref={view.title} left={76} centerY={0} width={290} fit />
    <Cell of={slot} ref={view.slots[0]} x={-30} />
    <Area width={3} height={110} color={palette.inkFaint} opacity={120} x={72} add={[skin('white')]} />
    <Cell of={slot} ref={view.slots[1]} x={290} />
    <Cell of={slot} ref={view.slots[2]} x={218} />
    <Cell of={slot} ref={view.slots[3]} x={362} />
  </ListRow>
))

/**
 * Five of these 192 wide cells with four gaps of 10 take 1000 of the list's 1032 at the 1080
 * design width, which leaves the 16 on each side that the daily list pads for.
 */
const day = prefab(STOCirculationFundCell, view => (
  <ListRow width={192} height={216} frame="row">
    <Text ref={view.title} look="note" top={14} centerX={0} />
    <Cell of={slot} ref={view.slot} y={-18} />
  </ListRow>
))

/** What each fund promises, over a picture of plenty. */
const Pitch = ({ view, children }: { view: Fields<FundPage<never>>; children?: LayoutNode }): LayoutNode => (
  <Area left={20} right={20} height={300} top={0}>
    <Image url="img/store/fund" left={0} right={0} top={0} bottom={0} />
    <Text ref={view.title1} look="title" size={52} left={48} top={36} />
    <Text ref={view.title2} look="title" size={40} color="#ffe07a" left={48} top={108} />
    <Veil left={40} top={176}>
      <Text ref={view.desc} look="onDark" size={26} />
    </Veil>
    <Row left={48} bottom={24} gap={8}>
      <Text look="count">总共可得</Text>
      <Text ref={view.labSum} look="count" size={36} color="#ffe07a" />
      <Image url="img/icon/itemcut-diamond_blueS" width={44} height={44} />
    </Row>
    {children}
  </Area>
)

/**
 * Both buttons occupy the same place, so the page class has to keep at most one of them visible.
 */
const Buttons = ({ view }: { view: Fields<FundPage<never>> }): LayoutNode[] => [
  <Button ref={view.btnBuy} label={view.labBuy} width={400} bottom={20} centerX={0} />,
  <Button ref={view.btnAll} dot={view.dotAll} width={400} bottom={20} centerX={0}>
    全部领取
  </Button>,
]

/**
 * The casts to never let Pitch and Buttons accept this view although its cell type differs from
 * theirs. They also silence the compiler, so a field those helpers use, such as labSum or dotAll,
 * must be kept on the page class by hand. The heading strip is inset by 24 and ends up 1008 wide
 * like a row, so equal x values line up in both; move a slot and its heading together.
 */
const ladder = prefab(STODisposableFundPannel, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Pitch view={view as never} />
    <ListBox flow="free" left={12} right={12} top={312} bottom={136}>
      <Area left={24} right={24} top={12} height={40}>
        <Text look="note" x={-30}>
          人人有份
        </Text>
        <Text look="note" x={290}>
          高级奖励
        </Text>
      </Area>
      <List
        ref={view.list}
        cell={step}
        left={12}
        right={12}
        top={56}
        bottom={14}
        pad={[0, 0, 8, 12]}
        behind={
          <Area
            node={view.line}
            width={6}
            height={1161}
            anchorY={1}
            x={53}
            color={palette.main}
            opacity={90}
            add={[skin('white')]}
          />
        }
      />
    </ListBox>
    {Buttons({ view: view as never })}
  </Area>
))

/**
 * The countdown goes in as a child of Pitch, so it is placed relative to the banner and not to the
 * page.
 */
const daily = prefab(STOCirculationFundPannel, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Pitch view={view as never}>
      <Veil left={340} bottom={20}>
        <CountDown ref={view.labTime} look="onDark" size={24} />
      </Veil>
    </Pitch>
    <ListBox flow="free" left={12} right={12} top={312} bottom={136}>
      <List ref={view.list} cell={day} left={12} right={12} top={12} bottom={14} gap={10} pad={[8, 0, 8, 16]} />
    </ListBox>
    {Buttons({ view: view as never })}
  </Area>
))

/**
 * The ladder layout is handed over as the page prefab, while the daily page is written out once as
 * a child. No labels are given here, unlike a fixed tab strip, so the tab names have to come from
 * the view class.
 */
export default prefab(STOFundView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <NamedTabs ref={view.tab} tabWidth={248} top={20} centerX={0} />
    <GrowingPages ref={view.pages} tab={view.tab} page={ladder} left={0} right={0} top={116} bottom={0}>
      <Include prefab={daily} />
    </GrowingPages>
  </Area>
))
