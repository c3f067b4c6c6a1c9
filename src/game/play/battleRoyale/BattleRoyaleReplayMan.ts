/*
 * Opens the window of records over a black background and names as its needs what the heads of the
 * listed players take.
 */
import type { AssetRef } from '#engine'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { PlayerHeadCell } from '../player/PlayerHeadCell'
import { passEntries } from '../zhuXian/ZhuXianPassRecordCell'
import type { BattleRoyaleReplayView } from './BattleRoyaleReplayView'

/** Lists who beat a level first, quickest, and with the least. */
export class BattleRoyaleReplayMan extends SingleUIMan<BattleRoyaleReplayView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'battleRoyale/BattleRoyaleReplay', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override getNeeds(): AssetRef[] {
    // Without an open param the entries are made from an empty object, and an entry without a
    // record passes on undefined.
    return PlayerHeadCell.needsOf(passEntries(this.openParam ?? {}).map(({ record }) => record?.roleBase))
  }
}
