import type { Node } from '#engine'
import { MsgCliValueStorage } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { ValueStorageRecord } from '#game/play/activity/circle/messages'
import type { ValueStorageRow } from './circleRows'
import { getActivity } from './records'

/** Of a stage; in the order in which they are listed. */
export const ValueStorageType = { CanReceive: 1, Go: 2, NoOpen: 3, ReceiveOver: 4 } as const

export interface StorageStage {
  row: ValueStorageRow
  /** A member of `ValueStorageType`; 0 when the server's record makes no sense. */
  state: number
}

/** Savings that grow with a payment on each day. The record outlives the activity: the server takes it away. */
export class ACTValueStorageData {
  data: ValueStorageRecord | null = null
  /** The button of the latest claim, from which the reward flies. */
  tempNode: Node | null = null

  init({ rebateActivity }: { rebateActivity: ValueStorageRecord | null }): void {
    this.data = rebateActivity
    Game.msg.sendCli(MsgCliValueStorage.ValueStorageUpdate)
  }

  getCountDownTime(): number {
    return this.data ? this.data.endTime - Game.data.server.nowTime : 0
  }

  getTaskActivity(funcId: number): ValueStorageRecord | null {
    return getActivity([this.data], funcId)
  }

  getStages(): StorageStage[] {
    if (!this.data) return []
    return Game.tpl
      .getInfo(TplType.valueStorage, null, { group: this.data.group })
      .map(row => ({ row, state: this.stateOf(row.id) }))
  }

  private stateOf(id: number): number {
    const { CanReceive, Go, NoOpen, ReceiveOver } = ValueStorageType
    const { id: current, rebateItemMap } = this.data!
    if (id > current) return NoOpen
    const flags = rebateItemMap[id]
    // Nothing was paid for it, and nothing claimed.
    if (!flags) return id === current ? Go : NoOpen
    const { available, got } = flags
    if (id < current) return available ? CanReceive : ReceiveOver
    if (available && got) {
      console.error('超值返利数据出错了', id)
      return 0
    }
    if (available) return CanReceive
    return got ? ReceiveOver : Go
  }
}
