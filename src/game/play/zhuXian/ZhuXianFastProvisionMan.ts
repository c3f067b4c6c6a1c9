import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { FuncId } from '../func/FuncId'
import type { ZhuXianFastProvisionView } from './ZhuXianFastProvisionView'

/** Offers the earnings of some hours at once. */
export class ZhuXianFastProvisionMan extends SingleUIMan<ZhuXianFastProvisionView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'zhuxian/ZhuXianFastProvision',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
      tweenType: UITweenType.Scale,
      blockEvent: false,
    }
  }

  override checkOpen(_param: unknown = null, toast = true): boolean {
    return Game.play.func.checkOpen(FuncId.ZhuXianFast, toast)
  }
}
