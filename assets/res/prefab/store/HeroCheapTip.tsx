/*
 * Lays out a small item tip: icon, name and type in a row, with the description in a box
 * underneath.
 */
import { prefab } from '#engine'
import { STOHeroCheapTipView } from '#game/play/store/herocheap/STOHeroCheapTipView'
import { CloseHint, Column, ItemSpot, ListBox, Popup, Rich, Row, Text, TIP_WIDTH } from '#kit'

/**
 * The text width is the box width less its 28 of padding on either side, hence TIP_WIDTH - 56;
 * change the two together.
 */
export default prefab(STOHeroCheapTipView, view => (
  <Popup width={TIP_WIDTH + 112}>
    <Row width={TIP_WIDTH} gap={24}>
      <ItemSpot node={view.ctn} />
      <Column gap={12} cross="start">
        <Text ref={view.labName} look="heading" width={540} fit />
        <Text ref={view.labType} look="note" />
      </Column>
    </Row>
    <ListBox width={TIP_WIDTH} pad={[24, 28, 28, 28]} cross="start">
      <Rich ref={view.desc} width={TIP_WIDTH - 56} />
    </ListBox>
    <CloseHint />
  </Popup>
))
