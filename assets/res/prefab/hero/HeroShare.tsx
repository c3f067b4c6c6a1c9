/*
 * Puts the hero share title on the shared channel layout.
 */
import { prefab } from '#engine'
import { HeroShareView } from '#game/play/hero/upLevel/HeroShareView'
import { shareChannels } from '../../chat/share'

export default prefab(HeroShareView, view => shareChannels('分享食灵', view))
