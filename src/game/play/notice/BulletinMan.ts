import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UILayer } from '#game/base/ui/UILayer'
import { type ParamOf, SingleUIMan } from '#game/base/ui/UIMan'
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

  /** In front of whatever stands there now. */
  override open(param: ParamOf<BulletinView> = null): void {
    this.uiInfo.zIndex = UILayer.getIns().above(UIZindex.Toast)
    super.open(param)
  }
}
