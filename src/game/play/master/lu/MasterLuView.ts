/*
 * Shows the road as a strip of stages, with the tasks and the prize of the stage looked at.
 * Opening jumps to the leader's stage and slides the strip in; touching a folded stage selects
 * that one instead. Every selection runs through one method that rebuilds the stages, the tasks
 * and the prize together. Claims go to the server, and the view redraws when the road's data has
 * changed.
 */
import { type Node, stopTweens, tween } from '#engine'
import { MsgCliMasterLu, MsgSrvMasterLu } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FoldList } from '#game/base/ui/comp/FoldList'
import type { List } from '#game/base/ui/comp/List'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { MasterLuCellData } from './MasterLuCell'
import type { RoadTaskEntry } from './MasterLuTaskCell'
import type { RoadPrize } from './RoadPrize'

/**
 * Positions of the strip's x: outside before the entrance, and at rest.
 */
const STRIP = { away: -1620, home: -540 }
/** Where the first stage lies on the strip, and how far it is to the next. */
const STAGE = { first: 137, pitch: 250 }

/** The leader's road: its stages, the tasks of one of them, and what waits at its end. */
export class MasterLuView extends UIView {
  /** Slides in with the stages on it. */
  strip!: Node
  stages!: FoldList<MasterLuCellData>
  tasks!: List<RoadTaskEntry>
  prize!: RoadPrize
  background!: Node
  btnClose!: Node
  /**
   * Id of the stage looked at, which need not be the one the leader is at.
   */
  private selected = 0

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliMasterLu.DataChange]: ({ changeStageId }) => {
        if (!this.opened) return
        // A new stage takes the view along; mere progress redraws the stage the player is looking
        // at.
        if (changeStageId) this.goToStage(0)
        else this.select(this.selected)
      },
    }
  }

  override getActions(): ClickActions {
    // Reads the stage at the click, so it claims for the leader's stage whichever one is selected.
    const claim = () => Game.msg.sendSrv(MsgSrvMasterLu.AllPrizeReq, { stageId: Game.play.masterLu.stageId })
    return [
      [this.btnClose, () => this.emitClose()],
      [this.prize.btnGet, claim],
      [this.prize.btnHallow, claim],
    ]
  }

  override onInit(): void {
    UITool.showSpineEffect(this.background, 'ui/master/lu/shishenzhilu', true, 0, 11)
    this.stages.node.on(UIEventType.UIFoldChange, ({ data }: MasterLuCellData) => this.select(data.tpl.id))
  }

  override onOpen(): void {
    // Comes before the slide, so that the strip moves in already filled.
    this.goToStage(0)
    const { strip } = this
    // Ends a slide still running from an earlier opening, which would pull at the same x.
    stopTweens(strip)
    strip.x = STRIP.away
    tween(strip)
      .to(0.3, { x: STRIP.home })
      .call(() => this.greet())
      .start()
  }

  override onClose(): void {
    // Stopping the tween also drops its last call, so the light does not appear after closing.
    stopTweens(this.strip)
    this.strip.x = STRIP.home
    this.prize.rest()
  }

  private get current(): number {
    // A position in the list, not a stage id; -1 if the stage has no row.
    return rowsOfStages().findIndex(({ id }) => id === Game.play.masterLu.stageId)
  }

  /** Light falls on the leader's stage. */
  private greet(): void {
    const effect = UITool.getSpineEffect()
    effect.init({ loop: false })
    effect.url = 'ui/master/lu/chucijinruyouxi'
    this.strip.addChild(effect.node)
    // The third stage has index 2 and lies at 137 + 250 * 2 = 637. The pitch equals the size of a
    // folded stage, which fits because just the leader's stage is unfolded at the entrance.
    effect.node.setPosition(STAGE.first + STAGE.pitch * this.current, 3)
  }

  private goToStage(ms: number): void {
    this.select(Game.play.masterLu.stageId, true)
    // Leaves the stage before it in sight: index 3 scrolls to 2, while index 0 stays at 0.
    this.stages.scrollTo(Math.max(0, this.current - 1), ms)
  }

  private select(stage: number, appear = false): void {
    this.selected = stage
    const { stageId } = Game.play.masterLu
    const rows = rowsOfStages()
    this.stages.datas = rows.map((tpl, index) => {
      const data = new MasterLuCellData({ tpl, hideBar: index === rows.length - 1, got: tpl.id < stageId })
      // Folds every stage but the selected one.
      data.fold = tpl.id !== stage
      return data
    })
    this.showTasks(stage, appear)
    const row = rows.find(({ id }) => id === stage)
    if (row) this.prize.show(row, appear)
  }

  private showTasks(stage: number, appear: boolean): void {
    const { stageId } = Game.play.masterLu
    const entries = Game.tpl.getInfo(TplType.MasterLu, null, { level: stage }).flatMap((tpl): RoadTaskEntry[] => {
      const taskTpl = Game.tpl.getInfo(TplType.Task, tpl.id)
      // The server's record covers the leader's stage alone. With the leader at stage 6, tasks of
      // 5 are `got`, those of 7 are locked, and neither has data.
      const data = stage === stageId ? Game.play.masterLu.getTaskItem(tpl.id) : undefined
      // A road task without a row among the task templates is left out.
      return taskTpl ? [{ tpl, taskTpl, data, got: stage < stageId, lock: stage > stageId }] : []
    })
    this.tasks.datas = entries.sort((a, b) => Game.data.task.sortFun(a, b))
    this.tasks.scrollTo(0)
    if (appear) this.tasks.appearCell()
  }
}

/**
 * Assigned when the module loads, so the methods above may use it although it stands below them.
 */
const rowsOfStages = () => Game.tpl.getInfo(TplType.MasterLuPrize)
