import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { UITool } from '#game/base/util/tool/UITool'

/** Something that came with a letter; grey once it is claimed. */
export class RewardCell extends ListCell<{ reward: ItemRecord; got: boolean }> {
  /** Receives the icon. */
  ctn!: Node

  override updateData(): void {
    UITool.setNodeGray(GridTool.addItemGrid(this.data.reward, this.ctn), this.data.got)
  }
}
