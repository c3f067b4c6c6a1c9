import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { ItemBagData } from './ItemBagData'
import type { VehicleData } from './items'

export class VehicleBagData extends ItemBagData<VehicleData> {
  constructor() {
    super(ItemType.Vehicle)
  }

  /** The best vehicle of each character: by star, then by level. */
  getTopVehicles(): Record<number, VehicleData> {
    const top: Record<number, VehicleData> = {}
    for (const vehicle of this.list) {
      const { protoId, star } = vehicle.tpl
      const best = top[protoId]
      if (!best || star > best.tpl.star || (star === best.tpl.star && vehicle.level > best.level)) {
        top[protoId] = vehicle
      }
    }
    return top
  }

  upgrade({ data }: { data: { uid: string; level: number } }): [boolean, VehicleData | null] {
    const vehicle = this.getItem(data.uid)
    if (!vehicle) return [false, null]
    vehicle.level = data.level
    return [true, vehicle]
  }

  risingStar({ data }: { data: { uid: string; tid: number } }): [boolean, VehicleData | null] {
    const vehicle = this.getItem(data.uid)
    if (!vehicle) return [false, null]
    vehicle.updateTid(data.tid)
    return [true, vehicle]
  }

  /** Takes vehicles back to the first star; says whether any was. */
  back({ uids }: { uids: string[] }): boolean {
    let changed = false
    for (const uid of uids) {
      const vehicle = this.getItem(uid)
      if (!vehicle) continue
      const [first] = Game.tpl.getInfo(TplType.Vehicle, null, { protoId: vehicle.tpl.protoId, star: 1 })
      if (!first) continue
      vehicle.updateTid(first.id)
      vehicle.level = 0
      changed = true
    }
    return changed
  }

  /** Vehicles to use up, the lowest level first: whether there are enough, which ones, and how many there are in all. */
  getItemsByTid(tid: number, count: number, exceptUid?: string): [boolean, VehicleData[], number] {
    if (!tid || !this.list.length) return [false, [], 0]
    const found = this.list.filter(vehicle => vehicle.tid === tid && vehicle.uid !== exceptUid)
    found.sort((a, b) => a.level - b.level)
    return [found.length >= count, found.slice(0, count), found.length]
  }
}
