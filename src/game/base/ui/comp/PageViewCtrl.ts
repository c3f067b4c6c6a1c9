/*
 * Keeps one page for each item; pages beyond the items are hidden, not removed, and serve again
 * when the list grows. The buttons and `selectIndex` only ask the page view to scroll. The
 * selection follows in `update`, which compares the page view's index with the last one known
 * here, reports a change and draws what has come near. A wish for a page without an item goes to
 * the fail callback instead.
 */
import { Component, cloneNode, type Node, PageView, TouchType } from '#engine'

/** Drives one page of a page view. */
export class PageViewCell<Item = unknown> extends Component {
  data!: Item

  /** Draws `data`. */
  onUpdate(): void {}
}

/** Fills the page view on its node with a page for each item, and draws a page only when it comes near. */
export class PageViewCtrl<Item = unknown> extends Component {
  /** The pattern of all pages. */
  templete!: Node
  btnLeft: Node | null = null
  btnRight: Node | null = null
  cbOnChangeSelect: ((index: number) => void) | null = null
  /** There is no page where somebody wanted to go. */
  cbOnChangeSelectFail: ((index: number) => void) | null = null
  private items: readonly Item[] = []
  /**
   * Indexes whose page has not been given its present item. Setting the items puts all of them in,
   * and drawing takes them out, so coming back to a page does not draw it again.
   */
  private undrawn = new Set<number>()
  private current = 0

  get pageView(): PageView {
    return this.getComponent(PageView)!
  }

  onLoad(): void {
    this.templete.setPosition(0, 0)
    this.templete.active = false
    this.currentPageIndex = this.pageView.currentPageIndex
    this.btnLeft?.on(TouchType.End, () => this.turn(-1))
    this.btnRight?.on(TouchType.End, () => this.turn(1))
    // On the first page this reports -1, and on the last of five it reports 5.
    for (const side of ['left', 'top']) this.node.on(`bounce-${side}`, () => this.fail(this.current - 1))
    for (const side of ['right', 'bottom']) this.node.on(`bounce-${side}`, () => this.fail(this.current + 1))
  }

  get datas(): readonly Item[] {
    return this.items
  }
  set datas(items: readonly Item[] | null | undefined) {
    this.items = items ?? []
    const { pageView, templete } = this
    const { length } = this.items
    for (let i = pageView.pages.length; i < length; i++) pageView.addPage(cloneNode(templete))
    pageView.pages.forEach((page, i) => void (page.active = i < length))
    this.undrawn = new Set(this.items.keys())
    this.draw()
  }

  get selectIndex(): number {
    return this.current
  }
  /** Turns to a page. */
  set selectIndex(index: number) {
    if (this.has(index)) this.pageView.scrollToPage(index, 0.3)
    else this.fail(index)
  }

  get currentPageIndex(): number {
    return this.current
  }
  /**
   * Records and reports the page but does not scroll to it; `selectIndex` is the one that turns.
   */
  set currentPageIndex(index: number) {
    if (index === this.current) return
    this.current = index
    this.cbOnChangeSelect?.(index)
  }

  update(): void {
    const { currentPageIndex } = this.pageView
    if (currentPageIndex === this.current) return
    this.currentPageIndex = currentPageIndex
    this.draw()
  }

  private turn(by: number): void {
    this.selectIndex = this.current + by
  }

  private fail(index: number): void {
    this.cbOnChangeSelectFail?.(index)
  }

  private has(index: number): boolean {
    // With three items only 0 to 2 are keys of the array, so -1 and 3 both fail this one test.
    return index in this.items
  }

  private draw(): void {
    const { current } = this
    for (const index of [current, current + 1, current - 1]) {
      // Neighbours beyond either end were never in the set, so this skips them as well as the
      // pages already drawn.
      if (!this.undrawn.delete(index)) continue
      const cell = this.pageView.pages[index]!.getComponent(PageViewCell)
      if (!cell) continue
      cell.data = this.items[index]
      cell.onUpdate()
    }
    if (this.btnLeft) this.btnLeft.active = this.has(current - 1)
    if (this.btnRight) this.btnRight.active = this.has(current + 1)
  }
}
