/*
 * Shows a gift's name on a tab and reports when the tab becomes the selected one.
 */
import type { Label } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface FgTab {
  tid: number
  onSelect: () => void
}

/** A gift's name above the window. */
export class FgTabCell extends ListCell<FgTab> {
  labNames!: Label[]

  override updateData(): void {
    const name = LangTool.getStr(Game.data.flashGift.getGiftTpl(this.data.tid)?.name)
    // Several labels carry the same name, so they have to change together.
    for (const label of this.labNames) label.string = name
  }

  override updateSelect(): void {
    super.updateSelect()
    // Runs for a tab losing its selection too, which must not call back.
    if (this.select) this.data.onSelect()
  }
}
