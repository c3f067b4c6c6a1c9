/*
 * Binds the shared Victory layout to BattleWinView, adding nothing else.
 */
import { prefab } from '#engine'
import { BattleWinView } from '#game/play/battle/win/BattleWinView'
import { Victory } from '../../../battle/victory'

export default prefab(BattleWinView, view => <Victory view={view} />)
