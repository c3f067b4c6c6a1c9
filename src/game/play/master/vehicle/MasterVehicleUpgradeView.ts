/*
 * Compares a vehicle at its present level with the next one: grid, name, damage, price and the
 * list of level effects. The button sends only a request; when VehicleUpgradeRec arrives, refresh
 * reads the vehicle again and moves on by one level. The view closes itself once there is no
 * further level.
 */
import type { Label, Node, RichText } from '#engine'
import { VehicleData } from '#game/base/data/bag/items'
import { MsgCliPlayer, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { vehicleCap } from '#game/base/rules/vehicles'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface VehicleArgs {
  cellData: VehicleData
}

/**
 * A level whose row carries a description of its effect.
 */
export interface LevelEffect {
  lv: number
  desc: string | number
}

/** What the next enhancement of a vehicle brings and costs. */
export class MasterVehicleUpgradeView extends UIView<VehicleArgs> {
  oldGrid!: Node
  newGrid!: Node
  oldVName!: Label
  newVName!: Label
  labLevel!: Label
  labNextLevel!: Label
  /** What its skill does. */
  labDamage!: Label
  labNextDamage!: Label
  list!: List<LevelEffect>
  maxLv!: Label
  cost!: CostCell
  upgradeBtn!: Node
  btnClose!: Node
  private vehicle!: VehicleData

  override getHandlers(): MsgHandlers {
    // An answer that comes when the view is not open is ignored.
    return { [MsgCliPlayer.VehicleUpgradeRec]: () => this.opened && this.refresh() }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.upgradeBtn, () => Game.msg.sendSrv(MsgSrvPlayer.VehicleUpgradeReq, { uid: this.vehicle.uid! })],
    ]
  }

  override onOpen({ cellData }: VehicleArgs): void {
    this.vehicle = cellData
    this.refresh()
  }

  private refresh(): void {
    // Fetched again by uid to show the bag's present state; a vehicle that the bag no longer finds
    // is shown as last known.
    this.vehicle = Game.data.bag.vehicle.getItem(this.vehicle.uid!) ?? this.vehicle
    const { type, tid, uid, num, level, tpl } = this.vehicle
    const rows = Game.tpl.getInfo(TplType.VehicleUpgrade, null, { protoId: tpl.protoId })
    // At level 4 this finds the rows with lv 4 and 5, wherever they stand in the table.
    const [now, next] = [level, level + 1].map(lv => rows.find(row => row.lv === lv))
    // No row above the present level means the table ends here, so an upgrade to the last level
    // also closes the view.
    if (!next) {
      this.emitClose()
      return
    }
    GridTool.addItemGrid(this.vehicle, this.oldGrid)
    // A throwaway copy one level higher, made only for the preview; the vehicle itself keeps its
    // level.
    GridTool.addItemGrid(new VehicleData({ type, tid, uid, num, level: level + 1 }), this.newGrid)
    const name = LangTool.getStr(tpl.name)
    this.oldVName.string = LangTool.getStr('{s0}+{s1}', [name, level])
    this.newVName.string = LangTool.getStr('{s0}+{s1}', [name, level + 1])
    this.labLevel.string = String(level)
    this.labNextLevel.string = String(level + 1)
    const { vehicleForgeData } = Game.data.player
    this.labDamage.string = `伤害${vehicleForgeData.getSkillDamage(tpl, level)}`
    this.labNextDamage.string = `伤害${vehicleForgeData.getSkillDamage(tpl, level + 1)}`
    // Rows without a description are left out.
    this.list.datas = rows.flatMap(({ lv, upDesc }) => (upDesc ? [{ lv, desc: upDesc }] : []))
    // The cap depends on the vehicle's template and may lie below the table's last level. At the
    // cap the comparison still shows, but button and price are hidden.
    const cap = vehicleCap(Game.tpl, tpl)
    this.maxLv.string = LangTool.getStr('当前星级最多可强化到{s0}', [cap])
    // The price of a step stands in the row it starts from: going from 4 to 5 costs what row 4
    // says. Only the first item is shown.
    const [price] = level < cap ? ItemTool.splitStr2Arr(now?.cost) : []
    this.upgradeBtn.active = level < cap
    this.cost.node.active = !!price
    if (price) this.cost.data = price
  }
}

export class MasterVehicleUpgradeDescCell extends ListCell<LevelEffect> {
  lv!: RichText
  desc!: Label

  override updateData(): void {
    this.lv.string = LangTool.getStr('强化:<color=#ab5e2b>+{s0}</color>', [this.data.lv])
    this.desc.string = LangTool.getStr(this.data.desc)
  }
}
