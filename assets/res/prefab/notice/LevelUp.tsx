/*
 * Gives LevelUpView an empty area at the toast's height, so changing toastY moves both.
 */
import { prefab } from '#engine'
import { LevelUpView } from '#game/play/notice/LevelUpView'
import { Area } from '#kit'
import { toastY } from './Toast'

export default prefab(LevelUpView, () => <Area y={toastY} />)
