import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import type { SeeRebornView } from './begin/SeeRebornView'

/** What comes back when a hero is reborn; also reached from the hero itself. */
export class SeeRebornMan extends SingleUIMan<SeeRebornView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'timeHouse/SeeReborn',
      funcId: FuncId.TimeHous,
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
