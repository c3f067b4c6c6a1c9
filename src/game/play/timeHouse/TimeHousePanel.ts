import type { Node } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'
import type { HeroFilter } from '../hero/filter/HeroFilter'
import type { HeroDetails } from './HeroDetails'
import type { SpeechBubble } from './SpeechBubble'
import { TimeHouseTool } from './TimeHouseTool'

/** A tab of the time house: its host talks above a list of heroes, and makes room for the one that is chosen. */
export abstract class TimeHousePanel<Entry = unknown> extends TabPanelView {
  list!: List<Entry>
  /** Nobody is in the list. */
  Nothing!: Node
  tipsBtn!: Node
  dh!: SpeechBubble
  juese!: Node
  /** The filter of the house. */
  protected filter!: HeroFilter
  /** Its lines in the table of what hosts say, and the text that explains it. */
  protected abstract readonly words: { host: number; help: number }

  /** Heroes change many at once: the page begins anew once for all of them. */
  protected renew(): void {
    TimerTool.frameOnce(1, this, this.beginAnew)
  }

  private beginAnew(): void {
    if (this.shown) this.onOpen(null)
  }

  shareFilter(filter: HeroFilter): void {
    this.filter = filter
  }

  /** Its tab is open, perhaps below another window. */
  protected get shown(): boolean {
    return this.node.active && Game.play.timeHouse.opened
  }

  override getActions(): ClickActions {
    return [[this.tipsBtn, event => Game.play.notice.showTip({ text: this.words.help, event })]]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UICellClick, this.onCellClick, this)
  }

  protected abstract onCellClick(index: number, entry: Entry): void

  /** Shows the list of those who pass the filter. */
  protected abstract showList(): void

  /** Anew from the filter on; `reset` shows the list, too. */
  protected beginList(): void {
    this.dh.hush()
    this.filter.selectHandler = new Handler(() => this.showList())
    this.filter.reset()
    this.list.scrollTo(0)
    this.list.appearCell(0.01)
  }

  protected passes({ job, damage, camp }: Pick<HeroRow, 'job' | 'damage' | 'camp'>): boolean {
    const { filter } = this
    const fits = (chosen: number, value: number | null | undefined) => !chosen || chosen === value
    return fits(filter.job, job) && fits(filter.damage, damage) && fits(filter.camp, camp)
  }

  protected showHost(shown: boolean): void {
    this.juese.active = shown
    if (!shown) this.dh.hush()
    else if (!this.dh.talking) {
      this.dh.talk(this.words.host)
      TimeHouseTool.roleTween(this.juese)
    }
  }

  protected showDetails(details: HeroDetails, row: HeroRow | undefined): void {
    details.node.active = !!row
    if (!row) return
    details.detailsUI(row)
    TimeHouseTool.panelTW(details.node)
  }
}
