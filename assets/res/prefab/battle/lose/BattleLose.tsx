/*
 * Binds the shared Defeat layout to BattleLoseView, adding nothing else.
 */
import { prefab } from '#engine'
import { BattleLoseView } from '#game/play/battle/lose/BattleLoseView'
import { Defeat } from '../../../battle/defeat'

export default prefab(BattleLoseView, view => <Defeat view={view} />)
