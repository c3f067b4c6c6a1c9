/*
 * Lays out items of differing sizes along the scroll direction and keeps cells only for those in
 * view. Changes of data, folding or spacing recompute each item's position at once, while
 * scrolling merely sets a flag; the next `update` then draws in a single pass, however many
 * changes came before it. Positions and edges are stored on the items themselves, and cells are
 * matched to items by index, going back to the pool when their item leaves the view.
 */
import { guarded, NodeEvent, ScrollView } from '#engine'
import { UIEventType } from '../UIDef'
import { FoldListCell } from './FoldListCell'
import type { FoldListData } from './FoldListData'
import { SpacedList } from './SpacedList'
import { scrolledWay, takeScrollView } from './scrolling'

/**
 * A scrolling list of some tens of items that can each be unfolded. Its node sends "uiFoldChange" with the data of an
 * item that its cell folded or unfolded.
 */
export class FoldList<Data extends FoldListData = FoldListData> extends SpacedList<FoldListCell<Data>> {
  /** Unfolding one item folds the others. */
  uniUnfold = true
  protected readonly cellType = FoldListCell<Data>
  private items: Data[] | null = null
  private rendered = new Map<number, FoldListCell<Data>>()
  private scroll: ScrollView | null = null
  private needRender = false
  /** The next pass draws the kept cells anew. */
  private dataRender = false
  /** The next pass moves the kept cells. */
  private posRender = false

  get datas(): Data[] {
    return this.items ?? []
  }
  set datas(items: readonly Data[] | null | undefined) {
    // A null becomes an empty list, which still gets a pass that takes the old cells away; `items`
    // is null only until the first assignment, and layout and drawing skip it.
    this.items = (items as Data[] | null | undefined) ?? []
    this.dataRender = true
    this.respaced()
  }

  refresh(): void {
    this.datas = this.items
  }

  override onLoad(): void {
    this.scroll = takeScrollView(this)
    super.onLoad()
    const { content } = this.scroll
    content.on(NodeEvent.PositionChanged, this.onContentPosChanged, this)
    content.on(UIEventType.UIFoldChange, this.onFoldChange, this)
    // Items set before loading could not be laid out, as `scroll` was still null.
    this.updateLayout()
  }

  update(): void {
    if (this.needRender) this.renderCells()
    if (this.appearInTurn) this.letAppear()
  }

  private onContentPosChanged(): void {
    this.needRender = true
  }

  protected shownCells(): Iterable<FoldListCell<Data>> {
    return this.rendered.values()
  }

  getCell(index: number): FoldListCell<Data> | null {
    return this.rendered.get(index) ?? null
  }

  protected override respaced(): void {
    this.posRender = true
    this.updateLayout()
  }

  /**
   * Needs both items and the scroll view. With `paddingTop` 10, `spaceY` 5 and sizes 100 and 300,
   * the items span -10 to -110 and -115 to -415, since y falls downwards.
   */
  protected updateLayout(): void {
    const { items, scroll, node, paddingLeft, paddingTop } = this
    if (!items || !scroll) return
    const { pattern } = this
    const x = paddingLeft + pattern.width * pattern.anchorX
    const y = -paddingTop - pattern.height * (1 - pattern.anchorY)
    const space = scroll.vertical ? this.spaceY : this.spaceX
    let length = 0
    for (const item of items) {
      const size = item.getSize()
      item.x = scroll.vertical ? x : x + length
      item.y = scroll.vertical ? y - length : y
      item.top = -paddingTop - length
      item.bottom = item.top - size
      item.left = paddingLeft + length
      item.right = item.left + size
      length += size + space
    }
    // No gap follows the last item.
    length -= space
    if (scroll.vertical)
      scroll.content.setSize(node.width, Math.max(node.height, length + paddingTop + this.paddingBottom))
    else scroll.content.setSize(Math.max(node.width, length + paddingLeft + this.paddingRight), node.height)
    this.needRender = true
  }

  private renderCells(): void {
    const { items, dataRender, posRender } = this
    // A cell that changes the list while it draws asks for a further pass.
    this.needRender = this.dataRender = this.posRender = false
    if (!items) return
    const inView = this.visibleTest()
    const kept = this.rendered
    // Filled anew in item order, which `shownCells` relies on.
    this.rendered = new Map()
    // Cells out of view are pooled first, so that the items coming into view can take them in the
    // same pass.
    for (const [index, cell] of kept) {
      const item = items[index]
      if (item && inView(item)) continue
      cell.node.detach()
      this.cellPool.push(cell)
      kept.delete(index)
    }
    for (const [index, item] of items.entries()) {
      if (!inView(item)) continue
      const old = kept.get(index)
      const cell = old ?? this.takeCell()
      this.rendered.set(index, cell)
      if (!old) this.scroll!.content.addChild(cell.node)
      if (!old || posRender) cell.node.setPosition(item.x, item.y)
      if (!old || dataRender)
        guarded(`${cell.constructor.name}.data`, () => {
          cell.data = item
        })
    }
  }

  private visibleTest(): (item: Data) => boolean {
    const scroll = this.scroll!
    const way = scrolledWay(scroll)
    const { width, height } = this.node
    // With height 500 and `way` 200 the view spans -200 to -700: an item with its top at -650 is
    // shown, one at -700 is not.
    if (scroll.vertical) return item => item.top > -height - way && item.bottom < -way
    return item => item.left < way + width && item.right > way
  }

  // ---- folding -----------------------------------------------------------------------------------

  private onFoldChange(cell: FoldListCell<Data>): void {
    // The sender's own item keeps the fold state it has now; only the others are folded, and then
    // all are laid out again because sizes may have changed.
    if (this.uniUnfold) for (const item of this.datas) if (item !== cell.data) this.setFold(item, true)
    this.respaced()
    this.node.emit(UIEventType.UIFoldChange, cell.data)
  }

  unFold(index: number): void {
    for (const [i, item] of this.datas.entries()) {
      if (i === index) this.setFold(item, false)
      else if (this.uniUnfold) this.setFold(item, true)
    }
    this.respaced()
  }

  private setFold(item: Data, fold: boolean): void {
    // Unfolding goes on even when the item is already unfolded, so its cell is updated again.
    if (fold && item.fold) return
    item.fold = fold
    for (const cell of this.rendered.values()) if (cell.data === item) cell.updateFold()
  }

  /** Brings an item to the beginning of the view, within `ms` milliseconds. */
  scrollTo(index: number, ms = 0): void {
    const scroll = this.scroll ?? this.getComponent(ScrollView)
    if (!scroll) return
    scroll.stop()
    // Index 0, a negative one or one past the end scrolls to the very start.
    const item = index > 0 ? this.datas[index] : undefined
    const offset = { x: 0, y: 0 }
    // Positions below the top are negative, so an item at y -300 needs an offset of 300.
    if (item && scroll.vertical) offset.y = -item.y
    else if (item) offset.x = item.x
    scroll.scrollToOffset(offset, ms / 1000)
  }

  tweenTo(index: number, ms: number): void {
    this.scrollTo(index, ms)
  }
}
