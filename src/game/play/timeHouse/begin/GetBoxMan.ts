import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GetBoxView } from './GetBoxView'

/** What comes back when a hero is rolled back. */
export class GetBoxMan extends SingleUIMan<GetBoxView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'timeHouse/GetBox',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
