import { type Node, NodeEvent, stopTweens, type TouchEvent, tween } from '#engine'
import { Tab } from './Tab'
import type { TabCell } from './TabCell'

/** Seconds in which the highlight slides to a touched tab. */
const SLIDE_TIME = 0.2

/** A tab bar in two layers with a highlight between them: it slides to a touched tab and jumps to one chosen by code. */
export class TabDouble extends Tab {
  /** In front of the highlight, in the order of `cells`. */
  topCells: TabCell[] = []
  /** The bar is always as large as this node. */
  sizeNode: Node | null = null
  /** The highlight. It shares its parent's place with the cells. */
  midNode: Node | null = null
  touching = false

  override onLoad(): void {
    super.onLoad()
    if (!this.sizeNode) return
    this.sizeNode.on(NodeEvent.SizeChanged, this.sizeNodeChanged, this)
    this.sizeNodeChanged()
  }

  sizeNodeChanged(): void {
    this.node.setSize(this.sizeNode!.width, this.sizeNode!.height)
    this.updateMidNode()
  }

  override activeCell(index: number, on: boolean): void {
    super.activeCell(index, on)
    const cell = this.topCells[index]
    if (cell) cell.node.active = on
  }

  override updateSelect(): void {
    super.updateSelect()
    this.topCells.forEach((cell, i) => void (cell && (cell.select = i === this._selectIndex)))
    if (!this.touching) this.updateMidNode()
  }

  updateMidNode(): void {
    const { midNode } = this
    if (!midNode) return
    const cell = this.getCell(this._selectIndex)
    midNode.active = !!cell?.node.active
    if (!cell?.node.active) return
    stopTweens(midNode)
    midNode.setPosition(cell.node.x, cell.node.y)
  }

  override onTouchEnd(event: TouchEvent): void {
    const before = this._selectIndex
    this.touching = true
    try {
      super.onTouchEnd(event)
    } finally {
      this.touching = false
    }
    const cell = this.getCell(this._selectIndex)
    const { midNode } = this
    if (this._selectIndex === before || !cell || !midNode) return
    stopTweens(midNode)
    midNode.active = true
    tween(midNode).to(SLIDE_TIME, { x: cell.node.x, y: cell.node.y }).start()
  }
}
