import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PointRecordView } from './PointRecordView'

/** The player's own fights in the arena, or the season that somebody shares in the chat. */
export class PointRecordMan extends SingleUIMan<PointRecordView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/PointRecord', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
