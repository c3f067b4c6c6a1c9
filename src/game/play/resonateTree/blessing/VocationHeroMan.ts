/*
 * Sets up the single window for VocationHeroView: its prefab, its layer and the black backdrop
 * behind it.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { VocationHeroView } from './VocationHeroView'

/** Whom the blessing of a job reaches. */
export class VocationHeroMan extends SingleUIMan<VocationHeroView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'resonateTree/VocationHero', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
