/*
 * Shows the team's current vehicle and lists those in the bag, each with the team that uses it.
 * PositionMasterView calls setUsingId again after a change, which redraws both.
 */
import type { Node } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import { GridTool } from '#game/base/util/grid/GridTool'
import { Game } from '#game/Game'
import { PositionTool } from '../PositionTool'
import { PositionMasterMan } from './PositionMasterMan'
import { PositionMasterPanel } from './PositionMasterPanel'
import type { VehicleChoice } from './PositionVehicleCell'

export class PositionVehicleView extends PositionMasterPanel {
  /** The team's vehicle; `add` shows through while there is none. */
  ctn!: Node
  add!: Node
  list!: List<VehicleChoice>

  override setUsingId(uid: string): void {
    const { vehicle } = Game.data.bag
    const current = vehicle.getItem(uid)
    this.add.active = !current
    if (current) GridTool.addItemGrid(current, this.ctn)
    else GridTool.removeGrid(this.ctn)?.destroy()
    const teams = PositionMasterMan.getIns().getPositionList()
    // The number decides which button a cell offers and whether lendFrom asks first; 0 or less
    // counts as free.
    this.list.datas = vehicle.list.map(data => ({ data, team: PositionTool.getVehiclePosNum(teams, data.uid!) }))
  }
}
