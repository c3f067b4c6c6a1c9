import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'

export interface LarderPrize {
  data: ItemRecord
  /** For the first pass only. */
  select: boolean
  /** Gives way under a finger. */
  touchScale: boolean
}

/** Something that a floor brings. */
export class LarderFloorInfoRewardCell extends ListCell<LarderPrize> {
  /** Receives the icon. */
  ctn!: Node
  shoutong!: Node

  override updateData(): void {
    const { data, select, touchScale } = this.data
    GridTool.addItemGrid(data, this.ctn).touchScale = touchScale
    this.shoutong.active = select
  }
}
