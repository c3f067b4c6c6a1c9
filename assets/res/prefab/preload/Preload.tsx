/*
 * Wraps the shared LoadingScreen as a prefab, passing on PreloadView's prog and lab.
 */
import { prefab } from '#engine'
import { PreloadView } from '#game/play/preload/PreloadView'
import { LoadingScreen } from '../../../resources/LoadingScreen'

export default prefab(PreloadView, view => <LoadingScreen prog={view.prog} lab={view.lab} />)
