/*
 * Builds a page with a picture and a figure on top and a list of star rows below. The page binds
 * the view's list to the row prefab, and each row in turn binds its own inner list to the pack
 * item prefab, so the sizes set here run through all three levels. Pieces that depend on state are
 * laid out together, often in the same spot, and the cells' code gets their nodes to show or hide
 * them.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import { ActCCallUpGiftItemCell } from '#game/play/activity/callUpGift/ActCCallUpGiftItemCell'
import type { ActCCallUpGiftView } from '#game/play/activity/callUpGift/ActCCallUpGiftView'
import { ActCCallUpGiftViewCell } from '#game/play/activity/callUpGift/ActCCallUpGiftViewCell'
import {
  Area,
  Frame,
  FullList,
  Image,
  ItemSpot,
  List,
  ListBox,
  ListRow,
  PayButton,
  palette,
  RedDot,
  RoundButton,
  Screen,
  skin,
  Text,
} from '#kit'
import { TimeLeft } from './parts'

/**
 * The height also sets the line between stars: each half is 200 / 2 = 100 tall, so a change here
 * keeps the line and the row in step.
 */
const ROW = { width: 1008, height: 200 }
/**
 * Side of the free item and of each pack item; the veil over a received item is 6 smaller, 110.
 */
const ITEM = 116
/** Where the line between the stars runs. */
const LINE = -416

/**
 * The empty slot with its plus lies under the item, and the search mark comes last so that it
 * stays on top at the corner.
 */
const packItem = prefab(ActCCallUpGiftItemCell, view => (
  <Area width={ITEM} height={ITEM}>
    <Area node={view.add} width={ITEM} height={ITEM} add={[skin('slot')]}>
      <Frame frame="plus" width={52} height={54} />
    </Area>
    <ItemSpot node={view.ctn} size={ITEM} />
    <Frame node={view.mark} frame="search" width={44} height={46} right={-8} top={-8} />
  </Area>
))

/**
 * Half of the line through a row, in a faint colour with a lit copy of the same size on top. The
 * lit part is a child, so hiding the whole half hides it as well.
 */
const Way = ({ node, light, y }: Record<'node' | 'light', Fields<ActCCallUpGiftViewCell>['up']> & { y: number }) => (
  <Area node={node} width={12} height={ROW.height / 2} x={LINE} y={y} color={palette.inkFaint} add={[skin('white')]}>
    <Area node={light} width={12} height={ROW.height / 2} color={palette.main} add={[skin('white')]} />
  </Area>
)

/**
 * The two halves of the line are centred at 50 and -50, so they cover 0 to 100 and -100 to 0 and
 * meet in the row's middle. The plates come after them and hide that joint. Both plates stand in
 * the same place: index 0 has the dull skin and index 1 the bright one, each with its own star
 * label, so the cell must fill the label that belongs to the plate it shows.
 */
const starRow = prefab(ActCCallUpGiftViewCell, view => (
  <ListRow {...ROW}>
    <Area left={150} right={0} top={6} bottom={6} add={[skin('panel')]} />
    <Way node={view.up} light={view.upLight} y={ROW.height / 4} />
    <Way node={view.down} light={view.downLight} y={-ROW.height / 4} />
    {[0, 1].map(reached => (
      <Area
        node={view.plates[reached]!}
        width={124}
        height={72}
        x={LINE}
        add={[skin(reached ? 'button' : 'buttonOff')]}
      >
        <Text ref={view.labStars[reached]!} look="button" size={28} y={4} />
      </Area>
    ))}
    <Text look="note" size={24} x={-270} y={70}>
      免费领取
    </Text>
    <ItemSpot node={view.free} size={ITEM} x={-270} y={-14} />
    <Area node={view.gotted} width={ITEM} height={ITEM} x={-270} y={-14}>
      <Frame frame="veil" width={ITEM - 6} height={ITEM - 6} opacity={130} />
      <Frame frame="tick" scale={1.2} />
    </Area>
    <RedDot node={view.freeDot} x={-218} y={38} />
    <Area width={3} height={130} color={palette.inkFaint} opacity={120} x={-190} add={[skin('white')]} />
    <Text look="note" size={24} x={20} y={70}>
      专属礼包
    </Text>
    <FullList ref={view.list} cell={packItem} gap={14} x={20} y={-14} />
    <Text ref={view.labLimit} look="note" size={24} x={370} y={60} />
    <PayButton ref={view.btnBuy} x={370} y={-14} />
  </ListRow>
))

/**
 * Just what the page binds; of `titles` only the first entry is used.
 */
type StarView = Pick<Fields<ActCCallUpGiftView>, 'bg' | 'role' | 'titles' | 'labTime' | 'list' | 'btnTip' | 'btnBack'>

interface StarPageProps {
  view: StarView
  title: string
  /** What stands between the picture and the stars, and from where on they stand. */
  children?: LayoutNode | LayoutNode[]
  /**
   * Distance from the top of the screen to the star list. The picture starts at 80 and is `top` -
   * 60 high, so it ends 20 below the list's upper edge and leaves no gap: with 700 it is 640 high
   * and ends at 720.
   */
  top: number
}

/** A hero before a coloured ground, and below it what each of its stars brings. */
export const StarPage = ({ view, title, children, top }: StarPageProps): LayoutNode => (
  <Screen>
    <Image ref={view.bg} left={0} right={0} top={80} height={top - 60} />
    <Area x={250} top={400}>
      <Image ref={view.role} />
    </Area>
    <Text ref={view.titles[0]!} look="title" size={68} left={40} top={170}>
      {title}
    </Text>
    <TimeLeft ref={view.labTime} left={40} top={270} />
    <RoundButton face="help" node={view.btnTip} right={20} top={156} />
    {children}
    <ListBox flow="free" left={12} right={12} top={top} bottom={140}>
      <List ref={view.list} cell={starRow} left={12} right={12} top={10} bottom={12} pad={[8, 0, 8, 12]} />
    </ListBox>
    <RoundButton face="back" node={view.btnBack} left={16} bottom={24} />
  </Screen>
)
