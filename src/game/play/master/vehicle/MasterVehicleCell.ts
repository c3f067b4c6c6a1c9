/*
 * Draws a vehicle's item grid with a mark when its entry is selected; the mark follows the select
 * flag that the list's owner sets.
 */
import type { Node } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { VehicleEntry } from './MasterVehicleBagView'
import { VehicleTipMan } from './VehicleTipMan'

/** One of the player's vehicles; a long press explains it. */
export class MasterVehicleCell extends ListCell<VehicleEntry> {
  ctn!: Node
  chosen!: Node

  onLoad(): void {
    this.node.on(UIEventType.UIHoldDown, () =>
      VehicleTipMan.getIns().open({ vehicleData: this.data.itemData, from: 0 }),
    )
  }

  override updateData(): void {
    const { itemData, select } = this.data
    // The grid takes no touches itself, leaving click and long press to the cell.
    GridTool.addItemGrid(itemData, this.ctn).touchEnabled = false
    this.chosen.active = select
  }
}
