import type { TouchEvent } from '#engine'
import { UIEventType } from '../UIDef'
import { CellList } from './CellList'
import { ListCell } from './ListCell'

/**
 * Makes a cell for every item at once, for short lists; a layout on its node places them. The node sends
 * "uiCellClick" (index, item, touch event) and "uiSelectChange" (index).
 */
export class FullList<Item = unknown> extends CellList<ListCell<Item>> {
  cells: ListCell<Item>[] = []
  protected readonly cellType = ListCell<Item>
  private items: Item[] = []

  get datas(): Item[] {
    return this.items
  }
  set datas(items: readonly Item[] | null | undefined) {
    this.items = (items as Item[] | null | undefined) ?? []
    for (const cell of this.cells) {
      cell.node.detach()
      this.cellPool.push(cell)
    }
    this.cells = []
    for (const [index, item] of this.items.entries()) {
      const cell = this.takeCell()
      this.cells.push(cell)
      this.node.addChild(cell.node)
      cell.index = index
      cell.data = item
    }
    this.updateSelect()
  }

  protected shownCells(): Iterable<ListCell<Item>> {
    return this.cells
  }

  getCell(index: number): ListCell<Item> | null {
    return this.cells[index] ?? null
  }

  protected override updateSelect(): void {
    if (this.selectEnable) for (const [index, cell] of this.cells.entries()) cell.select = index === this.selectIndex
  }

  /** A touch on something within the cell that takes touches itself does not click the cell. */
  protected override cellTouch(event: TouchEvent): void {
    const cell = event.target.getComponent(ListCell<Item>)
    if (!cell) return
    const index = this.cells.indexOf(cell)
    this.node.emit(UIEventType.UICellClick, index, cell.data, event)
    if (this.selectEnable && index >= 0) this.selectIndex = index
  }

  override appearCell(interval?: number, num?: number): void {
    super.appearCell(interval, num)
    this.letAppear()
  }
}
