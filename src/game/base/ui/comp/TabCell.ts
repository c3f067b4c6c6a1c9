import type { Node } from '#engine'
import { Cell } from './Cell'

/** One tab of a tab bar. */
export class TabCell<Data = unknown> extends Cell<Data> {
  /** Its place in the bar, which writes it. */
  index = 0
  private _select: boolean | null = null

  get select(): boolean {
    return this._select ?? false
  }
  set select(value: boolean) {
    if (value === this._select) return
    this._select = value
    this.updateSelect()
  }

  /** Shows whether the tab is selected. */
  updateSelect(): void {}
}

/** A tab with two looks, of which one is shown. */
export class TabCell1<Data = unknown> extends TabCell<Data> {
  normalNode: Node | null = null
  selectNode: Node | null = null

  start(): void {
    this.updateSelect()
  }

  override updateSelect(): void {
    if (this.selectNode) this.selectNode.active = this.select
    if (this.normalNode) this.normalNode.active = !this.select
  }
}

/** A tab whose usual look stays below that of the selected one. */
export class TabCell2<Data = unknown> extends TabCell<Data> {
  normalNode: Node | null = null
  selectNode!: Node

  start(): void {
    this.updateSelect()
  }

  override updateSelect(): void {
    this.selectNode.active = this.select
  }
}
