import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** Where diamonds and their shards are bought. */
export class STOShopView extends TabPanelView {
  tab!: Tab

  override onOpen(): void {
    this.tab.selectAnew(0)
  }
}
