import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BattleRoyaleCompleteView } from './BattleRoyaleCompleteView'

/** Congratulates whoever got to the end of the event. */
export class BattleRoyaleCompleteMan extends SingleUIMan<BattleRoyaleCompleteView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'battleRoyale/BattleRoyaleComplete', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
