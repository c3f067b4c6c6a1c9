/*
 * Lays out the guild shop screen: a decorated header with the player's money, a list of goods and
 * a bottom bar with two tabs. Both tabs share the one list, since there are no separate pages
 * here; the view gets the tab and the list and has to fill the list to match. The size and
 * overlays of a goods cell come from the common shop parts.
 */
import { prefab } from '#engine'
import { GuildShopCell } from '#game/play/guild/shop/GuildShopCell'
import { GuildShopView } from '#game/play/guild/shop/GuildShopView'
import {
  Area,
  Bubble,
  Cell,
  Effect,
  Frame,
  ItemSpot,
  List,
  ListBox,
  ListRow,
  NavBar,
  ownedCellOnDark,
  PriceButton,
  palette,
  press,
  Screen,
  skin,
  Tabs,
  Text,
} from '#kit'
import { Cover, Discount, HEIGHT, Locked, SoldOut, WIDTH } from '../../shop/goods'

/**
 * Cover, Locked, SoldOut and Discount are separate nodes, so the view can switch one without
 * touching the others. In the limit bar the opacity of 26 sits on a background that is a sibling
 * of the text, which keeps the text itself from fading.
 */
const goodsCell = prefab(GuildShopCell, view => (
  <ListRow width={WIDTH} height={HEIGHT}>
    <Area left={0} right={0} top={0} bottom={22} add={[skin('panel')]} />
    <Text ref={view.labTop} size={28} width={280} fit align="center" top={22} centerX={0} />
    <ItemSpot node={view.ctn} size={152} top={76} centerX={0} />
    <Cover node={view.cover} />
    <Locked node={view.lock} />
    <SoldOut node={view.soldOut} />
    <Area node={view.limitBar} width={232} height={40} bottom={138} centerX={0}>
      <Area left={0} right={0} top={0} bottom={0} color={palette.shade} opacity={26} add={[skin('whiteRound')]} />
      <Text ref={view.labLimit} look="note" size={24} />
    </Area>
    <PriceButton ref={view.btnBuy} price={view.cost} bottom={40} centerX={0} />
    <Discount node={view.discount} label={view.labDiscount} />
  </ListRow>
))

/**
 * The list box begins at 300, exactly where the header area ends, and keeps 158 free at the bottom
 * for the bar; change the header height and the box top together.
 */
export default prefab(GuildShopView, view => (
  <Screen title="协会宝库" topBar background="img/guild/hall">
    <Area left={0} right={0} top={0} height={300}>
      <Effect url="40500/kanban" scale={0.5} x={-330} y={-140} />
      <Bubble arrow="none" width={560} x={150} y={36}>
        <Text width={496}>洗一只碗，记一笔账。账攒够了，柜子里的随便挑。</Text>
      </Bubble>
      <Area width={280} height={60} x={150} y={-92} add={[skin('currency')]}>
        <Cell of={ownedCellOnDark} ref={view.money} centerX={-16} centerY={0} />
        <Frame frame="plus" node={view.btnMore} width={50} height={52} right={-6} centerY={-1} add={[press()]} />
      </Area>
    </Area>
    <ListBox flow="free" left={12} right={12} top={300} bottom={158}>
      <List
        ref={view.list}
        cell={goodsCell}
        left={12}
        right={12}
        top={8}
        bottom={14}
        gap={[16, 0]}
        pad={[16, 0, 24, 8]}
      />
    </ListBox>
    <NavBar back={view.btnClose} pad={[0, 0, 0, 104]}>
      <Tabs ref={view.tab} kind="nav" labels={['宝库', '天赋书屋']} />
    </NavBar>
  </Screen>
))
