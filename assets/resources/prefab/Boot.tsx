/*
 * Joins Boot and HotUpdate on one loading screen: both receive the same bar and label to report
 * through.
 */
import { prefab, use } from '#engine'
import { Boot } from '../../../src/launcher/Boot'
import { HotUpdate } from '../../../src/launcher/HotUpdate'
import { LoadingScreen } from '../LoadingScreen'

export default prefab(Boot, view => (
  <LoadingScreen
    prog={view.prog}
    lab={view.lab}
    add={[use(HotUpdate, { progress: view.prog, lab: view.lab }, view.hotUpdate)]}
  />
))
