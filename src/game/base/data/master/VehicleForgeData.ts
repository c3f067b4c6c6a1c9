import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import { vehicleDamage } from '#game/base/rules/vehicles'
import { Game } from '#game/Game'
import type { VehicleRecord } from '../bag/records'
import type { VehicleRow } from '../rows/items'
import type { ForgeRecord } from './records'

type Vehicles = typeof Game.data.bag.vehicle

/** The leader as a smith of vehicles. The vehicles themselves lie in the bag. */
export class VehicleForgeData {
  /** Absent until the server has told. */
  data?: ForgeRecord

  init({ data }: { data: ForgeRecord }): void {
    this.data = data
    Game.msg.sendCli(MsgCliPlayer.VehicleDataUpdate)
  }

  forge({ data }: { data: VehicleRecord }): void {
    Game.data.bag.vehicle.addNew({ list: [data] })
    Game.msg.sendCli(MsgCliPlayer.VehicleForgeRec)
  }

  upgrade(body: Parameters<Vehicles['upgrade']>[0]): void {
    const [, itemData] = Game.data.bag.vehicle.upgrade(body)
    if (itemData) Game.msg.sendCli(MsgCliPlayer.VehicleUpgradeRec, { itemData })
  }

  risingStar(body: Parameters<Vehicles['risingStar']>[0]): void {
    const [, itemData] = Game.data.bag.vehicle.risingStar(body)
    if (itemData) Game.msg.sendCli(MsgCliPlayer.VehicleRisingStarRec, { itemData })
  }

  back(body: Parameters<Vehicles['back']>[0]): void {
    if (Game.data.bag.vehicle.back(body)) Game.msg.sendCli(MsgCliPlayer.VehicleBack)
  }

  /** What the skill of a vehicle of that star and enhancement level does. */
  getSkillDamage(vehicle: VehicleRow, level: number): number {
    return vehicleDamage(Game.tpl, vehicle, level, this.data?.wikiLevel ?? 0)
  }
}
