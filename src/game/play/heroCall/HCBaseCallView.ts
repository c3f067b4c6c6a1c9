/*
 * Picks the tab to begin with from a flag in the call window's cache, which outlives this view.
 */
import type { Node } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { HCBaseCallRuleMan } from './BaseCallRule/HCBaseCallRuleMan'

const [FRIENDSHIP, SUPER] = [0, 1]

/** The two pools that are always open. */
export class HCBaseCallView extends TabPanelView {
  tab!: Tab
  btnRule!: Node

  override getActions(): ClickActions {
    return [[this.btnRule, () => HCBaseCallRuleMan.getIns().open()]]
  }

  override onOpen(): void {
    const { cache } = Game.play.heroCall
    this.tab.selectAnew(cache.openFriendCall ? FRIENDSHIP : SUPER)
    // Used up by one opening: the next one shows the `SUPER` tab unless the flag is set again.
    cache.openFriendCall = false
  }
}
