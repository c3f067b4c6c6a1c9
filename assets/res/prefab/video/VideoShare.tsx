/*
 * Passes the view and the title for sharing a replay to the share panel that the chat also uses.
 */
import { prefab } from '#engine'
import { VideoShareView } from '#game/play/video/VideoShareView'
import { shareChannels } from '../../chat/share'

export default prefab(VideoShareView, view => shareChannels('分享录像', view))
