import { prefab } from '#engine'
import { LevelUpView } from '#game/play/notice/LevelUpView'
import { Area } from '#kit'

export default prefab(LevelUpView, () => <Area />)
