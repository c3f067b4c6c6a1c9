import { prefab } from '#engine'
import { HeroShareView } from '#game/play/hero/upLevel/HeroShareView'
import { shareChannels } from '../../hero/share'

export default prefab(HeroShareView, shareChannels)
