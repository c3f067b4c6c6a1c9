/*
 * Binds the wealth tip view to the plain ItemTip layout with no additions.
 */
import { prefab } from '#engine'
import { WealthTipView } from '#game/play/bag/wealth/WealthTipView'
import { ItemTip } from '#kit'

export default prefab(WealthTipView, view => <ItemTip view={view} />)
