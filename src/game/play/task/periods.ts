import { MsgSrvTask } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'

/** Tasks of the day and of the week are alike: where each finds its own. */
export const day = {
  funcId: FuncId.TaskDaily,
  /** What the list of rewards calls it. */
  tipType: 0,
  tasks: TplType.TaskDaily,
  boxes: TplType.TaskDailyBox,
  getActive: () => Game.data.task.getDaily()?.active ?? 0,
  isGot: (boxId: number) => Game.play.task.isGotBoxPrize(boxId),
  isReady: (active: number) => Game.play.task.isCanGetBoxPrize(active),
  claim: MsgSrvTask.BoxPrizeReq,
  changes: [MsgSrvTask.ActiveRec, MsgSrvTask.BoxPrizeRec],
} as const

export const week = {
  funcId: FuncId.TaskWeek,
  tipType: 1,
  tasks: TplType.TaskWeek,
  boxes: TplType.TaskWeekBox,
  getActive: () => Game.data.task.getWeek()?.active ?? 0,
  isGot: (boxId: number) => Game.play.task.isGotWeekBoxPrize(boxId),
  isReady: (active: number) => Game.play.task.isCanGetWeekBoxPrize(active),
  claim: MsgSrvTask.WeekBoxPrizeReq,
  changes: [MsgSrvTask.WeekActiveRec, MsgSrvTask.WeekBoxPrizeRec],
} as const

export type Period = typeof day | typeof week
