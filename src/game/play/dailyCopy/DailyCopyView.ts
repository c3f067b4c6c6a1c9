/*
 * Draws the window of the daily dungeons: the tabs, the ladder of stages for the chosen one, the
 * sweeps left and the dots. Choosing a tab sets `type`, and `updateAll` then rebuilds everything
 * from the templates and the player's records. The manager calls `updateAll` as well when the
 * server sends new records, so the method keeps the chosen tab and does not scroll. `type` counts
 * from 0 for `dailyCopyData`, and 1 is added for templates and messages.
 */
import type { Label, Node } from '#engine'
import type { DailyCopyRow } from '#game/base/data/dailyCopy/rows'
import { MsgSrvDailyCopy } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { DailyCopyTabCell } from './DailyCopyTabCell'
import { sweepAll } from './sweeping'

const HELP = 700162

/** The daily dungeons: one to a tab, each a ladder of stages. */
export class DailyCopyView extends UIView<number | null> {
  imgBg!: NativeImg
  name!: Label
  tab!: Tab
  tabDots!: Node[]
  list!: List<{ tpl: DailyCopyRow; id: number }>
  /** Sweeps left today. */
  number!: Label
  btnAll!: Node
  dotAll!: Node
  /** Whether sweeping all at once may cost something. */
  charge!: Node
  gou!: Node
  lab!: Label
  tip!: Node
  /** The shown dungeon's type less 1. */
  type = 0
  /** The dungeons' types, by tab. */
  private FunList: number[] = []

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.onTabSelect, this)
  }

  override onOpen(tab: number | null): void {
    // The check is taken off while the selection is set by code, and put back at the end for the
    // player's own choices.
    this.tab.checkHandler = null
    // Clears the selection left from the last opening. `onTabSelect` ignores the -1.
    this.tab.selectIndex = -1
    // Has to run before `checkCanSelect`, which finds the dungeon through `FunList`.
    this.updateTab()
    const wanted = tab ?? 0
    // If the wanted dungeon is locked, the check has already shown its toast and the first tab is
    // taken instead, without a check of its own.
    this.tab.selectIndex = this.checkCanSelect(wanted) ? wanted : 0
    this.tab.checkHandler = new Handler((index: number) => this.checkCanSelect(index))
  }

  // ---- tabs ----------------------------------------------------------------------------------------

  private updateTab(): void {
    const rows = Game.tpl.getInfo(TplType.DailyCopyFun)
    // Cut to the number of tabs, so that each index in `FunList` has a tab and a dot.
    this.FunList = rows.slice(0, this.tab.length).map(({ id }) => id)
    for (const [index, cell] of (this.tab.cells as DailyCopyTabCell[]).entries()) {
      const row = rows[index]
      cell.node.active = !!row?.isOpen
      if (row) cell.data = row
    }
  }

  /**
   * Tells whether a tab may be chosen, and shows the required level if the player's is too low. A
   * tab without a template row is refused without a toast.
   */
  private checkCanSelect(index: number): boolean {
    const row = Game.tpl.getInfo(TplType.DailyCopyFun, this.FunList[index] ?? 0)
    if (!row || Game.data.player.level >= row.openLv) return !!row
    Game.play.notice.showToast({ text: LangTool.getStr('此功能{s0}级开启', [row.openLv]) })
    return false
  }

  private onTabSelect(index: number): void {
    if (index < 0) return
    // From the dungeon's id, not from the tab's index, so the two may differ.
    this.type = this.FunList[index]! - 1
    this.updateAll()
    const passed = Game.data.dailyCopyData.getDungeon(this.type)?.combatNumPass ?? 0
    // Keeps some won stages in sight above the next one: with 7 passed the list scrolls to index
    // 5, which is stage 6, and the next stage is 8. With 2 or fewer passed it starts at the top.
    this.list.scrollTo(Math.max(passed - 2, 0))
    this.list.appearCell(0.03, 1)
  }

  // ---- the dungeon ---------------------------------------------------------------------------------

  updateAll(): void {
    const type = this.type + 1
    const { dailyCopyData } = Game.data
    const stages = Game.tpl.getInfo(TplType.DailyCopy, null, { type })
    const row = Game.tpl.getInfo(TplType.DailyCopyFun, type)
    // Without templates nothing is touched, and the window keeps what it showed before.
    if (!row || !stages.length) return
    this.gou.active = !!dailyCopyData.getDungeon(this.type)?.spendMark
    // A stage's id is its position in the rows plus 1. It is compared with `combatNumPass` and
    // sent to the server, so the order of the rows matters.
    this.list.datas = stages.map((tpl, index) => ({ tpl, id: index + 1 }))
    this.number.string = `今日剩余次数:${dailyCopyData.getRemainingNum(this.type)}`
    this.imgBg.url = `img/dailyCopy/${row.icon}`
    this.name.string = `${LangTool.getStr(row.name)}副本`
    this.showDot()
    // Only the name of the currency is needed, and it is taken from the first stage's cost.
    const [price] = ItemTool.splitStr2Arr(stages[0]!.cost)
    this.lab.string = LangTool.getStr('{s0}扫荡', [LangTool.getStr(ItemTool.getItemName(price!))])
  }

  private showDot(): void {
    const { dailyCopyData, player } = Game.data
    const hasFree = (index: number) => dailyCopyData.getFreeRemainingNum(index) > 0
    // A free sweep alone is not enough: with no stage won there is nothing to sweep.
    this.dotAll.active = hasFree(this.type) && !!dailyCopyData.getDungeon(this.type)?.combatNumPass
    for (const [index, id] of this.FunList.entries()) {
      // Without a record the tab's dot and colour stay as they are.
      if (!dailyCopyData.getDungeon(id - 1)) continue
      const open = player.level >= Game.tpl.getInfo(TplType.DailyCopyFun, id)!.openLv
      // Mind the two ways of counting: `hasFree` takes the type less 1, `hasNewStage` the type
      // itself.
      this.tabDots[index]!.active = open && (hasFree(id - 1) || dailyCopyData.hasNewStage(id))
      const [label] = (this.tab.getCell(index) as DailyCopyTabCell).names
      label!.node.color = open ? '#504D46' : '#ADADAD'
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnAll, () => sweepAll(this.type + 1)],
      [this.charge, () => this.toggleCharge()],
      [this.tip, event => Game.play.notice.showTip({ text: HELP, event })],
    ]
  }

  /**
   * Asks for the opposite of the current mark but does not change it here. The mark follows once a
   * new record arrives and `updateAll` reads its `spendMark`.
   */
  private toggleCharge(): void {
    MusicTool.playSound(soundType.btn_base)
    Game.msg.sendSrv(MsgSrvDailyCopy.DailyCopySpendMarkReq, {
      type: this.type + 1,
      spendMark: !this.gou.active,
    })
  }
}
