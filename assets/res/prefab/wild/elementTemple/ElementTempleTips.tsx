/*
 * Shows the rules in a popup as one rich text, 800 wide, which the view supplies.
 */
import { prefab } from '#engine'
import { ElementTempleTipsView } from '#game/play/wild/elementTemple/ElementTempleTipsView'
import { CloseHint, Popup, Rich } from '#kit'

export default prefab(ElementTempleTipsView, view => (
  <Popup title="规则说明">
    <Rich ref={view.lab} width={800} />
    <CloseHint />
  </Popup>
))
