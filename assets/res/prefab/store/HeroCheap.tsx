/*
 * Lays out the daily hero offer page: artwork with a wished-for hero and a free gift on top, three
 * gift cards below, and a buy-all button at the foot. The main view receives the page's own parts,
 * while each card is bound to its own class and lists its rewards with the gift cell. Two
 * countdowns share one small helper.
 */
import { type LayoutNode, prefab, type Sink, use } from '#engine'
import { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { STOHeroCheapCell } from '#game/play/store/herocheap/STOHeroCheapCell'
import { CheapGiftCard, STOHeroCheapView } from '#game/play/store/herocheap/STOHeroCheapView'
import {
  Area,
  Button,
  Cell,
  Column,
  Frame,
  Image,
  ItemSpot,
  List,
  PayButton,
  palette,
  press,
  Rich,
  RoundButton,
  Row,
  skin,
  Text,
  Veil,
} from '#kit'

/**
 * The real and fake layers fill the same 112 square, so the cell class picks which one shows. The
 * glow is 150 wide and reaches 19 past the cell on each side.
 */
const gift = prefab(STOHeroCheapCell, view => (
  <Area width={112} height={112}>
    <Area node={view.real} width={112} height={112}>
      <ItemSpot node={view.realCtx} size={108} />
    </Area>
    <Area node={view.fake} width={112} height={112}>
      <Frame frame="glow" width={150} height={150} opacity={160} />
      <ItemSpot node={view.fakeCtx} size={108} />
    </Area>
  </Area>
))

/**
 * Four gift cells of 112 with gaps of 10 and the padding need 498 of the 520 wide list; a fifth
 * brings it to 620 and has to be scrolled to.
 */
const card = prefab(CheapGiftCard, view => (
  <Area width={1032} height={220} add={[skin('panel')]}>
    <Column left={32} centerY={2} cross="start" gap={8}>
      <Text ref={view.title} look="heading" />
      <Text look="note">日限购1次</Text>
    </Column>
    <List ref={view.list} cell={gift} horizontal width={520} height={136} gap={10} pad={10} x={20} y={2} />
    <PayButton ref={view.btnBuy} right={28} centerY={2} />
  </Area>
))

/**
 * The ref goes to the attached LabelCountDown and not to the Rich text, so the view's field holds
 * the component that runs the countdown.
 */
const Time = ({ ref }: { ref: Sink<LabelCountDown> }): LayoutNode => (
  <Rich look="onDark" size={26} add={[use(LabelCountDown, {}, ref)]} />
)

/**
 * The three cards start at 612, 852 and 1092; each is 220 high, so 20 stays free between them. The
 * view must offer a cards entry for each index, as the exclamation mark only quiets the compiler.
 * The wish and free areas are plain areas made tappable by press(), and in the wish slot the plus
 * lies beneath the item, so a chosen hero covers it.
 */
export default prefab(STOHeroCheapView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/store/cheap" left={0} right={0} top={-40} height={680} />
    <RoundButton face="help" node={view.btnRule} right={20} top={20} />
    <Column left={32} top={28} cross="start" gap={12}>
      <Text look="title" size={56}>
        点谁来谁
      </Text>
      <Veil>
        <Time ref={view.labTime} />
      </Veil>
    </Column>
    <Area node={view.wish} width={240} height={280} x={0} top={200} add={[press()]}>
      <Area width={200} height={200} top={0} centerX={0} add={[skin('slot')]}>
        <Frame frame="plus" width={72} height={76} />
        <ItemSpot node={view.wishCtx} size={188} />
      </Area>
      <Text look="count" size={30} bottom={20} centerX={0}>
        选择食灵
      </Text>
    </Area>
    <Area node={view.free} width={180} height={220} x={-360} top={240} add={[press()]}>
      <ItemSpot node={view.freeCtx} size={140} top={0} centerX={0} />
      <Frame node={view.iconGotted} frame="tick" scale={1.4} top={48} centerX={0} />
      <Text look="count" bottom={28} centerX={0}>
        免费领取
      </Text>
    </Area>
    <Column x={370} top={236} gap={16}>
      <Button kind="quiet" size="small" node={view.btnSign}>
        每日签到
      </Button>
      <Button kind="quiet" size="small" node={view.btnRecharge}>
        每日充值
      </Button>
    </Column>
    <Veil centerX={0} top={520}>
      <Text look="onDark" size={26}>
        今日礼包
      </Text>
      <Time ref={view.labDay} />
    </Veil>
    {[0, 1, 2].map(index => (
      <Cell of={card} ref={view.cards[index]!} centerX={0} top={612 + index * 240} />
    ))}
    <Row bottom={24} centerX={0} gap={28}>
      <Text ref={view.labFull} look="note" color={palette.inkSoft} />
      <Button ref={view.btnAll} label={view.labAll} width={400} />
    </Row>
  </Area>
))
