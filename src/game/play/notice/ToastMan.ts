/*
 * Gives the toast its window settings, among them a layer of its own and no blocking of touches;
 * all other behaviour comes from FrontMan.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { FrontMan } from './FrontMan'
import type { ToastView } from './ToastView'

export class ToastMan extends FrontMan<ToastView> {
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
}
