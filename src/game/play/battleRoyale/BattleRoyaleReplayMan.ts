import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BattleRoyaleReplayView } from './BattleRoyaleReplayView'

/** Lists who beat a level first, quickest, and with the least. */
export class BattleRoyaleReplayMan extends SingleUIMan<BattleRoyaleReplayView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'battleRoyale/BattleRoyaleReplay', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
