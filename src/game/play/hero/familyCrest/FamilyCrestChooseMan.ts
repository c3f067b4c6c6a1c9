/*
 * Sets up the window for picking a crest's helpers and, when it closes, lets the crest view behind
 * it count the picks anew. The picks themselves live in the shared crest data.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { FamilyCrestChooseView } from './FamilyCrestChooseView'

export class FamilyCrestChooseMan extends SingleUIMan<FamilyCrestChooseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/familyCrest/familyCrestChoose',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }

  override onClose(): void {
    super.onClose()
    const { familyCrest } = Game.play
    if (familyCrest.opened) familyCrest.ui!.updateUpLv()
  }
}
