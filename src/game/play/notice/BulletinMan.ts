import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BulletinView } from './BulletinView'

export class BulletinMan extends SingleUIMan<BulletinView> {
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
