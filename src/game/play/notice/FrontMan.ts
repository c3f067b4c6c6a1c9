import { UIZindex } from '#game/base/ui/UIDef'
import { UILayer } from '#game/base/ui/UILayer'
import { type ParamOf, SingleUIMan } from '#game/base/ui/UIMan'
import type { UIView } from '#game/base/ui/UIView'

/** A message that opens in front of whatever stands there now. */
export class FrontMan<V extends UIView> extends SingleUIMan<V> {
  override open(param: ParamOf<V> = null): void {
    this.uiInfo.zIndex = UILayer.getIns().above(UIZindex.Toast)
    super.open(param)
  }
}
