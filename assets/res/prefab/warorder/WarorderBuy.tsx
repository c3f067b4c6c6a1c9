/*
 * Offers two versions of the war order in one popup, each as a panel with a title, a line of
 * explanation, a list of rewards, a buy button and a price. Both go through the same `Offer`
 * component, which takes the view's fields as sinks, so the view can fill either panel without
 * knowing its layout.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { List as ListPart } from '#game/base/ui/comp/List'
import { WarorderBuyView } from '#game/play/warorder/buy/WarorderBuyView'
import { Area, Button, CloseHint, List, Panel, Popup, propCell, Row, Text } from '#kit'

/**
 * Connects one panel to the view: the sinks name the fields that receive its parts, the rest is
 * fixed content.
 */
interface OfferProps {
  /**
   * Receives the whole panel, so the view can show or hide an offer as one.
   */
  node: Sink<Node>
  title: Sink<Label>
  price: Sink<Label>
  /** How many levels come at once, and what holds it. */
  level: Sink<Label>
  /**
   * Receives the row around the level text. Just the basic offer passes it; the row is built
   * either way.
   */
  levelNode?: Sink<Node>
  /**
   * Receives the list, to be fed with item records by the view.
   */
  list: Sink<ListPart<ItemRecord>>
  button: Sink<Node>
  /** What the button says before the price. */
  buy: string
  /**
   * The explanation between the title row and the rewards; the advanced offer puts an extra label
   * at its right end.
   */
  children: LayoutNode
}

/**
 * The panel is 848 wide and its content 780, which leaves 34 at either side. The rewards run
 * sideways in a strip 132 high, so after a pad of 10 above and below 112 is left for an item.
 */
const Offer = ({ node, title, price, level, levelNode, list, button, buy, children }: OfferProps): LayoutNode => (
  <Panel node={node} width={848}>
    <Row width={780} align="between">
      <Text ref={title} look="heading" size={40} />
      <Row node={levelNode}>
        <Text ref={level} look="good" />
      </Row>
    </Row>
    {children}
    <List ref={list} cell={propCell} horizontal nested width={780} height={132} gap={14} pad={10} />
    <Button node={button} width={340}>
      {buy}
    </Button>
    <Text ref={price} look="number" />
  </Panel>
)

/**
 * Both explanations sit in an area of the same 780 by 40, which keeps the two panels alike
 * although the second holds one label more.
 */
export default prefab(WarorderBuyView, view => (
  <Popup title="购买战令" close={view.btnClose}>
    <Offer
      node={view.baseOrder}
      title={view.labBaseTitle}
      price={view.labBasePrice}
      level={view.labBaseLevel}
      levelNode={view.baseLevel}
      list={view.baseList}
      button={view.btnBase}
      buy="普通购买"
    >
      <Area width={780} height={40}>
        <Text look="note" left={0} centerY={0}>
          解锁普通战令，立即获得以下奖励
        </Text>
      </Area>
    </Offer>
    <Offer
      node={view.adOrder}
      title={view.labAdTitle}
      price={view.labAdPrice}
      level={view.labAdLevel}
      list={view.adList}
      button={view.btnAd}
      buy="进阶购买"
    >
      <Area width={780} height={40}>
        <Text look="note" left={0} centerY={0}>
          解锁豪华战令，立即获得以下奖励
        </Text>
        <Text ref={view.adUnlockLab} look="good" size={26} right={0} centerY={0}>
          含基础奖励
        </Text>
      </Area>
    </Offer>
    <CloseHint />
  </Popup>
))
