/*
 * Lays out the board that both variants are built on: a sky effect, a log line, eight outer slots
 * in a ring around a ninth, and the draw and refresh controls at the bottom. Slots, costs and the
 * log line are cells or components with their own code; the page only hands their references to
 * the view. Later elements lie over earlier ones, so the order of the blocks matters.
 */
import { type Children, type Fields, type LayoutNode, local, prefab, type RichText, type Sink, use } from '#engine'
import type { RichTextClick } from '#game/base/ui/comp/RichTextClick'
import { CostCell } from '#game/base/util/cell/CostCell'
import { BoardSlotCell } from '#game/play/astrology/BoardSlotCell'
import type { BoardView } from '#game/play/astrology/BoardView'
import { AstrologyRichText } from '#game/play/astrology/LogView/AstrologyRichText'
import {
  Area,
  Button,
  Cell,
  Column,
  Effect,
  Frame,
  Image,
  ItemSpot,
  LinkText,
  Progress,
  press,
  priceCell,
  RedDot,
  RoundButton,
  Row,
  skin,
  Text,
} from '#kit'

/**
 * Distance from the middle to the centre of an outer slot. Neighbours are 2 × 360 × sin(22.5°),
 * about 275, apart, so bubbles 170 wide do not touch.
 */
const RADIUS = 360
/** The middle of the rings on the sky's picture. */
const MIDDLE = 113

/**
 * An outer slot: bubble picture at the back, then the particles, then the item. The effect sits in
 * an area of its own, so the cell can switch it through that node.
 */
const bubble = prefab(BoardSlotCell, view => (
  <Area width={170} height={170}>
    <Image ref={view.pao} width={176} height={176} />
    <Area node={view.changtailizi}>
      <Effect url="ui/astrology/tx/changtailizi" scale={1.05} />
    </Area>
    <ItemSpot node={view.coin} size={116} />
  </Area>
))

/**
 * The middle slot uses the same cell class as the outer ones but binds only `coin`; code in that
 * class can't count on `pao` or `changtailizi` being set here. The glow is 420 wide, larger than
 * the slot, and spills over its edges without reaching the bubbles, which begin 275 from the
 * middle.
 */
const wish = prefab(BoardSlotCell, view => (
  <Area width={230} height={230}>
    <Frame frame="glow" width={420} height={420} />
    <ItemSpot node={view.coin} size={210} />
  </Area>
))

/** What a draw costs, readable on the sky. */
const costCellOnSky = prefab(CostCell, view => (
  <Row gap={6} pad={[2, 20, 4, 12]} add={[skin('bubble')]}>
    <Image ref={view.icon} width={46} height={46} />
    <Text ref={view.labNum} size={26} />
  </Row>
))

/**
 * A pill with one line of clickable rich text, run by the component that is handed out through
 * `ref`.
 */
const LogLine = ({ ref }: { ref: Sink<AstrologyRichText> }): LayoutNode => {
  // These two references join parts of the same layout: the text below fills them and the
  // component on the row receives them. Each use of the line makes its own pair.
  const [label, links] = [local<RichText>(), local<RichTextClick>()]
  return (
    <Row centerX={0} top={104} pad={[8, 28]} add={[use(AstrologyRichText, { label, links }, ref), skin('bubble')]}>
      <LinkText ref={label} links={links} size={26} />
    </Row>
  )
}

/** All that the two boards share; what only one has comes as children. */
export const BoardPage = ({
  view,
  draw,
  children,
}: {
  /**
   * `kind` is left out because nothing in this layout binds it.
   */
  view: Omit<Fields<BoardView>, 'kind'>
  /** What a draw is called. */
  draw: string
  /**
   * Placed after the ring and before the bottom controls, so it may cover the slots but not the
   * buttons.
   */
  children?: Children
}): LayoutNode => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Effect ref={view.ui} url="ui/astrology/sky" />
    <LogLine ref={view.ement} />
    <Area y={MIDDLE}>
      {Array.from({ length: 8 }, (_, index) => {
        // Starts at the top and goes clockwise in steps of 45 degrees: index 0 gives a quarter
        // turn, which is straight up, index 2 gives 0, to the right, and index 4 points straight
        // down.
        const turn = Math.PI / 2 - (index / 8) * Math.PI * 2
        // Index 1, at 45 degrees, lands at about (255, 255). The order of `slots` is therefore
        // fixed: 0 to 7 run around the ring and 8 is the middle.
        return <Cell of={bubble} ref={view.slots[index]} x={Math.cos(turn) * RADIUS} y={Math.sin(turn) * RADIUS} />
      })}
      <Cell of={wish} ref={view.slots[8]} />
      <Area node={view.ani} />
    </Area>
    <RoundButton face="help" node={view.tips} right={20} top={8} />
    <Column node={view.wishLarderSpirit} right={20} top={130} width={150} add={[press(undefined, 1.08)]}>
      <Frame frame="round" />
      <Image url="img/kit/atlas/star_on" width={56} height={56} top={18} centerX={0} />
      <Text look="count" size={24}>
        我的心愿食灵
      </Text>
    </Column>
    {children}
    <Column centerX={0} bottom={28} gap={18}>
      <Column gap={6}>
        <Progress ref={view.progress} label={view.progressValue} width={620} height={42} />
        <Text ref={view.labTip} look="count" size={26} />
      </Column>
      <Row gap={20} cross="end">
        <Column gap={4}>
          <Cell of={costCellOnSky} ref={view.cost1} />
          <Button node={view.one} kind="quiet" width={290}>
            {`${draw}1次`}
          </Button>
        </Column>
        <Column gap={4}>
          <Row node={view.countDown} pad={[8, 20, 10, 20]} add={[skin('bubble')]}>
            <Text ref={view.downTime} size={26} />
          </Row>
          <Area node={view.refresh} width={236} height={104} add={[skin('buttonQuiet'), press()]}>
            <Area node={view.nopaid}>
              <Text look="buttonQuiet" y={5}>
                免费刷新
              </Text>
            </Area>
            <Area node={view.paid} y={5}>
              <Cell of={priceCell} ref={view.paidCost} />
            </Area>
            <RedDot node={view.dotRefresh} active={false} right={-2} top={-4} />
          </Area>
        </Column>
        <Column gap={4}>
          <Cell of={costCellOnSky} ref={view.cost10} />
          <Button node={view.ten} width={290} dot={view.dotTen}>
            {`${draw}10次`}
          </Button>
        </Column>
      </Row>
    </Column>
  </Area>
)
