import { clock } from '../clock'
import { Node, NodeEvent, type Point } from '../core/node'
import { DragTaker } from '../touch/area'
import { Layout } from './layout'
import { Motion } from './scroll-motion'

type State = 'rest' | 'drag' | 'free' | 'timed'

/**
 * Moves its content within the content's parent, by drags or by code. Offsets say how far the content was scrolled:
 * x from the left, y from the top. Sends 'scrolling' on every move, 'scroll-ended' when it comes to rest, and
 * 'bounce-left', 'bounce-right', 'bounce-top' or 'bounce-bottom' when it was pulled or thrown beyond that edge.
 */
export class ScrollView extends DragTaker {
  vertical = true
  horizontal = false
  /** Goes on moving after a quick drag. */
  inertia = true
  /** Can be pulled beyond its ends. */
  elastic = true
  private _content: Node | null = null
  private watched: Node | null = null
  private watchedWidth = 0
  private watchedHeight = 0
  private seenWidth = 0
  private seenHeight = 0
  private state: State = 'rest'
  private finger: Point = { x: 0, y: 0 }
  private motionX = new Motion()
  private motionY = new Motion()
  private from: Point = { x: 0, y: 0 }
  private to: Point = { x: 0, y: 0 }
  private time = 0
  private duration = 0
  private bounced = false
  /** Code chose a place; without one the view opens at the beginning. */
  private placed = false

  /** The node that moves: the one given, else the child named "content", else a new one. */
  get content(): Node {
    this._content ??= this.node.getChildByName('content') ?? this.node.addChild(new Node('content'))
    return this._content
  }
  set content(node: Node) {
    this._content = node
    if (this.loaded) this.watch()
  }

  /** The node through which the content is seen. */
  get view(): Node {
    return this.content.parent ?? this.node
  }

  designedKeys(): readonly string[] {
    return [...this.designed, 'vertical', 'horizontal', 'inertia', 'elastic', 'content']
  }

  onLoad(): void {
    this.watch()
    this.seenWidth = this.view.width
    this.seenHeight = this.view.height
    this.view.on(NodeEvent.SizeChanged, this.keepBeginning, this)
    if (!this.placed) this.put(this.horizontal ? 0 : this.x, this.vertical ? 0 : this.y)
  }

  start(): void {
    this.fitAtRest()
  }

  private watch(): void {
    this.watched?.off(NodeEvent.SizeChanged, this.contentResized, this)
    this.watched = this.content
    this.watchedWidth = this.content.width
    this.watchedHeight = this.content.height
    this.watched.on(NodeEvent.SizeChanged, this.contentResized, this)
  }

  onDisable(): void {
    this.dragged = false
    this.state = 'rest'
    this.fitAtRest()
  }

  // ---- place -------------------------------------------------------------------------------------

  private get x(): number {
    const { content, view } = this
    return content.width * content.anchorX * content.scaleX - view.width * view.anchorX - content.x
  }

  private get y(): number {
    const { content, view } = this
    return content.height * (1 - content.anchorY) * content.scaleY - view.height * (1 - view.anchorY) + content.y
  }

  get offset(): Point {
    return { x: this.x, y: this.y }
  }

  get maxOffset(): Point {
    return { x: this.maxX, y: this.maxY }
  }

  private get maxX(): number {
    return Math.max(0, this.content.width * this.content.scaleX - this.view.width)
  }

  private get maxY(): number {
    return Math.max(0, this.content.height * this.content.scaleY - this.view.height)
  }

  private put(x: number, y: number): void {
    const { content } = this
    const dx = this.x - x
    const dy = y - this.y
    if (Math.abs(dx) < 1e-6 && Math.abs(dy) < 1e-6) return
    content.x += dx
    content.y += dy
    this.node.emit('scrolling', this)
  }

  /** A content that grows keeps what is seen in place, unless it is held by its lower or right edge. */
  private contentResized(): void {
    const { content } = this
    const { anchorX, anchorY } = content
    const wider = content.width - this.watchedWidth
    const higher = content.height - this.watchedHeight
    this.watchedWidth = content.width
    this.watchedHeight = content.height
    if (anchorX > 0 && anchorX < 1) content.x += wider * anchorX * content.scaleX
    if (anchorY > 0 && anchorY < 1) content.y -= higher * (1 - anchorY) * content.scaleY
    this.fitAtRest()
  }

  /** Along its direction the content stays with the edge where it begins. */
  private keepBeginning(): void {
    const { content, view } = this
    const wider = view.width - this.seenWidth
    const higher = view.height - this.seenHeight
    this.seenWidth = view.width
    this.seenHeight = view.height
    if (this.horizontal) content.x -= wider * view.anchorX
    if (this.vertical) content.y += higher * (1 - view.anchorY)
    this.fitAtRest()
  }

  /** Brings a content that shows a gap back to its ends. */
  private fitAtRest(): void {
    if (this.state !== 'rest') return
    const x = this.horizontal
      ? clamp(this.x, this.maxX)
      : this.fitAcross(this.x, this.content.width * this.content.scaleX, this.view.width)
    const y = this.vertical
      ? clamp(this.y, this.maxY)
      : this.fitAcross(this.y, this.content.height * this.content.scaleY, this.view.height)
    this.put(x, y)
  }

  /** Across its direction a content may stand anywhere within the view, or the view within the content. */
  private fitAcross(offset: number, content: number, view: number): number {
    const spare = content - view
    return Math.max(Math.min(0, spare), Math.min(Math.max(0, spare), offset))
  }

  // ---- by code -----------------------------------------------------------------------------------

  /** Scrolls so that this point of the content stands at the view's top left corner, as far as the content reaches. */
  scrollToOffset(offset: Partial<Point>, seconds = 0): void {
    this.placed = true
    const layout = this.content.getComponent(Layout)
    if (layout?.stale) layout.updateLayout()
    const now = this.offset
    const x = this.horizontal ? clamp(offset.x ?? now.x, this.maxX) : now.x
    const y = this.vertical ? clamp(offset.y ?? now.y, this.maxY) : now.y
    if (seconds > 0) {
      this.from = now
      this.to = { x, y }
      this.time = 0
      this.duration = seconds
      this.state = 'timed'
      return
    }
    if (this.state !== 'drag') this.state = 'rest'
    this.put(x, y)
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset({ y: 0 }, seconds)
  }

  scrollToBottom(seconds = 0): void {
    this.scrollToOffset({ y: Number.POSITIVE_INFINITY }, seconds)
  }

  scrollToLeft(seconds = 0): void {
    this.scrollToOffset({ x: 0 }, seconds)
  }

  /** Ends every movement that no finger makes. */
  stop(): void {
    if (this.state === 'drag') return
    this.state = 'rest'
    this.fitAtRest()
  }

  // ---- by touch ----------------------------------------------------------------------------------

  wants(dx: number, dy: number, room: boolean): boolean {
    const across = Math.abs(dx) > Math.abs(dy)
    if (!(across ? this.horizontal : this.vertical)) return false
    if (!room) return true
    const offset = across ? this.x : this.y
    return (across ? dx > 0 : dy < 0) ? offset > 0.5 : offset < (across ? this.maxX : this.maxY) - 0.5
  }

  catches(): boolean {
    return this.state === 'free' && Math.hypot(this.motionX.speed, this.motionY.speed) > 200
  }

  dragStart(from: Point): void {
    this.dragged = true
    this.state = 'drag'
    this.finger = this.view.toLocal(from)
    this.motionX.begin(clock.now())
    this.motionY.begin(clock.now())
  }

  dragMove(to: Point): void {
    const at = this.view.toLocal(to)
    this.state = 'drag'
    const x = this.horizontal ? this.follow(this.motionX, this.x, this.finger.x - at.x, this.maxX) : this.x
    const y = this.vertical ? this.follow(this.motionY, this.y, at.y - this.finger.y, this.maxY) : this.y
    this.finger = at
    this.put(x, y)
  }

  private follow(motion: Motion, offset: number, way: number, max: number): number {
    motion.track(way, clock.now())
    if (!this.elastic) return clamp(offset + way, max)
    return offset + (offset < 0 || offset > max ? way * 0.4 : way)
  }

  dragEnd(): void {
    this.dragged = false
    if (this.state !== 'drag') return
    const now = clock.now()
    for (const motion of [this.motionX, this.motionY]) {
      motion.release(now)
      if (!this.inertia) motion.speed = 0
    }
    this.state = 'free'
    this.bounced = false
    this.letGo(this.motionX.speed, this.motionY.speed)
  }

  /** The finger left the content moving at these speeds, in offset units a second. */
  protected letGo(_speedX: number, _speedY: number): void {
    this.noteBounce()
  }

  protected noteBounce(): void {
    if (this.bounced) return
    const { x, y } = this
    const side =
      this.horizontal && x < -0.5 ? 'left'
      : this.horizontal && x > this.maxX + 0.5 ? 'right'
      : this.vertical && y < -0.5 ? 'top'
      : this.vertical && y > this.maxY + 0.5 ? 'bottom'
      : null // biome-ignore format: a table
    if (!side) return
    this.bounced = true
    this.node.emit(`bounce-${side}`, this)
  }

  /** Quick turns of the wheel add up. */
  roll(dx: number, dy: number): boolean {
    if (this.dragged) return true
    const { x, y } = this.state === 'timed' ? this.to : this.offset
    this.scrollToOffset({ x: x + dx, y: y + dy }, ROLL_SECONDS)
    return true
  }

  // ---- each frame --------------------------------------------------------------------------------

  update(dt: number): void {
    if (this.state === 'timed') this.runTimed(dt)
    else if (this.state === 'free') this.runFree(dt)
  }

  private runTimed(dt: number): void {
    this.time += dt
    const t = Math.min(1, this.time / this.duration)
    const part = t * (2 - t)
    // The content may have changed its size on the way.
    const x = this.horizontal ? this.from.x + (clamp(this.to.x, this.maxX) - this.from.x) * part : this.x
    const y = this.vertical ? this.from.y + (clamp(this.to.y, this.maxY) - this.from.y) * part : this.y
    if (t >= 1) this.state = 'rest'
    this.put(x, y)
    if (t >= 1 && this.state === 'rest') this.node.emit('scroll-ended', this)
  }

  private runFree(dt: number): void {
    const { maxX, maxY, elastic } = this
    let x = this.x
    let y = this.y
    // Short steps: a slow frame ends where quick ones do.
    for (let left = dt; left > 0; left -= STEP) {
      const part = Math.min(left, STEP)
      if (this.horizontal) x = this.motionX.step(x, maxX, part, elastic)
      if (this.vertical) y = this.motionY.step(y, maxY, part, elastic)
    }
    const moving =
      (this.horizontal && (this.motionX.speed !== 0 || x < 0 || x > maxX)) ||
      (this.vertical && (this.motionY.speed !== 0 || y < 0 || y > maxY))
    if (!moving) this.state = 'rest'
    this.put(x, y)
    if (moving) this.noteBounce()
    else if (this.state === 'rest') this.node.emit('scroll-ended', this)
  }
}

const STEP = 1 / 60
const ROLL_SECONDS = 0.12
const clamp = (offset: number, max: number) => Math.max(0, Math.min(max, offset))
