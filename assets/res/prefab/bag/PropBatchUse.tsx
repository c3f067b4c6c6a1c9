/*
 * Binds the batch-use view to the shared CountTip layout with its default button.
 */
import { prefab } from '#engine'
import { PropBatchUseView } from '#game/play/bag/prop/PropBatchUseView'
import { CountTip } from '../../bag/countTip'

export default prefab(PropBatchUseView, view => <CountTip view={view} />)
