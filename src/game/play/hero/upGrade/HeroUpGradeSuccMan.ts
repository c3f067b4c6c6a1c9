/*
 * Describes the window that celebrates a new grade: it scales in over a black background and has
 * an opening sound.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroUpGradeSuccView } from './HeroUpGradeSuccView'

export class HeroUpGradeSuccMan extends SingleUIMan<HeroUpGradeSuccView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroUpGradeSucc',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      soundName: 'open_shengxing',
    }
  }
}
