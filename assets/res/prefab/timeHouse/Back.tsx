/*
 * Fits the 回退 view into the shared begin-anew layout, passing its own details panel, button and
 * verb.
 */
import { prefab } from '#engine'
import { BackView } from '#game/play/timeHouse/begin/BackView'
import { BeginAnew } from '../../timeHouse/begin'

export default prefab(BackView, view => (
  <BeginAnew view={view} details={view.BackPanel} button={view.backBtn} act="回退" />
))
