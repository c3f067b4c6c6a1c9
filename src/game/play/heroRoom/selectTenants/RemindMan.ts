import type { HeroData } from '#game/base/data/bag/HeroData'
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RemindView } from './RemindView'

export interface RemindArgs {
  hero: HeroData
  /** Who lives in the room now. */
  obj: HeroData | null
  /** Run on a yes, with its receiver. */
  fun: () => void
  scope: object
}

export class RemindMan extends SingleUIMan<RemindView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroRoom/Remind',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
