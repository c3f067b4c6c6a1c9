/*
 * Gives the messages about hallows, halos, vehicles and the road their body types, so that senders
 * and handlers are checked against the same shape. It merges entries into the shared `MsgBodies`
 * interface, keyed by the message constants. In the road and halo views, names ending in Req are
 * sent to the server, those ending in Rec bring its word, and the MsgCli ones pass between parts
 * of the client.
 */
import type { VehicleData } from '#game/base/data/bag/items'
import type { ItemRecord, VehicleRecord } from '#game/base/data/bag/records'
import type { HallowRefined } from '#game/base/data/master/HallowData'
import type { ForgeRecord, HallowLayer, HallowRecord, HaloRecord } from '#game/base/data/master/records'
import type { MsgCliMasterLu, MsgCliPlayer, MsgSrvMasterLu, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import type { RewardRequest } from '#game/play/notice/messages'
import type { RoadRecord } from './lu/MasterLuMan'
import type { VehicleFilter } from './vehicle/MasterVehicleFilterView'
import type { BlueprintEntry } from './vehicle/MasterVehicleForgeView'

/** One of a layer's three skills. */
export interface HallowSkillChoice {
  /** The hallow. */
  type: number
  /** The layer. */
  level: number
  /** 1 to 3. */
  no: number
}

/** What the next star of a vehicle takes: these very vehicles, and all that is used up, they among it. */
export interface VehicleStarRequest {
  uid: string
  /**
   * Names the vehicles by uid, grouped by type and tid.
   */
  cs: { options: { type: number; tid: number; uidList: string[] }[] }
  consume: { items: ItemRecord[] }
}

/**
 * Declaration merging adds to the interface and replaces nothing. A key that is declared elsewhere
 * too must have the same type there, or the compiler refuses it.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    /**
     * Brings the hallows as a list, while the unlock message below carries a single record.
     */
    [MsgSrvPlayer.HallowDataRec]: { data: { items: HallowRecord[] } }
    [MsgSrvPlayer.HallowUnlockRec]: { data: HallowRecord }
    [MsgSrvPlayer.HallowRefiningReq]: { type: number }
    [MsgSrvPlayer.HallowRefiningRec]: HallowRefined
    [MsgSrvPlayer.HallowUnlockSkillReq]: HallowSkillChoice
    /**
     * The answer holds the one layer concerned, not the whole hallow.
     */
    [MsgSrvPlayer.HallowUnlockSkillRec]: { data: HallowLayer }
    [MsgSrvPlayer.HallowChooseSkillReq]: HallowSkillChoice
    [MsgSrvPlayer.HallowChooseSkillRec]: { data: HallowLayer }
    [MsgCliPlayer.HallowFiningTimesChange]: { gradeUp: boolean }
    [MsgCliPlayer.HallowUnlockSkill]: { hallowSkillId: number }

    [MsgSrvPlayer.HaloDataRec]: { data: { items: HaloRecord[] } }
    [MsgSrvPlayer.HaloUnlockReq]: { type: number }
    [MsgSrvPlayer.HaloUnlockRec]: { data: HaloRecord }
    [MsgSrvPlayer.HaloUpgradeReq]: { type: number }
    [MsgSrvPlayer.HaloUpgradeRec]: { data: HaloRecord }
    [MsgSrvPlayer.HaloRebornReq]: { type: number }
    [MsgSrvPlayer.HaloRebornRec]: { data: HaloRecord }
    [MsgCliPlayer.HaloUnlock]: { haloId: number }
    /**
     * The halo view takes this id as its selection and sends it on as `type` in its requests, so
     * both names mean the same number.
     */
    [MsgCliPlayer.HaloSelectChange]: { haloId: number }

    [MsgSrvPlayer.VehicleDataRec]: { data: ForgeRecord }
    [MsgSrvPlayer.VehicleForgeReq]: { tid: number }
    [MsgSrvPlayer.VehicleForgeRec]: { data: VehicleRecord }
    [MsgSrvPlayer.VehicleUpgradeReq]: { uid: string }
    [MsgSrvPlayer.VehicleUpgradeRec]: { data: { uid: string; level: number } }
    [MsgSrvPlayer.VehicleRisingStarReq]: VehicleStarRequest
    [MsgSrvPlayer.VehicleRisingStarRec]: { data: { uid: string; tid: number } }
    [MsgSrvPlayer.VehicleBackRec]: { uids: string[] }
    [MsgCliPlayer.VehicleForgeSelect]: { cellData: BlueprintEntry }
    [MsgCliPlayer.VehicleFilter]: VehicleFilter
    [MsgCliPlayer.VehicleBagSelect]: { cellData: { itemData: VehicleData } }
    [MsgCliPlayer.VehicleUpgradeRec]: { itemData: VehicleData }
    [MsgCliPlayer.VehicleRisingStarRec]: { itemData: VehicleData }

    /**
     * The stage replaces the stored record as a whole, so it must be complete each time.
     */
    [MsgSrvMasterLu.NowDataRec]: { stage: RoadRecord }
    [MsgSrvMasterLu.AllPrizeReq]: { stageId: number }
    /**
     * A `hallowsType` of 0 means no hallow, and the reward is shown at once. Otherwise it is kept
     * until the player has looked at the new hallow. The reward's fields lie in the body itself,
     * which is handed on as it is.
     */
    [MsgSrvMasterLu.AllPrizeRec]: { hallowsType: number } & RewardRequest
    [MsgSrvMasterLu.ShengQiRec]: { hallowsType: number }
    /**
     * Shown on arrival, and marks the items of the stage as paid.
     */
    [MsgSrvMasterLu.PrizeRec]: RewardRequest
    /**
     * True when the stage differs from the one known before; the first data to arrive gives false.
     */
    [MsgCliMasterLu.DataChange]: { changeStageId: boolean }
  }
}
