/*
 * Draws one reward of a level: the item's grid goes into ctn, and the tick shows when the reward
 * was got.
 */
import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'

/** Something that a level brings. */
export class BattleRoyaleRwdCell extends ListCell<{ item: ItemRecord; got: boolean }> {
  /** Receives the icon. */
  ctn!: Node
  tick!: Node

  override updateData(): void {
    const { item, got } = this.data
    GridTool.addItemGrid(item, this.ctn)
    this.tick.active = got
  }
}
