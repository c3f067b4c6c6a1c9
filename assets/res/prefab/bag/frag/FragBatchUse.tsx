/*
 * Leaves batch use of fragments entirely to the shared count popup.
 */
import { prefab } from '#engine'
import { FragBatchUseView } from '#game/play/bag/frag/FragBatchUseView'
import { CountTip } from '../../../bag/countTip'

export default prefab(FragBatchUseView, view => <CountTip view={view} />)
