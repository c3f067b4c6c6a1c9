/*
 * Supplies the settings of the stage window: layer, black background and scale tween. The
 * StageInfo given on opening goes to the view, which does the drawing.
 */
import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ZhuXianMissionInfoView } from './ZhuXianMissionInfoView'

/** Tells about a stage before it is fought for. */
export class ZhuXianMissionInfoMan extends SingleUIMan<ZhuXianMissionInfoView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'zhuxian/ZhuXianMissionInfo',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
      tweenType: UITweenType.Scale,
    }
  }
}
