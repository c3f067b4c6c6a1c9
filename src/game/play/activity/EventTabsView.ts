import type { Tab } from '#game/base/ui/comp/Tab'
import { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

/** A window with a tab for each event; those that don't run are hidden. */
export abstract class EventTabsView extends UIView<{ toTab?: number } | null> {
  tab!: Tab
  /** Where callers can lead the player, by their `toTab`. */
  protected abstract readonly targets: readonly number[]

  /** Shows the tabs of what runs now. */
  abstract refAll(): void

  override onOpen(param: { toTab?: number } | null): void {
    this.refAll()
    if (param) this.tab.selectIndex = -1
    const index = param ? (this.targets[param.toTab ?? -1] ?? -1) : this.usualTab()
    if (!this.isShown(index)) {
      this.emitClose()
      Game.play.notice.showToast({ text: param ? '当前活动未开启' : '功能尚未开启' })
      return
    }
    this.select(index)
  }

  protected showTabs(states: readonly boolean[]): void {
    for (const [index, shown] of states.entries()) this.tab.activeCell(index, shown)
  }

  /** The page opens anew also when it is the one that was shown last. */
  select(index: number): void {
    this.tab.selectAnew(index)
  }

  private isShown(index: number): boolean {
    return !!this.tab.getCell(index)?.node.active
  }

  /** The one shown last, if it is still there. */
  private usualTab(): number {
    const { selectIndex, cells } = this.tab
    return this.isShown(selectIndex) ? selectIndex : cells.findIndex(({ node }) => node.active)
  }
}
