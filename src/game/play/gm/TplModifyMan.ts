import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TplModifyView } from './TplModifyView'

/** Changes cells of the tables while the game runs; a restart brings the old values back. */
export class TplModifyMan extends SingleUIMan<TplModifyView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'gm/TplModify', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack, destroyDelay: -1 }
  }
}
