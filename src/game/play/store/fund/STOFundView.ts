/*
 * Holds the fund pages and decides which of their tabs can be seen. Tab 0 belongs to the
 * circulation fund, and the disposable funds follow in the order of their table, so the fund at
 * table index i has tab i + 1 throughout. Opening the view works out the offered tabs and selects
 * one; the refresh messages only update the red dots, so this view doesn't hide the tab of a fund
 * emptied meanwhile until it is opened again.
 */
import { MsgCliStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { GrowingPages } from '#game/base/ui/comp/GrowingPages'
import type { NamedTabs } from '#game/base/ui/comp/NamedTabs'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { FuncId } from '#game/base/util/def/FuncId'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { STODisposableFundPannel } from './STODisposableFundPannel'

/** The fund that pays day by day stands first. */
const CIRCULATION = 0

/** All funds, each with a tab of its own. */
export class STOFundView extends TabPanelView {
  tab!: NamedTabs
  pages!: GrowingPages

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliStore.RefreshDisposableFund]: () => this.checkDot(),
      [MsgCliStore.RefreshCirculationFund]: () => this.checkDot(),
    }
  }

  private get funds() {
    return Game.tpl.getInfo(TplType.StoreDisposableFund)
  }

  override onInit(): void {
    this.tab.names = ['天天有饭', ...this.funds.map(({ name }) => LangTool.getStr(name))]
    // The page learns its fund here, before it is shown; without this each page would keep the id
    // it starts with.
    for (const { id } of this.funds) this.pages.addPage(STODisposableFundPannel).id = id
  }

  override onOpen(): void {
    this.checkPannel()
    this.checkDot()
  }

  private checkPannel(): void {
    const { fundData } = Game.data.store
    const open = (funcId: number) => Game.play.func.checkOpen(funcId, false)
    this.tab.activeCell(CIRCULATION, open(FuncId.StoreFund) && fundData.circulationFundData.tid !== 0)
    for (const [index, { id, funcId }] of this.funds.entries()) {
      // Offered means the function is open, the player has a record of the fund, and something is
      // left to collect.
      const offered = open(funcId) && !!fundData.disposableFundData[id] && !fundData.isAllGet(id)
      this.tab.activeCell(index + 1, offered)
    }
    // The page that was seen last opens anew.
    const last = this.tab.selectIndex
    // Falls back to the first active tab if the last one is hidden now. With no active tab at all,
    // findIndex gives -1.
    const seen = this.tab.getCell(last)?.node.active ? last : this.tab.cells.findIndex(({ node }) => node.active)
    this.tab.selectAnew(seen)
  }

  /** A fund that isn't offered leaves the page as it is. */
  selectFund(index: number): void {
    if (this.tab.getCell(index)?.node.active) this.tab.selectIndex = index
  }

  private checkDot(): void {
    const { fundData } = Game.data.store
    this.tab.getCell(CIRCULATION)!.dot!.active = fundData.isHaveAnyThingToGetCircu()
    for (const [index, { id }] of this.funds.entries())
      this.tab.getCell(index + 1)!.dot!.active = fundData.isHaveAnyThingToGet(id)
  }
}
