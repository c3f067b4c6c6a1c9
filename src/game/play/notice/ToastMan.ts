import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UILayer } from '#game/base/ui/UILayer'
import { type ParamOf, SingleUIMan } from '#game/base/ui/UIMan'
import type { ToastView } from './ToastView'

export class ToastMan extends SingleUIMan<ToastView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'notice/Toast',
      zIndex: UIZindex.Toast,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      // The player goes on tapping while it stands there.
      blockEvent: false,
      destroyDelay: -1,
    }
  }

  /** In front of whatever stands there now. */
  override open(param: ParamOf<ToastView> = null): void {
    this.uiInfo.zIndex = UILayer.getIns().above(UIZindex.Toast)
    super.open(param)
  }
}
