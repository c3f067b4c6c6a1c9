import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SwitchCoverView } from './SwitchCoverView'

/** Where the player chooses who greets them in the city. */
export class SwitchCoverMan extends SingleUIMan<SwitchCoverView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'city/SwitchCover', zIndex: UIZindex.Z2, topBar: false, bottomBar: false }
  }
}
