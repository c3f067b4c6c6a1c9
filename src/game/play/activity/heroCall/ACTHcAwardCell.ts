/*
 * Draws one step of the hero-call ladder as a page, with its goal text and rewards, and lets the
 * player claim it or go and call heroes. Exactly one of `btnGot`, `btnGet` and `btnGo` is shown,
 * and a claimed reward wins over `done`.
 */
import { type Node, type RichText, TouchType } from '#engine'
import type { MissionEntry } from '#game/base/data/activity/ACTTaskData'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { PageViewCell } from '#game/base/ui/comp/PageViewCtrl'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** A step of the ladder, with what it gives. */
export class ACTHcAwardCell extends PageViewCell<MissionEntry> {
  labGoal!: RichText
  list!: List<ItemRecord>
  center!: ListAutoCenter
  btnGet!: Node
  btnGo!: Node
  btnGot!: Node

  onLoad(): void {
    this.btnGet.on(TouchType.End, () => Game.data.task.compelet(FuncId.CallWelfare, this.data.data.id))
    this.btnGo.on(TouchType.End, () => Game.play.heroCall.open())
  }

  override onUpdate(): void {
    const { data, value, done, rewardGot } = this.data
    // Progress is capped at the goal, so a value of 12 for a target of 10 reads as 10.
    const goal = LangTool.getStr(data.mission, [Math.min(value, data.target)])
    this.labGoal.string = LangTool.getStr('任务目标{s0}：', [data.level]) + goal
    this.center.updateLength(data.reward.length)
    this.list.datas = data.reward
    this.btnGot.active = rewardGot
    this.btnGet.active = done && !rewardGot
    this.btnGo.active = !done && !rewardGot
  }
}
