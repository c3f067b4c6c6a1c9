import { type Node, NodeEvent } from '../core/node'
import { ScrollView } from './scroll-view'

/** Shows one child of its content at a time, each in an area of the view's size, and turns by one page a drag. */
export class PageView extends ScrollView {
  vertical = false
  horizontal = true
  /** The page shown, or the one it is turning to. */
  currentPageIndex = 0
  private placing = false

  /** In their order; hidden ones at the end cannot be turned to. */
  get pages(): readonly Node[] {
    return this.content.children
  }

  onLoad(): void {
    super.onLoad()
    this.content.arranger = { stale: () => this.placePages() }
    this.view.on(NodeEvent.SizeChanged, this.viewResized, this)
    this.viewResized()
  }

  private viewResized(): void {
    this.placePages()
    this.scrollToPage(this.currentPageIndex, 0)
  }

  addPage(page: Node): void {
    this.content.addChild(page)
  }

  /** Turns to a page that exists; others are ignored. */
  scrollToPage(index: number, seconds = 0.3): void {
    if (!this.pages[index]) return
    this.currentPageIndex = index
    const { width, height } = this.view
    this.scrollToOffset({ x: index * width, y: index * height }, seconds)
  }

  /** Pages are turned one by one, and a wheel's turn has no end to tell one from the next. */
  roll(): boolean {
    return false
  }

  private get lastPage(): number {
    return this.pages.findLastIndex(p => p.active)
  }

  private placePages(): void {
    if (this.placing) return
    this.placing = true
    const { content, view, pages, horizontal, lastPage } = this
    const count = Math.max(1, lastPage + 1)
    content.setSize(view.width * (horizontal ? count : 1), view.height * (horizontal ? 1 : count))
    pages.forEach((page, i) => {
      const x = horizontal ? (i + 0.5) * view.width : view.width / 2
      const y = horizontal ? view.height / 2 : (i + 0.5) * view.height
      page.x = x - content.width * content.anchorX + (page.anchorX - 0.5) * page.width
      page.y = content.height * (1 - content.anchorY) - y + (page.anchorY - 0.5) * page.height
    })
    this.placing = false
    if (this.currentPageIndex > lastPage) this.scrollToPage(Math.max(0, lastPage), 0)
  }

  protected letGo(speedX: number, speedY: number): void {
    this.noteBounce()
    const { view, offset, horizontal, currentPageIndex, lastPage } = this
    const turned = (horizontal ? offset.x / view.width : offset.y / view.height) - currentPageIndex
    const speed = horizontal ? speedX : speedY
    const flicked = Math.abs(speed) > 500 && speed * turned > 0
    const next = currentPageIndex + (flicked || Math.abs(turned) > 0.3 ? Math.sign(turned) : 0)
    this.scrollToPage(Math.max(0, Math.min(lastPage, next)), 0.25)
  }
}
