/*
 * Lays out the popup for a newly gained medal. The rays come first so they draw behind the icon,
 * and the title's negative top lifts it over the popup's edge.
 */
import { prefab } from '#engine'
import { HonourGetView } from '#game/play/space/honour/HonourGetView'
import { CloseHint, Effect, Image, Popup, SuccessTitle, Text } from '#kit'

export default prefab(HonourGetView, view => (
  <Popup width={720} pad={[112, 56, 64, 56]} gap={20}>
    <Effect url="ui/common/rays" y={40} />
    <SuccessTitle title="获得勋章" top={-36} centerX={0} />
    <Image ref={view.icon} width={240} height={240} />
    <Text ref={view.labName} look="heading" size={42} />
    <CloseHint />
  </Popup>
))
