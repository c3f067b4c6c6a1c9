/*
 * Builds one tab and one page per gift group and keeps the tabs in step with the store data. The
 * sorted groups, the tabs and the pages share one index, so their order is fixed in onInit and
 * closed groups are hidden rather than removed. Tab visibility is updated on opening and on each
 * RefreshSpree message.
 */
import type { SupplyRow } from '#game/base/data/store/rows'
import { MsgCliStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { GrowingPages } from '#game/base/ui/comp/GrowingPages'
import type { NamedTabs } from '#game/base/ui/comp/NamedTabs'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'
import { STOSpreePannel } from './STOSpreePannel'

/** Groups of gifts that come and go, each with a tab of its own. */
export class STOSpreeView extends TabPanelView {
  tab!: NamedTabs
  pages!: GrowingPages
  private groups: SupplyRow[] = []

  override getHandlers(): MsgHandlers {
    return { [MsgCliStore.RefreshSpree]: () => this.checkPannel() }
  }

  override onInit(): void {
    this.groups = Game.tpl.getInfo(TplType.StoreActivitiesGiftBag).sort((a, b) => a.sort - b.sort)
    this.tab.names = this.groups.map(({ name }) => name)
    // The id is handed to the page right after it is added, since the page reads its tid when it
    // opens.
    for (const { id } of this.groups) this.pages.addPage(STOSpreePannel).tid = id
  }

  override onOpen(): void {
    // Has to come first: selectPannel picks among the tabs that this call leaves visible.
    this.checkPannel()
    this.selectPannel()
  }

  private checkPannel(): void {
    const { spreeData } = Game.data.store
    for (const [index, { id }] of this.groups.entries()) {
      const cell = this.tab.getCell(index)!
      // A tab shows only while its group is open and the store doesn't report it as used up; the
      // dot marks something free to take.
      cell.node.active = spreeData.isOpen(id) && !spreeData.isAnyThingGottedAndUnresetInSupply(id)
      cell.dot!.active = spreeData.isAnyThingFreeUnGoteed(id)
    }
  }

  /** Shows a group; the first one if it isn't there. */
  selectPannel({ toID }: { toID?: number } = {}): void {
    // Without toID, or with an unknown one, this is -1 and the first visible tab is chosen below.
    // A group whose tab is hidden is treated the same way.
    const wanted = this.groups.findIndex(({ id }) => id === toID)
    if (this.tab.getCell(wanted)?.node.active) {
      this.tab.selectIndex = wanted
      return
    }
    this.tab.selectAnew(this.tab.cells.findIndex(({ node }) => node.active))
  }
}
