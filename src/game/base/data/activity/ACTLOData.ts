/*
 * Works out the state of each login reward and which day to open, by joining the stored record
 * with the table row for the activity, type and day.
 */
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { LoginWelfareRecord } from '#game/play/activity/login/messages'
import { SingleActivity } from './records'

const DAYS = 7
const FREE = 1

export const LoginDayState = { Claimed: 0, Ready: 1, Tomorrow: 2, Later: 3 } as const

/** Rewards for the first seven days, free ones and others for money. */
export class ACTLOData extends SingleActivity<LoginWelfareRecord> {
  protected readonly funcId = FuncId.LoginWelfare

  init({ activity }: { activity: LoginWelfareRecord }): void {
    this.data = activity
  }

  getActivityID(): number | null {
    return this.getActivity()?.base.activityId ?? null
  }

  getRow(type: number, day: number) {
    const activity = this.getActivityID()
    return activity === null
      ? null
      : (Game.tpl.getInfo(TplType.sevenDayLogin, null, { activity, type, day })[0] ?? null)
  }

  /** A member of `LoginDayState`. */
  getState(type: number, day: number): number {
    // Without a record the defaults make day 1 Tomorrow and the rest Later, so nothing is
    // claimable.
    const { loginDay = 0, gotMap = {} } = this.getActivity()?.levels[type] ?? {}
    const row = this.getRow(type, day)
    // Comes before the day check, since a claimed day also satisfies `loginDay >= day`.
    if (row && gotMap[row.id]) return LoginDayState.Claimed
    if (loginDay >= day) return LoginDayState.Ready
    return day === loginDay + 1 ? LoginDayState.Tomorrow : LoginDayState.Later
  }

  /** The day to show first. */
  getDay(type: number): number {
    // Clamped to 1 to 7. If today isn't Ready, the earliest unclaimed day wins: with `loginDay` 3
    // and days 1 to 3 claimed, that is 4.
    const today = Math.min(DAYS, Math.max(1, this.getActivity()?.levels[type]?.loginDay ?? 1))
    if (this.getState(type, today) === LoginDayState.Ready) return today
    return days().find(day => this.getState(type, day) !== LoginDayState.Claimed) ?? today
  }

  isAnyThingCanGet(): boolean {
    // Rewards of other types never count here, even when Ready.
    return days().some(day => this.getState(FREE, day) === LoginDayState.Ready)
  }
}

const days = () => Array.from({ length: DAYS }, (_, index) => index + 1)
