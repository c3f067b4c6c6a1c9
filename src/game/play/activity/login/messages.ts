/*
 * Describes the login activity's record, its table rows and its messages. The `declare module`
 * blocks merge them into the shared maps, so handlers, requests and table reads are checked
 * against these shapes.
 */
import type { ItemsCell, TextCell } from '#game/base/data/rows/cells'
import type { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { TplType } from '#game/base/tpl/TplType'
import type { ActivityRecord } from '#game/play/activity/messages'

export interface LoginWelfareRecord extends ActivityRecord {
  /** 1 what is free, 2 what is bought. */
  levels: Record<string, { loginDay: number; gotMap: Record<string, boolean> }>
}

export interface SevenDayLoginRow {
  id: number
  activity: number
  type: number
  day: number
  /** 1: claimed; any other: bought. */
  group: number
  /**
   * The panel reads a missing value as 0.
   */
  pay?: number | null
  reward: ItemsCell
  awardName: TextCell
  icon?: string | null
  /** An item, shown where there is no `icon`. */
  icon1?: ItemsCell
  bg: string
  ad1: TextCell
  ad2: TextCell
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvActivity.ActivityLoginInfoRec]: { activity: LoginWelfareRecord }
    /**
     * The `id` of the day's row, not the number of the day.
     */
    [MsgSrvActivity.ActivityLoginGetReq]: { itemTid: number }
  }
}
declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.sevenDayLogin]: SevenDayLoginRow
  }
}
