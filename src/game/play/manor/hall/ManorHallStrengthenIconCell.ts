import type { Node } from '#engine'
import { Cell } from '#game/base/ui/comp/Cell'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'

/** A seat with the hero who takes it; 0 is an empty one. */
export class ManorHallStrengthenIconCell extends Cell<number> {
  ctn!: Node
  plus!: Node

  override updateData(): void {
    this.plus.active = !this.data
    if (!this.data) GridTool.removeGrid(this.ctn)?.destroy()
    else GridTool.addItemGrid({ type: ItemType.Hero, tid: this.data, num: 1 }, this.ctn).touchEnabled = false
  }
}
