/*
 * Shows what a 回退 gives back: the refund with its explanation, the button that carries it out, and
 * a rich line the view fills. The button belongs to the view, as do the texts.
 */
import { prefab } from '#engine'
import { GetBoxView } from '#game/play/timeHouse/begin/GetBoxView'
import { CloseHint, Popup, Rich } from '#kit'
import { BeginButton, Refund } from '../../timeHouse/parts'

export default prefab(GetBoxView, view => (
  <Popup title="回退返还">
    <Refund view={view} explain={view.txt} />
    <BeginButton view={view} node={view.backBtn} act="回退" />
    <Rich ref={view.frequency} size={26} />
    <CloseHint />
  </Popup>
))
