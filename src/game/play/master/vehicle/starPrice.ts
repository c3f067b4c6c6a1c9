import type { VehicleData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { VehicleRow } from '#game/base/data/rows/items'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { vehicleStar } from '#game/base/rules/vehicles'
import { ownedOf } from '#game/base/util/cell/costs'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { GetWayMan } from '../../bag/getWay/GetWayMan'

/** One thing that a forge or the next star takes. */
export interface VehicleCost {
  item: ItemRecord
  /** The vehicle that is raised itself. */
  raised?: VehicleData
  /** Vehicles to use up: whether there are enough, which ones, and how many the player has. */
  rt?: [enough: boolean, chosen: VehicleData[], count: number]
  /** At the last star there is nothing to pay. */
  showCost?: boolean
}

export const nextStarOf = ({ protoId, star }: VehicleRow): VehicleRow | undefined =>
  vehicleStar(Game.tpl, protoId, star + 1)

/** The vehicle itself, and what its next star takes. */
export function starPrice(raised: VehicleData): VehicleCost[] {
  const { tpl, type, tid, uid } = raised
  const showCost = !!nextStarOf(tpl)
  const others = ItemTool.splitStr2Arr(tpl.cost).map((item): VehicleCost => {
    const isVehicle = item.type === ItemType.Vehicle
    const rt = isVehicle ? Game.data.bag.vehicle.getItemsByTid(item.tid, item.num ?? 1, uid) : undefined
    return { item, rt, showCost }
  })
  return [{ item: { type, tid, num: 1 }, raised, showCost }, ...others]
}

/** Asks for the next star; when something is missing, it shows where that comes from instead. */
export function requestStar({ uid }: VehicleData, price: readonly VehicleCost[]): void {
  const paid = price.filter(({ raised }) => !raised)
  const short = paid.find(({ item, rt }) => (rt ? !rt[0] : ownedOf(item) < (item.num ?? 1)))
  if (short) {
    const { type } = short.item
    if (type === ItemType.Vehicle || type === ItemType.Prop) GetWayMan.getIns().open(ItemTool.getData(short.item))
    return
  }
  const options = paid.flatMap(({ item: { type, tid }, rt }) =>
    rt ? [{ type, tid, uidList: rt[1].map(vehicle => vehicle.uid!) }] : [],
  )
  Game.msg.sendSrv(MsgSrvPlayer.VehicleRisingStarReq, {
    uid: uid!,
    cs: { options },
    consume: { items: paid.map(({ item: { type, tid, num } }) => ({ type, tid, num })) },
  })
}
