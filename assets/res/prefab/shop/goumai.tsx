/*
 * Lays out the purchase popup from top to bottom: the item with its unit price, a stepper for the
 * amount, the total and the buy button. The unit price and the total are separate cells, so the
 * view has to refresh the total whenever the stepper changes.
 */
import { type LayoutNode, prefab } from '#engine'
import { GoumaiView } from '#game/play/shop/Goumai/GoumaiView'
import {
  Button,
  Cell,
  CloseHint,
  Column,
  costCell,
  ItemSpot,
  ListBox,
  Popup,
  priceCell,
  Row,
  Stepper,
  Text,
} from '#kit'

/**
 * Pushes the caption to the left and its child to the right of a 680 wide row, the same width as
 * the stepper above it.
 */
const Line = ({ caption, children }: { caption: string; children: LayoutNode }) => (
  <Row width={680} height={56} align="between">
    <Text look="note">{caption}</Text>
    {children}
  </Row>
)

/**
 * The name is held to 560 and set to fit, so a long one does not push the row past its 736.
 */
export default prefab(GoumaiView, view => (
  <Popup title="购买" width={848}>
    <Row width={736} gap={24}>
      <ItemSpot node={view.ctn} />
      <Column gap={12} cross="start">
        <Text ref={view.Name} look="heading" width={560} fit />
        <Row gap={8}>
          <Text look="note">单价：</Text>
          <Cell of={priceCell} ref={view.cost1} />
        </Row>
      </Column>
    </Row>
    <ListBox width={736} pad={[24, 24, 20, 24]} gap={16}>
      <Text look="note">购买数量：</Text>
      <Stepper ref={view.picker} width={680} />
    </ListBox>
    <Line caption="总价：">
      <Cell of={costCell} ref={view.cost} />
    </Line>
    <Button ref={view.goumaicg}>购买</Button>
    <CloseHint />
  </Popup>
))
