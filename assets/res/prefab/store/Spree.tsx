/*
 * Lays out the gift pack pages of the store: tabs on top, and for each tab a banner with a
 * countdown over a list of packs. One page layout serves all the tabs, with banner picture, time
 * and packs supplied by the page class. Each pack row shows its contents on the left and the price
 * on the right.
 */
import { prefab } from '#engine'
import { STOSpreeListCell } from '#game/play/store/spree/STOSpreeListCell'
import { STOSpreePannel } from '#game/play/store/spree/STOSpreePannel'
import { STOSpreeView } from '#game/play/store/spree/STOSpreeView'
import {
  Area,
  CountDown,
  GrowingPages,
  Image,
  List,
  ListBox,
  ListRow,
  NamedTabs,
  PriceButton,
  palette,
  RedDot,
  Row,
  Tag,
  Text,
  Veil,
} from '#kit'
import { offerItem } from '../../store/parts'

/**
 * The red dot has its own area, with the same right and centerY as the price button, and comes
 * after it so that it is drawn on top; move both together. The old price, discount tag and VIP tag
 * are each wrapped in a node, so the row can drop any of them whole.
 */
const goods = prefab(STOSpreeListCell, view => (
  <ListRow width={1008} height={236} frame="panel">
    <List
      ref={view.list}
      cell={offerItem}
      horizontal
      nested
      width={660}
      height={148}
      gap={14}
      pad={12}
      left={24}
      centerY={18}
    />
    <Text ref={view.labLast} look="note" size={24} left={40} bottom={28} />
    <Row node={view.oldPrice} gap={2} right={48} top={28}>
      <Text look="note" size={24}>
        原价:
      </Text>
      <Image ref={view.oldIcon} width={36} height={36} />
      <Text ref={view.labOld} look="note" size={24} />
    </Row>
    <PriceButton ref={view.btnBuy} price={view.cost} label={view.labPrice} right={28} centerY={-8} />
    <Area width={240} height={84} right={28} centerY={-8}>
      <RedDot node={view.dot} right={-2} top={-4} />
    </Area>
    <Area node={view.zhekou} left={4} top={-6}>
      <Tag ref={view.labZhekou} left={0} top={0} />
    </Area>
    <Area node={view.vip} right={4} top={-6}>
      <Tag ref={view.labVip} right={0} top={0} color={palette.mainDeep} />
    </Area>
  </ListRow>
))

/**
 * The banner has no url here, so the page class must supply the picture. It ends at 300 and the
 * list box starts at 312; a taller banner needs the box moved down too.
 */
const page = prefab(STOSpreePannel, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Image ref={view.bg} left={20} right={20} height={300} top={0} />
    <Veil left={44} top={216}>
      <CountDown ref={view.labTime} look="onDark" />
    </Veil>
    <ListBox flow="free" left={12} right={12} top={312} bottom={12}>
      <List ref={view.list} cell={goods} left={12} right={12} top={10} bottom={12} gap={14} pad={[14, 0, 14, 12]} />
    </ListBox>
  </Area>
))

/**
 * GrowingPages gets no written-out children, so each page is built from the page prefab.
 */
export default prefab(STOSpreeView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <NamedTabs ref={view.tab} tabWidth={236} top={20} centerX={0} />
    <GrowingPages ref={view.pages} tab={view.tab} page={page} left={0} right={0} top={116} bottom={0} />
  </Area>
))
