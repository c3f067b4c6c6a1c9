/*
 * Passes the view to the shared Victory layout without additions.
 */
import { prefab } from '#engine'
import { PointWinView } from '#game/play/sports/point/PointWinView'
import { Victory } from '../../battle/victory'

export default prefab(PointWinView, view => <Victory view={view} />)
