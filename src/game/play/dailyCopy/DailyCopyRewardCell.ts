import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { Cell } from '#game/base/ui/comp/Cell'
import { GridTool } from '#game/base/util/grid/GridTool'

/** Something that a stage brings; what comes only once is marked. */
export class DailyCopyRewardCell extends Cell<{ item: ItemRecord; first: boolean }> {
  ctn!: Node
  shoutong!: Node

  override updateData(): void {
    const { item, first } = this.data
    GridTool.addItemGrid(item, this.ctn).touchScale = false
    this.shoutong.active = first
  }
}
