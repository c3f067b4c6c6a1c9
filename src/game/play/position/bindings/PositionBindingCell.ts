/*
 * Shows a titled section of bindings as coloured lines, either a whole group with attributes or
 * one binding with a skill. New data builds the lines, and updateBindings then colours them by the
 * ids that are active.
 */
import type { Label, RichText } from '#engine'
import type { PositionBindingRow } from '#game/base/data/position/rows'
import type { TplRow } from '#game/base/tpl/rows'
import type { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { attrText, colorOf, skillName, skillText } from './texts'

type Group = TplRow<typeof TplType.PositionBindingGroup>

export interface BindingSection {
  rows: PositionBindingRow[]
  /** Without one the section is about a single binding with a skill. */
  group?: Group
}

/** Bindings of one kind, a line for each. */
export class PositionBindingCell extends ListCell<BindingSection> {
  title!: Label
  content!: RichText
  icon!: NativeImg
  /**
   * The id stays beside the finished text, so a change of team needs new colours but no new texts.
   */
  private lines: { id: number; text: string }[] = []

  override updateData(): void {
    const { rows, group } = this.data
    if (group) this.addCells(rows, group)
    else this.setExtraCell(rows[0]!)
    // Comes after the lines are built, and shows them as inactive until the active ids are passed
    // in.
    this.updateBindings([])
  }

  addCells(rows: readonly PositionBindingRow[], { desc }: Group): void {
    this.icon.node.active = false
    this.title.string = LangTool.getStr(desc)
    this.lines = rows.map(row => ({ id: row.id, text: attrText(row) }))
  }

  setExtraCell(row: PositionBindingRow): void {
    this.icon.node.active = true
    this.icon.url = 'img/position/preview/atlas/jiban2'
    this.title.string = skillName(row)
    this.lines = [{ id: row.id, text: skillText(row) }]
  }

  updateBindings(active: readonly number[]): void {
    this.content.string = this.lines
      .map(({ id, text }) => `<color=${colorOf(active.includes(id))}>${text}</c>`)
      .join('<br/>')
  }
}
