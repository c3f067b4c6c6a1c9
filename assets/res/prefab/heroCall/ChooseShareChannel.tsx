/*
 * Builds the choice of share channels with the layout that chat also uses, bound to this view.
 */
import { prefab } from '#engine'
import { HCChooseShowChannelView } from '#game/play/heroCall/CallResult/share/HCChooseShowChannelView'
import { shareChannels } from '../../chat/share'

export default prefab(HCChooseShowChannelView, view => shareChannels(view.labTitle, view))
