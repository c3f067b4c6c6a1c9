/*
 * Shows the wave rewards of one copy at a time, picked by a tab. Tab indexes count from 0 and
 * copies from 1, so each step from one to the other adds or takes 1. Opening selects a tab, and
 * the select event then fills the list and sets the dots. A reward message that comes while the
 * view is open refills the list of the selected tab in the same way.
 */
import type { Node } from '#engine'
import { WildTrialRewardType } from '#game/base/data/wild/WildTrialData'
import { MsgCliWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { NamedTab, NamedTabs } from '#game/base/ui/comp/NamedTabs'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { TrialWaveReward } from './TrialRewardCell'

/** What waves bring in all copies, whichever is open. */
export class TrialRewardView extends UIView {
  tab!: NamedTabs
  list!: List<TrialWaveReward>
  close!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.TrialAllupdateRewardList]: () => {
        if (!this.opened) return
        this.updateList(this.tab.selectIndex + 1)
        this.showDot()
      },
    }
  }

  override onInit(): void {
    this.tab.names = Game.tpl.getInfo(TplType.TrialAllCopy).map(({ name }) => LangTool.getStr(name))
    this.tab.node.on(UIEventType.UISelectChange, this.onTabSelect, this)
  }

  override onOpen(): void {
    // An openCopy of 3 selects tab 2. An openCopy of 0 would give -1, so the index is raised to 0.
    this.tab.selectAnew(Math.max(Game.data.wildTrialData.openCopy - 1, 0))
  }

  private onTabSelect(index: number): void {
    // A negative index stands for no selected tab and would ask for copy 0 or lower.
    if (index < 0) return
    this.updateList(index + 1)
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
    this.showDot()
  }

  private updateList(copy: number): void {
    const { wildTrialData } = Game.data
    const rows = wildTrialData
      .getAllRewardTplList(copy)
      .map(tpl => ({ tpl, rec: wildTrialData.getRewardType(tpl), type: copy }))
    const isDone = ({ rec }: TrialWaveReward) => rec === WildTrialRewardType.HasRec
    // Claimed rewards sink to the end, and filter keeps the order inside both groups: claimed A,
    // open B, claimed C, open D becomes B, D, A, C.
    this.list.datas = [...rows.filter(row => !isDone(row)), ...rows.filter(isDone)]
  }

  private showDot(): void {
    for (const [index, cell] of this.tab.cells.entries())
      (cell as NamedTab).dot!.active = Game.data.wildTrialData.isAllReawad(index + 1)
  }

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }
}
