/*
 * Shows the savings stages with two bars, one for what is unlocked and one for what is claimed,
 * and plays the flight of a claimed reward. Every draw reads the shared storage data, on opening
 * and on ValueStorageUpdate. A reward message goes to celebrate instead, which takes the touched
 * button from the same data as its starting point and blocks the page with a mask until the reward
 * is shown.
 */
import { type Label, type Node, tween } from '#engine'
import { type StorageStage, ValueStorageType } from '#game/base/data/activity/ACTValueStorageData'
import { MsgCliValueStorage, MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { RewardRequest } from '#game/play/notice/messages'

const RULES = 750147
/** Seconds in which a claimed reward flies, and milliseconds until it is shown. */
const FLIGHT = 0.5
const REST = 1800
/** How far above the picture's middle it lands. */
const LANDING = 500

/** What is saved up stage by stage, and how much of it was claimed. */
export class ActValueStorageView extends TabPanelView {
  list!: List<StorageStage>
  time!: LabelCountDown
  num!: Label
  unlocked!: ProgressBar
  claimed!: ProgressBar
  moneyNum!: Label
  tip!: Node
  mask!: Node
  ui!: SpineEffect
  guiji!: SpineEffect

  private get storage() {
    return Game.data.activity.valueStorageData
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliValueStorage.ValueStorageUpdate]: () => this.draw(),
      [MsgSrvActivity.ValueStorageRewardRec]: reward => this.celebrate(reward),
    }
  }

  override getActions(): ClickActions {
    return [[this.tip, event => Game.play.notice.showTip({ text: RULES, event })]]
  }

  override onOpen(): void {
    // Clears a mask that an earlier flight may have left on, since otherwise only the timer in
    // celebrate turns it off.
    this.mask.active = false
    this.draw()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private draw(): void {
    // It is over; the page stays as it was until the player leaves it.
    if (!this.storage.data) return
    const stages = this.storage.getStages()
    this.time.updateLeftTime('[DD]天[hh]时[mm]分', this.storage.getCountDownTime())
    this.showProgress(stages)
    // Stages sort by the number of their state, except that 0 is falsy and is placed one behind
    // ReceiveOver, at the end.
    const place = ({ state }: StorageStage) => state || ValueStorageType.ReceiveOver + 1
    // toSorted returns a copy, so the array from getStages keeps its own order.
    this.list.datas = stages.toSorted((a, b) => place(a) - place(b))
    this.moneyNum.string = String(this.currentOf(stages)?.row.money ?? 0)
  }

  /**
   * Gives undefined if no stage has the current id; draw then shows 0 as the money.
   */
  private currentOf(stages: readonly StorageStage[]): StorageStage | undefined {
    return stages.find(({ row }) => row.id === this.storage.data?.id)
  }

  private showProgress(stages: readonly StorageStage[]): void {
    // Only the first item of each value string is counted, and a stage whose string yields none
    // adds 0.
    const sum = (part: readonly StorageStage[]) =>
      part.reduce((all, { row }) => all + (ItemTool.splitStr2Arr(row.value)[0]?.num ?? 0), 0)
    const total = sum(stages)
    // A total of 0 gives a share of 0 rather than NaN from a division by zero.
    const share = (amount: number) => (total ? amount / total : 0)
    const claimed = sum(stages.filter(({ state }) => state === ValueStorageType.ReceiveOver))
    // Stages count as unlocked up to and including the current id, claimed or not, so this relies
    // on ids that rise from stage to stage. The assertion on data holds because draw returns early
    // without it.
    this.unlocked.progress = share(sum(stages.filter(({ row }) => row.id <= this.storage.data!.id)))
    this.claimed.progress = share(claimed)
    // With 30 of 120 claimed the share is 0.25 and the text reads "30/120(25.0%)".
    this.num.string = LangTool.getStr('{s0}/{s1}({s2}%)', [claimed, total, (share(claimed) * 100).toFixed(1)])
  }

  /** The reward flies from the touched button into the savings, and is shown then. */
  private celebrate(reward: RewardRequest): void {
    const { guiji, ui, mask } = this
    const from = this.storage.tempNode
    // With the page hidden or no button noted there is nothing to fly from, so the reward is shown
    // at once instead of being lost.
    if (!this.node.activeInHierarchy || !from) {
      Game.play.notice.showReward(reward)
      return
    }
    mask.active = true
    // The tween moves the node in its parent's coordinates, so both the landing point and the
    // button's position go through world space into that parent's space.
    const place = guiji.node.parent!
    const end = place.toLocal(ui.node.toWorld({ x: 0, y: LANDING }))
    Object.assign(guiji.node, place.toLocal(from.toWorld({ x: 0, y: 0 })))
    guiji.node.active = true
    MusicTool.playSound('activity/go')
    tween(guiji.node)
      .to(FLIGHT, end)
      .call(() => {
        guiji.node.active = false
        ui.playAnimation('default1')
        // The wait begins after the landing, so the reward appears about 0.5 + 1.8 = 2.3 seconds
        // after the flight starts. The mask has to go here too, or the page would stay blocked.
        TimerTool.once(REST, this, () => {
          mask.active = false
          ui.playAnimation('default')
          Game.play.notice.showReward(reward)
        })
      })
      .start()
  }
}
