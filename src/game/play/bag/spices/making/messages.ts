/*
 * Types the bodies of four workshop messages by merging them into the shared `MsgBodies` map,
 * keyed by message id; nothing here exists at run time.
 */
import type { WorkshopNews } from '#game/base/data/spices/SpicesMakingData'
import type { MsgSrvSpicesMaking } from '#game/base/msg/MsgDef'
import type { WorkshopRecord } from '#game/base/rules/workshop'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvSpicesMaking.SpicesMakingDataRec]: { data: WorkshopRecord }
    /** Reward ids of all draws that filled the workshop's bag. */
    [MsgSrvSpicesMaking.SpicesMakingAllPrayPerformRec]: { rewardList: number[] }
    [MsgSrvSpicesMaking.SpicesMakingBagChangeRec]: { tempItems: number[] }
    [MsgSrvSpicesMaking.SpicesMakingAllRecordRec]: { logs: WorkshopNews[] }
  }
}
