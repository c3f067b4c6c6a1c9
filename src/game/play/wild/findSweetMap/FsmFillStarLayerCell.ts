/*
 * Shows a checkpoint with the stars it has so far. Its button opens the checkpoint's tip with the
 * matching table row and closes the window of sweeps and missing stars.
 */
import { type Label, type Node, TouchType } from '#engine'
import { firstBefore, type SweetCheckpoint } from '#game/base/rules/sweetMap'
import { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Game } from '#game/Game'
import { FsmCheckpointTipMan } from './FsmCheckpointTipMan'
import { FsmSweepingFillStarMan } from './FsmSweepingFillStarMan'

export interface MissingStars {
  chapter: number
  map: SweetCheckpoint
}

/** A checkpoint that misses stars, and the way back there. */
export class FsmFillStarLayerCell extends ListCell<MissingStars> {
  labName!: Label
  stars!: Node[]
  btnGo!: Node

  onLoad(): void {
    this.btnGo.on(TouchType.End, this.onTouchGo, this)
  }

  /**
   * `level` counts on through the chapters, so what comes before this chapter is taken off: with
   * 20 before it, level 23 is shown as 3.
   */
  private get levelNum(): number {
    return this.data.map.level - firstBefore(this.data.chapter)
  }

  override updateData(): void {
    const { chapter, map } = this.data
    this.labName.string = `关卡数:${chapter}-${this.levelNum}`
    // Only the number of met conditions counts here, not which ones: two light the first two
    // stars.
    for (const [index, star] of this.stars.entries()) star.active = index < map.challenge.length
  }

  private onTouchGo(): void {
    const { map } = this.data
    const tpl = Game.tpl.getInfo(TplType.FindSweetMapChapterCheckpoint, map.level)!
    FsmCheckpointTipMan.getIns().open({ tpl, levelNum: this.levelNum, levelMap: map })
    FsmSweepingFillStarMan.getIns().close()
  }
}
