import { guarded } from '../errors'
import { Change, changes } from './changes'
import type { Component, ComponentClass } from './component'
import { Listeners } from './events'
import { live, toStart, toUpdate } from './loop'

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
 * One element of the scene. x runs right, y runs up, angles run counter-clockwise in degrees;
 * a position is where the node's anchor lies, measured from the anchor of its parent.
 */
export class Node {
  name: string
  /** In the order in which they were placed; `zIndex` changes the drawing order alone. */
  readonly children: Node[] = []
  readonly components: Component[] = []
  readonly listeners = new Listeners()
  isValid = true
  activeInHierarchy = false
  /** Replaces the test whether a point, measured from the node's anchor, hits the node. */
  hitTest: ((point: Point) => boolean) | null = null
  arranger: Arranger | null = null
  /** What changed since the last drawn frame, as a sum of `Change` values. */
  changed = 0
  /** The drawing side's own object for this node. */
  view: unknown = null

  private _parent: Node | null = null
  private _active = true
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

  constructor(name = '') {
    this.name = name
    live.nodes++
  }

  /** Notes a change for the next drawn frame. */
  touch(change: number): void {
    if (changes.nodes && this.changed === 0) changes.nodes.push(this)
    this.changed |= change
  }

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
    this._anchorX = value
    this.touch(Change.Content)
  }
  get anchorY() {
    return this._anchorY
  }
  set anchorY(value: number) {
    this._anchorY = value
    this.touch(Change.Content)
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
    this.touch(Change.Content)
    if (this.listeners.has(NodeEvent.SizeChanged)) this.emit(NodeEvent.SizeChanged)
    this.arranger?.stale()
    this._parent?.arranger?.stale()
  }

  setAnchor(x: number, y: number): void {
    this.anchorX = x
    this.anchorY = y
  }

  // ---- tree --------------------------------------------------------------------------------------

  get parent(): Node | null {
    return this._parent
  }
  set parent(parent: Node | null) {
    if (parent) parent.addChild(this)
    else this.detach()
  }

  get active() {
    return this._active
  }
  set active(value: boolean) {
    if (value === this._active) return
    this._active = value
    this.touch(Change.Active)
    this._parent?.childrenChanged()
    if (this._parent?.activeInHierarchy) this.setActiveInHierarchy(value)
  }

  /** Appends a node, or puts it at a place; a node that is already here only moves. */
  addChild<T extends Node>(child: T, index?: number): T {
    if (child._parent === this) {
      this.moveChild(child, index ?? this.children.length - 1)
      return child
    }
    if (child.contains(this)) throw new Error(`'${child.name}' cannot stand below itself`)
    child.leaveParent()
    child._parent = this
    this.children.splice(index ?? this.children.length, 0, child)
    this.childrenChanged()
    if (this.activeInHierarchy !== child.activeInHierarchy)
      child.setActiveInHierarchy(this.activeInHierarchy && child._active)
    return child
  }

  private moveChild(child: Node, index: number): void {
    const from = this.children.indexOf(child)
    if (from === index) return
    this.children.splice(from, 1)
    this.children.splice(index, 0, child)
    this.childrenChanged()
  }

  private childrenChanged(): void {
    this.touch(Change.Children)
    if (this.listeners.has(NodeEvent.ChildrenChanged)) this.emit(NodeEvent.ChildrenChanged)
    this.arranger?.stale()
  }

  /** The place among the parent's children, hidden ones counted. */
  get siblingIndex(): number {
    return this._parent ? this._parent.children.indexOf(this) : 0
  }
  set siblingIndex(index: number) {
    this._parent?.moveChild(this, Math.max(0, Math.min(index, this._parent.children.length - 1)))
  }

  /** Takes the node out of its parent and keeps it, its listeners and its components for a later use. */
  detach(): void {
    if (!this._parent) return
    this.leaveParent()
    if (this.activeInHierarchy) this.setActiveInHierarchy(false)
  }

  private leaveParent(): void {
    const parent = this._parent
    if (!parent) return
    parent.children.splice(parent.children.indexOf(this), 1)
    this._parent = null
    parent.childrenChanged()
  }

  detachAllChildren(): void {
    for (const child of [...this.children]) child.detach()
  }

  destroyAllChildren(): void {
    for (const child of [...this.children]) child.destroy()
  }

  /** Ends the node, its components and its whole subtree, once. */
  destroy(): void {
    if (!this.isValid) return
    this.detach()
    this.endSubtree()
  }

  private endSubtree(): void {
    if (!this.isValid) return
    this.isValid = false
    live.nodes--
    for (const component of [...this.components]) component.end()
    for (const child of [...this.children]) child.endSubtree()
    this.listeners.clear()
    this.touch(Change.Active)
  }

  contains(node: Node | null): boolean {
    for (let n = node; n; n = n._parent) if (n === this) return true
    return false
  }

  getChildByName(name: string): Node | null {
    return this.children.find(c => c.name === name) ?? null
  }

  /** Finds a descendant by child names joined by "/". */
  find(path: string): Node | null {
    let node: Node | null = this
    for (const name of path.split('/')) node = node?.getChildByName(name) ?? null
    return node
  }

  /** The node itself and everything below it, parents first; stops when `visit` answers true. */
  walk(visit: (node: Node) => unknown): boolean {
    if (visit(this) === true) return true
    for (const child of [...this.children]) if (child.walk(visit)) return true
    return false
  }

  /** The children in drawing order. */
  drawOrder(): readonly Node[] {
    if (!this.children.some(c => c._zIndex !== 0)) return this.children
    return [...this.children].sort((a, b) => a._zIndex - b._zIndex)
  }

  // ---- components --------------------------------------------------------------------------------

  /** Adds a component; on an active node it loads and enables within the call. */
  addComponent<T extends Component>(type: ComponentClass<T>, fields?: Partial<T>): T {
    const component = new type()
    // Before the component knows its node: a field must not act on the node until all of them are set.
    if (fields) {
      Object.assign(component, fields)
      component.designed = Object.keys(fields)
    }
    component.node = this
    this.components.push(component)
    component.attached?.()
    if (this.activeInHierarchy) {
      component.load()
      component.run(true)
    }
    return component
  }

  removeComponent(component: Component): void {
    const index = this.components.indexOf(component)
    if (index < 0) return
    component.end()
    this.components.splice(index, 1)
    this.touch(Change.Content)
  }

  /** The first component of a class or of a class derived from it. */
  getComponent<T extends Component>(type: abstract new (...args: never[]) => T): T | null {
    for (const c of this.components) if (c instanceof type) return c
    return null
  }

  getComponents<T extends Component>(type: abstract new (...args: never[]) => T): T[] {
    return this.components.filter((c): c is Component & T => c instanceof type)
  }

  getComponentInChildren<T extends Component>(type: abstract new (...args: never[]) => T): T | null {
    let found: T | null = null
    this.walk(n => (found = n.getComponent(type)) !== null)
    return found
  }

  getComponentsInChildren<T extends Component>(type: abstract new (...args: never[]) => T): T[] {
    const found: T[] = []
    this.walk(n => void found.push(...n.getComponents(type)))
    return found
  }

  private setActiveInHierarchy(value: boolean): void {
    const changed: Node[] = []
    this.collect(value, changed)
    if (value) {
      for (const node of changed)
        for (const c of [...node.components]) if (node.activeInHierarchy && node.isValid) c.load()
    }
    for (const node of changed)
      for (const c of [...node.components]) if (node.activeInHierarchy === value && node.isValid) c.run(value)
    for (const node of changed)
      if (node.listeners.has(NodeEvent.ActiveChanged)) node.emit(NodeEvent.ActiveChanged, node.activeInHierarchy)
  }

  private collect(value: boolean, into: Node[]): void {
    if (this.activeInHierarchy === value) return
    this.activeInHierarchy = value
    into.push(this)
    for (const child of this.children) if (child._active) child.collect(value, into)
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
    for (let n: Node | null = this; n; n = n._parent) {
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

  /** Makes this node the root of the running scene. */
  enterScene(): void {
    if (!this.activeInHierarchy && this._active) this.setActiveInHierarchy(true)
  }
}

/** Runs everything that waits for its first frame. */
export function startWaiting(): void {
  // A start may show further nodes; a bound keeps a window that reopens itself from stopping the game.
  for (let round = 0; round < 100 && toStart.size; round++) {
    const batch = [...toStart]
    toStart.clear()
    for (const c of batch) {
      if (!c.running || c.started) continue
      c.started = true
      guarded(`${c.constructor.name}.start`, () => c.start?.())
      if (c.update && c.running) toUpdate.add(c)
    }
  }
}
