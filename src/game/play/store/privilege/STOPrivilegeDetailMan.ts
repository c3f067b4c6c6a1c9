import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { STOPrivilegeDetailView } from './STOPrivilegeDetailView'

/** All about one privilege, and where it is bought. */
export class STOPrivilegeDetailMan extends SingleUIMan<STOPrivilegeDetailView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'store/PrivilegeDetail', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
