/*
 * Opens AdmView from its prefab on layer Z1 with the BgBlack show type; FriendsView reaches it
 * through getIns.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { AdmView } from './AdmView'

export class FriendAdmMan extends SingleUIMan<AdmView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'friends/FriendAdm', zIndex: UIZindex.Z1, showType: UIShowType.BgBlack }
  }
}
