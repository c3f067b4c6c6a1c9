import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** Heroes that friends lend each other. */
export class HelpPageView extends TabPanelView {
  tab!: Tab

  override onOpen(): void {
    this.tab.selectAnew(0)
  }
}
