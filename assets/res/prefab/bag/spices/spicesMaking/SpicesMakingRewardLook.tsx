/*
 * Previews workshop rewards as a grid of named items under a strip of tabs. The view fills both
 * the tabs and the list.
 */
import { prefab } from '#engine'
import {
  SpicesMakingRewardLookCell,
  SpicesMakingRewardLookView,
} from '#game/play/bag/spices/making/SpicesMakingRewardLookView'
import { ItemSpot, List, ListBox, ListRow, NamedTabs, Popup, Text } from '#kit'

const WIDTH = 880
/**
 * Five cells make up the width, 5 × 176 = 880, and the list is four cells high, 800.
 */
const CELL = { width: 176, height: 200 }

const cell = prefab(SpicesMakingRewardLookCell, view => (
  <ListRow {...CELL}>
    <ItemSpot node={view.icon} top={8} centerX={0} />
    <Text ref={view.labName} look="note" bottom={8} centerX={0} />
  </ListRow>
))

export default prefab(SpicesMakingRewardLookView, view => (
  <Popup title="奖励预览" close={view.close} width={WIDTH + 112} gap={16}>
    <NamedTabs ref={view.tab} tabWidth={168} gap={10} />
    <ListBox>
      <List ref={view.list} cell={cell} width={WIDTH} height={4 * CELL.height} renderMax={10} />
    </ListBox>
  </Popup>
))
