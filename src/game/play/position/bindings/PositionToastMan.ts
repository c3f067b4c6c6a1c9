/*
 * Describes the binding toast to the window manager: a prefab at the toast level, with no show
 * type and with `blockEvent` off.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PositionToastView } from './PositionToastView'

/** Tells that a team earned a binding. */
export class PositionToastMan extends SingleUIMan<PositionToastView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'position/PositionToast',
      zIndex: UIZindex.Toast,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      blockEvent: false,
    }
  }
}
