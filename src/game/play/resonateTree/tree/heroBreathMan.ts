import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { heroBreathView } from './heroBreathView'

/** What fell from legends since the player last looked. */
export class heroBreathMan extends SingleUIMan<heroBreathView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'resonateTree/heroBreath', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
