import { guarded, type TouchEvent } from '#engine'
import { UIEventType } from '../UIDef'
import { ListCell } from './ListCell'
import { SpacedList } from './SpacedList'

/**
 * Shows items in a grid of equal cells, with cells only for the lines in view. Its node sends "uiCellClick"
 * (index, item) and "uiSelectChange" (index).
 */
export abstract class GridList<Item = unknown> extends SpacedList<ListCell<Item>> {
  protected readonly cellType = ListCell<Item>
  protected items: Item[] | null = null
  /** By index, ascending. */
  protected rendered = new Map<number, ListCell<Item>>()
  /** Cells in a row, or in a column of a list that scrolls sideways. */
  protected repeatInLine = 1
  /** From one cell to the next. */
  protected cellWidth = 1
  protected cellHeight = 1
  protected startIndex = 0
  /** The first one beyond. */
  protected endIndex = 0
  /** All cells are due, not only those that come into view. */
  protected forceRender = false
  protected scrollRender = false
  private rendering = false

  get datas(): Item[] {
    return this.items ?? []
  }
  /** The list keeps this very array; call `refresh` after changing it. */
  set datas(items: readonly Item[] | null | undefined) {
    this.items = (items as Item[] | null | undefined) ?? []
    this.updateLayout()
  }

  refresh(): void {
    this.datas = this.items
  }

  /** Those that show an item now. */
  get cells(): ReadonlyMap<number, ListCell<Item>> {
    this.checkRenderCell()
    return this.rendered
  }

  getCell(index: number): ListCell<Item> | null {
    return this.cells.get(index) ?? null
  }

  setData(item: Item, index: number): void {
    if (!this.items || !(index >= 0 && index < this.items.length)) return
    this.items[index] = item
    const cell = this.getCell(index)
    if (cell) cell.data = item
  }

  protected shownCells(): Iterable<ListCell<Item>> {
    return this.rendered.values()
  }

  protected override updateSelect(): void {
    for (const [index, cell] of this.rendered) cell.select = index === this.selectIndex
  }

  protected override cellTouch(event: TouchEvent): void {
    const cell = event.currentTarget.getComponent(ListCell<Item>)
    if (!cell) return
    const index = this.datas.indexOf(cell.data)
    this.node.emit(UIEventType.UICellClick, index, cell.data)
    if (this.isValid && this.selectEnable && index >= 0) this.selectByTouch(index)
  }

  protected selectByTouch(index: number): void {
    this.selectIndex = index
  }

  // ---- rendering ---------------------------------------------------------------------------------

  /** The lines in view, the last one exclusive; they may reach beyond the items. */
  protected abstract visibleLines(): [number, number]
  protected abstract showCell(cell: ListCell<Item>): void
  protected abstract parkCell(cell: ListCell<Item>): void
  /** Most cells that get a new item in one pass. */
  protected abstract readonly passLimit: number

  protected measureCells(): void {
    this.cellWidth = this.pattern.width + this.spaceX
    this.cellHeight = this.pattern.height + this.spaceY
  }

  protected fitInLine(room: number, pitch: number): number {
    return Math.max(1, Math.round(room / pitch))
  }

  /** Brings the cells up to date when something asked for it. */
  protected checkRenderCell(): void {
    if (this.rendering || !(this.forceRender || this.scrollRender)) return
    const { forceRender } = this
    // A cell that changes the list while it draws asks for a further pass.
    this.forceRender = this.scrollRender = false
    this.rendering = true
    try {
      if (!this.renderCells(forceRender)) this.forceRender = this.scrollRender = true
    } finally {
      this.rendering = false
    }
  }

  /** Answers whether every cell in view has its item. */
  private renderCells(force: boolean): boolean {
    const { items } = this
    if (!items) return true
    const [firstLine, endLine] = this.visibleLines()
    const start = firstLine * this.repeatInLine
    const end = endLine * this.repeatInLine
    if (!force && start === this.startIndex && end === this.endIndex) return true
    const kept = this.rendered
    this.rendered = new Map()
    for (const [index, cell] of kept) {
      if (index >= start && index < end && items[index] != null) continue
      this.parkCell(cell)
      this.cellPool.push(cell)
      kept.delete(index)
    }
    let served = 0
    for (let index = Math.max(0, start); index < end && index < items.length; index++) {
      const item = items[index]
      if (item == null) continue
      let cell = kept.get(index)
      const fresh = !cell
      if (!cell) {
        if (served >= this.passLimit) continue
        served++
        cell = this.takeCell()
        this.showCell(cell)
      }
      this.rendered.set(index, cell)
      if (fresh || force) this.fillCell(cell, index, item)
    }
    this.updateSelect()
    this.startIndex = start
    this.endIndex = end
    return served < this.passLimit
  }

  private fillCell(cell: ListCell<Item>, index: number, item: Item): void {
    cell.index = index
    // One item that cannot be drawn must not take the others with it.
    guarded(`${cell.constructor.name}.data`, () => {
      cell.data = item
    })
    // A cell may take its size from its item.
    this.posCell(cell, index)
  }

  protected posCell(cell: ListCell<Item>, index: number): void {
    this.putCell(cell, index % this.repeatInLine, Math.floor(index / this.repeatInLine))
  }

  protected putCell({ node }: ListCell<Item>, column: number, row: number): void {
    node.x = column * this.cellWidth + this.paddingLeft + node.width * node.anchorX
    node.y = -row * this.cellHeight - this.paddingTop - node.height * (1 - node.anchorY)
  }
}
