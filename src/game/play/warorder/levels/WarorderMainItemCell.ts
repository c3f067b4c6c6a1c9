import { type Node, type TouchEvent, TouchType } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { UITool } from '#game/base/util/tool/UITool'

export interface PassReward {
  item: ItemRecord
  got: boolean
  /** Its level is reached. */
  active: boolean
  /** Free, or paid for. */
  unlock: boolean
  /** What a touch claims; null: it tells about the item, and `look` runs. */
  claim: (() => void) | null
  look(): void
}

/** A reward of the pass. */
export class WarorderMainItemCell extends ListCell<PassReward | null> {
  /** Receives the icon. */
  ctn!: Node
  tick!: Node
  cover!: Node
  dot!: Node
  lock!: Node

  onLoad(): void {
    this.node.on(TouchType.End, this.touched, this)
  }

  private touched(event: TouchEvent): void {
    event.stopPropagation()
    if (!this.data) return
    const { claim, look } = this.data
    if (claim) {
      claim()
      return
    }
    look()
    GridTool.getChildGrid(this.ctn)?.clickHandle()
  }

  override updateData(): void {
    const { item, got = false, active = false, unlock = true } = this.data ?? {}
    this.tick.active = this.cover.active = got
    this.dot.active = active && unlock && !got
    this.lock.active = !unlock
    if (!item) {
      GridTool.removeGrid(this.ctn)?.destroy()
      return
    }
    const grid = GridTool.addItemGrid(item, this.ctn)
    grid.touchEnabled = false
    UITool.setNodeGray(grid, got)
  }
}
