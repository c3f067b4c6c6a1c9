/*
 * Draws one hero of a list to choose from, with its marks for chosen and locked.
 */
import type { Node } from '#engine'
import { popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { HeroSelectEntry } from './TimeHouseTool'

/** A hero that can be chosen. */
export class HeroPickCell extends ListCell<HeroSelectEntry> {
  ctn!: Node
  mask!: Node
  lock!: Node

  override updateData(): void {
    const { it, select, lock } = this.data
    // The grid takes no touches of its own.
    GridTool.addItemGrid(it, this.ctn).touchEnabled = false
    this.mask.active = select
    // A chosen hero shows the mask alone, even when it is locked.
    this.lock.active = lock && !select
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }
}
