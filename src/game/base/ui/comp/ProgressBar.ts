import { Component, type Node } from '#engine'

/** Shows a share by the width of a mask over the full bar. */
export class ProgressBar extends Component {
  /** As wide as the share. */
  mask!: Node
  /** As wide as the full bar. */
  target!: Node
  private _progress: number | null = null

  get progress(): number {
    return this._progress ?? 0
  }
  set progress(value: number) {
    if (value === this._progress) return
    this._progress = value
    this.show()
  }

  /** A layout gives the share before the nodes are there. */
  onLoad(): void {
    if (this._progress !== null) this.show()
  }

  private show(): void {
    if (this.mask && this.target) this.mask.width = this.target.width * Math.min(1, Math.max(0, this._progress || 0))
  }
}
