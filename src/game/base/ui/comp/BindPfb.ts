/*
 * Keeps a template and hands it to the inherited `put`, either at load or as soon as a new one is
 * set on a component that has a node; loading skips this when `ins` is already there.
 */
import type { Template } from '#engine'
import { PfbHolder } from './PfbHolder'

/** Shows a layout that its own layout names. */
export class BindPfb extends PfbHolder {
  private template: Template | null = null

  get pfb() {
    return this.template
  }
  set pfb(template: Template | null) {
    this.template = template
    if (this.node) this.init()
  }

  get isInited(): boolean {
    return !!this.ins
  }

  override designedKeys(): readonly string[] {
    return ['pfb']
  }

  onLoad(): void {
    if (!this.isInited) this.init()
  }

  init(): void {
    if (this.template) this.put(this.template)
  }
}
