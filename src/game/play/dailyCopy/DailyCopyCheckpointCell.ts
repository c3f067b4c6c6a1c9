/*
 * Shows one stage of a dungeon as passed, open or locked, and turns touches into requests to the
 * server. `updateData` works out the state from the stage's id and the two limits in the dungeon's
 * record, and shows exactly one of the three buttons for it. Sweeping sends its request at once,
 * while fighting goes through the formation window first, whose callback sends the same request
 * with `mop` off. Results do not come back here: the cell changes when it is given its data anew.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { DailyCopyRow } from '#game/base/data/dailyCopy/rows'
import { MsgSrvDailyCopy } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { DailyCopyRewardCell } from './DailyCopyRewardCell'

/** Around the title, by difficulty. */
const outlines = ['#2d826d', '#246c9b', '#6623a4', '#a76323', '#a21920']

/** A stage of a dungeon: what it brings, and the button to fight for it or to sweep it. */
export class DailyCopyCheckpointCell extends ListCell<{ tpl: DailyCopyRow; id: number }> {
  /** Shows how hard it is. */
  imgName!: NativeImg
  title!: Label
  rewards!: DailyCopyRewardCell[]
  btnSweep!: Node
  labSweep!: Label
  costSweep!: CostCell1
  btnCheckpoint!: Node
  recommended!: Node
  btnNo!: Node
  /** The part of the locked button that is grey. */
  locked!: Node
  labLevel!: Label
  labPower!: Label

  onLoad(): void {
    this.costSweep.clickEnabled = false
    this.costSweep.typeStr = '{s0}扫荡'
    this.btnSweep.on(TouchType.End, this.onTouchSweep, this)
    this.btnCheckpoint.on(TouchType.End, this.onTouchCheckpoint, this)
    this.btnNo.on(TouchType.End, this.onTouchNo, this)
  }

  private get dungeon() {
    // Types count from 1, but `getDungeon` counts from 0, so type 3 is asked for as 2. The same
    // shift is needed for the counts of remaining sweeps.
    return Game.data.dailyCopyData.getDungeon(this.data.tpl.type - 1)
  }

  override updateData(): void {
    const { tpl, id } = this.data
    // Without a record both limits are 0, and as ids start at 1, every stage then shows as locked.
    const { combatNumPass = 0, combatNumOpen = 0 } = this.dungeon ?? {}
    this.imgName.url = `img/dailyCopy/atlas/difficulty${tpl.difficulty}`
    this.title.string = LangTool.getStr(tpl.name)
    // Difficulty 1 takes the first colour. A difficulty beyond the list falls back to the first as
    // well.
    this.title.outline = { color: outlines[tpl.difficulty - 1] ?? outlines[0]!, width: 3 }
    const passed = id <= combatNumPass
    // A passed stage shows what a sweep brings, any other what the first victory brings, and only
    // the latter is marked as a first reward.
    this.showRewards(ItemTool.splitStr2Arr(passed ? tpl.sweepingReward : tpl.fiestReward), !passed)
    // With `combatNumPass` 4 and `combatNumOpen` 6, stages 1 to 4 can be swept, 5 and 6 show the
    // fight button, and 7 onwards are locked.
    const locked = !passed && id > combatNumOpen
    this.btnSweep.active = passed
    this.btnNo.active = locked
    this.btnCheckpoint.active = !passed && !locked
    // Only the stage right after the last one won is recommended, in the example above stage 5 but
    // not 6.
    this.recommended.active = this.btnCheckpoint.active && id === combatNumPass + 1
    if (passed) this.showSweep()
    if (locked) this.showLock()
  }

  private showRewards(items: ReturnType<typeof ItemTool.splitStr2Arr>, first: boolean): void {
    for (const [index, cell] of this.rewards.entries()) {
      // Cells without an item are hidden, since the cell may have shown a stage with more rewards
      // before. Items beyond the number of cells are not shown.
      const item = items[index]
      cell.node.active = !!item
      if (item) cell.data = { item, first }
    }
  }

  private showSweep(): void {
    const { dailyCopyData } = Game.data
    const { type, cost } = this.data.tpl
    const left = dailyCopyData.getRemainingNum(type - 1)
    // The price appears only once the free sweeps are used up and others remain. With 2 left and 1
    // of them free the plain label shows, with 2 left and none free the price, and with none left
    // the plain label on a grey button.
    const priced = left > 0 && dailyCopyData.getFreeRemainingNum(type - 1) <= 0
    this.labSweep.node.active = !priced
    this.costSweep.node.active = priced
    if (priced) this.costSweep.data = ItemTool.splitStr2Arr(cost)[0]!
    UITool.setNodeGray(this.btnSweep, left <= 0)
  }

  private showLock(): void {
    const { openLv, openPower } = this.data.tpl
    this.labLevel.string = `${openLv}级开启`
    this.labPower.string = LangTool.getStr('战力:{s0}开启', [openPower])
    UITool.setNodeGray(this.locked, true)
  }

  // ---- buttons -------------------------------------------------------------------------------------

  private onTouchCheckpoint(): void {
    const { tpl, id } = this.data
    // An open stage need not be the next one: with 4 passed and 6 open, stage 6 has a fight button
    // but ends in this toast. The limit is read at the moment of the touch.
    if (id !== (this.dungeon?.combatNumPass ?? 0) + 1) {
      Game.play.notice.showToast({ text: '请先通过上一个关卡' })
      return
    }
    // No request goes out yet. The callback uses the `tpl` and `id` taken at the touch, so it
    // still means this stage if the cell has been given other data in the meantime.
    Game.play.positionSet.open({
      funcId: FuncId.DailyCopy,
      callback: new Handler(() => this.ask(tpl.type, id, false)),
      bg: tpl.bg,
      saveText: '出战',
      enemy: tpl.monst,
      enemyConfig: { name: LangTool.getStr(tpl.nodeName) },
    })
  }

  private onTouchSweep(): void {
    this.ask(this.data.tpl.type, this.data.id, true)
  }

  /**
   * Fight and sweep share one message and differ only in `mop`. `combatNum` is the stage's place
   * in the ladder, from 1.
   */
  private ask(type: number, combatNum: number, mop: boolean): void {
    Game.msg.sendSrv(MsgSrvDailyCopy.DailyCopyChallengeReq, { type, combatNum, mop })
  }

  private onTouchNo(): void {
    const { openLv } = this.data.tpl
    if (Game.data.player.level < openLv)
      Game.play.notice.showToast({ text: LangTool.getStr('等级达到{s0}后开启', [openLv]) })
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
