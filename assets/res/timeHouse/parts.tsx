/*
 * Holds the parts from which the tabs of the time house are put together. Stage and Chosen share
 * the upper area, Heroes is the list to pick from below it, and Refund and BeginButton show what a
 * hero's new beginning gives back and costs. They take only the view fields they bind, or single
 * refs where those are not part of the view type, so different tabs can reuse them.
 */
import {
  type Fields,
  type Label,
  type LayoutNode,
  local,
  type Node,
  prefab,
  type RichText,
  type Sink,
  use,
} from '#engine'
import type { RefundView } from '#game/play/timeHouse/begin/RefundView'
import { HeroDetails } from '#game/play/timeHouse/HeroDetails'
import { HeroPickCell } from '#game/play/timeHouse/HeroPickCell'
import { ItemPopCell } from '#game/play/timeHouse/ItemPopCell'
import { SpeechBubble } from '#game/play/timeHouse/SpeechBubble'
import type { TimeHousePanel } from '#game/play/timeHouse/TimeHousePanel'
import type { HeroSelectEntry } from '#game/play/timeHouse/TimeHouseTool'
import {
  Area,
  Bubble,
  Cell,
  type CellProps,
  Column,
  Effect,
  Empty,
  Frame,
  Image,
  ItemSpot,
  List,
  ListRow,
  press,
  priceCell,
  Rich,
  RoundButton,
  Row,
  skin,
  Text,
} from '#kit'

/** Where the list begins, below the stage and the filter, and where the tabs' buttons stand. */
export const listTop = 776
/**
 * Measured from the bottom edge, unlike listTop. A tab that puts a button here has to end its list
 * above foot plus the button's height.
 */
export const foot = 166

interface StageProps {
  view: Pick<Fields<TimeHousePanel>, 'juese' | 'dh' | 'tipsBtn'>
}

/** The host of the house, who talks until somebody takes the stage. */
export const Stage = ({ view }: StageProps): LayoutNode => {
  // Joins the bubble's text to the SpeechBubble part on the same bubble, which writes into it; the
  // view gets just the part itself, through dh.
  const text = local<Label>()
  return (
    <Area left={0} right={0} top={136} height={500}>
      <Area node={view.juese} left={250} bottom={20}>
        <Area name="appear">
          <Image url="img/city/atlas/shade" width={300} height={66} />
          <Effect url="60300/battle" scale={1.9} />
        </Area>
      </Area>
      <Bubble
        arrow="none"
        width={460}
        left={470}
        top={70}
        anchorX={0}
        anchorY={0.5}
        add={[use(SpeechBubble, { text }, view.dh)]}
      >
        <Text ref={text} width={396} />
      </Bubble>
      <RoundButton face="help" node={view.tipsBtn} right={24} top={24} />
    </Area>
  )
}

/**
 * Starts inactive, so the stage is free for the host until a hero is shown. With Chosen's top of
 * 156 it ends at 626, inside the stage, which spans 136 to 636. Five star images are laid out
 * whatever the hero has; they overlap by 4, which makes the row 5 * 40 - 4 * 4 = 184 wide.
 */
const heroDetails = prefab(HeroDetails, view => (
  <Area width={560} height={470} active={false}>
    <Area name="background" width={560} height={470}>
      <Area x={0} y={-150}>
        <Image url="img/city/atlas/shade" width={320} height={70} />
        <Effect ref={view.model} scale={2} />
      </Area>
      <Row bottom={0} centerX={0} pad={[4, 24, 8, 24]} gap={12} add={[skin('veil')]}>
        <Image ref={view.camp} width={48} height={48} />
        <Text ref={view.title} look="onDark" size={32} />
        <Row gap={-4}>
          {[0, 1, 2, 3, 4].map(index => (
            <Image ref={view.stars[index]} width={40} height={40} />
          ))}
        </Row>
      </Row>
    </Area>
  </Area>
))

/** The chosen hero on the stage. */
export const Chosen = (props: Omit<CellProps<HeroDetails>, 'of'>): LayoutNode => (
  <Cell of={heroDetails} top={156} centerX={0} {...props} />
)

const HERO = 148

/**
 * The mask comes after the item so that its veil and tick lie over it; the veil is 8 smaller and
 * leaves a border of 4. The lock is outside the mask, so a hero can be shown locked without being
 * marked as picked. Both start hidden.
 */
const heroCell = prefab(HeroPickCell, view => (
  <ListRow width={HERO} height={HERO}>
    <ItemSpot node={view.ctn} size={HERO} />
    <Area node={view.mask} active={false} width={HERO} height={HERO}>
      <Frame frame="veil" width={HERO - 8} height={HERO - 8} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
    <Frame frame="lock" node={view.lock} active={false} right={6} bottom={6} />
  </ListRow>
))

/** The ground that a tab's list lies on. */
export const Tray = ({ bottom, children }: { bottom: number; children: LayoutNode[] }): LayoutNode => (
  <Area left={24} right={24} top={listTop - 8} bottom={bottom} add={[skin('panel')]}>
    {children}
  </Area>
)

interface HeroesProps {
  view: Pick<Fields<TimeHousePanel<HeroSelectEntry>>, 'list' | 'Nothing'>
  /**
   * Where the tray ends, counted from the bottom; the caller must leave room there for its own
   * buttons. The top is fixed by listTop, less 8 for the tray's edge.
   */
  bottom: number
}

/** Heroes to choose from. */
export const Heroes = ({ view, bottom }: HeroesProps): LayoutNode => (
  <Tray bottom={bottom}>
    <List ref={view.list} cell={heroCell} gap={12} pad={[16, 12]} left={24} right={24} top={16} bottom={24} />
    <Empty node={view.Nothing}>什么都没有</Empty>
  </Tray>
)

/**
 * The item itself carries the name "appear", so the outer area keeps the cell's place while the
 * item is animated.
 */
export const refundCell = prefab(ItemPopCell, view => (
  <Area width={136} height={136}>
    <ItemSpot name="appear" node={view.ctn} size={136} />
  </Area>
))

interface RefundProps {
  /**
   * The list has its own centre ref next to it, as the view handles the two together. Inside the
   * padding it is 784 wide: five cells with their gaps take 744, a sixth would need 896.
   */
  view: Pick<Fields<RefundView<never>>, 'list' | 'center' | 'lockText'>
  /**
   * The line above the list, passed by itself since it is not among the fields picked from the
   * view.
   */
  explain: Sink<RichText>
}

/** What comes back, and which locks are lifted. */
export const Refund = ({ view, explain }: RefundProps): LayoutNode => (
  <Column gap={20}>
    <Rich ref={explain} width={820} align="center" size={28} />
    <Area width={840} height={472} add={[skin('list')]}>
      <List ref={view.list} center={view.center} cell={refundCell} width={824} height={456} gap={16} pad={20} />
    </Area>
    <Rich ref={view.lockText} width={820} align="center" size={26} />
  </Column>
)

interface BeginProps {
  /**
   * The two text nodes lie on the same spot of the button, so the view has to keep just one of
   * them active. With act 重生 they read 免费重生 and 重生.
   */
  view: Pick<Fields<RefundView<never>>, 'cost' | 'textNode' | 'paidNode'>
  /**
   * Receives the button's own node, without the price above it, so hiding or pressing it does not
   * involve the cost.
   */
  node: Sink<Node>
  /** What is done: 重生, 回退. */
  act: string
}

/** The button that a hero begins anew with, below its price; without one it says so. */
export const BeginButton = ({ view, node, act }: BeginProps): LayoutNode => (
  <Column gap={12}>
    <Cell of={priceCell} ref={view.cost} />
    <Area node={node} width={320} height={116} add={[skin('button'), press()]}>
      <Text node={view.textNode} look="button" size={38} y={5}>
        {`免费${act}`}
      </Text>
      <Text node={view.paidNode} look="button" size={38} y={5}>
        {act}
      </Text>
    </Area>
  </Column>
)
