/*
 * Draws a reward's icon and lights it by canRwd; the entrance is left to riseIn.
 */
import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'

/** A reward, alight while it can be claimed. */
export class PropRwdEffectCell extends ListCell<{ data: ItemRecord; canRwd?: boolean }> {
  /** Receives the icon. */
  ctn!: Node

  override updateData(): void {
    // A missing flag counts as false, so the effect is set either way.
    GridTool.addItemGrid(this.data.data, this.ctn).showRwdEffect = !!this.data.canRwd
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
