/*
 * Sets up the window for the joint tiers of the halos: its prefab, layer Z2 and the BgBlack show
 * type.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterHaloYokeView } from './MasterHaloYokeView'

export class MasterHaloYokeMan extends SingleUIMan<MasterHaloYokeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterHaloYoke', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
