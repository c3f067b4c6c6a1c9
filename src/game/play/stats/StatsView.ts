/*
 * Counts its `update` calls and on each 15th rewrites two labels: the mean frame rate since the
 * last rewrite, and the asset count of `bundles`. Touches on the panel add up without a time
 * limit, and the second closes the window.
 */
import { bundles, clock, type Label, type Node } from '#engine'
import { type ClickActions, UIView } from '#game/base/ui/UIView'

const FRAMES = 15
const TAPS_TO_CLOSE = 2

export class StatsView extends UIView {
  panel!: Node
  labFps!: Label
  labCache!: Label
  private frames = 0
  private since = clock.now()
  private taps = 0

  update(): void {
    if (++this.frames < FRAMES) return
    const now = clock.now()
    // 15 frames in 250 ms give 15 / 250 * 1000, written as 60.00.
    this.labFps.string = `frame rate:${((this.frames / (now - this.since)) * 1000).toPrecision(4)}`
    this.labCache.string = `cache num:${bundles.assetCount}`
    this.frames = 0
    this.since = now
  }

  private touch(): void {
    if (++this.taps >= TAPS_TO_CLOSE) this.emitClose()
  }

  override getActions(): ClickActions {
    return [[this.panel, () => this.touch()]]
  }
}
