/*
 * Gives the UI manager the prefab, layer and black background of the window that
 * `FsmCheckpointTipView` fills.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FsmCheckpointTipView } from './FsmCheckpointTipView'

/** Shows a checkpoint before the fight. */
export class FsmCheckpointTipMan extends SingleUIMan<FsmCheckpointTipView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/findSweetMap/FsmCheckpointTip',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
