import type { TplType } from '#game/base/tpl/TplType'
import type { ItemsCell, TextCell } from './items'

/** When a feature opens; a condition that is left out is met. */
export interface FuncOpenRow {
  id: number
  name: TextCell
  serverDay?: number | null
  level?: number | null
  vip?: number | null
  zhuXianId?: number | null
  /** Listed when the leader reaches its level. */
  isShow?: number | null
  icon?: TextCell | null
  actionId?: number | null
}

/** An icon of the city. */
export interface EnterBaseRow {
  id: number
  /** The group of icons it stands in. */
  mode: number
  funcId: number
  /** Its place in the group. */
  soft: number
  icon: string
  nameID: TextCell
  isSpecial?: number | null
  /** "name:x:y:scale" */
  effect?: string | null
  opt?: TextCell | null
  isDisappear?: number | null
}

export interface BillboardRow {
  id: number
  openLv?: number | null
  /** 1 always, 2 between two dates, 3 between two days of the server's life. */
  openType: number
  startTime?: TextCell | null
  endTime?: TextCell | null
  title?: TextCell | null
  desc?: string | null
  color?: string | null
  pic: string
  actionId: number
}

/** One step of a tutorial. */
export interface GuideRow {
  id: number
  group: number
  /** 1: a text to read; else a place to tap. */
  type: number
  openUIName?: string | null
  closeUIName?: string | null
  targetPanel?: string | null
  targetComponent?: string | null
  /** "x#y#width#height" */
  targetRect?: string | null
  delayTime?: number | null
  descTip?: string | null
  descBubble?: TextCell | null
  bubbleDir?: number | null
  scriptCode?: number | null
  scriptParam?: number | null
  specialType?: number | null
  recordComelte?: number | null
}

export interface TaskRow {
  id: number
  name: TextCell
  desc: TextCell
  target: number
  prize: ItemsCell
  actionId?: number | null
  onlyComplete?: number | null
}

/** A character that can stand in the city. */
export interface HeroCoverGirlRow {
  id: number
  protoId: number
  res: string
  bgRes: string
  voice?: string | null
  skinId?: number | null
  noCheck?: number | null
}

/** What unlocks a decoration: `needType` is a member of ActiveType. */
export interface DecorationRow {
  id: number
  icon: TextCell
  name: TextCell
  needType?: number | null
  needValue?: number | null
  sort?: number | null
  desc?: TextCell | null
  actionId?: number | null
  attr?: string | null
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.FuncOpen]: FuncOpenRow
    [TplType.EnterBase]: EnterBaseRow
    [TplType.Billboard]: BillboardRow
    [TplType.Guide]: GuideRow
    [TplType.ZhuXianTask]: { id: number; guideGroup?: number | null; isFinger?: number | null }
    [TplType.Task]: TaskRow
    [TplType.TaskDaily]: { id: number; sort?: number | null }
    [TplType.TaskWeek]: { id: number; sort?: number | null }
    [TplType.TaskChengjiu]: { id: number; group: number; sort: number }
    [TplType.TaskDailyBox]: { id: number; active: number; prize: ItemsCell }
    [TplType.TaskWeekBox]: { id: number; active: number; prize: ItemsCell }
    [TplType.HeroCoverGirl]: HeroCoverGirlRow
    [TplType.Head]: DecorationRow
    [TplType.Frame]: DecorationRow
    [TplType.Title]: DecorationRow & { lineColor: string }
    [TplType.Avatar]: DecorationRow & { model: string }
    [TplType.DecorateActiveItem]: { id: number; type: number; itemId: number; returnRwd?: ItemsCell }
    [TplType.GetWay]: { id: number; desc: TextCell; actId: number }
    [TplType.UseWay]: { id: number; actId: number }
    [TplType.StorePay]: { id: number; price: number }
    [TplType.SURNAME]: { id: number; content: string }
    [TplType.NAME]: { id: number; sex: number; content: string }
    [TplType.WHOLE_NAME]: { id: number; sex: number; content: string }
  }
}
