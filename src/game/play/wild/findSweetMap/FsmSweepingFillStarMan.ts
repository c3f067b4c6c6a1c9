/*
 * Opens the tabbed window for sweeps and missing stars over a black background. Both the map and
 * the checkpoint cells reach it through `getIns`.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FsmSweepingFillStarView } from './FsmSweepingFillStarView'

/** Sweeps, and the checkpoints that would make them richer. */
export class FsmSweepingFillStarMan extends SingleUIMan<FsmSweepingFillStarView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/findSweetMap/FsmSweepingFillStar',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
