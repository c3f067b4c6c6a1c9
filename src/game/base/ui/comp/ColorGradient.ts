import { Component, Label } from '#engine'

/** Shades the label of its node between the colours of its corners. */
export class ColorGradient extends Component {
  private _colors: readonly string[] = []

  get colors() {
    return this._colors
  }
  /** Bottom left, bottom right, top left, top right; a missing one is the node's own colour. */
  set colors(colors: readonly string[]) {
    this._colors = colors
    if (this.running) this.update()
  }

  override designedKeys(): readonly string[] {
    return ['colors']
  }

  onEnable(): void {
    this.update()
  }

  onDisable(): void {
    const label = this.getComponent(Label)
    if (label) label.gradient = null
  }

  /** The node's colour may change at any time. */
  update(): void {
    const label = this.getComponent(Label)
    if (!label) return
    const corner = (i: number) => this._colors[i] ?? this.node.color
    const now = label.gradient
    if (!this._colors.length) {
      if (now) label.gradient = null
    } else if (!now || now.some((color, i) => color !== corner(i)))
      label.gradient = [corner(0), corner(1), corner(2), corner(3)]
  }
}
