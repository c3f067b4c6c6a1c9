import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { serverNow } from '#game/base/util/tool/refreshRule'
import { zoneMidnight } from '#game/base/util/ZoneDate'
import { Game } from '#game/Game'
import type { MonthSignRecord } from '#game/play/activity/circle/messages'
import type { MonthSignDayRow } from './circleRows'
import { SingleActivity } from './records'

export const SignState = {
  Later: 0,
  Claimed: 1,
  Ready: 2,
  /** A payment today would bring it once more. */
  Again: 3,
  Tomorrow: 4,
  /** Was paid for, and can be had once more. */
  Extra: 5,
} as const

export interface SignDay {
  tpl: MonthSignDayRow
  /** A member of `SignState`. */
  state: number
}

/** How many days the progress bar is long. */
const DAYS = 30

/** A reward for each day that somebody comes. */
export class ActCMonthSignData extends SingleActivity<MonthSignRecord> {
  /** Boxes for all days together. */
  readonly MAX_AGGREAGTE_DAY = 4
  protected readonly funcId = FuncId.MonthSign
  lastPayTime = 0

  init({ lastPayTime, activity }: { lastPayTime: number; activity: MonthSignRecord }): void {
    this.lastPayTime = lastPayTime
    this.data = activity
  }

  getGroup(): number | null {
    const record = this.getActivity()
    return (record && Game.tpl.getInfo(TplType.monthSignBase, record.base.configTid)?.group) ?? null
  }

  getItems(): SignDay[] {
    const group = this.getGroup()
    if (!group) return []
    return Game.tpl
      .getInfo(TplType.monthSignDaily, null, { group })
      .map(tpl => ({ tpl, state: this.getItemState(tpl.day, tpl) }))
  }

  getItemState(day: number, { id }: { id: number }): number {
    const { signTimes, signRewardStates, lastExtraSignTime } = this.data!
    if (day === signTimes + 1) return SignState.Tomorrow
    if (day > signTimes) return SignState.Later
    if (!signRewardStates[id]) return SignState.Ready
    // The server's day decides, whatever the device takes for today.
    const today = zoneMidnight(serverNow())
    if (day < signTimes || lastExtraSignTime >= today) return SignState.Claimed
    return this.lastPayTime >= today ? SignState.Extra : SignState.Again
  }

  /** 0 not yet, 1 ready, 2 claimed; `index` from 0. */
  getScoreState(index: number): number {
    const id = index + 1
    const { addUpSignTimes, addUpRewardStates } = this.data!
    const row = Game.tpl.getInfo(TplType.monthSignTotal, id)
    if (!row || addUpSignTimes < row.day) return 0
    return addUpRewardStates[id] ? 2 : 1
  }

  isAnyThingCanGet(): boolean {
    if (!this.getActivity()) return false
    const ready: readonly number[] = [SignState.Ready, SignState.Extra]
    return (
      this.getItems().some(({ state }) => ready.includes(state)) ||
      Array.from({ length: this.MAX_AGGREAGTE_DAY }, (_, index) => this.getScoreState(index)).includes(1)
    )
  }

  getProgress(): number {
    return (this.data?.addUpSignTimes ?? 0) / DAYS
  }
}
