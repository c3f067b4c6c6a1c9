/*
 * Fits the 重生 view into the same begin-anew layout as 回退, with its own details panel, button and
 * verb.
 */
import { prefab } from '#engine'
import { RebornView } from '#game/play/timeHouse/begin/RebornView'
import { BeginAnew } from '../../timeHouse/begin'

export default prefab(RebornView, view => (
  <BeginAnew view={view} details={view.xxpanel} button={view.resetBtn} act="重生" />
))
