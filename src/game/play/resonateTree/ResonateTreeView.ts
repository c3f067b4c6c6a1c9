/*
 * Switches between the tree, prayer and blessing pages of one window and animates the change.
 * Opening shows the wanted page at once and passes it the job from the door. A later tab change
 * first resets all pages through showOnly, then fades either the old or the new page, depending on
 * the direction, and opens the new page without an argument.
 */
import { type Node, stopTweens, tween } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import type { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import type { BlessingView } from './blessing/BlessingView'
import type { paryView } from './pray/paryView'
import type { TreeDoor } from './ResonateTreeMan'
import type { TreeView } from './tree/TreeView'

export class ResonateTreeView extends UIView<TreeDoor | null> {
  tab!: Tab
  close!: Node
  tree!: TreeView
  pary!: paryView
  Blessing!: BlessingView
  /** In the order of the tabs. */
  panels: TabPanelView<never>[] = []
  /** The tab that is being left. */
  tabSelectNum = 0

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }

  override onInit(): void {
    this.panels = [this.tree, this.pary, this.Blessing] as unknown as TabPanelView<never>[]
    // This check refuses nothing. It runs while selectIndex still holds the old tab, which onTab
    // needs to tell the direction.
    this.tab.checkHandler = new Handler(() => {
      this.tabSelectNum = this.tab.selectIndex
      return true
    })
    this.tab.node.on(UIEventType.UISelectChange, this.onTab, this)
  }

  override onOpen(door: TreeDoor | null): void {
    Game.data.resonateTreeData.IsTween = true
    const { index = 0, job = null } = door ?? {}
    this.tab.superSelect(index)
    this.showOnly(index)
    this.panels[index]?.open(job as never)
  }

  private showOnly(index: number): void {
    for (const [at, { node }] of this.panels.entries()) {
      // A quick change of tabs can interrupt a fade. Stopping it also drops its callback, which
      // would hide a page that has just come back, and the next lines undo a half-finished scale
      // and opacity.
      stopTweens(node)
      node.scale = 1
      node.opacity = 255
      node.active = at === index
    }
  }

  /** To the right the player walks through the old page, to the left it is the new one that comes from behind. */
  private onTab(index: number): void {
    this.showOnly(index)
    const [left, entered] = [this.panels[this.tabSelectNum]?.node, this.panels[index]!]
    if (left && index > this.tabSelectNum) {
      // showOnly has just hidden the old page, so it must be active again to be seen fading. From
      // tab 0 to 2 the old page grows to 1.5; from 2 to 1 the new one shrinks from 2 to 1.
      left.active = true
      tween(left)
        .to(0.5, { scale: 1.5, opacity: 0 })
        .call(() => {
          left.active = false
        })
        .start()
    } else {
      entered.node.opacity = 0
      entered.node.scale = 2
      tween(entered.node).to(0.3, { scale: 1, opacity: 255 }).start()
    }
    entered.open()
  }
}
