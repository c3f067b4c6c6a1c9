/*
 * Previews a 重生 in a popup: the refund with its explanation, the button that carries it out, and a
 * rich line the view fills. It is built from the same parts as the 回退 popup.
 */
import { prefab } from '#engine'
import { SeeRebornView } from '#game/play/timeHouse/begin/SeeRebornView'
import { CloseHint, Popup, Rich } from '#kit'
import { BeginButton, Refund } from '../../timeHouse/parts'

export default prefab(SeeRebornView, view => (
  <Popup title="重生预览">
    <Refund view={view} explain={view.explain} />
    <BeginButton view={view} node={view.RebornBtn} act="重生" />
    <Rich ref={view.frequency} size={26} />
    <CloseHint />
  </Popup>
))
