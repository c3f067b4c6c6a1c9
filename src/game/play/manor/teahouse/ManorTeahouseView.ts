/*
 * Shows the teahouse's gauge of news, its missions and the ways to refresh or collect them. Each
 * update method redraws one part from the stored data, so the manager can call just those that a
 * message concerns. Between messages a tick every second moves the clocks on and turns missions
 * whose time is up into ones with a reward to claim.
 */
import type { Label, Node, RichText } from '#engine'
import { ManorBuildingId, ManorTaskType } from '#game/base/data/manor/ManorEnum'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { ClickActions } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import type { CostCell3 } from '#game/base/util/cell/CostCell3'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayMan } from '../../bag/getWay/GetWayMan'
import { ManorBase } from '../ManorBase'
import type { ManorTeahouseCell } from './ManorTeahouseCell'
import { ManorTeahouseLvMan } from './ManorTeahouseLvMan'
import { globalItem, listMissions, type Mission, restTime } from './missions'

const [REFRESH, TICKET, EVAPORATES] = [80000, 80001, 80002]
const PRIVILEGE = 5
const PRIVILEGES_TAB = 6
/** From this quality on the player is asked before a mission is given up. */
const PRECIOUS = 3
const GIVE_UP = 700442

/** What people tell: missions for heroes, and what became of them. */
export class ManorTeahouseView extends ManorBase<unknown> {
  // What the teahouse knows.
  labLv!: Label
  labValue!: Label
  bar!: ProgressBar
  /** What lies above the gauge, over the full bar. */
  maskMax!: Node
  barMax!: ProgressBar
  overflow!: Node
  labOverflow!: RichText
  btnLevel!: Node
  ticket!: CostCell3
  jia!: Node
  // What is told.
  list!: List<Mission>
  no!: Node
  /** Keeps touches off while heroes leave. */
  mask!: Node
  // What can be done.
  dot!: Node
  btnFree!: Node
  labFree!: Label
  costFree!: CostCell1
  dot1!: Node
  btnReceive!: Node
  btnPrivilege!: Node
  tipShow!: Label

  override onInit(): void {
    this.costFree.typeStr = '{s0}刷新'
    this.costFree.clickEnabled = false
  }

  override onOpen(): void {
    // Set first, because the gauge and the dot look up their data by this id.
    this.id = ManorBuildingId.Teahouse
    this.updatePro()
    this.updateList()
    this.updateBtn()
    this.updateTicket()
    this.updateUpDot()
    this.list.scrollTo(0)
    this.list.appearCell(0.03, 1)
    this.tipShow.string = Game.data.store.privilegeData.getState(PRIVILEGE) ? '前往查看' : '前往激活'
    // Removed before it is added, so that opening again without a close doesn't leave two ticks
    // running.
    this.unschedule(this.tick)
    this.schedule(this.tick, 1)
  }

  override onClose(): void {
    this.unschedule(this.tick)
  }

  private get state() {
    return Game.data.manorData.ManorTeahouseData!
  }

  private get shown(): ManorTeahouseCell[] {
    return [...this.list.cells.values()] as ManorTeahouseCell[]
  }

  updatePro(): void {
    const { manorData } = Game.data
    const { limits, data } = this.state
    // Until both parts are there, the gauge keeps what it showed.
    if (!limits || !data) return
    const value = manorData.getinformationValueNum()
    const { has, max } = limits
    const above = value > has
    this.labLv.string = `Lv.${data.informationLevel}`
    const { name } = ItemTool.getData(manorData.getResourcesById(this.id))
    this.labValue.string = LangTool.getStr('{s0}:{s1}/{s2}', [LangTool.getStr(name), value, has])
    this.bar.progress = value / has
    this.maskMax.active = this.overflow.active = above
    if (!above) return
    // The second bar covers only the range between the two limits: with has 100, max 150 and value
    // 120 it stands at 20 / 50, which is 0.4.
    this.barMax.progress = (value - has) / (max - has)
    this.labOverflow.string = LangTool.getStr(
      '<color=#fff7e1>情报溢出每日</c><color=#8ce765>{s0}点</c><color=#fff7e1>消失</color>',
      [globalItem(EVAPORATES).num!],
    )
  }

  /** What the player can pay changed. */
  updateMeans(): void {
    this.updatePro()
    this.updateBtn()
    this.updateTicket()
    // Repaints the prices on the existing cells, without building the list again.
    for (const cell of this.shown) cell.showPrice()
  }

  /** With a mission whose heroes leave now, that one leaves the list first. */
  updateList(taskId?: number): void {
    // A row without a cell, such as one scrolled out of view, isn't found, and the list is then
    // rebuilt at once.
    const leaving = taskId && this.shown.find(({ data }) => data.tpl.id === taskId)
    this.mask.active = !!leaving
    if (leaving) {
      // Called again without an id after the slide, this method lifts the mask and takes the new
      // missions. Returning here keeps the list from being replaced while the row still moves.
      leaving.leave(() => this.updateList())
      return
    }
    this.list.datas = listMissions()
    this.no.active = !this.list.datas.length
  }

  /** Heroes come back also from missions that are scrolled out of view. */
  private tick(): void {
    const back = this.list.datas.filter(entry => entry.type === ManorTaskType.NoHas && restTime(entry) <= 0)
    // Written to the entry itself, so a cell that gets it later shows the reward too.
    for (const entry of back) entry.type = ManorTaskType.Has
    for (const cell of this.shown) {
      // Compares by identity: a cell must hold the very entry from the list. A changed state needs
      // a full redraw, a running one just its clock.
      if (back.includes(cell.data)) cell.updateData()
      else cell.tick()
    }
    // Asked for only when heroes came back, not every second.
    if (back.length) Game.data.manorData.showFunctionDot(this.id)
  }

  updateUpDot(): void {
    // Without a dot list the dot stays off.
    this.dot.active = !!Game.data.manorData.HallDotList?.[this.id]
  }

  updateTicket(): void {
    this.ticket.data = globalItem(TICKET)
    this.ticket.showColor()
  }

  private get refreshMode(): 0 | 1 | 2 {
    // A free refresh is used up before tickets, and tickets before payment.
    if (this.state.data && this.state.data.freeRefresh) return 0
    return ItemTool.checkEnough(String(Game.tpl.getGlobal(TICKET))) ? 1 : 2
  }

  updateBtn(): void {
    const mode = this.refreshMode
    this.labFree.string = mode ? '刷新' : '免费刷新'
    // Hidden in mode 2, where the price carries the word 刷新 itself.
    this.labFree.node.active = mode < 2
    this.dot1.active = mode === 0
    this.costFree.node.active = mode === 2
    this.costFree.data = globalItem(REFRESH)
    this.costFree.showColor()
  }

  private refresh(): void {
    // The mode is read when the request goes out, so a change while the question is open still
    // counts.
    const go = () => Game.msg.sendSrv(MsgSrvManor.ManorTeahouseRefreshReq, { refreshMode: this.refreshMode })
    // Only missions not yet started can be given up: an open one of quality 3 asks first, while
    // one of quality 2 or one with heroes out doesn't.
    const isPrecious = ({ type, tpl }: Mission) => type === ManorTaskType.No && tpl.quality >= PRECIOUS
    if (!this.list.datas.some(isPrecious)) go()
    else
      Game.play.notice.showMsgBox({
        text: LangTool.getStr(GIVE_UP),
        type: 1,
        notAgain: '刷新情报',
        yesCallback: go,
      })
  }

  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.btnLevel, () => this.explainLevel()],
      [this.btnFree, () => this.refresh()],
      [this.btnReceive, () => Game.msg.sendSrv(MsgSrvManor.ManorTeahouseAllRewardReq)],
      [this.jia, () => GetWayMan.getIns().open(ItemTool.getData(globalItem(TICKET)))],
      [this.btnPrivilege, () => this.showPrivilege()],
    ]
  }

  private explainLevel(): void {
    MusicTool.playSound(soundType.btn_base)
    ManorTeahouseLvMan.getIns().open(this.id)
  }

  private showPrivilege(): void {
    // The teahouse closes first, so that it doesn't stay open behind the store.
    this.emitClose()
    Game.play.store.open({ toTab: PRIVILEGES_TAB })
  }
}
