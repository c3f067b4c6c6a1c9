/*
 * Lays out a prize table popup in which each row pairs a name with a list of items.
 */
import { prefab } from '#engine'
import { SportsPrizeCell, SportsPrizeView } from '#game/play/sports/SportsPrizeView'
import { FullList, List, ListBox, ListRow, Popup, propCell, Text } from '#kit'

/**
 * 848 less the list's margins and side pads, 12 of each per side, leaves 800.
 */
const ROW = { width: 800, height: 152 }

/**
 * The name ends at 28 + 220 = 248, leaving 24 before the items.
 */
const prizeCell = prefab(SportsPrizeCell, view => (
  <ListRow {...ROW} frame="row">
    <Text ref={view.labName} look="heading" size={30} width={220} fit left={28} centerY={2} />
    <FullList ref={view.items} cell={propCell} gap={12} left={272} centerY={2} />
  </ListRow>
))

export default prefab(SportsPrizeView, view => (
  <Popup title={view.labTitle} close={view.btnClose}>
    <ListBox flow="free" width={848} height={900}>
      <List ref={view.list} cell={prizeCell} left={12} right={12} top={12} bottom={12} gap={8} pad={[4, 12]} />
    </ListBox>
  </Popup>
))
