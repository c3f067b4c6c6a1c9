import type { Node, Point } from '../core/node'
import { BlockInput, DragTaker } from '../touch/area'
import { type TouchEvent, TouchType } from '../touch/event'

/** A handle on a track. The player's moves send 'slide' with this component; code that sets `progress` sends nothing. */
export class Slider extends DragTaker {
  slop = 0
  private _progress = 0
  private _handle: Node | null = null
  private _bar: Node | null = null

  /** 0 at the left end to 1 at the right end. */
  get progress() {
    return this._progress
  }
  set progress(value: number) {
    this._progress = Math.min(1, Math.max(0, value || 0))
    this.show()
  }
  get handle() {
    return this._handle
  }
  set handle(node: Node | null) {
    this._handle = node
    // A handle that is larger than the track can be grabbed anywhere.
    if (node && !node.getComponent(BlockInput)) node.addComponent(BlockInput)
    this.show()
  }

  /** Reaches from the left end to the handle. */
  get bar() {
    return this._bar
  }
  set bar(node: Node | null) {
    this._bar = node
    this.show()
  }

  designedKeys(): readonly string[] {
    return ['progress', 'handle', 'bar']
  }

  attached(): void {
    this.show()
  }

  onLoad(): void {
    this.node.on('size-changed', this.show, this)
    this.node.on(TouchType.End, this.tapped, this)
  }

  private show(): void {
    if (!this.node) return
    if (this._handle) this._handle.x = this.node.width * (this._progress - this.node.anchorX)
    if (this._bar) this._bar.width = this.node.width * this._progress
  }

  wants(dx: number, dy: number): boolean {
    return Math.abs(dx) > Math.abs(dy)
  }

  dragStart(from: Point): void {
    this.dragged = true
    this.dragMove(from)
  }

  dragMove(to: Point): void {
    const before = this._progress
    this.progress = this.node.toLocalFromCorner(to).x / (this.node.width || 1)
    if (this._progress !== before) this.node.emit('slide', this)
  }

  dragEnd(): void {
    this.dragged = false
  }

  onDisable(): void {
    this.dragged = false
  }

  private tapped(event: TouchEvent): void {
    if (this.enabled) this.dragMove(event.location)
  }
}
