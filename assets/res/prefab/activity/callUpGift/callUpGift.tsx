/*
 * Fills the shared star page with this view, its title and a top offset.
 */
import { prefab } from '#engine'
import { ActCCallUpGiftView } from '#game/play/activity/callUpGift/ActCCallUpGiftView'
import { StarPage } from '../../../activity/stars'

export default prefab(ActCCallUpGiftView, view => <StarPage view={view} title="专属升星礼包" top={640} />)
