/*
 * Lays out the currency shop: a VIP progress bar on top, two tabs, and under them a grid of offers
 * for each tab. Both grids come from one builder and share the offer cell, but each is bound to
 * its own panel class. The tabs drive the pages through view.tab, and the VIP bar is bound to a
 * class of its own.
 */
import { Include, type PrefabLayout, prefab } from '#engine'
import { STOShopDiamondPannel } from '#game/play/store/shop/STOShopDiamondPannel'
import { STOShopGlassPannel } from '#game/play/store/shop/STOShopGlassPannel'
import { STOShopPannelListCell } from '#game/play/store/shop/STOShopPannelListCell'
import { STOShopView } from '#game/play/store/shop/STOShopView'
import { STOVIPBar } from '#game/play/store/vip/STOVIPBar'
import { Area, Cell, Image, List, ListBox, ListRow, Progress, press, Row, skin, TabPages, Tabs, Tag, Text } from '#kit'

/**
 * The whole cell takes the tap. The price area merely wears the button skin and has no press of
 * its own. Two cells of 504 with a gap of 8 take 1016 of the 1032 wide grid, leaving 8 on each
 * side.
 */
const offer = prefab(STOShopPannelListCell, view => (
  <ListRow width={504} height={398} frame="panel" add={[press()]}>
    <Image ref={view.icon} width={254} height={208} top={12} centerX={0} />
    <Row gap={6} top={224} centerX={0}>
      <Image ref={view.gotIcon} width={52} height={52} />
      <Text ref={view.gotNum} look="number" size={36} />
    </Row>
    <Area width={288} height={92} bottom={28} centerX={0} add={[skin('button')]}>
      <Row gap={6} y={5}>
        <Image ref={view.costIcon} width={48} height={48} />
        <Text ref={view.costNum} look="button" />
      </Row>
    </Area>
    <Area node={view.first} left={4} top={-8}>
      <Tag left={0} top={0}>
        首兑
      </Tag>
    </Area>
  </ListRow>
))

/** How far it is to the next VIP level. */
const vipBar = prefab(STOVIPBar, view => (
  <Area width={1032} height={160} add={[skin('panel')]}>
    <Image url="img/store/icon/vip" width={104} height={104} left={28} centerY={4} />
    <Text ref={view.labLevel} look="heading" left={148} top={30} />
    <Progress ref={view.bar} label={view.labBar} width={400} height={36} left={148} bottom={36} />
    <Area node={view.layer} right={36} centerY={2} width={400} height={60}>
      <Row gap={6} right={0} centerY={0}>
        <Text look="note">再购买</Text>
        <Text ref={view.labCount} look="number" size={32} />
        <Image url="img/icon/itemcut-diamond_blueS" width={40} height={40} />
        <Text look="note">可达到</Text>
        <Text ref={view.labNext} />
      </Row>
    </Area>
  </Area>
))

/**
 * The layout is typed against the diamond panel and the result is cast back to the class passed
 * in, so at run time the given class is the one bound. The casts hide mismatches: both panel
 * classes must keep a list field that takes the offer cell.
 */
const page = <V extends STOShopDiamondPannel | STOShopGlassPannel>(type: new () => V, note: string) =>
  prefab(type as new () => STOShopDiamondPannel, view => (
    <Area left={0} right={0} top={0} bottom={0}>
      <List ref={view.list} cell={offer} left={12} right={12} top={12} bottom={56} gap={[10, 8]} pad={[14, 0, 14, 8]} />
      <Text look="note" size={24} bottom={16} centerX={0}>
        {note}
      </Text>
    </Area>
  )) as unknown as PrefabLayout<V>
/**
 * The note is the sole visible difference between the two layouts; everything else is set by the
 * panel classes.
 */
const [diamonds, shards] = [
  page(STOShopDiamondPannel, '一次买得越多，送得越多'),
  page(STOShopGlassPannel, '每一档第一次兑换，都送双份'),
]

/**
 * Labels and included pages are matched by position, so reordering one without the other would
 * open the wrong shop. The VIP bar and the pages have no ref, so this view gets no field for them
 * and their own classes do the filling.
 */
export default prefab(STOShopView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Cell of={vipBar} top={20} centerX={0} />
    <Tabs ref={view.tab} labels={['钻石充值', '碎钻兑换']} width={620} top={200} centerX={0} />
    <ListBox flow="free" left={12} right={12} top={292} bottom={12}>
      <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
        <Include prefab={diamonds} />
        <Include prefab={shards} />
      </TabPages>
    </ListBox>
  </Area>
))
