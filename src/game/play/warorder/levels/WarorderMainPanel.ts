/*
 * Lists the levels of the pass and keeps the next great reward in a cell of its own. Opening, and
 * each change of the pass or its experience, rebuilds the steps, buttons and milestone. Between
 * these, update moves the milestone on as the player scrolls. Once the last level is reached and
 * nothing is left to claim, the overflow box takes the milestone's place.
 */
import type { Label, Node } from '#engine'
import { MsgCliWarOrder, MsgSrvWarOrder } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { WarorderBuyMan } from '../buy/WarorderBuyMan'
import { isPending, overflowStep, type PassStep, passSteps } from './steps'
import type { WarorderMainCell } from './WarorderMainCell'
import { WarorderRewardMan } from './WarorderRewardMan'

/** What each level of the pass brings. */
export class WarorderMainPanel extends TabPanelView {
  list!: List<PassStep>
  /** The next great reward, below the list. */
  milestone!: WarorderMainCell
  btnAll!: Node
  btnAdvance!: Node
  labAdvance!: Label
  btnTask!: Node
  btnBase!: Node
  btnPass!: Node
  adLock!: Node
  labFull!: Label
  /** The level from which the player wants to see more, or -1. */
  private first = -1
  /** The last row in view when the milestone was looked for. */
  private seen = -1

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWarOrder.DataUpdate]: () => this.refresh(),
      [MsgCliWarOrder.LevelExpChange]: () => this.refresh(),
    }
  }

  override getActions(): ClickActions {
    const overview = () => WarorderRewardMan.getIns().open()
    return [
      [this.btnAll, () => Game.msg.sendSrv(MsgSrvWarOrder.WarOrderBatchGotReq, { funcId: Game.data.warOrder.funcId })],
      [this.btnAdvance, () => WarorderBuyMan.getIns().open()],
      [this.btnTask, () => Game.play.warorder.changePanel(1)],
      [this.btnBase, overview],
      [this.btnPass, overview],
    ]
  }

  override onOpen(): void {
    this.refresh()
    // Only opening jumps to this row; the refresh that follows a claim doesn't ask for it. A first
    // of -1 becomes the top.
    this.list.scrollTo(Math.max(0, this.first))
    this.list.appearCell(0.1)
  }

  private refresh(): void {
    const { row, level, maxLevel, activeType } = Game.data.warOrder
    if (!row) return
    const steps = passSteps()
    // An index into the steps, not a level number, and judged by the free reward alone.
    this.first = steps.findIndex(({ baseGot }) => !baseGot)
    // A step without a pass is pending only for its free reward, so players who never bought one
    // can reach this state too.
    const full = level >= maxLevel && !steps.some(isPending)
    if (full && this.first < 0) this.first = steps.length - 1
    this.list.datas = steps
    // Makes update search again, because the milestone chosen below ignores how far the list is
    // scrolled.
    this.seen = -1
    this.showMilestone(full ? overflowStep() : steps.find(step => isPending(step) && step.tpl?.UpRwd))
    this.labAdvance.string = activeType > 0 ? '升级战令' : '解锁战令'
    this.adLock.active = !activeType
    // With a luxury version the button stays for activeType 0 and 1 and goes at 2; without one it
    // goes with the first purchase.
    this.btnAdvance.active = row.adPayId ? activeType <= 1 : !activeType
    this.labFull.node.active = full
    this.labFull.string = activeType ? '继续完成任务可获得' : '购买战令后继续任务可获得'
  }

  private showMilestone(step: PassStep | undefined): void {
    this.milestone.node.active = !!step
    if (step) this.milestone.data = step
  }

  /** The milestone is always one that lies ahead of what is in view. */
  update(): void {
    const last = this.list.getEndIndex() - 1
    // Searches only when the last row in view has changed, not on each call.
    if (last === this.seen) return
    this.seen = last
    // The search begins with the last row in view itself. If nothing is found the milestone stays
    // as it is, which also keeps the overflow box, since no step is pending then.
    const next = this.list.datas.slice(Math.max(0, last)).find(step => step.tpl?.UpRwd && isPending(step))
    // Compared by identity: each refresh makes new steps, so the same object means that the cell
    // already shows it.
    if (next && next !== this.milestone.data) this.showMilestone(next)
  }
}
