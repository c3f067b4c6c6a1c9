import { prefab } from '#engine'
import { HCChooseShowChannelView } from '#game/play/heroCall/CallResult/share/HCChooseShowChannelView'
import { shareChannels } from '../../hero/share'

export default prefab(HCChooseShowChannelView, shareChannels)
