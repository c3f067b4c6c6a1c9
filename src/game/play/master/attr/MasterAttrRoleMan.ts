/*
 * Ties the wardrobe view to its prefab; no other window option is set here.
 */
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterAttrRoleView } from './MasterAttrRoleView'

/** The leader's wardrobe. */
export class MasterAttrRoleMan extends SingleUIMan<MasterAttrRoleView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterAttrRole' }
  }
}
