/*
 * Draws the piece handed to onOpen into ctn as an item grid; it keeps no state and sends nothing.
 */
import type { Node } from '#engine'
import type { EquipData } from '#game/base/data/bag/items'
import { UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'

export class EquipMarkResultView extends UIView<{ equipData: EquipData }> {
  ctn!: Node

  override onOpen({ equipData }: { equipData: EquipData }): void {
    GridTool.addItemGrid(equipData, this.ctn)
  }
}
