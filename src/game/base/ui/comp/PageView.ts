import {
  clock,
  cloneNode,
  DragTaker,
  type Node,
  type Point,
  stopTweens,
  type TouchEvent,
  TouchType,
  tween,
} from '#engine'
import { Cell } from './Cell'

/** Units in a millisecond that make a short drag a flick. */
const FLICK_SPEED = 0.5

/**
 * A ring of pages that turns by itself and by hand. Its node sends "pageChange" with the index of the page shown, after
 * every turn and every touch.
 */
export class PageView<Item = unknown> extends DragTaker {
  /** Moves the pages. It is one page wide, and its parent takes the touches. */
  content!: Node
  /** The first page and the pattern of all others; its `Cell` gets the item. */
  page!: Node
  /** Seconds between two turns. */
  autoNextTime = 10
  /** Seconds of a turn. */
  turnPageTime = 0.3
  /** By item; there may be more than are needed. */
  pages: Node[] = []
  private items: readonly Item[] = []
  private moved = 0
  private startX = 0
  private startTime = 0
  private lastX = 0
  /** The touch's next cancel means that it became a drag of this view. */
  private taking = false

  get datas(): readonly Item[] {
    return this.items
  }
  /** Without any item the pages stay as they are. */
  set datas(items: readonly Item[] | null | undefined) {
    if (!items?.length) return
    this.items = items
    for (const page of this.pages.slice(items.length)) page.detach()
    items.forEach((item, i) => {
      const page = (this.pages[i] ??= i ? cloneNode(this.page) : this.page)
      if (!page.parent) this.content.addChild(page)
      const cell = page.getComponent(Cell)
      if (cell) cell.data = item
    })
    stopTweens(this)
    this.place(0)
  }

  /** How far the pages moved to the right; a whole round counts as nothing. */
  get moveX(): number {
    return this.moved
  }
  set moveX(way: number) {
    if (way !== this.moved) this.place(way)
  }

  private get pageWidth(): number {
    return this.content.width
  }

  private get totalWidth(): number {
    return this.items.length * this.pageWidth
  }

  private place(way: number): void {
    const { totalWidth: total, pageWidth: width } = this
    const moved = way % total || 0
    this.moved = moved
    this.content.x = moved
    for (let i = 0; i < this.items.length; i++) {
      const x = i * width
      // Pages that left the view on one side come in again on the other.
      const wrapped = moved >= 0 ? (x + moved + width > total ? -total : 0) : x + moved - width < -total ? total : 0
      this.pages[i]!.x = x + wrapped
    }
  }

  onLoad(): void {
    const area = this.content.parent!
    area.on(TouchType.Start, this.onTouchStart, this)
    area.on(TouchType.End, this.onTouchEnd, this)
    area.on(TouchType.Cancel, this.onTouchCancel, this)
  }

  onEnable(): void {
    this.schedule(this.autoNext, this.autoNextTime)
  }

  onDisable(): void {
    this.unschedule(this.autoNext)
    if (this.dragged) this.moveX = this.snap(this.moved)
    this.dragged = this.taking = false
  }

  onDestroy(): void {
    for (const page of this.pages) page.destroy()
  }

  // ---- turns -------------------------------------------------------------------------------------

  private autoNext(): void {
    if (this.canTurn) this.turnTo(this.snap(this.moved - this.pageWidth), this.turnPageTime)
  }

  private get canTurn(): boolean {
    return this.items.length > 1
  }

  /** The nearest place at which a page fills the view. */
  private snap(way: number): number {
    return Math.sign(way) * Math.round(Math.abs(way) / this.pageWidth) * this.pageWidth
  }

  private turnTo(way: number, seconds: number): void {
    const { length } = this.items
    const turned = Math.round(way / this.pageWidth) % length
    const index = (length - turned) % length
    stopTweens(this)
    tween(this as PageView)
      .to(seconds, { moveX: way })
      .call(() => this.node.emit('pageChange', index))
      .start()
  }

  // ---- touches -----------------------------------------------------------------------------------

  private onTouchStart({ location }: TouchEvent): void {
    if (this.dragged) return
    this.unschedule(this.autoNext)
    this.taking = false
    this.startX = location.x
    this.startTime = clock.now()
  }

  private onTouchEnd({ location }: TouchEvent): void {
    if (!this.dragged) this.release(location.x)
  }

  private onTouchCancel({ location }: TouchEvent): void {
    if (!this.taking && !this.dragged) this.release(location.x)
    this.taking = false
  }

  wants(dx: number, dy: number): boolean {
    this.taking = this.canTurn && Math.abs(dx) > Math.abs(dy)
    return this.taking
  }

  dragStart(from: Point): void {
    this.dragged = true
    this.lastX = from.x
    stopTweens(this)
  }

  dragMove({ x }: Point): void {
    this.moveX += x - this.lastX
    this.lastX = x
  }

  dragEnd(): void {
    this.dragged = false
    this.release(this.lastX)
  }

  private release(x: number): void {
    if (!this.running || !this.items.length) return
    const { moved, pageWidth: width } = this
    const way = x - this.startX
    const flicked = Math.abs(way) < width / 2 && Math.abs(way) / (clock.now() - this.startTime) > FLICK_SPEED
    const target = this.canTurn ? this.snap(moved + (flicked ? Math.sign(way) * width : 0)) : moved
    this.turnTo(target, (this.turnPageTime * Math.abs(target - moved)) / width)
    this.schedule(this.autoNext, this.autoNextTime)
  }
}
