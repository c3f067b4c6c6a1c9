/*
 * Derives what the seven-day training shows and whether something in it waits to be claimed.
 * Readiness climbs from missions and free gifts to a group, from groups to a day, and from days
 * and score boxes to a single flag. Rows come from the tables, mission progress from `norTask`,
 * and purchases and score from the record that `init` stores.
 */
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { TrainingGoodsRow, TrainingMissionRow, TrainingRecord } from '#game/play/activity/training/messages'
import { isWaiting, type MissionEntry } from './ACTTaskData'
import { SingleActivity } from './records'

const DAYS = 7
const GROUPS = [1, 2, 3]
const BOXES = 5
const FREE = 0

/** Of days, groups and boxes. */
export const TrainingState = { Quiet: 0, Ready: 1, Locked: 2 } as const

/**
 * Checking `type` narrows `tpl` to the matching row. It is separate from the goods row's own
 * `type`, where 0 means free.
 */
export type TrainingLine = { type: 0; tpl: TrainingMissionRow } | { type: 1; tpl: TrainingGoodsRow }

/** Tasks and goods for the first seven days, and a score that fills boxes. */
export class ACTMiData extends SingleActivity<TrainingRecord> {
  protected readonly funcId = FuncId.TrainWelfare

  init({ activity }: { activity: TrainingRecord }): void {
    this.data = activity
  }

  getActivityID(): number | null {
    return this.getActivity()?.base.activityId ?? null
  }

  getTagName(day: number, group: number): string {
    return Game.tpl.getInfo(TplType.sevenDayMissionTag, null, { day, group })[0]?.name ?? ''
  }

  /** Missions, what can be claimed first, then goods. */
  getTagDetail(day: number, group: number): TrainingLine[] {
    const rank = (tpl: TrainingMissionRow) => {
      const task = this.getTask(tpl.id)
      // Claimable is 0, unfinished 1, claimed 2; missions of equal rank follow the table's `sort`.
      return isWaiting(task) ? 0 : task.rewardGot ? 2 : 1
    }
    const missions = this.missions(day, group).sort((a, b) => rank(a) - rank(b) || a.sort - b.sort)
    const goods = this.goods(day, group).sort((a, b) => a.vip - b.vip)
    return [...missions.map(tpl => ({ type: 0 as const, tpl })), ...goods.map(tpl => ({ type: 1 as const, tpl }))]
  }

  private missions(day: number, group: number) {
    return Game.tpl.getInfo(TplType.sevenDayMission, null, { day, group })
  }

  private goods(day: number, group: number) {
    return Game.tpl.getInfo(TplType.sevenDayMissionShop, null, { day, group })
  }

  getDayState(day: number): number {
    // Tested first, so finished missions of a later day don't make it Ready. Without a record the
    // current day is 0 and each day from 1 is Locked.
    if (day > (this.data?.day ?? 0)) return TrainingState.Locked
    const ready = GROUPS.some(group => this.getTagState(day, group) === TrainingState.Ready)
    return ready ? TrainingState.Ready : TrainingState.Quiet
  }

  /** The first free gift that is left decides; only without one do the missions count. */
  getTagState(day: number, group: number): number {
    const gift = this.goods(day, group).find(({ id, type, count }) => type === FREE && this.getBuyNum(id) < count)
    // A free gift that needs VIP 3 keeps the group Quiet for a player at VIP 1, even while a
    // mission could be claimed.
    const ready = gift
      ? gift.vip <= Game.data.player.vip
      : this.missions(day, group).some(({ id }) => isWaiting(this.getTask(id)))
    return ready ? TrainingState.Ready : TrainingState.Quiet
  }

  getTask(taskId: number): MissionEntry {
    // The id must have a row in the task table, because `norTask` takes the row apart without a
    // check.
    return Game.data.activity.norTask.getTask(this.funcId, taskId)
  }

  getBuyNum(id: number): number {
    return this.data?.shopPO.shopItemBuyNumMap[id] ?? 0
  }

  /** 0 not yet, 1 ready, 2 claimed; `index` from 0. */
  getScoreState(index: number): number {
    const row = Game.tpl.getInfo(TplType.sevenDayMissionAward)[index]
    // Reaching the score exactly is enough: 100 points open a box at 100, 99 don't.
    if (!row || !this.data || this.data.pointPO.point < row.score) return 0
    // The box is picked by its position in the table, but its claim is recorded under the row's
    // id.
    return this.data.pointPO.pointRewardGotMap[row.id] ? 2 : 1
  }

  isAnyThingCanGet(): boolean {
    // Days count from 1, boxes from 0.
    const days = Array.from({ length: DAYS }, (_, index) => this.getDayState(index + 1))
    const boxes = Array.from({ length: BOXES }, (_, index) => this.getScoreState(index))
    return days.includes(TrainingState.Ready) || boxes.includes(1)
  }
}
