import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { LarderWinView } from './LarderWinView'

export class LarderWinMan extends SingleUIMan<LarderWinView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/larder/LarderWin',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
      soundName: 'open_gongxihuode',
    }
  }
}
