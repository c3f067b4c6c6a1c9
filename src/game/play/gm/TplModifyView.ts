/*
 * Keeps the lines of the table editor and hands the list a new array at each change: four empty
 * lines at first, one more per tap on add, none after clear. Each line brings its own `clearOne`,
 * through which its cell can have it removed.
 */
import type { Node } from '#engine'
import type { TplCell } from '#game/base/tpl/rows'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'

/** One cell of a table, as the developer names it. */
export interface TplLine {
  sheetName?: string
  ID?: string
  fieldName?: string
  /** As it was last read or typed. */
  fieldValue?: TplCell
  clearOne(line: TplLine): void
}

const FIRST_LINES = 4

export class TplModifyView extends UIView {
  btnClose!: Node
  btnClear!: Node
  btnAdd!: Node
  list!: List<TplLine>
  private lines: TplLine[] = []

  override onInit(): void {
    this.showLines(Array.from({ length: FIRST_LINES }, () => this.emptyLine()))
  }

  private emptyLine(): TplLine {
    // Lines are compared by identity, so of two with equal contents just the given one goes.
    // `this.lines` is read at the time of the call, so lines added later stay.
    return { clearOne: line => this.showLines(this.lines.filter(other => other !== line)) }
  }

  private showLines(lines: TplLine[]): void {
    this.lines = lines
    this.list.datas = lines
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnClear, () => this.showLines([])],
      [this.btnAdd, () => this.showLines([...this.lines, this.emptyLine()])],
    ]
  }
}
