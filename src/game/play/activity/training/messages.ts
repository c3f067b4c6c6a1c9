/*
 * Gives the training activity its data shapes: the record the server keeps for a player, and the
 * rows of its mission and goods tables. The two module augmentations then tie these shapes to
 * message ids and table types, so that code which sends, handles or looks up by such a key gets
 * the right type. All imports are type-only and nothing here runs.
 */
import type { ItemsCell } from '#game/base/data/rows/cells'
import type { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { TplType } from '#game/base/tpl/TplType'
import type { ActivityRecord } from '#game/play/activity/messages'

export interface TrainingRecord extends ActivityRecord {
  /** The last day that is unlocked. */
  day: number
  shopPO: { shopItemBuyNumMap: Record<string, number> }
  pointPO: { point: number; pointRewardGotMap: Record<string, boolean> }
}

export interface TrainingMissionRow {
  /** The task. */
  id: number
  day: number
  group: number
  sort: number
}

export interface TrainingGoodsRow {
  id: number
  day: number
  group: number
  /** 0 free, 1 for items, 2 for real money. */
  type: number
  /** From which VIP level on a free one can be had. */
  vip: number
  count: number
  price?: ItemsCell
  pay?: number | null
  name: string
  award: ItemsCell
}

/**
 * Merges into the interface that the message module declares; a message without an entry here has
 * no typed body.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvActivity.ActivityTrainRec]: { activity: TrainingRecord }
    [MsgSrvActivity.ActivityTrainBuyReq]: { funcId: number; tid: number }
    [MsgSrvActivity.ActivityTrainScoreGetReq]: { funcId: number; tid: number }
  }
}
declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.sevenDayMissionTag]: { id: number; day: number; group: number; name: string }
    [TplType.sevenDayMission]: TrainingMissionRow
    [TplType.sevenDayMissionShop]: TrainingGoodsRow
    [TplType.sevenDayMissionAward]: { id: number; score: number; award: ItemsCell }
  }
}
