/*
 * Gives HCUpCallViewBack an empty area stretched to all four edges.
 */
import { prefab } from '#engine'
import { HCUpCallViewBack } from '#game/play/heroCall/upCall/HCUpCallView'
import { Area } from '#kit'

export default prefab(HCUpCallViewBack, () => <Area left={0} right={0} top={0} bottom={0} />)
