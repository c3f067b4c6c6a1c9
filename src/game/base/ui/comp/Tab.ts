import { Component, type TouchEvent, TouchType } from '#engine'
import type { Handler } from '#game/base/util/Handler'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { UIEventType } from '../UIDef'
import { TabCell } from './TabCell'

/**
 * Tabs of which one is selected. Its node sends "uiCellClick" (index, data) for each touched tab and "uiSelectChange"
 * (index) when the selection changes.
 */
export class Tab extends Component {
  /** In their order; an entry may be missing. */
  cells: TabCell[] = []
  /** Asked with the new index before a change; false, 0 or an empty text refuses it. */
  checkHandler: Handler<[index: number]> | null = null
  /** -1: none. */
  protected _selectIndex = -1

  onLoad(): void {
    this.initCells()
  }

  get selectIndex(): number {
    return this._selectIndex
  }
  set selectIndex(index: number) {
    if (index === this._selectIndex || this.isRefused(index)) return
    this.superSelect(index)
    this.node.emit(UIEventType.UISelectChange, index)
  }

  /** Tells of the selection also when it stays the same: a window that opens again shows its page anew. */
  selectAnew(index: number): void {
    this.selectIndex = -1
    this.selectIndex = index
  }

  private isRefused(index: number): boolean {
    if (!this.checkHandler) return false
    const answer = this.checkHandler.run(index)
    return answer === false || answer === 0 || answer === ''
  }

  isSelectValid(): boolean {
    return (this._selectIndex ?? -1) !== -1
  }

  get length(): number {
    return this.cells?.length ?? 0
  }

  initCells(): void {
    this.cells?.forEach((cell, i) => void (cell && this.wire(cell, i)))
  }

  private wire(cell: TabCell, index: number): void {
    cell.index = index
    cell.node.on(TouchType.End, this.onTouchEnd, this)
  }

  /** Adds a tab made in code; answers its index. */
  pushCell(cell: TabCell): number {
    const index = this.cells.push(cell) - 1
    this.wire(cell, index)
    return index
  }

  onTouchEnd(event: TouchEvent): void {
    const cell = event.currentTarget.getComponent(TabCell)
    if (!cell) return
    this.node.emit(UIEventType.UICellClick, cell.index, cell.data)
    this.selectIndex = cell.index
    MusicTool.playSound(soundType.btn_page)
  }

  updateSelect(): void {
    this.cells?.forEach((cell, i) => void (cell && (cell.select = i === this._selectIndex)))
  }

  /** Selects without asking and without an event: for the state in which a window opens. */
  superSelect(index: number): void {
    this._selectIndex = index
    this.updateSelect()
  }

  /** Shows or hides a tab. */
  activeCell(index: number, on: boolean): void {
    const cell = this.getCell(index)
    if (cell) cell.node.active = on
  }

  getCell(index: number): TabCell | null {
    return this.cells?.[index] ?? null
  }
}
