/*
 * Opens the store on the page a caller asks for and keeps the tabs in line with what is open at
 * present. `onOpen` turns `toTab` into a target, refreshes the tabs and selects one, then closes
 * the window again if that tab is hidden. Pages load asynchronously, so a choice within a page
 * waits for its panel, and `target` tells whether the wish still holds by then.
 */
import type { Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { Tab } from '#game/base/ui/comp/Tab'
import type { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { TabPanelAsync } from '#game/base/ui/comp/TabPanelAsync'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { STOFundView } from './fund/STOFundView'
import type { STOPrivilegeView } from './privilege/STOPrivilegeView'
import type { STOShopView } from './shop/STOShopView'
import type { STOSpreeView } from './spree/STOSpreeView'

/** The pages, in the order of their tabs. */
export const StoreTab = {
  Fund: 0,
  Vip: 1,
  Spree: 2,
  Shop: 3,
  Month: 4,
  Privilege: 5,
  Coincat: 6,
  HeroCheap: 7,
  DailyResource: 8,
} as const

interface Target {
  tab: number
  /** What to choose on the page, once it is open. */
  choose?: (page: never) => void
}

/**
 * The index belongs to the page's inner tabs: a `toTab` of 3 leads to the shop page with its
 * second tab chosen.
 */
const shopTab = (index: number): Target => ({
  tab: StoreTab.Shop,
  choose: (page: STOShopView) => void (page.tab.selectIndex = index),
})
const fundTab = (index: number): Target => ({
  tab: StoreTab.Fund,
  choose: (page: STOFundView) => page.selectFund(index),
})
const supplies = (toID: number): Target => ({
  tab: StoreTab.Spree,
  choose: (page: STOSpreeView) => page.selectPannel({ toID }),
})

/** Where callers can lead the player, by their `toTab`. */
const targets: Readonly<Record<number, Target>> = {
  0: shopTab(0),
  1: { tab: StoreTab.Vip },
  2: { tab: StoreTab.Month },
  3: shopTab(1),
  4: supplies(1001),
  5: fundTab(0),
  6: { tab: StoreTab.Privilege },
  7: fundTab(1),
  8: fundTab(2),
  9: supplies(1002),
  10: supplies(1003),
  11: supplies(1004),
  12: { tab: StoreTab.Coincat },
  13: { tab: StoreTab.HeroCheap },
  14: { tab: StoreTab.DailyResource },
}

export class STOStoreView extends UIView<{ toTab: number } | number | null> {
  tab!: Tab
  panels!: TabPanelAsync
  btnBack!: Node
  private target: Target | null = null

  override getActions(): ClickActions {
    return [[this.btnBack, () => this.emitClose()]]
  }

  override onOpen(param: { toTab: number } | number | null): void {
    // Only the object form names a place. `{ toTab: 5 }` leads to the first fund, while a bare 5,
    // null or an unknown `toTab` ends on the shop page.
    const toTab = param && typeof param === 'object' ? param.toTab : null
    const target = (toTab !== null && targets[toTab]) || { tab: StoreTab.Shop }
    this.target = target
    // Has to run before the selection and the test of `active` below, which would otherwise go by
    // tabs from an earlier state.
    this.refreshView()
    this.tab.selectAnew(target.tab)
    // Not awaited: the test below runs at once, whether or not the page has loaded.
    if (target.choose) this.choose(target)
    if (this.tab.getCell(target.tab)!.node.active) return
    this.emitClose()
    Game.play.notice.showToast({ text: '功能尚未开启' })
  }

  /**
   * The callback compares objects, not tab numbers. Entries of `targets` are built once, so asking
   * for the same place again keeps an earlier callback valid, whereas another place on the same
   * page cancels it.
   */
  private async choose(target: Target): Promise<void> {
    const page: TabPanelView | null = await this.panels.getPanel(target.tab)
    // The player may have been led elsewhere while the page was loading.
    page?.addAfterOpenCallBack(() => this.target === target && target.choose!(page as never))
  }

  // ---- tabs that come and go -----------------------------------------------------------------------

  refreshView(): void {
    this.checkFundPanel()
    this.checkSpreePanel()
    this.checkHeroCheapPannel()
  }

  private checkFundPanel(): void {
    const open = (funcId: number) => Game.play.func.checkOpen(funcId, false)
    // A `tid` of 0 counts as no circulation fund, even with the function open.
    const circulates = open(FuncId.StoreFund) && Game.data.store.fundData.circulationFundData.tid !== 0
    const ladders = Game.tpl.getInfo(TplType.StoreDisposableFund).some(({ funcId }) => open(funcId))
    // Either kind of fund is enough to keep the tab.
    this.tab.activeCell(StoreTab.Fund, circulates || ladders)
  }

  private checkSpreePanel(): void {
    this.tab.activeCell(StoreTab.Spree, Game.data.store.spreeData.isAnyThingOpen())
  }

  checkHeroCheapPannel(): void {
    this.tab.activeCell(StoreTab.HeroCheap, Game.play.store.heroCheapMan.getHeroCheapState())
  }

  // ---- tutorials -----------------------------------------------------------------------------------

  /** Brings a privilege into sight, now or when its page opens. */
  async privilegeGuideTo(key: string): Promise<void> {
    const page = (await this.panels.getPanel(StoreTab.Privilege)) as STOPrivilegeView | null
    // Tested after the wait, since the player may have changed tabs meanwhile. If the privilege
    // page isn't the selected one, the key is left in the manager's cache instead of scrolling a
    // page out of sight.
    if (this.tab.selectIndex === StoreTab.Privilege) page?.scrollToGuide(key)
    else Game.play.store.cache.privilegeGuideKey = key
  }
}
