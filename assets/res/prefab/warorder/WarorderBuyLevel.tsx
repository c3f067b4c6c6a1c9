/*
 * Lets the player choose how many levels to buy: the stepper picks the number, while the view
 * writes the two rich lines, the reward list and the cost.
 */
import { prefab } from '#engine'
import { WarorderBuyLevelView } from '#game/play/warorder/buy/WarorderBuyLevelView'
import { Button, Cell, List, ListBox, Popup, priceCell, propCell, Rich, Row, Stepper } from '#kit'

/**
 * The cost is a separate cell handed to the view, so it can be refreshed whenever the stepper
 * changes without rebuilding the popup.
 */
export default prefab(WarorderBuyLevelView, view => (
  <Popup title="购买等级" close={view.btnClose}>
    <Rich ref={view.rtRewards} />
    <ListBox>
      <List ref={view.list} cell={propCell} width={816} height={380} gap={14} pad={12} />
    </ListBox>
    <Rich ref={view.rtBuy} />
    <Stepper ref={view.picker} />
    <Cell of={priceCell} ref={view.cost} />
    <Row gap={40}>
      <Button node={view.btnCancel} kind="quiet">
        取消
      </Button>
      <Button node={view.btnBuy}>购买</Button>
    </Row>
  </Popup>
))
