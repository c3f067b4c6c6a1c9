import { VehicleData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { returnsOf } from '#game/play/master/vehicle/returns'
import type { Batch, SellEntry } from './batches'

/** What the vehicle window can do with the vehicles that are left over. */
export const VehicleOperate = { Split: 1, Back: 2 } as const

/** All but the best of each character; only those that have something to give back can go back. */
function spare(operate: number): VehicleData[] {
  const { vehicle } = Game.data.bag
  const best = new Set(Object.values(vehicle.getTopVehicles()))
  return vehicle.list.filter(
    item => !best.has(item) && (operate !== VehicleOperate.Back || item.tpl.star > 1 || item.level > 1),
  )
}

/** The vehicles that an entry stands for, as many as were picked, the least improved first. */
function pickedOf({ itemData, selectNum }: SellEntry, operate: number): VehicleData[] {
  const same = spare(operate).filter(({ tid }) => tid === itemData.tid)
  return same.sort((a, b) => a.level - b.level).slice(0, selectNum)
}

/** One entry for each template; copies, so that the bag keeps its own. */
function merged(vehicles: readonly VehicleData[]): VehicleData[] {
  const entries = new Map<number, VehicleData>()
  for (const { type, tid, uid, level } of vehicles) {
    const entry = entries.get(tid)
    if (entry) entry.num = (entry.num ?? 1) + 1
    else entries.set(tid, new VehicleData({ type, tid, uid, level, num: 1 }))
  }
  return [...entries.values()]
}

export function vehicleBatch(operate: number): Batch {
  const back = operate === VehicleOperate.Back
  return {
    title: back ? '载具回退' : '载具分解',
    verb: '分解',
    none: '没有选中可分解的载具',
    candidates: () => merged(spare(operate)),
    gains: entry => {
      const all: ItemRecord[] = []
      for (const vehicle of pickedOf(entry, operate)) {
        const { backGet, sell } = vehicle.tpl
        ItemTool.mergeItems(all, returnsOf(vehicle, back ? backGet : sell))
      }
      return all
    },
    send: picked => {
      const uids = picked.flatMap(entry => pickedOf(entry, operate).map(({ uid }) => uid!))
      Game.msg.sendSrv(back ? MsgSrvPlayer.VehicleBackReq : MsgSrvPlayer.VehicleSplitReq, { uids })
    },
  }
}
