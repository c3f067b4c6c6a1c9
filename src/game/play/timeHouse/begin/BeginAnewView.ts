/*
 * Lets the player choose one hero from a list and then opens a preview for it. Subclasses supply
 * the candidates, their order, the button, the details panel and the preview, while this class
 * keeps the entries and the single choice. Lock changes and hero changes in the bag call renew.
 */
import type { Node } from '#engine'
import { MsgCliBag, MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import type { HeroDetails } from '../HeroDetails'
import { TimeHousePanel } from '../TimeHousePanel'
import { type HeroSelectEntry, TimeHouseTool } from '../TimeHouseTool'

/** One hero is chosen to begin anew. */
export abstract class BeginAnewView extends TimeHousePanel<HeroSelectEntry> {
  /** Asks to choose somebody. */
  prompt!: Node
  private entries: HeroSelectEntry[] = []

  protected abstract readonly button: Node
  protected abstract readonly details: HeroDetails
  protected abstract candidates(): HeroSelectEntry[]
  protected abstract order(a: HeroSelectEntry, b: HeroSelectEntry): number
  protected abstract preview(entry: HeroSelectEntry): void

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.LockChange]: () => this.renew(),
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        if (type === ItemType.Hero) this.renew()
      },
    }
  }

  override getActions(): ClickActions {
    return [...super.getActions(), [this.button, () => this.begin()]]
  }

  override onOpen(): void {
    // The entries must be there before the list begins, since showList filters them.
    this.entries = this.candidates()
    this.beginList()
    TimeHouseTool.panelTW(this.button)
  }

  /**
   * Looks through all entries and not the filtered list, so a choice the filter hides still
   * counts.
   */
  private get chosen(): HeroSelectEntry | undefined {
    return this.entries.find(({ select }) => select)
  }

  protected override showList(): void {
    const shown = this.entries.filter(({ it }) => this.passes(it.tpl))
    // Locked heroes sink to the end whatever the subclass prefers. Its order decides only between
    // two with the same lock state.
    shown.sort((a, b) => Number(a.lock) - Number(b.lock) || this.order(a, b))
    this.list.datas = shown
    this.Nothing.active = !shown.length
    this.showChosen()
  }

  private showChosen(): void {
    const { chosen } = this
    this.showDetails(this.details, chosen?.it.tpl)
    this.prompt.active = !chosen
    this.showHost(!chosen)
  }

  protected override onCellClick(_index: number, entry: HeroSelectEntry): void {
    // The new state is worked out before the loop clears every flag, this entry's included. A tap
    // on the chosen hero thus ends with nobody chosen.
    const select = !entry.select
    for (const other of this.entries) other.select = false
    entry.select = select
    this.list.map(cell => cell.updateData())
    this.showChosen()
  }

  /**
   * No request is sent here; the button only leads to the preview of the chosen hero.
   */
  private begin(): void {
    const { chosen } = this
    if (chosen) this.preview(chosen)
    else Game.play.notice.showToast({ text: '请先选择食灵哦!' })
  }
}
