/*
 * Describes the window for raising a grade: it scales in over a black background and names no
 * sound of its own.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroUpGradeView } from './HeroUpGradeView'

export class HeroUpGradeMan extends SingleUIMan<HeroUpGradeView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroUpGrade',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
