/*
 * Measures once a second how far the warehouse has filled and feeds the result to a bar, a clock
 * text and the chest's bounce. The flag `full` remembers whether the bounce is running, so the
 * repeated refresh doesn't restart it.
 */
import { Component, type Label, type Node, stopTweens, tween } from '#engine'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'

const MINUTE = 60000

/** How long the warehouse has been filling. Its chest jumps once nothing more fits in. */
export class WarehouseClock extends Component {
  box!: Node
  pro!: ProgressBar
  time!: Label
  private full = false

  onEnable(): void {
    this.schedule(this.refresh, 1)
  }

  onDisable(): void {
    this.unscheduleAll()
    this.bounce(false)
  }

  refresh(): void {
    const { manorData } = Game.data
    const cap = manorData.getHangUpTime() * MINUTE
    const elapsed = manorData.ManorWareHouseData?.elapsed ?? 0
    // Without a cap the bar shows 0 instead of dividing by zero. A cap of 480 minutes is 28800000
    // ms, so 7200000 ms elapsed gives 0.25.
    this.pro.progress = cap ? elapsed / cap : 0
    this.time.string = TimeTool.getCdTimeStrByMs(Math.min(elapsed, cap))
    this.bounce(elapsed >= cap)
    manorData.ManorWareHouseData?.showFunDot()
  }

  private bounce(on: boolean): void {
    if (on === this.full) return
    this.full = on
    stopTweens(this.box)
    // A stopped tween leaves the chest wherever it was in its jump, so its pose is put back.
    Object.assign(this.box, { y: 0, scaleY: 1 })
    if (!on) return
    tween(this.box)
      .to(0.25, { y: 12, scaleY: 1.15 })
      .to(0.15, { y: 0 })
      .to(0.25, { scaleY: 0.85 })
      .to(0.2, { scaleY: 1.1 })
      .to(0.15, { scaleY: 0.95 })
      .repeat()
      .start()
  }
}
