/*
 * Fills the shared bag grid with fragment cells, which add a progress bar and a red dot to the
 * item.
 */
import { prefab } from '#engine'
import { BagFragCell, BagFragView } from '#game/play/bag/frag/BagFragView'
import { ItemSpot, ListRow, Progress, RedDot } from '#kit'
import { BagGrid, CELL } from '../../../bag/page'

/**
 * The extra 44 of height is for the bar: 32 high and 4 from the bottom.
 */
const cell = prefab(BagFragCell, view => (
  <ListRow width={CELL} height={CELL + 44}>
    <ItemSpot node={view.ctn} size={160} top={10} centerX={0} />
    <Progress ref={view.bar} label={view.labNum} width={160} height={32} bottom={4} centerX={0} />
    <RedDot node={view.dot} right={6} top={4} />
  </ListRow>
))

export default prefab(BagFragView, view => <BagGrid view={view} cell={cell} empty="什么都没有" />)
