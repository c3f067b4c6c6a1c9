import type { MaterialKind } from '../assets/asset'
import { Change } from '../core/changes'
import { Component } from '../core/component'

/** A component that draws: its fields are plain data, the drawing side reads them after a change. */
export abstract class RenderComponent extends Component {
  private _material: MaterialKind = 'normal'

  get material() {
    return this._material
  }
  set material(kind: MaterialKind) {
    this._material = kind
    this.redraw()
  }

  /** Drawing components are copied as they look now, not as they were designed. */
  designedKeys(): readonly string[] {
    return [
      ...this.designed,
      ...Object.keys(this).filter(k => k.startsWith('_') && !this.designed.includes(k.slice(1))),
    ]
  }

  protected redraw(): void {
    this.node?.touch(Change.Content)
  }
}
