/*
 * Shows the tree's branches together with the idle rewards that gather below it. Opening asks the
 * server for prayers and rewards, and the replies fill the view through its handlers. `updataUI`
 * redraws level, idle time and branches from the shared tree data. While rewards gather, a timer
 * moves the clock each second and asks for the rewards once a minute; it stops when the view is
 * hidden and starts again in `onEnable`.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgCliBag, MsgCliResonateTree, MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { serverNow } from '#game/base/util/tool/refreshRule'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { DropPreviewMan } from './DropPreviewMan'
import type { PrayField } from './PrayCell'
import type { PrayPanel } from './PrayPanel'

const HELP = 750004
const SECOND = 1000
/**
 * In seconds, whereas `SECOND` is in milliseconds.
 */
const MINUTE = 60

/** Notes that hang in the tree, and what gathers below it. */
export class paryView extends TabPanelView {
  treeLv!: Label
  hangTime!: Label
  hangBar!: ProgressBar
  profit!: List<ItemRecord>
  Nothing!: Node
  receiveBtn!: Node
  previewBtn!: Node
  helpBtn!: Node
  field!: PrayField
  panel!: PrayPanel

  override getHandlers(): MsgHandlers {
    // Tapping an empty branch sends `OpenParyPanel`, which fills the panel inside this view.
    // Wealth changes are skipped while the view is hidden, because `onEnable` redraws it anyway.
    return {
      [MsgSrvResonateTree.SeeRewardRep]: ({ reward }) => this.showProfit(reward.items),
      [MsgSrvResonateTree.ReceiveRewardRep]: () => this.showProfit([]),
      [MsgCliResonateTree.ParyInIt]: () => this.updataUI(),
      [MsgCliResonateTree.OpenParyPanel]: ({ prayID }) => {
        this.panel.data = prayID
      },
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        if (type === ItemType.Wealth && this.node.activeInHierarchy) this.updataUI()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.receiveBtn, () => Game.msg.sendSrv(MsgSrvResonateTree.ReceiveRewardReq)],
      [this.previewBtn, () => DropPreviewMan.getIns().open()],
      [this.helpBtn, event => Game.play.notice.showTip({ text: HELP, event })],
    ]
  }

  /** Time stood still while another window covered the tree. */
  onEnable(): void {
    // The node can be enabled before the view has been opened, when there is nothing to refresh
    // yet.
    if (this.opened) this.updataUI()
  }

  override onOpen(): void {
    Game.msg.sendSrv(MsgSrvResonateTree.PrayDataReq)
    // Once more has gathered than there is room for, no tick asks for it.
    if (Game.data.resonateTreeData.getTreeLv()) Game.msg.sendSrv(MsgSrvResonateTree.SeeRewardReq)
    // Forgets the branch and note chosen during an earlier opening.
    this.panel.clear()
    this.updataUI()
  }

  override onDestroy(): void {
    // The timer is bound to this view and would otherwise go on calling `tick` after the view is
    // gone.
    TimerTool.clearAll(this)
    super.onDestroy()
  }

  updataUI(): void {
    const { resonateTreeData: tree } = Game.data
    this.showIdle()
    this.treeLv.string = `Lv.${tree.getTreeLv()}`
    // Absent until the prayer data has arrived; the branches then keep their state.
    if (tree.ParyData.data) this.field.data = tree.ParyData.data
  }

  // ---- what gathers --------------------------------------------------------------------------------

  private showProfit(items: ItemRecord[]): void {
    this.profit.datas = items
    this.Nothing.active = !items.length
  }

  /** Milliseconds since the last time that it was taken. */
  private get gathered(): number {
    // Never below zero, even if the last taking lies ahead of the server's clock. Without data it
    // counts from 0, which is why `showIdle` waits for the data first.
    return Math.max(0, serverNow() - (Game.data.resonateTreeData.HangupData.data?.lastHangGotTime ?? 0))
  }

  /** Milliseconds after which no more gathers. */
  private get most(): number {
    const level = Game.data.resonateTreeData.getTreeLv()
    // The table gives seconds: a `timeMax` of 7200 becomes 7200000. A level without a row gives 0.
    return (Game.tpl.getInfo(TplType.TreeHangUp, level)?.timeMax ?? 0) * SECOND
  }

  private showTime(ms: number, words = '挂机时间:{s0}'): void {
    this.hangTime.string = LangTool.getStr(words, [TimeTool.getCdTimeStrByMs(ms)])
    // The check avoids dividing by zero where nothing can gather.
    this.hangBar.progress = this.most ? ms / this.most : 0
  }

  private showIdle(): void {
    const { resonateTreeData: tree } = Game.data
    // Runs on every refresh, so the old loop is removed first and no second one piles up.
    TimerTool.clear(this, this.tick)
    if (!tree.getTreeLv()) this.showTime(0)
    else if (!tree.HangupData.data) return
    else if (this.gathered >= this.most) this.showTime(this.most, '{s0}')
    else {
      TimerTool.loop(SECOND, this, this.tick)
      // Shows the right time at once instead of leaving the old text until the loop comes round.
      this.tick()
    }
  }

  private tick(): void {
    const { gathered } = this
    this.showTime(gathered)
    // True during the first second of each minute: 120500 ms is 120 whole seconds, and 120 % 60 is
    // 0. Right after a taking, second 0 counts too.
    if (Math.floor(gathered / SECOND) % MINUTE === 0) Game.msg.sendSrv(MsgSrvResonateTree.SeeRewardReq)
    // A hidden view stops its own timer here.
    if (!this.node.activeInHierarchy) TimerTool.clear(this, this.tick)
  }
}
