/*
 * Puts the prayer panel that the prayer tab also uses into a popup, with a hint for closing.
 */
import { prefab } from '#engine'
import { PrayPanelView } from '#game/play/resonateTree/pray/PrayPanelView'
import { Area, Cell, CloseHint } from '#kit'
import { prayPanel } from '../../resonateTree/pray'

export default prefab(PrayPanelView, view => (
  <Area width={1032} height={580}>
    <Cell of={prayPanel} ref={view.panel} />
    <CloseHint />
  </Area>
))
