import { Change, changes } from './changes'
import type { Component, ComponentClass } from './component'
import { live } from './loop'
import { NodeEvent, Placement } from './placement'

export * from './placement'

/** One element of the scene, with its children and components. */
export class Node extends Placement {
  name: string
  /** In the order in which they were placed; `zIndex` changes the drawing order alone. */
  readonly children: Node[] = []
  readonly components: Component[] = []
  isValid = true
  activeInHierarchy = false
  /** What changed since the last drawn frame, as a sum of `Change` values. */
  changed = 0
  /** The drawing side's own object for this node. */
  view: unknown = null

  declare protected _parent: Node | null
  private _active = true

  constructor(name = '') {
    super()
    this.name = name
    live.nodes++
  }

  touch(change: number): void {
    if (changes.nodes && this.changed === 0) changes.nodes.push(this)
    this.changed |= change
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
    if (!this.children.some(c => c.zIndex !== 0)) return this.children
    return [...this.children].sort((a, b) => a.zIndex - b.zIndex)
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
    this.listeners.removeOf(component)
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

  /** Makes this node the root of the running scene. */
  enterScene(): void {
    if (!this.activeInHierarchy && this._active) this.setActiveInHierarchy(true)
  }
}
