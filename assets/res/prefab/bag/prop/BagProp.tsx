/*
 * Fills the shared bag grid with prop cells, which add a red dot to the item.
 */
import { prefab } from '#engine'
import { BagPropCell, BagPropView } from '#game/play/bag/prop/BagPropView'
import { ItemSpot, ListRow, RedDot } from '#kit'
import { BagGrid, CELL } from '../../../bag/page'

/**
 * Square, since no bar stands below the item.
 */
const cell = prefab(BagPropCell, view => (
  <ListRow width={CELL} height={CELL}>
    <ItemSpot node={view.ctn} size={160} />
    <RedDot node={view.dot} right={6} top={4} />
  </ListRow>
))

export default prefab(BagPropView, view => <BagGrid view={view} cell={cell} empty="什么都没有" />)
