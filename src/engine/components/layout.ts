import { Component } from '../core/component'
import type { Node } from '../core/node'
import { placers } from './placers'
import { Widget } from './widget'

export type LayoutType = 'row' | 'column' | 'grid' | 'none'
/** `container`: the node takes the size of its children; `children`: they share the node's length evenly. */
export type LayoutResize = 'none' | 'container' | 'children'
export type LayoutAlign = 'start' | 'center' | 'end'

const SETTINGS = {
  type: 'none' as LayoutType,
  paddingTop: 0,
  paddingBottom: 0,
  paddingLeft: 0,
  paddingRight: 0,
  spacingX: 0,
  spacingY: 0,
  resize: 'none' as LayoutResize,
  hugAcross: false,
  align: 'start' as LayoutAlign | 'between',
  cross: 'keep' as LayoutAlign | 'keep',
  direction: 'forward' as 'forward' | 'reverse',
}

/**
 * Places its node's children one after the other; hidden ones take no room. Rows run to the right, columns down,
 * grids fill line by line. Children that a widget holds along the line stand outside of it. A change only marks it:
 * the children move before the next frame, or with `updateLayout`.
 */
export class Layout extends Component {
  declare type: LayoutType
  declare paddingTop: number
  declare paddingBottom: number
  declare paddingLeft: number
  declare paddingRight: number
  declare spacingX: number
  declare spacingY: number
  declare resize: LayoutResize
  /** A row or column takes the size of its largest child across its direction. */
  declare hugAcross: boolean
  /** Where the children stand when the node is longer than they are, `between`: apart; in a grid, where each line stands. */
  declare align: LayoutAlign | 'between'
  /** Where they stand across a row or column; `keep`: where they are. */
  declare cross: LayoutAlign | 'keep'
  /** `reverse`: rows and grid lines run to the left, columns run up. */
  declare direction: 'forward' | 'reverse'
  private settings = { ...SETTINGS }
  private changed = true
  private placing = false

  static {
    for (const key of Object.keys(SETTINGS) as (keyof typeof SETTINGS)[])
      Object.defineProperty(Layout.prototype, key, {
        get(this: Layout) {
          return this.settings[key]
        },
        set(this: Layout, value: never) {
          if (value === this.settings[key]) return
          this.settings[key] = value
          this.changed = true
        },
      })
  }

  designedKeys(): readonly string[] {
    return Object.keys(SETTINGS)
  }

  attached(): void {
    this.node.arranger = { stale: () => this.childrenChanged() }
    this.updateLayout()
  }

  onEnable(): void {
    placers.add(this)
  }

  onDisable(): void {
    placers.delete(this)
  }

  get stale(): boolean {
    return this.changed
  }

  private childrenChanged(): void {
    if (!this.isValid) this.node.arranger = null
    else if (!this.placing) this.changed = true
  }

  place(): void {
    this.updateLayout()
  }

  /** Places the children now, after the containers among them. */
  updateLayout(): void {
    if (this.placing) return
    this.placing = true
    this.changed = false
    const shown: Node[] = []
    for (const child of this.node.children) {
      if (!child.active || this.isHeld(child)) continue
      shown.push(child)
      const inner = child.getComponent(Layout)
      if (inner?.changed && inner.enabled) inner.updateLayout()
    }
    if (this.type === 'row') this.placeLine(shown, true)
    else if (this.type === 'column') this.placeLine(shown, false)
    else if (this.type === 'grid') this.placeGrid(shown)
    this.placing = false
  }

  private isHeld(child: Node): boolean {
    const widget = child.getComponent(Widget)
    if (!widget?.enabled) return false
    const { left, right, top, bottom, horizontalCenter, verticalCenter } = widget
    const across = left !== null || right !== null || horizontalCenter !== null
    const down = top !== null || bottom !== null || verticalCenter !== null
    return this.type === 'row' ? across : this.type === 'column' ? down : across || down
  }

  private placeLine(children: Node[], row: boolean): void {
    const { node, resize } = this
    const size = row ? 'width' : 'height'
    const across = row ? 'height' : 'width'
    let gap = row ? this.spacingX : this.spacingY
    const gaps = gap * Math.max(0, children.length - 1)
    const padding = row ? this.paddingLeft + this.paddingRight : this.paddingTop + this.paddingBottom
    const start = row ? this.paddingTop : this.paddingLeft
    const end = row ? this.paddingBottom : this.paddingRight
    if (this.hugAcross) node[across] = Math.max(0, ...children.map(c => c[across])) + start + end
    if (resize === 'children')
      for (const c of children) c[size] = Math.max(0, (node[size] - padding - gaps) / children.length)
    let length = gaps
    for (const c of children) length += c[size]
    if (resize === 'container') node[size] = length + padding
    const spare = node[size] - padding - length
    if (this.align === 'between' && spare > 0) gap += spare / Math.max(1, children.length - 1)
    let at = this.before(row) + spare * SHARE[this.align]
    for (const c of children) {
      this.put(c, row, at)
      if (this.cross !== 'keep')
        this.putAcross(c, row, start + (node[across] - start - end - c[across]) * SHARE[this.cross])
      at += c[size] + gap
    }
  }

  private placeGrid(children: Node[]): void {
    const { node } = this
    const room = node.width - this.paddingLeft - this.paddingRight
    let top = this.paddingTop
    for (let i = 0; i < children.length; ) {
      const first = i
      let length = 0
      let height = 0
      for (; i < children.length; i++) {
        const next = (i > first ? length + this.spacingX : 0) + children[i]!.width
        if (i > first && next > room + 0.01) break
        length = next
        height = Math.max(height, children[i]!.height)
      }
      let at = this.before(true) + (room - length) * SHARE[this.align]
      for (const c of children.slice(first, i)) {
        this.put(c, true, at)
        this.putAcross(c, true, top)
        at += c.width + this.spacingX
      }
      top += height + this.spacingY
    }
    if (this.resize !== 'container') return
    const height = top - (children.length ? this.spacingY : 0) + this.paddingBottom
    const moved = (height - node.height) * (1 - node.anchorY)
    node.height = height
    for (const c of children) c.y += moved
  }

  private before(row: boolean): number {
    if (this.direction === 'reverse') return row ? this.paddingRight : this.paddingBottom
    return row ? this.paddingLeft : this.paddingTop
  }

  /** Puts a child at a distance from the edge where the line begins. */
  private put(child: Node, row: boolean, distance: number): void {
    const { node } = this
    if (this.direction === 'reverse')
      distance = row ? node.width - distance - child.width : node.height - distance - child.height
    if (row) child.x = distance + child.width * child.anchorX - node.width * node.anchorX
    else child.y = node.height * (1 - node.anchorY) - distance - child.height * (1 - child.anchorY)
  }

  /** Puts a child at a distance from the top of a row, or from the left of a column. */
  private putAcross(child: Node, row: boolean, distance: number): void {
    const { node } = this
    if (row) child.y = node.height * (1 - node.anchorY) - distance - child.height * (1 - child.anchorY)
    else child.x = distance + child.width * child.anchorX - node.width * node.anchorX
  }
}

const SHARE = { start: 0, between: 0, center: 0.5, end: 1 }
