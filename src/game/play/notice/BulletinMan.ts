/*
 * Configures the window of BulletinView. The zIndex here is only a starting value, because
 * FrontMan.open replaces it at each opening.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import type { BulletinView } from './BulletinView'
import { FrontMan } from './FrontMan'

export class BulletinMan extends FrontMan<BulletinView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'notice/Bulletin',
      zIndex: UIZindex.Toast,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      blockEvent: false,
      destroyDelay: -1,
    }
  }
}
