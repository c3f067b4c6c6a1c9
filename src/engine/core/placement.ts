import { Change } from './changes'
import { Listeners } from './events'

export interface Point {
  x: number
  y: number
}

export interface Rect extends Point {
  width: number
  height: number
}

/** Places the children of a node; told when one comes, goes, hides or changes size. */
export interface Arranger {
  stale(): void
}

/** Events that nodes send about themselves. */
export const NodeEvent = {
  SizeChanged: 'size-changed',
  PositionChanged: 'position-changed',
  /** Sent with the new value of `activeInHierarchy`. */
  ActiveChanged: 'active-in-hierarchy-changed',
  ChildrenChanged: 'children-changed',
} as const

/**
 * Where a node stands and how it looks there. x runs right, y runs up, angles run counter-clockwise in degrees; a position
 * is where the node's anchor lies, measured from the anchor of its parent.
 */
export abstract class Placement {
  readonly listeners = new Listeners()
  /** Replaces the test whether a point, measured from the node's anchor, hits the node. */
  hitTest: ((point: Point) => boolean) | null = null
  arranger: Arranger | null = null

  protected _parent: Placement | null = null
  private _x = 0
  private _y = 0
  private _width = 0
  private _height = 0
  private _anchorX = 0.5
  private _anchorY = 0.5
  private _scaleX = 1
  private _scaleY = 1
  private _angle = 0
  private _skewX = 0
  private _opacity = 255
  private _color = '#ffffff'
  private _zIndex = 0

  /** Notes a change for the next drawn frame. */
  abstract touch(change: number): void

  // ---- plain numbers -----------------------------------------------------------------------------

  get x() {
    return this._x
  }
  set x(value: number) {
    if (value === this._x) return
    this._x = value
    this.touch(Change.Place)
    if (this.listeners.has(NodeEvent.PositionChanged)) this.emit(NodeEvent.PositionChanged)
  }
  get y() {
    return this._y
  }
  set y(value: number) {
    if (value === this._y) return
    this._y = value
    this.touch(Change.Place)
    if (this.listeners.has(NodeEvent.PositionChanged)) this.emit(NodeEvent.PositionChanged)
  }
  get width() {
    return this._width
  }
  set width(value: number) {
    if (value !== this._width) this.setSize(value, this._height)
  }
  get height() {
    return this._height
  }
  set height(value: number) {
    if (value !== this._height) this.setSize(this._width, value)
  }
  get anchorX() {
    return this._anchorX
  }
  set anchorX(value: number) {
    if (value === this._anchorX) return
    this._anchorX = value
    this.reshaped()
  }
  get anchorY() {
    return this._anchorY
  }
  set anchorY(value: number) {
    if (value === this._anchorY) return
    this._anchorY = value
    this.reshaped()
  }
  get scaleX() {
    return this._scaleX
  }
  set scaleX(value: number) {
    this._scaleX = value
    this.touch(Change.Place)
  }
  get scaleY() {
    return this._scaleY
  }
  set scaleY(value: number) {
    this._scaleY = value
    this.touch(Change.Place)
  }
  /** Both scales at once; reads the horizontal one. */
  get scale() {
    return this._scaleX
  }
  set scale(value: number) {
    this._scaleX = this._scaleY = value
    this.touch(Change.Place)
  }
  get angle() {
    return this._angle
  }
  set angle(value: number) {
    this._angle = value
    this.touch(Change.Place)
  }
  get skewX() {
    return this._skewX
  }
  set skewX(value: number) {
    this._skewX = value
    this.touch(Change.Place)
  }
  /** 0 to 255 with fractions, kept as written and drawn within those bounds; children take part in it. */
  get opacity() {
    return this._opacity
  }
  set opacity(value: number) {
    if (value === this._opacity) return
    this._opacity = value
    this.touch(Change.Look)
  }
  /** #rrggbb, tints the node's own picture or text. */
  get color() {
    return this._color
  }
  set color(value: string) {
    if (value === this._color) return
    this._color = value
    this.touch(Change.Look)
  }
  /** Drawing order among siblings; equal values keep the order of `children`. */
  get zIndex() {
    return this._zIndex
  }
  set zIndex(value: number) {
    if (value === this._zIndex) return
    this._zIndex = value
    this._parent?.touch(Change.Children)
  }

  setPosition(x: number, y: number): void {
    this.x = x
    this.y = y
  }

  setSize(width: number, height: number): void {
    if (width === this._width && height === this._height) return
    this._width = width
    this._height = height
    if (this.listeners.has(NodeEvent.SizeChanged)) this.emit(NodeEvent.SizeChanged)
    this.reshaped()
  }

  /** The node's area lies otherwise around its anchor. */
  private reshaped(): void {
    this.touch(Change.Content)
    this.arranger?.stale()
    this._parent?.arranger?.stale()
  }

  setAnchor(x: number, y: number): void {
    this.anchorX = x
    this.anchorY = y
  }

  // ---- events ------------------------------------------------------------------------------------

  on(type: string, fn: (...args: never[]) => unknown, receiver?: unknown, capture = false): void {
    this.listeners.add(type, fn, receiver, capture)
  }

  once(type: string, fn: (...args: never[]) => unknown, receiver?: unknown): void {
    this.listeners.add(type, fn, receiver, false, true)
  }

  /** Without a function every listener of the type goes. */
  off(type: string, fn?: (...args: never[]) => unknown, receiver?: unknown, capture?: boolean): void {
    this.listeners.remove(type, fn, receiver, capture)
  }

  /** Calls the node's own listeners; nothing bubbles. */
  emit(type: string, ...args: unknown[]): void {
    this.listeners.send(type, args)
  }

  // ---- coordinates -------------------------------------------------------------------------------

  /** A point measured from this node's anchor, in world coordinates. */
  toWorld(point: Point): Point {
    let { x, y } = point
    for (let n: Placement | null = this; n; n = n._parent) {
      x *= n._scaleX
      y *= n._scaleY
      if (n._skewX) x -= y * Math.tan((n._skewX * Math.PI) / 180)
      if (n._angle) {
        const a = (n._angle * Math.PI) / 180
        const cos = Math.cos(a)
        const sin = Math.sin(a)
        ;[x, y] = [x * cos - y * sin, x * sin + y * cos]
      }
      x += n._x
      y += n._y
    }
    return { x, y }
  }

  /** A world point, measured from this node's anchor. */
  toLocal(point: Point): Point {
    return this.fromParent(this._parent ? this._parent.toLocal(point) : point)
  }

  /** A point measured from the parent's anchor, measured from this node's anchor. */
  fromParent({ x, y }: Point): Point {
    x -= this._x
    y -= this._y
    if (this._angle) {
      const a = (-this._angle * Math.PI) / 180
      const cos = Math.cos(a)
      const sin = Math.sin(a)
      ;[x, y] = [x * cos - y * sin, x * sin + y * cos]
    }
    if (this._skewX) x += y * Math.tan((this._skewX * Math.PI) / 180)
    return { x: x / (this._scaleX || 1e-9), y: y / (this._scaleY || 1e-9) }
  }

  /** A world point, measured from this node's lower left corner. */
  toLocalFromCorner(point: Point): Point {
    const { x, y } = this.toLocal(point)
    return { x: x + this._width * this._anchorX, y: y + this._height * this._anchorY }
  }

  /** Where the node's anchor lies in the world. */
  get worldPosition(): Point {
    return this.toWorld({ x: 0, y: 0 })
  }

  /** The upright box around the node's own area in the world. */
  worldBox(): Rect {
    const left = -this._width * this._anchorX
    const bottom = -this._height * this._anchorY
    const corners = [
      this.toWorld({ x: left, y: bottom }),
      this.toWorld({ x: left + this._width, y: bottom }),
      this.toWorld({ x: left, y: bottom + this._height }),
      this.toWorld({ x: left + this._width, y: bottom + this._height }),
    ]
    const x = Math.min(...corners.map(c => c.x))
    const y = Math.min(...corners.map(c => c.y))
    return { x, y, width: Math.max(...corners.map(c => c.x)) - x, height: Math.max(...corners.map(c => c.y)) - y }
  }

  /** Whether a world point lies on the node. */
  hits(point: Point): boolean {
    return this.covers(this.toLocal(point))
  }

  /** Whether a point, measured from the node's anchor, lies on the node. */
  covers(p: Point): boolean {
    if (this.hitTest) return this.hitTest(p)
    const x = p.x + this._width * this._anchorX
    const y = p.y + this._height * this._anchorY
    return x >= 0 && y >= 0 && x <= this._width && y <= this._height
  }
}
