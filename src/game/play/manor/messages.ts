/*
 * Adds the bodies of the manor's and the teahouse's messages to the shared MsgBodies map, so that
 * the compiler can tie a message key to the shape of its body. It holds types only and nothing
 * here runs. Keys ending in Req describe what is asked of the server, those ending in Rec what it
 * answers.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { AcceptedMission, BuildingRecord, LevelProgress, ManorRecord } from '#game/base/data/manor/records'
import type { MsgCliManor, MsgSrvManor } from '#game/base/msg/MsgDef'

/** What the warehouse paid. */
export interface WarehousePay {
  lastHangGotTime: number
  /** Minutes. */
  times: number
  reward: { items: ItemRecord[] }
}

/**
 * Picked from BuildingRecord, so that the replies about grids and staff follow its field types.
 */
type Seats = Pick<BuildingRecord, 'housekeeper' | 'members'> & { buildingId: number }

/**
 * Merges into the interface of that module; a key declared elsewhere with another body type fails
 * to compile.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvManor.ManorDataRec]: { manor: ManorRecord }
    [MsgSrvManor.ManorChangeNameReq]: { name: string }
    [MsgSrvManor.ManorChangeNameRec]: { name: string }
    [MsgSrvManor.ManorLvUpRec]: { level: number }
    [MsgSrvManor.ManorGridOpenRec]: Seats & { enabledGrids: number }
    /** The housekeeper first; 0 leaves a seat empty. */
    [MsgSrvManor.ManorMemberReq]: { buildingId: number; heroTids: number[] }
    [MsgSrvManor.ManorMemberRec]: Seats
    [MsgSrvManor.ManorOpenReq]: { buildingId: number }
    [MsgSrvManor.ManorOpenRec]: { buildingId: number; enabled: boolean }
    [MsgSrvManor.ManorHighestHeroDataRec]: { heroIds: Record<string, number> }
    [MsgSrvManor.ManorWareHouseRewardRec]: WarehousePay
    [MsgSrvManor.ManorAllAddRec]: { conditions: Record<string, number> }
    [MsgSrvManor.ManorTeahouseLvUpRec]: { informationLevel: number }
    /** 0 free, 1 for a ticket, 2 paid. */
    [MsgSrvManor.ManorTeahouseRefreshReq]: { refreshMode: number }
    [MsgSrvManor.ManorTeahouseRefreshRec]: { tasks: number[] }
    [MsgSrvManor.ManorTeahouseResetNumberRec]: { freeRefresh: boolean; refreshTimes: number }
    /** With type 1 heroes hurry home for a fee. */
    [MsgSrvManor.ManorTeahouseOneRewardReq]: { idHex: string; type?: number }
    [MsgSrvManor.ManorTeahouseOneRewardRec]: { idHex: string }
    /**
     * Unlike the reply for a single mission, idHex is a list here.
     */
    [MsgSrvManor.ManorTeahouseAllRewardRec]: { idHex: string[] }
    [MsgSrvManor.ManorTeahouseAcceptTaskReq]: { taskId: number; heroIds: string[] }
    /**
     * The teahouse takes task.taskId to find the row that slides away.
     */
    [MsgSrvManor.ManorTeahouseAcceptTaskRec]: { tasks: number[]; task: AcceptedMission }
    [MsgSrvManor.ManoTeahouserCompleteTaskRec]: LevelProgress
    [MsgCliManor.ManorGridOpen]: { id: number }
    [MsgCliManor.ManorAppointment]: { id: number }
  }
}
