/*
 * Shows a long row of items in a scroll view with cells only for the lines in view. New items and
 * scrolling merely raise flags; `update` then runs the render pass of `GridList`, which asks this
 * class for the visible lines, the place of a cell and the limit per pass. A pass that reaches the
 * limit leaves the flags raised, so the next frame goes on. The entrance animation waits until no
 * flag is left.
 */
import { NodeEvent, ScrollView } from '#engine'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { GridList } from './GridList'
import type { ListCell } from './ListCell'
import { scrolledWay, takeScrollView } from './scrolling'

/** Where cells wait for their next item: out of sight, which costs less than leaving the tree. */
const PARKED_X = -2000

/** The list that scrolls. It shares a node with a scroll view and fills it over some frames. */
export class List<Item = unknown> extends GridList<Item> {
  /** Most cells that get an item in one frame; large ones take a smaller number. */
  renderMax = 3
  private scroll: ScrollView | null = null
  /** The entrance begins with the next frame. */
  private appearNext = false

  override onLoad(): void {
    this.scroll = takeScrollView(this)
    super.onLoad()
    this.scroll.content.on(NodeEvent.PositionChanged, this.onContentPosChanged, this)
    // Items set before loading could not be laid out without the scroll view, so it is done now.
    this.updateLayout()
  }

  update(): void {
    if (this.appearNext) {
      this.appearNext = false
      this.scroll!.content.opacity = 255
      this.letAppear()
    }
    this.checkRenderCell()
    this.checkAppearInTurn()
  }

  /**
   * Only a flag, so that several moves within a frame cost one pass.
   */
  private onContentPosChanged(): void {
    this.scrollRender = true
  }

  protected updateLayout(): void {
    const { items, scroll, node } = this
    if (!items || !scroll) return
    this.measureCells()
    const { cellWidth, cellHeight, paddingLeft, paddingTop } = this
    let { width, height } = node
    if (scroll.vertical) {
      this.repeatInLine = this.fitInLine(width - paddingLeft, cellWidth)
      const lines = Math.ceil(items.length / this.repeatInLine)
      // Each line brings its gap, but the last has none after it: 10 items, 3 to a line, make 4
      // lines; at a pitch of 110 with a gap of 10 that is 430 plus padding.
      height = Math.max(height, lines * cellHeight - this.spaceY + paddingTop + this.paddingBottom)
    } else {
      this.repeatInLine = this.fitInLine(height - paddingTop, cellHeight)
      const lines = Math.ceil(items.length / this.repeatInLine)
      width = Math.max(width, lines * cellWidth - this.spaceX + paddingLeft + this.paddingRight)
    }
    scroll.content.setSize(width, height)
    // The same range of indices may now hold other items, so cells already shown are filled again
    // too.
    this.forceRender = true
  }

  protected override visibleLines(): [number, number] {
    const scroll = this.scroll!
    const way = scrolledWay(scroll)
    const [pitch, space, padding, length] = scroll.vertical
      ? [this.cellHeight, this.spaceY, this.paddingTop, this.node.height]
      : [this.cellWidth, this.spaceX, this.paddingLeft, this.node.width]
    return [Math.floor((way + space - padding) / pitch), Math.ceil((way + length - padding) / pitch)]
  }

  /**
   * Sideways, a line is a column: with 3 to a line, index 5 stands in column 1, row 2.
   */
  protected override posCell(cell: ListCell<Item>, index: number): void {
    if (this.scroll!.vertical) super.posCell(cell, index)
    else this.putCell(cell, Math.floor(index / this.repeatInLine), index % this.repeatInLine)
  }

  protected override get passLimit(): number {
    return this.renderMax
  }

  protected override showCell({ node }: ListCell<Item>): void {
    const { content } = this.scroll!
    // Parked cells never left the content; only new ones have to be added.
    if (node.parent !== content) content.addChild(node)
  }

  protected override parkCell(cell: ListCell<Item>): void {
    cell.node.x = PARKED_X
  }

  getStartIndex(): number {
    return this.startIndex
  }

  getEndIndex(): number {
    return this.endIndex
  }

  map(visit: (cell: ListCell<Item>, index: number) => void): void {
    // Reading `cells` first runs a pass that is due; cells left for a later pass are not visited.
    for (const [index, cell] of this.cells) visit(cell, index)
  }

  protected override updateSelect(): void {
    if (this.selectEnable) super.updateSelect()
  }

  protected override selectByTouch(index: number): void {
    MusicTool.playSound(soundType.btn_base)
    super.selectByTouch(index)
  }

  /** The cells stay hidden until all of them have their items. */
  override appearCell(interval?: number, num?: number): void {
    super.appearCell(interval, num)
    // Drops an entrance still pending from an earlier call, which would show the content too soon.
    this.appearNext = false
    const scroll = this.scroll ?? this.getComponent(ScrollView)
    if (scroll) scroll.content.opacity = 0
  }

  private checkAppearInTurn(): void {
    // A raised flag means that cells may still lack their items.
    if (!this.appearInTurn || this.forceRender || this.scrollRender) return
    this.appearInTurn = false
    this.appearNext = true
  }

  /** Brings the line of an item to the beginning of the view, within `ms` milliseconds. */
  scrollTo(index: number, ms = 0): void {
    const scroll = this.scroll ?? this.getComponent(ScrollView)
    if (!scroll) return
    scroll.stop()
    const line = Math.floor(index / this.repeatInLine)
    const offset = { x: 0, y: 0 }
    if (line > 0 && scroll.vertical) offset.y = line * this.cellHeight + this.paddingTop
    else if (line > 0) offset.x = line * this.cellWidth + this.paddingLeft
    scroll.scrollToOffset(offset, ms / 1000)
  }

  tweenTo(index: number, ms: number): void {
    this.scrollTo(index, ms)
  }
}
