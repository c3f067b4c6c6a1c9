/*
 * Provides the shop card and the overlays it is made of. The order of drawing matters: the cover
 * lies over the goods, with lock and sold-out tag above it, and the texts and buttons follow so
 * that they aren't faded. The two notes share one place, as do the price button and the timed one,
 * so the view has to show one of each pair.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { ShopCell } from '#game/play/shop/ShopCell'
import { Area, Button, Frame, ItemSpot, ListRow, PriceButton, palette, press, skin, Tag, Text } from '#kit'

/**
 * The size of a whole card; the cover takes its width from it too, 328 - 16 = 312.
 */
export const WIDTH = 328
export const HEIGHT = 404

/** Lies over goods that can't be bought now. */
export const Cover = ({ node }: { node: Sink<Node> }): LayoutNode => (
  <Area
    node={node}
    width={WIDTH - 16}
    height={204}
    y={14}
    color={palette.cream}
    opacity={150}
    add={[skin('whiteRound')]}
  />
)

/**
 * Lock and tag hang on one node, so they are shown or hidden together.
 */
export const Locked = ({ node }: { node: Sink<Node> }): LayoutNode => (
  <Area node={node} y={44}>
    <Frame frame="lock" width={64} height={64} />
    <Tag centerX={0} y={-56} color={palette.inkSoft}>
      未解锁
    </Tag>
  </Area>
)

/**
 * The tilt is on the outer node, so the tag turns with it.
 */
export const SoldOut = ({ node }: { node: Sink<Node> }): LayoutNode => (
  <Area node={node} y={44} angle={12}>
    <Tag centerX={0} color={palette.inkSoft}>
      售罄
    </Tag>
  </Area>
)

/**
 * Stands 8 above the card's top edge. The tag is pinned by its right side, so a longer text grows
 * to the left.
 */
export const Discount = ({ node, label }: { node: Sink<Node>; label: Sink<Label> }): LayoutNode => (
  <Area node={node} right={4} top={-8}>
    <Tag ref={label} right={0} top={0} color={palette.good} />
  </Area>
)

/** A card on the shelf: name, goods, limit, price. */
export const shopCell = prefab(ShopCell, view => (
  <ListRow width={WIDTH} height={HEIGHT}>
    <Area left={0} right={0} top={0} bottom={22} add={[skin('panel')]} />
    <Text ref={view.labName} size={28} width={280} fit align="center" top={22} centerX={0} />
    <Area node={view.goods} width={220} height={170} top={68} centerX={0} add={[press()]}>
      <ItemSpot node={view.ctn} size={152} />
    </Area>
    <Cover node={view.zhezhao} />
    <Locked node={view.suo} />
    <SoldOut node={view.shouqing} />
    <Text ref={view.tipsText} look="note" size={24} width={288} fit align="center" bottom={134} centerX={0} />
    <Text ref={view.viptxt} look="note" size={24} width={288} fit align="center" bottom={134} centerX={0} />
    <PriceButton ref={view.goumai} price={view.cost1} bottom={40} centerX={0} />
    <Button node={view.sqanniu} label={view.time} kind="quiet" size="small" width={240} bottom={40} centerX={0} />
    <Area node={view.chaozhi} left={4} top={-8}>
      <Tag left={0} top={0}>
        超值
      </Tag>
    </Area>
    <Discount node={view.zhekou} label={view.labZhekou} />
  </ListRow>
))
