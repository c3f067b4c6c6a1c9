/*
 * Lays out a gift's contents as a scrolling grid, with a rule text and two buttons below. An entry
 * shows the item, its name and a chance text.
 */
import { prefab } from '#engine'
import { PropGiftViewCell } from '#game/play/bag/prop/PropGiftViewCell'
import { PropGiftViewView } from '#game/play/bag/prop/PropGiftViewView'
import { Area, Button, CloseHint, ItemSpot, List, ListBox, Popup, Row, Text } from '#kit'
import { LIST, SLOT } from '../../bag/choose'

/**
 * The height after the spread overrides the one in SLOT, adding 32 for the chance line, which sits
 * 36 below the name.
 */
const entry = prefab(PropGiftViewCell, view => (
  <Area {...SLOT} height={SLOT.height + 32}>
    <ItemSpot node={view.ctn} top={4} centerX={0} />
    <Text ref={view.labName} look="note" width={168} fit align="center" top={152} centerX={0} />
    <Text ref={view.labChance} size={26} top={188} centerX={0} />
  </Area>
))

/**
 * Here too the height must follow the LIST spread, or the shared value would win.
 */
export default prefab(PropGiftViewView, view => (
  <Popup title={view.labTitle} width={848}>
    <ListBox>
      <List ref={view.list} center={view.autoCenter} cell={entry} {...LIST} height={696} />
    </ListBox>
    <Text ref={view.labRule} look="note" />
    <Row gap={24}>
      <Button ref={view.btnSure} kind="quiet">
        确定
      </Button>
      <Button ref={view.btnOpen}>开启礼包</Button>
    </Row>
    <CloseHint />
  </Popup>
))
