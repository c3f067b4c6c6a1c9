/*
 * Shows or hides the tabs by the manager's states, and puts the current event's name and icon on
 * one of them. This happens on opening and again at each refreshEnter. The numbers in CircleTab
 * tie the two sides together: they are positions both in the manager's states and in the tab bar.
 */
import type { Label, Node } from '#engine'
import { MsgCliActivityCircle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { TabPanelAsync } from '#game/base/ui/comp/TabPanelAsync'
import type { ClickActions } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { EventTabsView } from '../EventTabsView'

/** The tabs, in their order. */
export const CircleTab = {
  monthSign: 0,
  accRecharge: 1,
  timeLimitMain: 2,
  timeLimitShop: 3,
  herocallPoster: 4,
  herocallPosterEx: 5,
  storage: 6,
  pointGold: 7,
} as const

export class ActCView extends EventTabsView {
  panels!: TabPanelAsync
  btnBack!: Node
  /** Of the tab that is named by its event: not selected, and selected. */
  labDrop!: Label[]
  imgDrop!: NativeImg[]

  /**
   * A caller's toTab is a position in this list, not the number of a tab: 2 leads to tab 3, and 3
   * to tab 6. Changing the order would send callers elsewhere.
   */
  protected readonly targets = [CircleTab.monthSign, CircleTab.accRecharge, CircleTab.timeLimitShop, CircleTab.storage]

  override getHandlers(): MsgHandlers {
    return { [MsgCliActivityCircle.refreshEnter]: () => this.refAll() }
  }

  override getActions(): ClickActions {
    return [[this.btnBack, () => this.emitClose()]]
  }

  refAll(): void {
    const states = Game.play.activityCircle.getTabStates()
    this.showTabs(states)
    // The name and icon come from the event's row, so they are read only while its tab is shown.
    if (states[CircleTab.timeLimitMain]) this.nameDrop()
  }

  private nameDrop(): void {
    const { name, icon } = Game.data.activity.timeLimit.row
    for (const label of this.labDrop) label.string = LangTool.getStr(name)
    // The position ends the file's name: an icon "a" gives "a0" for the tab not selected and "a1"
    // for the selected one.
    for (const [look, image] of this.imgDrop.entries()) image.url = `img/activity/icon/${icon}${look}`
  }
}
