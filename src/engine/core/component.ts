import { guarded } from '../errors'
import { Change } from './changes'
import { toStart, toUpdate } from './loop'
import type { Node } from './node'
import { scheduleFor, unscheduleAllOf, unscheduleFor } from './schedule'

export type ComponentClass<T extends Component = Component> = new () => T

/**
 * A behaviour or a picture on a node. Life: `onLoad` once, when the node first becomes active; `onEnable`;
 * `start` once, before the next frame; `update` each frame; `onDisable`; `onDestroy` once, if it ever loaded.
 */
export class Component {
  node!: Node
  isValid = true
  loaded = false
  started = false
  /** Enabled on an active node. */
  running = false
  /** The fields that a layout or `addComponent` gave; a copy of the node takes them over. */
  designed: readonly string[] = []
  private _enabled = true

  onLoad?(): void
  onEnable?(): void
  start?(): void
  /** Runs each frame; dt in seconds. */
  update?(dt: number): void
  onDisable?(): void
  onDestroy?(): void
  /** Runs as soon as the component stands on its node, active or not. */
  attached?(): void

  get enabled() {
    return this._enabled
  }
  set enabled(value: boolean) {
    if (value === this._enabled) return
    this._enabled = value
    this.node?.touch(Change.Content)
    if (this.node?.activeInHierarchy && this.loaded) this.run(value)
  }

  /** Calls `onLoad` once. */
  load(): void {
    if (this.loaded || !this.isValid) return
    this.loaded = true
    if (this.onLoad) guarded(`${this.constructor.name}.onLoad`, () => this.onLoad?.())
  }

  /** Turns the component on or off, as its node does. */
  run(on: boolean): void {
    on &&= this._enabled && this.isValid && this.loaded
    if (on === this.running) return
    this.running = on
    if (on) {
      if (this.onEnable) guarded(`${this.constructor.name}.onEnable`, () => this.onEnable?.())
      if (!this.running) return
      if (!this.started) toStart.add(this)
      else if (this.update) toUpdate.add(this)
    } else {
      toStart.delete(this)
      toUpdate.delete(this)
      if (this.onDisable) guarded(`${this.constructor.name}.onDisable`, () => this.onDisable?.())
    }
  }

  end(): void {
    if (!this.isValid) return
    this.run(false)
    this.isValid = false
    unscheduleAllOf(this)
    if (this.loaded && this.onDestroy) guarded(`${this.constructor.name}.onDestroy`, () => this.onDestroy?.())
  }

  /** The fields that a copy takes over. */
  designedKeys(): readonly string[] {
    return this.designed
  }

  /** Takes the component off its node. */
  destroy(): void {
    this.node.removeComponent(this)
  }

  getComponent<T extends Component>(type: abstract new (...args: never[]) => T): T | null {
    return this.node.getComponent(type)
  }

  /** Calls `fn` every `interval` seconds (0: each frame), first after `delay`; only while the component runs. */
  schedule(fn: (dt: number) => void, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval): void {
    scheduleFor(this, fn, interval, repeat, delay)
  }

  scheduleOnce(fn: (dt: number) => void, delay = 0): void {
    scheduleFor(this, fn, 0, 0, delay)
  }

  unschedule(fn: (dt: number) => void): void {
    unscheduleFor(this, fn)
  }

  unscheduleAll(): void {
    unscheduleAllOf(this)
  }
}
