/*
 * Binds the basic astrology page to the shared BoardPage layout, changing just the draw caption.
 */
import { prefab } from '#engine'
import { MakeAWishView } from '#game/play/astrology/MakeAWishView'
import { BoardPage } from '../../astrology/board'

export default prefab(MakeAWishView, view => <BoardPage view={view} draw="占星" />)
