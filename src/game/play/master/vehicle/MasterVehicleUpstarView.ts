/*
 * Sets a vehicle's skill text beside that of its next star and lists the price. Confirming hands
 * the vehicle and the listed costs to requestStar; the VehicleRisingStarRec message then brings
 * the vehicle to show next.
 */
import type { Node, RichText } from '#engine'
import type { VehicleData } from '#game/base/data/bag/items'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { VehicleArgs } from './MasterVehicleUpgradeView'
import { vehicleSkillText } from './skillText'
import { nextStarOf, requestStar, starPrice, type VehicleCost } from './starPrice'

/** What the next star of a vehicle brings and takes. */
export class MasterVehicleUpstarView extends UIView<VehicleArgs> {
  ctn!: Node
  descPre!: RichText
  descNext!: RichText
  costList!: FullList<VehicleCost>
  btnSure!: Node
  btnClose!: Node
  private vehicle!: VehicleData

  override getHandlers(): MsgHandlers {
    // The vehicle is taken from the message, so the view goes on with the raised one.
    return { [MsgCliPlayer.VehicleRisingStarRec]: ({ itemData }) => this.opened && this.show(itemData) }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnSure, () => requestStar(this.vehicle, this.costList.datas)],
    ]
  }

  override onOpen({ cellData }: VehicleArgs): void {
    this.show(cellData)
  }

  private show(vehicle: VehicleData): void {
    this.vehicle = vehicle
    const { tpl, level } = vehicle
    const next = nextStarOf(tpl)
    // At the last star there is nothing to compare, so the view closes, also right after that star
    // was reached.
    if (!next) {
      this.emitClose()
      return
    }
    GridTool.addItemGrid(vehicle, this.ctn)
    this.costList.datas = starPrice(vehicle)
    this.descPre.string = vehicleSkillText(tpl, level)
    // Both texts use the same level, so they differ by star alone.
    this.descNext.string = vehicleSkillText(next, level)
  }
}
