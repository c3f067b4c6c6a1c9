/*
 * Shows an item tip whose built-in source section is switched off and replaced by the shared
 * Sources block.
 */
import { prefab } from '#engine'
import { GetWayView } from '#game/play/bag/getWay/GetWayView'
import { ItemTip } from '#kit'
import { Sources } from '../../bag/getWay'

export default prefab(GetWayView, view => (
  <ItemTip view={view} title="获取途径" close={view.btnClose} noSources>
    <Sources view={view} />
  </ItemTip>
))
