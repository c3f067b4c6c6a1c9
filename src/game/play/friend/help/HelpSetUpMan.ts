/*
 * Opens HelpSetUpView from its prefab on layer Z2 with the BgBlack show type.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import type { HelpSetUpView } from './HelpSetUpView'

export class HelpSetUpMan extends UIMan<HelpSetUpView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'friends/HelpSetUp', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
