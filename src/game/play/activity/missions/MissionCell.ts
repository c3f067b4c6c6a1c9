/*
 * Draws an activity's goal with its rewards, and offers either to claim it or to go where it can
 * be met. Everything is read through `entry`, so a subclass with another kind of item only has to
 * say where its goal is; it also supplies the `funcId` under which rewards are claimed.
 */
import { type Node, type RichText, TouchType } from '#engine'
import { isWaiting, type MissionEntry } from '#game/base/data/activity/ACTTaskData'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GameAction } from '#game/play/common/GameAction'

/** A goal of an activity: what it gives, and the way there. */
export abstract class MissionCell<Item = MissionEntry> extends ListCell<Item> {
  labTitle!: RichText
  btnGet!: Node
  btnGo!: Node
  iconGot!: Node
  list!: List<{ data: ItemRecord; canRwd?: boolean }>
  protected abstract readonly funcId: number

  /**
   * The cast checks nothing: a subclass whose `Item` isn't a `MissionEntry` has to override this.
   * Null leaves the cell undrawn.
   */
  protected get entry(): MissionEntry | null {
    return this.data as MissionEntry
  }

  onLoad(): void {
    this.btnGet.on(TouchType.End, () => Game.data.task.compelet(this.funcId, this.entry!.data.id))
    // The goal's id is also its row in the task table, and that row has to exist. `entry` is read
    // at the touch, so the button acts on the data the cell has by then.
    this.btnGo.on(TouchType.End, () => GameAction.do(Game.tpl.getInfo(TplType.Task, this.entry!.data.id)!.actionId))
  }

  override updateData(): void {
    const { entry } = this
    if (!entry) return
    const { data, rewardGot } = entry
    const canRwd = isWaiting(entry)
    this.labTitle.string = LangTool.getStr(data.mission)
    this.btnGet.active = canRwd
    this.btnGo.active = !canRwd && !rewardGot
    this.iconGot.active = rewardGot
    this.list.datas = data.reward.map(item => ({ data: item, canRwd }))
  }

  override appear(delay: number): void {
    riseIn(this, delay, -120, 20)
  }
}
