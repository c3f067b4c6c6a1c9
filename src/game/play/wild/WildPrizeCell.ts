import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'

export interface WildPrize {
  data: ItemRecord
  /** For the first pass only. */
  select: boolean
  /** Gives way under a finger. */
  touchScale: boolean
}

/** What a floor or a bout brings. */
export class WildPrizeCell extends ListCell<WildPrize> {
  /** Receives the icon. */
  ctn!: Node
  shoutong!: Node

  override updateData(): void {
    const { data, select, touchScale } = this.data
    GridTool.addItemGrid(data, this.ctn).touchScale = touchScale
    this.shoutong.active = select
  }
}
