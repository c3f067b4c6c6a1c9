import { Component, cloneNode, Node, type Template, TouchType } from '#engine'
import { UIEventType } from '../UIDef'
import type { AppearCell } from './AppearCell'

type Pattern = Pick<Node, 'width' | 'height' | 'anchorX' | 'anchorY'>

/** Makes, keeps and reuses the cells of a list, knows the selected one, and lets them come in one after the other. */
export abstract class CellList<Cell extends AppearCell> extends Component {
  /** What cells are copied from; a live node is hidden, and all cells are as large as it. */
  cellTemplate: Node | Template | null = null
  /** A touch selects the cell, where cells can show it. */
  selectEnable = false
  private selected = -1
  /** Cells that show nothing now; the last one in is the next one out. */
  protected readonly cellPool: Cell[] = []
  protected appearInTurn = false
  protected appearInterval = 0.03
  protected appearNum = 1
  private measured: Pattern | null = null

  protected abstract readonly cellType: new () => Cell
  /** The cells that show an item, in the order of the items. */
  protected abstract shownCells(): Iterable<Cell>
  abstract get datas(): Cell['data'][]
  /** The cell that shows this item now. */
  abstract getCell(index: number): Cell | null
  /** Tells the cells which of them is selected. */
  protected updateSelect?(): void
  /** A touch ended on a cell. */
  protected cellTouch?(event: unknown): void

  onLoad(): void {
    if (this.cellTemplate instanceof Node) this.cellTemplate.active = false
  }

  /** Cells also stand outside the tree, and may have been made before the list loaded. */
  override end(): void {
    if (!this.isValid) return
    super.end()
    for (const cell of [...this.shownCells(), ...this.cellPool]) cell.node.destroy()
    this.cellPool.length = 0
  }

  /** Size and anchor of a cell. */
  get pattern(): Pattern {
    if (this.cellTemplate instanceof Node) return this.cellTemplate
    if (!this.measured) {
      const cell = this.createCell()
      const { width, height, anchorX, anchorY } = cell.node
      this.measured = { width, height, anchorX, anchorY }
      this.cellPool.push(cell)
    }
    return this.measured
  }

  protected takeCell(): Cell {
    return this.cellPool.pop() ?? this.createCell()
  }

  private createCell(): Cell {
    const { cellTemplate: template } = this
    if (!template) throw new Error(`list '${this.node.name}' has no cell template`)
    const node = template instanceof Node ? cloneNode(template) : template.create()
    node.active = true
    if (this.cellTouch) node.on(TouchType.End, this.cellTouch, this)
    return node.getComponent(this.cellType) ?? node.addComponent(this.cellType)
  }

  getData(index: number): Cell['data'] | null {
    return this.datas[index] ?? null
  }

  get selectIndex(): number {
    return this.selected
  }
  set selectIndex(index: number) {
    if (index === this.selected) return
    this.selected = index
    this.updateSelect?.()
    this.node.emit(UIEventType.UISelectChange, index)
  }

  /** Tells of the selection also when it stays the same. */
  selectAnew(index: number): void {
    this.selectIndex = -1
    this.selectIndex = index
  }

  get selectCell(): Cell | null {
    return this.getCell(this.selected)
  }

  get selectData(): Cell['data'] | null {
    return this.getData(this.selected)
  }

  /** Lets the cells come in, `num` at a time, `interval` seconds apart. */
  appearCell(interval = 0.03, num = 1): void {
    this.appearInTurn = true
    this.appearInterval = interval
    this.appearNum = num
  }

  protected letAppear(place: (cell: Cell, turn: number) => number = (_, turn) => turn): void {
    this.appearInTurn = false
    let turn = 0
    for (const cell of this.shownCells())
      cell.appear(Math.floor(place(cell, turn++) / this.appearNum) * this.appearInterval)
  }
}
