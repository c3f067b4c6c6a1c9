import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { CreateRoleView } from './CreateRoleView'

/** Where a new player names the role. It closes only when the role is made. */
export class CreateRoleMan extends SingleUIMan<CreateRoleView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'login/CreateRole',
      zIndex: UIZindex.CreateRole,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
      destroyDelay: 0,
      bgClose: false,
    }
  }
}
