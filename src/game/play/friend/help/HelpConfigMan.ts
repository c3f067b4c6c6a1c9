/*
 * Opens HelpConfigView from its prefab on layer Z2 with the BgBlack show type.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import type { HelpConfigView } from './HelpConfigView'

export class HelpConfigMan extends UIMan<HelpConfigView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'friends/HelpConfig', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
