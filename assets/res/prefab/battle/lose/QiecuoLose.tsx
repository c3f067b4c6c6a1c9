/*
 * Binds the shared Duel layout to QiecuoResultView, with `won` set to false.
 */
import { prefab } from '#engine'
import { QiecuoResultView } from '#game/play/battle/over/QiecuoResultView'
import { Duel } from '../../../battle/duel'

export default prefab(QiecuoResultView, view => <Duel view={view} won={false} />)
