/*
 * Shows the skill of one binding at a time, chosen by tabs. Loading picks the rows, hands them to
 * the tab cells by index and measures the texts; after that each selection writes the title and
 * the description, coloured by whether the binding is active.
 */
import { Component, type Label, type Node, type RichText } from '#engine'
import type { PositionBindingRow } from '#game/base/data/position/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { Game } from '#game/Game'
import { colorOf, skillName, skillText } from './texts'

/** Bindings that bring a skill, one at a time. */
export class PositionBindingSkillPanel extends Component {
  title!: Label
  /** Holds the description, as high as the longest one. */
  content!: Node
  desc!: RichText
  tab!: Tab
  private rows: PositionBindingRow[] = []
  private active: readonly number[] = []

  onLoad(): void {
    const rows = Game.tpl.getInfo(TplType.PositionBinding) as PositionBindingRow[]
    this.rows = rows.filter(({ skill, extraTitle }) => skill && !extraTitle)
    for (const [index, cell] of this.tab.cells.entries()) {
      const row = this.rows[index]
      // Cells beyond the last row are hidden.
      cell.node.active = !!row
      if (row) cell.data = row
    }
    const heights = this.rows.map(row => {
      // Each text is put into the label just to read its height; the selection below overwrites
      // the last one.
      this.desc.string = skillText(row)
      return this.desc.node.height
    })
    // The 0 keeps the height finite when there are no rows.
    this.content.height = Math.max(0, ...heights)
    this.tab.node.on(UIEventType.UISelectChange, this.skillSelect, this)
    this.tab.selectIndex = 0
  }

  updateBindings(active: readonly number[]): void {
    this.active = active
    // Opens at the first active binding, or at the first tab when none is active and the index is
    // -1.
    const index = this.rows.findIndex(({ id }) => active.includes(id))
    this.tab.superSelect(-1)
    this.tab.selectIndex = Math.max(0, index)
  }

  private skillSelect(index: number): void {
    const row = this.rows[index]
    if (!row) return
    this.title.string = `【${skillName(row)}】`
    this.desc.string = `<color=${colorOf(this.active.includes(row.id))}>${skillText(row)}</c>`
  }
}
