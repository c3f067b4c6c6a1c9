/*
 * Holds one page per tier behind tabs and picks the tab to open with.
 */
import type { Node } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { FirstPayPage } from './FirstPayPage'

export class STOFirstPayView extends UIView<{ toTab: number } | null> {
  tab!: Tab
  pages!: FirstPayPage[]
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onInit(): void {
    // Tiers count from 1: the page at index 1 gets tier 2.
    for (const [index, page] of this.pages.entries()) page.id = index + 1
  }

  override onOpen(param: { toTab: number } | null): void {
    // Without a wish from the caller, the second tab opens once tier 1 is fully claimed.
    const wanted = param?.toTab ?? (Game.data.store.firstPayData.isAllGet(1) ? 1 : 0)
    this.tab.selectAnew(wanted)
  }
}
