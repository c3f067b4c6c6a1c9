/*
 * Lays out the purchase popup: the item with its unit price and limit, a stepper for the amount,
 * then the total and the buttons.
 */
import { prefab } from '#engine'
import { GuildShopBuyView } from '#game/play/guild/shop/GuildShopBuyView'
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
  Rich,
  Row,
  Stepper,
  Text,
} from '#kit'

/**
 * Unit price and total are two separate cells, so a change of the stepper has to be carried into
 * view.total by the view. The popup gets no close handler of its own; btnClose is the return
 * button beside the buy button.
 */
export default prefab(GuildShopBuyView, view => (
  <Popup title="购买" width={848}>
    <Row width={736} gap={24}>
      <ItemSpot node={view.ctn} />
      <Column gap={8} cross="start">
        <Text ref={view.labName} look="heading" width={560} fit />
        <Row gap={8}>
          <Text look="note">单价:</Text>
          <Cell of={priceCell} ref={view.price} />
        </Row>
        <Text ref={view.labLimit} look="note" />
      </Column>
    </Row>
    <Rich ref={view.labShort} look="note" />
    <ListBox width={736} pad={[24, 24, 20, 24]}>
      <Stepper ref={view.picker} width={680} />
    </ListBox>
    <Row gap={12}>
      <Text look="note">总价：</Text>
      <Cell of={costCell} ref={view.total} />
    </Row>
    <Row gap={40}>
      <Button node={view.btnClose} kind="quiet">
        返回
      </Button>
      <Button node={view.btnBuy}>购买</Button>
    </Row>
    <CloseHint />
  </Popup>
))
